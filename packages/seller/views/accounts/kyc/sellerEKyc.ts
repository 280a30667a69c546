import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  fetchKycDoneStatus,
  fetchKycUrlSuccess,
  fetchSellerKycFailure,
  fetchSellerKycSuccess,
  saveKycStatus,
  saveKycWarningShown,
  savehomecard,
} from './kycActions';

interface SellerEKyc {
  url: string | null;
  requestId: string | null;
  /** How the last verification ended. */
  kycDone: boolean | null;
  /** The seller has to be verified, and isn't. */
  showKyc: boolean;
  /** The back end is asked how a verification ended. */
  loaders: boolean;
  /** Turns false once the page that asks for it was seen. */
  lastShownKycWarningStatus: boolean;
  /** The seller may be verified, and isn't. */
  homeCard: boolean;
}

const INITIAL: SellerEKyc = {
  url: null,
  requestId: null,
  kycDone: null,
  showKyc: false,
  loaders: false,
  lastShownKycWarningStatus: true,
  homeCard: false,
};

/** A seller's verification with their Aadhaar. */
export const sellerEKyc: Slice<SellerEKyc> = {
  reducer: createImmutableReducer<SellerEKyc>(INITIAL, (on) => {
    on(fetchKycUrlSuccess, (state, { requestId, url }) => ({ ...state, requestId, url }));
    on(fetchKycDoneStatus, (state) => ({ ...state, loaders: true }));
    on(fetchSellerKycSuccess, (state, kycDone) => ({
      ...state,
      kycDone,
      loaders: false,
      homeCard: false,
      // Nobody asks them again until the next status comes.
      showKyc: false,
    }));
    on(fetchSellerKycFailure, (state) => ({ ...state, kycDone: false, loaders: false }));
    on(saveKycStatus, (state, { showKyc = false }) => ({ ...state, showKyc }));
    on(saveKycWarningShown, (state) => ({ ...state, lastShownKycWarningStatus: false }));
    on(savehomecard, (state, { homeCard }) => ({ ...state, homeCard }));
  }),
  onSignOut: 'clear',
};

const getSellerEKyc = (state: State): Partial<SellerEKyc> => state?.sellerEKyc ?? INITIAL;

export const KycSellerSelectors = {
  getSellerEKyc,
  getlastShownKycWarningStatus: (state: State) => getSellerEKyc(state).lastShownKycWarningStatus ?? true,
  getShowKyc: (state: State) => getSellerEKyc(state).showKyc ?? false,
  getKycDone: (state: State) => getSellerEKyc(state).kycDone ?? null,
  getLoaders: (state: State) => getSellerEKyc(state).loaders ?? false,
  getKycHomeCard: (state: State) => getSellerEKyc(state).homeCard ?? false,
};
