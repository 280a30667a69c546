import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { fetchPaymentSignatureSuccess } from '../payrent/state/POCActions';
import { CyberInsuranceAction } from './CyberInsuranceAction';
import type { InsuranceConfig } from './insuranceTypes';

export interface CyberInsuranceState {
  policyConfig: InsuranceConfig | null;
  /** Rupees. */
  monthlyPrice: number | null;
  paymentPage: InsuranceConfig | null;
  paymentPageV2: InsuranceConfig | null;
  /** Whether the payer takes it with the next payment. Null until they have said so. */
  isCyberInsuranceSelected: boolean | null;
  isCyberInsuranceEligible: boolean;
  /** Of the cover bought with the last payment: false when there was none. */
  cyberInsuranceOrderId: number | string | false | null;
  verifyCyberInsurancePaymentData: Readonly<Record<string, unknown>> | false | null;
  claimSteps: InsuranceConfig;
  renewConfig: InsuranceConfig;
}

/** The payer's part; the rest is the same for everybody. */
const OF_PAYER = {
  isCyberInsuranceSelected: null,
  isCyberInsuranceEligible: true,
  cyberInsuranceOrderId: null,
  verifyCyberInsurancePaymentData: null,
} satisfies Partial<CyberInsuranceState>;

const START: CyberInsuranceState = {
  ...OF_PAYER,
  policyConfig: null,
  monthlyPrice: null,
  paymentPage: null,
  paymentPageV2: null,
  claimSteps: {},
  renewConfig: {},
};

/** The cover of digital payments: what it is, and whether the payer wants it with the next payment. */
export const cyberInsurance: Slice<CyberInsuranceState> = {
  reducer: createImmutableReducer<CyberInsuranceState>(START, (on) => {
    on(CyberInsuranceAction.setCyberInsurance, (state, fields) => ({ ...state, ...fields }));
    on(CyberInsuranceAction.setCyberInsuranceCheckBox, (state, isSelected = false) => ({
      ...state,
      isCyberInsuranceSelected: isSelected,
    }));
    on(CyberInsuranceAction.setIsCyberInsuranceEligible, (state, isEligible = false) => ({
      ...state,
      isCyberInsuranceEligible: isEligible,
    }));
    on(CyberInsuranceAction.verifyCyberInsuranceSuccess, (state, cover) => ({
      ...state,
      verifyCyberInsurancePaymentData: isEmpty(cover) ? false : cover,
    }));
    on(CyberInsuranceAction.saveCyberInsuranceOrderId, (state, orderId) => ({
      ...state,
      cyberInsuranceOrderId: typeof orderId === 'object' || orderId === '' ? false : orderId,
    }));
    // It was bought, or wasn't: the next payment asks anew.
    on(fetchPaymentSignatureSuccess, (state) => ({ ...state, isCyberInsuranceSelected: null }));
    on(CyberInsuranceAction.resetCyberInsuranceConfig, (state) => ({ ...state, ...OF_PAYER }));
  }),
  onSignOut: (state) => ({ ...state, ...OF_PAYER }),
};
