import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fetchPaymentSignatureSuccess } from '../payrent/state/POCActions';
import type { InsuranceConfig } from './insuranceTypes';
import { RentProtectActions, toggleRentProtectCancelModal } from './RentProtectActions';

export interface RentProtectState {
  rentProtectData: InsuranceConfig | null;
  rentProtectDataV2: InsuranceConfig | null;
  /** Whether the payer takes it with the next payment. Null until they have said so. */
  isRentProtectApplied: boolean | null;
  /** Rupees. */
  monthlyPrice: number | null;
  /** Texts of the payment form. */
  strings: InsuranceConfig | null;
  basketFlowConfig: InsuranceConfig | null;
  paymentPageV2: InsuranceConfig | null;
  isRentProtectEligible: boolean;
  claimSteps: InsuranceConfig | null;
  loaders: { rentProtectData: boolean; rentProtectDataV2: boolean };
  errors: { rentProtectData: unknown };
  rentProtectCancelModal: boolean;
  newRpSelectedv2: boolean;
  returningRpSelectedv2: boolean;
  renewConfig: InsuranceConfig;
}

const START: RentProtectState = {
  rentProtectData: null,
  rentProtectDataV2: null,
  isRentProtectApplied: null,
  monthlyPrice: null,
  strings: null,
  basketFlowConfig: null,
  paymentPageV2: null,
  isRentProtectEligible: true,
  claimSteps: {},
  loaders: { rentProtectData: false, rentProtectDataV2: false },
  errors: { rentProtectData: null },
  rentProtectCancelModal: false,
  newRpSelectedv2: false,
  returningRpSelectedv2: false,
  renewConfig: {},
};

const loading = (isLoading: boolean): RentProtectState['loaders'] => ({
  rentProtectData: isLoading,
  rentProtectDataV2: isLoading,
});

/** The protection of the rent: what it is, and whether the payer wants it with the next payment. */
export const rentProtect: Slice<RentProtectState> = {
  reducer: createImmutableReducer<RentProtectState>(START, (on) => {
    on(RentProtectActions.fetchRentProtectDetails, (state) => ({ ...state, loaders: loading(true) }));
    on(RentProtectActions.setRentProtectDetails, (state, details = {}) => ({
      ...state,
      rentProtectData: details.policyConfig ?? null,
      rentProtectDataV2: details.policyConfigV2 ?? null,
      strings: details.paymentPage ?? null,
      paymentPageV2: details.paymentPageV2 ?? null,
      claimSteps: details.claimSteps ?? null,
      monthlyPrice: details.monthlyPrice ?? null,
      basketFlowConfig: details.basketFlowConfig ?? null,
      loaders: loading(false),
      errors: { rentProtectData: null },
    }));
    on(RentProtectActions.fetchRentProtectDetailsFailure, (state, error) => ({
      ...state,
      loaders: loading(false),
      errors: { rentProtectData: error },
    }));
    on(RentProtectActions.toggleRentProtect, (state, isRentProtectApplied) => ({
      ...state,
      isRentProtectApplied,
    }));
    on(RentProtectActions.setRentProtectEligibility, (state, isEligible = false) => ({
      ...state,
      isRentProtectEligible: isEligible,
    }));
    // It was bought, or wasn't: the next payment asks anew.
    on(fetchPaymentSignatureSuccess, (state) => ({ ...state, isRentProtectApplied: null }));
    on(toggleRentProtectCancelModal, (state, rentProtectCancelModal) => ({
      ...state,
      rentProtectCancelModal,
    }));
  }),
  // The next payer must not buy what the last one ticked. The texts and prices are everybody's.
  onSignOut: (state) => ({
    ...state,
    isRentProtectApplied: null,
    isRentProtectEligible: true,
    rentProtectCancelModal: false,
  }),
};
