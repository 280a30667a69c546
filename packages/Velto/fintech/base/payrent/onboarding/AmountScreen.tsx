/*
 * Draws the first page of the onboarding form, with the amount, the category, an invite code and
 * the fee banner. The typed values live in the store; the page itself keeps only whether the login
 * modal is open. The continue button appears once the selectors allow it, and pressing it records
 * consent before moving on to the payee page. A payer who isn't logged in also gets a link that
 * opens the login modal.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { PocLoginModal } from '../../accounts/PocLoginModal';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { AmountField } from '../categories/AmountField';
import { CategoryTiles } from '../categories/CategoryTiles';
import { ConvFeeMattersBanner } from '../form/ConvFeeMattersBanner';
import { InviteCodeField } from '../form/InviteCodeField';
import { NUContinueButton } from '../form/NUContinueButton';
import { PAGE_PADDING, PaymentPage } from '../form/PaymentPage';
import { useFocusOnEntry } from '../form/useFocusOnEntry';
import { resetActionOnHomePressed } from '../navigator/openInstead';
import { saveUserConsentForNonLogin, updateIsUserConsentGiven } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { OnboardingReferralBanner } from './OnboardingReferralBanner';
import { getCtaText, getHeaderText, getHideConvFeeDetails, onboardingScreenIds } from './onboardingScreenIds';
import { onboardingAmountTestIds } from './onboardingTestIds';
import { PocOnboardingSelectors } from './PocOnboardingSelectors';
import { throttle } from './throttle';
import { useOnboardingStep } from './useOnboardingStep';

const { AMOUNT_SCREEN } = onboardingScreenIds;
const CONSENT = { isGiven: true };

/** The first question: how much, and for what? */
export const AmountScreen = () => {
  // The same number goes to PaymentPage as its step; keep the two alike.
  useOnboardingStep(1);
  const dispatch = useDispatch();
  // The store is read on a press, which gives the state of that moment without drawing the page
  // again for each change.
  const { getState } = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  // One handle serves both the field and the focus hook, so it has to reach AmountField below.
  const field = useRef<FieldControl>(null);
  useFocusOnEntry(field);
  const [isLoginOpen, setLoginOpen] = useState(false);
  // Undefined while no category item is found; the title then asks for a category instead of
  // naming one.
  const category = useSuiteSelector((state) => POCSelectors.getRentTypeItem(state)?.rentType);
  // Empty for someone logged in, which is what removes the login link at the foot of the page.
  const paidBefore = useSuiteSelector(PocOnboardingSelectors.getPaidBeforeText);
  // True while the chosen category is used up or the amount is incomplete. The footer is then
  // false, and no button is drawn.
  const isButtonHidden = useSuiteSelector(PocOnboardingSelectors.getHideContinueButtonForAmountScreen);

  const goOn = (): void => {
    const state = getState();
    // Without a login the consent is stored through an action of its own, on each press that gets
    // here. With a login it is dispatched only if the state doesn't have it yet, so going back and
    // continuing again doesn't repeat it.
    if (!getIsLoggedIn(state)) dispatch(saveUserConsentForNonLogin(CONSENT));
    else if (!POCSelectors.getIsUserConsentTaken(state)) dispatch(updateIsUserConsentGiven(CONSENT));
    navigation.navigate('UPI_SCREEN');
  };

  return (
    <>
      <PaymentPage
        banner={<OnboardingReferralBanner />}
        canChangeCategory
        footer={
          !isButtonHidden && (
            <NUContinueButton
              ctaText={getCtaText(AMOUNT_SCREEN)}
              fromAmountScreen
              onPress={throttle(goOn, 500)}
            />
          )
        }
        step={1}
        testID={onboardingAmountTestIds.container}
        title={category ? getHeaderText(AMOUNT_SCREEN, { category, amount: '' }) : 'Choose a category'}
      >
        <AmountField ref={field} inset={PAGE_PADDING} isLarge />
        <RoleText style={styles.question} tone="quiet">
          What is it for?
        </RoleText>
        <View style={styles.categories}>
          <CategoryTiles inset={PAGE_PADDING} />
        </View>
        <InviteCodeField />
        <View style={styles.fee}>
          <ConvFeeMattersBanner showConvFeeBanner={!getHideConvFeeDetails(AMOUNT_SCREEN)} />
        </View>
        {paidBefore !== '' && (
          <PressArea hitSlop={8} onPress={() => setLoginOpen(true)} style={styles.login}>
            <RoleText tone="accent">{paidBefore}</RoleText>
          </PressArea>
        )}
      </PaymentPage>
      <PocLoginModal
        isOpen={isLoginOpen}
        onClose={(isLoggedIn) => {
          // The modal closes whatever the outcome. The home reset follows only after a login, so
          // someone who dismisses the modal stays on this page with what they typed.
          setLoginOpen(false);
          if (isLoggedIn) resetActionOnHomePressed();
        }}
      />
    </>
  );
};

/**
 * The negative margin cancels the page's own padding so that the tiles can reach the screen edges,
 * while CategoryTiles gets the same PAGE_PADDING as its inset. Both have to use the same constant,
 * or the tiles fall out of line with the text above them.
 */
const styles = StyleSheet.create({
  question: { marginTop: 20, marginBottom: 8 },
  categories: { marginHorizontal: -PAGE_PADDING, marginBottom: 8 },
  fee: { marginTop: 8 },
  login: { alignSelf: 'flex-start', paddingVertical: 12 },
});
