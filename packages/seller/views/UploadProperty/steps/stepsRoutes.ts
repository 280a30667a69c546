import type { ResumeState } from '../state/UploadForm';
import type { UploadScreen } from '../state/UPLOAD_PROPERTY_SCREENS';

export interface StepsRoutes {
  /** The form for a property. */
  UPLOAD_PROPERTY_STACK:
    | {
        /** Whoever opens it knows where it goes on. Otherwise an owner who comes back is asked whether to. */
        lastScreenName?: UploadScreen;
        /** The owner has just told the first of it: it goes on where that ends. */
        isJustBegun?: boolean;
        isLoggedIn?: boolean;
      }
    | undefined;
  /** Asks an owner who comes back whether to go on with the property of last time. */
  SELF_OWNER_LAST_LEFT_OFF: Pick<ResumeState, 'lastScreenName' | 'formTypes' | 'errorState'> & {
    onContinue: () => void;
    /** What was told is forgotten already. */
    onCancel: () => void;
    /** They have answered nothing. */
    onLeave?: () => void;
  };
}

/** The form's own pages. */
export type UploadStepRoutes = {
  UPLOAD_PROPERTY_LOADER: StepsRoutes['UPLOAD_PROPERTY_STACK'];
  BASIC_DETAILS: undefined;
  PROPERTY_DETAILS: undefined;
  PRICE_DETAILS: undefined;
};
