/*
 * Draws the second page, where the payee is entered, and picks the page that follows. PayeeSection
 * and the footer button both continue through the same function, which checks the store again
 * before it navigates.
 */
import { useStore } from 'react-redux';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { NUContinueButton } from '../form/NUContinueButton';
import { PayeeSection } from '../form/PayeeSection';
import { PaymentPage } from '../form/PaymentPage';
import { POCSelectors } from '../state/POCSelectors';
import { OnboardingReferralBanner } from './OnboardingReferralBanner';
import { getCtaText, getHeaderText, onboardingScreenIds } from './onboardingScreenIds';
import { PocOnboardingSelectors } from './PocOnboardingSelectors';
import { throttle } from './throttle';
import { useOnboardingStep } from './useOnboardingStep';

const { UPI_SCREEN } = onboardingScreenIds;

/** The second question: to whom? */
export const PayeeScreen = () => {
  useOnboardingStep(2);
  const { getState } = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  // An empty text stands in for a missing category, since the header text is built here without
  // the check that AmountScreen makes.
  const category = useSuiteSelector((state) => POCSelectors.getRentTypeItem(state)?.rentType ?? '');
  const amount = useSuiteSelector(POCSelectors.getAmount);

  const goOn = throttle((): void => {
    const state = getState();
    // Hiding the button isn't enough: PayeeSection can call this through onDone while no button is
    // drawn. Without this check an incomplete payee, or an amount too large for UPI, would get
    // through.
    if (PocOnboardingSelectors.getHideContinueButtonForUpiScreen(state)) return;
    // Login is asked for only here, between the payee and the last page; someone already logged in
    // skips it.
    navigation.navigate(getIsLoggedIn(state) ? 'NAME_SCREEN' : 'LOGIN_SCREEN');
  }, 500);
  const isButtonHidden = useSuiteSelector(PocOnboardingSelectors.getHideContinueButtonForUpiScreen);

  return (
    <PaymentPage
      banner={<OnboardingReferralBanner />}
      footer={!isButtonHidden && <NUContinueButton ctaText={getCtaText(UPI_SCREEN)} onPress={goOn} />}
      step={2}
      title={getHeaderText(UPI_SCREEN, { category, amount })}
    >
      <PayeeSection onDone={goOn} />
    </PaymentPage>
  );
};
