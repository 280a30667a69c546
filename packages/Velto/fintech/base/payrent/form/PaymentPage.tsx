/*
 * Frames a payment page with a header, an optional banner, the content and a footer, and decides
 * what going back means. Whether the category list is open is kept in the store, so each page that
 * uses it must reset it on losing focus. A running payment blocks both the list and the way back.
 */
import { useEffect, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useIsFocused } from '@react-navigation/native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { ExhaustedCategoryWarning } from '../categories/ExhaustedCategoryWarning';
import { onChangeCategory } from '../onboarding/changeCategory';
import { ExitOfferTimer } from '../exit/ExitOfferTimer';
import { useLeavingQuestion } from '../exit/useLeavingQuestion';
import { OnboardingCategorySwitcher } from '../onboarding/OnboardingCategorySwitcher';
import { OnboardingHeader } from '../onboarding/OnboardingHeader';
import { PocOnboardingSelectors } from '../onboarding/PocOnboardingSelectors';
import { getIsPaying } from '../payment/paymentRun';
import { POCSelectors } from '../state/POCSelectors';
import { resetCategoryModal } from '../state/POCActions';

/**
 * Exported because content such as the amount field needs the column's padding as its own inset.
 */
export const PAGE_PADDING = 24;

interface PaymentPageProps {
  title: string;
  step?: number;
  canChangeCategory?: boolean;
  /** Between the header and the content. */
  banner?: ReactNode;
  /** The page's button. */
  footer?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** The frame of every page on which a payment is typed: the button stays above the keyboard. */
export const PaymentPage = ({
  title,
  step,
  canChangeCategory = false,
  banner,
  footer,
  testID,
  children,
}: PaymentPageProps) => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const isFocused = useIsFocused();
  const askBeforeLeaving = useLeavingQuestion();
  const isExhausted = useSuiteSelector(POCSelectors.isSelectedCategoryExhausted);
  const isPaying = useSuiteSelector(getIsPaying);
  // The flag in the store is shared, so a page that can't change the category reads the list as
  // closed, whatever another page has set.
  const isListOpen = useSuiteSelector(PocOnboardingSelectors.getShowAllCategories) && canChangeCategory;

  // The list belongs to the page on which it was opened.
  useEffect(() => {
    // The reset is the effect's cleanup, so it runs when the page loses focus or is unmounted
    // while focused, and not when it gains focus.
    if (isFocused) return () => void dispatch(resetCategoryModal());
    return undefined;
  }, [dispatch, isFocused]);

  const toggleList = (): void => {
    if (isPaying) return;
    Keyboard.dismiss();
    // Passes the state before the press, not the wanted one: true here means that the list is open
    // now.
    onChangeCategory({ showAllCategories: isListOpen, dispatch });
  };
  /** The steps of a first payment lead back to its page, which asks. */
  const leave = (): void => {
    // Compared with undefined and not by truthiness, so a step of 0 would still count as a step.
    if (step === undefined) askBeforeLeaving(() => backPress(navigation));
    else backPress(navigation);
  };
  // Serves both the header's arrow and the screen's own back event. An open list is closed first
  // and the page stays; with an exhausted category back leaves the page instead, even if the list
  // is open. During a payment neither branch does anything, since toggleList returns early too.
  const goBack = (): void => {
    if (isListOpen && !isExhausted) toggleList();
    else if (!isPaying) leave();
  };

  return (
    <DarkLook value>
      <View style={styles.page}>
        <Screen
          contentStyle={styles.content}
          dark
          footer={footer ? <View style={styles.footer}>{footer}</View> : undefined}
          header={
            <OnboardingHeader
              isListOpen={isListOpen}
              onBackPress={goBack}
              onTitlePress={canChangeCategory ? toggleList : undefined}
              step={step}
              title={title}
            />
          }
          onBack={goBack}
          testID={testID}
        >
          <ExitOfferTimer />
          {banner}
          <View style={styles.column}>
            <ExhaustedCategoryWarning />
            {children}
          </View>
        </Screen>
        {isFocused && canChangeCategory && <OnboardingCategorySwitcher />}
      </View>
    </DarkLook>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 0 },
  footer: { paddingHorizontal: PAGE_PADDING, paddingTop: 4, paddingBottom: 12 },
  column: { paddingHorizontal: PAGE_PADDING, paddingTop: 20 },
});
