/*
 * Keeps the certificate, whether its card is shown, and how the last upload ended. The epics and
 * the modal write through the actions; the views read through the selectors. The state is marked
 * to be cleared on sign-out.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  setReraCertificateData,
  setReraUploadFailedMessage,
  setReraUploadSuccess,
  showReraCertificateCard,
  type ReraCertificate,
} from './reraActions';

interface ReraState {
  /**
   * An empty `rera_number` means that there is no certificate.
   */
  reraCertificate: ReraCertificate;
  /**
   * Kept apart from the certificate, since the card may also be shown to someone who has yet to
   * add one.
   */
  showReraCertificateCard: boolean;
  error: { show: boolean; message?: string };
  success: boolean;
}

const INITIAL: ReraState = {
  reraCertificate: { absolute_url: '', rera_number: '', state: '', start_date: '', end_date: '' },
  showReraCertificateCard: false,
  error: { show: false },
  success: false,
};

export const reraCertificate: Slice<ReraState> = {
  reducer: createImmutableReducer<ReraState>(INITIAL, (on) => {
    on(setReraCertificateData, (state, certificate) => ({ ...state, reraCertificate: certificate }));
    // One action both reports and clears: a text shows the error, and the empty default hides it.
    on(setReraUploadFailedMessage, (state, message) => ({
      ...state,
      error: { show: message !== '', message },
    }));
    on(setReraUploadSuccess, (state, success) => ({ ...state, success }));
    on(showReraCertificateCard, (state, isShown) => ({ ...state, showReraCertificateCard: isShown }));
  }),
  onSignOut: 'clear',
};

/**
 * The slice may be absent from a partial state. The fallbacks give the same INITIAL objects each
 * time, so a comparison by reference sees no change.
 */
const getRera = (state: State): Partial<ReraState> => state?.reraCertificate ?? INITIAL;

export const ReraSelectors = {
  getReraCertificate: (state: State) => getRera(state).reraCertificate ?? INITIAL.reraCertificate,
  getReraUploadError: (state: State) => getRera(state).error ?? INITIAL.error,
  getReraUploadSuccess: (state: State) => getRera(state).success ?? false,
  shouldShowReraCertificateCard: (state: State) => getRera(state).showReraCertificateCard ?? false,
};
