import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PaymentForm } from '../form/PaymentForm';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import { useOnboardingStep } from './useOnboardingStep';

/** A first payment as a whole, for who wants to change something before they pay. */
export const SummaryScreen = () => {
  useOnboardingStep(4);
  const category = useSuiteSelector((state) => POCSelectors.getRentTypeItem(state)?.rentType ?? '');
  return <PaymentForm flow={pocPaymentFlows.ONBOARDING} step={4} title={category} />;
};
