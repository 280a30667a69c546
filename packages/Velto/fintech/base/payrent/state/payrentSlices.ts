/*
 * Gathers the slices of paying rent under the names that their state has in the store;
 * PayrentState is derived from these keys, so a renamed one moves its state.
 */
import { editFlowReducer } from '../edit/editFlow';
import { pocOnboardingV4Reducer } from '../onboarding/pocOnboardingV4';
import { globalLoaders } from './globalLoaders';
import { paymentStatus } from './paymentStatus';
import { pocReducer } from './pocReducer';
import { rentPay } from './rentPay';
import { validateSelfTransfer } from './validateSelfTransfer';

export const payrentSlices = {
  editFlowReducer,
  globalLoaders,
  paymentStatus,
  pocOnboardingV4Reducer,
  pocReducer,
  rentPay,
  validateSelfTransfer,
};
