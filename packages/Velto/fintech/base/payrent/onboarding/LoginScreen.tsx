import { LoginForm } from '../../accounts/LoginForm';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { PaymentPage } from '../form/PaymentPage';
import { getCtaText, onboardingScreenIds } from './onboardingScreenIds';
import { useOnboardingStep } from './useOnboardingStep';

/** Before the last page the payer says who they are. What they have typed stays. */
export const LoginScreen = () => {
  useOnboardingStep(3);
  const navigation = useSuiteNavigation();
  return (
    <PaymentPage step={3} title="">
      <LoginForm
        getCtaText={(step) => getCtaText(onboardingScreenIds.PHONE_NUMBER_SCREEN, step)}
        horizontalPadding={0}
        onLoggedIn={() => navigation.replace('NAME_SCREEN')}
      />
    </PaymentPage>
  );
};
