import { documentUploadReducer } from './documents/documentUploadReducer';
import { pspReducer } from './outcome/pspReducer';
import { panKyc } from './pan/panKyc';
import { zeroPayoutFailure } from './payouts/zeroPayoutFailure';
import { pocProfileReducer } from './profile/pocProfileReducer';
import { veltoFaq } from './profile/veltoFaq';
import { duruvoZivo } from './subscription/duruvoZivo';
import { rentPayFeedback } from './support/rentPayFeedback';

/** What stands around a payment. */
export const payrentServiceSlices = {
  documentUploadReducer,
  duruvoZivo,
  panKyc,
  pocProfileReducer,
  pspReducer,
  rentPayFeedback,
  veltoFaq,
  zeroPayoutFailure,
};
