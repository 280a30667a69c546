/*
 * Works out which analytics events and store actions follow a paid order, without dispatching them
 * itself. It looks at which parts of the split are present: the add-ons add their own actions, and
 * the rent adds those that record the payment. finishRent dispatches the list one by one, so its
 * order is the order in which the store changes.
 */
import { trackEventAction } from '@tavreno/common/frame/analytics/trackEventAction';
import { CyberInsuranceAction } from '../../insurance/CyberInsuranceAction';
import { EA, EC, EL } from '../shared/payRentEvents';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { DuruvoZivoActions } from '../subscription/DuruvoZivoActions';
import type { PaymentSignatureSplit } from './paymentOutcome';

const idOrNull = (order: Readonly<Record<string, unknown>> | undefined): number | string | null => {
  const id = order?.entityId;
  // Tested by type and not by truth, so an id of 0 is kept.
  return typeof id === 'number' || typeof id === 'string' ? id : null;
};

/** What follows from the parts of a payment whose money has come. */
export const paidActions = (paid: PaymentSignatureSplit, paymentFlow?: PocPaymentFlow) => {
  const { rentData, rentProtectData, pocSubscriptionData, cyberInsuranceData } = paid;
  const event = (action: string, label: string) =>
    trackEventAction(EC.TRANSACTION_SUCCESS_PAGE, action, { event_label: label });
  // The two events go out in any case and say whether a cover was bought. Rent alone in the
  // ONBOARDING flow gives six actions: two events, the rent's success, two order ids saved as
  // null, and the end of onboarding. Saving null matters, as it replaces the id of an earlier
  // payment's cover.
  return [
    event(EA.SUCCESS_RP, rentProtectData ? EL.WITH_RENT_PROTECT_COVER : EL.WITHOUT_RENT_PROTECT_COVER),
    event(
      EA.SUCCESS_INSURANCE,
      cyberInsuranceData ? EL.WITH_CYBER_PROTECT_COVER : EL.WITHOUT_CYBER_PROTECT_COVER,
    ),
    ...(cyberInsuranceData ? [CyberInsuranceAction.verifyCyberInsuranceSuccess(cyberInsuranceData)] : []),
    ...(pocSubscriptionData ? [DuruvoZivoActions.setPOCSubscribed()] : []),
    ...(rentData
      ? [
          POCActions.fetchPaymentSignatureSuccess(rentData),
          POCActions.saveRentProtectOrderId({ rentProtectOrderId: idOrNull(rentProtectData) }),
          CyberInsuranceAction.saveCyberInsuranceOrderId(idOrNull(cyberInsuranceData)),
        ]
      : []),
    ...(rentData && paymentFlow === pocPaymentFlows.ONBOARDING ? [POCActions.unsetOnboardingFlow()] : []),
  ];
};
