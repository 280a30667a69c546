/*
 * Lets the payer choose a category, then goes on to the next step with it. The choice lives in the
 * store: the list, the sheet with all categories and the footer read it from there, and a press
 * writes it through changeCategory. Being logged in or not decides about the rest: without a login
 * the page adds a back button, a header that comes in on scrolling, and a way to log in. One
 * shared scroll value drives that header without new renders.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { useStore } from 'react-redux';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { OpenPaymentNotices } from '@tavreno/common/domain/checkout/openPayments/OpenPaymentNotices';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { PocLoginModal } from '../../accounts/PocLoginModal';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { openPayBillsModal } from '../bills/openPayBillsModal';
import { fendlowCategoryOptions } from '../categories/categoryOptions';
import { ExitOfferTimer } from '../exit/ExitOfferTimer';
import { useLeavingQuestion } from '../exit/useLeavingQuestion';
import { NUContinueButton } from '../form/NUContinueButton';
import { hideModal, showPocModal } from '../modal/showPocModal';
import { resetActionOnHomePressed } from '../navigator/openInstead';
import { changeCategory } from '../payment/LimitReachedSheet';
import { rentPayments } from '../payment/rentPayment';
import { SecurePayments } from '../shared/SecurePayments';
import { fetchPocUserProfile } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption } from '../state/pocTypes';
import { AllCategoriesSheet } from './AllCategoriesSheet';
import { getOpenSections } from './categorySections';
import { ExhaustedCategoriesGrid } from './ExhaustedCategoriesGrid';
import { HeaderIllustration } from './HeaderIllustration';
import { homeStrings } from './homeStrings';
import { OffersCarousel } from './OffersCarousel';
import { openStep } from './openStep';
import { OptionList } from './OptionList';
import { PayerVoices } from './PayerVoices';
import { NU_PAYMENT_OPTIONS_TEST_IDS as IDS } from './paymentOptionTestIds';
import { WhyPayHere } from './WhyPayHere';

const HEADER_MAX_HEIGHT = scale(120);
const HEADER_MIN_HEIGHT = scale(56);
/**
 * With a scale of 1 this is 120 - 56 = 64, the scroll offset at which the collapsed title is fully
 * there.
 */
const HEADER_SCROLL_DISTANCE = HEADER_MAX_HEIGHT - HEADER_MIN_HEIGHT;
const MARGIN = 24;

/**
 * Maps a value from one range to another. It is called from animated styles, which run on the UI
 * thread, so it has to be a worklet itself.
 */
const between = (value: number, from: readonly [number, number], to: readonly [number, number]): number => {
  'worklet';
  // Clamping holds the ends: scrolling further than the range, or bouncing above the top, can't
  // give a negative height or one that is too large. The copies are there because the ranges are
  // readonly.
  return interpolate(value, [...from], [...to], Extrapolation.CLAMP);
};

interface CollapsedHeaderProps {
  scrolled: SharedValue<number>;
  title: string;
  onBack: () => void;
}

/** Comes over the content once the head of the page is scrolled away. */
const CollapsedHeader = ({ scrolled, title, onBack }: CollapsedHeaderProps) => {
  // Grows with the scrolling: at a scale of 1, an offset of 60 is half of 120 and gives half of
  // 56, so 28.
  const row = useAnimatedStyle(() => ({
    height: between(scrolled.get(), [0, HEADER_MAX_HEIGHT], [0, HEADER_MIN_HEIGHT]),
  }));
  // The range is a single unit wide, so the line practically snaps in: at a scale of 1 it has no
  // height up to 130 and its full 4 from 131 on.
  const rule = useAnimatedStyle(() => ({
    height: between(scrolled.get(), [HEADER_MAX_HEIGHT + 10, HEADER_MAX_HEIGHT + 11], [0, 4]),
  }));
  // Fades in over the last 20 units before the scroll distance, from 44 to 64 at a scale of 1, so
  // the title isn't readable while the row is still very low.
  const text = useAnimatedStyle(() => ({
    opacity: between(scrolled.get(), [HEADER_SCROLL_DISTANCE - 20, HEADER_SCROLL_DISTANCE], [0, 1]),
  }));
  // The container lies over the content. With box-none it takes no touches itself, so they reach
  // the page, while the back button inside still works.
  return (
    <View pointerEvents="box-none" style={styles.over}>
      <Animated.View style={[styles.collapsed, row]}>
        <Animated.View style={[styles.collapsedRow, text]}>
          <HeaderBackButton color={COLORS.white} onPress={onBack} />
          <RoleText kind="title" numberOfLines={1} style={styles.collapsedTitle}>
            {title}
          </RoleText>
        </Animated.View>
      </Animated.View>
      <Animated.View style={[styles.rule, rule]} />
    </View>
  );
};

const FarSection = ({ name, height, children }: { name: string; height: number; children: ReactNode }) => (
  <Section name={name} waitsWithHeight={height}>
    {children}
  </Section>
);

/** Where a newcomer chooses what to pay. Without a login it stands alone, and has its own way back. */
export const NUPaymentOptionsScreenV4 = () => {
  const store = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const askBeforeLeaving = useLeavingQuestion();
  // Without a login the page also takes over going back, see goBack below.
  const isAlone = !useSuiteSelector(UserSelectors.getIsLoggedIn);
  // Who has paid before may stand here when nobody could tell.
  const isUnknown = useSuiteSelector((state) => Boolean(POCSelectors.getProfileError(state))) && !isAlone;
  const sections = useSuiteSelector(getOpenSections);
  const selected = useSuiteSelector(POCSelectors.getRentTypeItem);
  const isUsedUp = useSuiteSelector(POCSelectors.isSelectedCategoryExhausted);
  // Selects a boolean and not the list, so the page renders again only when the answer changes.
  const hasExhausted = useSuiteSelector((state) => POCSelectors.getExhaustedCategoryList(state).length > 0);
  const landing = fieldsOf(useSuiteSelector(POCSelectors.getNewUserLanding));
  const [isLoginOpen, setLoginOpen] = useState(false);
  const scrolled = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y));

  // The landing data may be missing or blank; an empty text falls back to the built-in one too.
  const title = textOf(landing.title) || homeStrings.newcomerTitle;
  const picture = textOf(landing.image);
  // A category can be used up after it was chosen, so having one isn't enough. The null check also
  // lets the footer read the type of the selected category.
  const isReady = selected !== null && !isUsedUp;
  // Both back buttons and the screen's own back handling come through here, so none of them skips
  // the question.
  const goBack = (): void => askBeforeLeaving(() => backPress(navigation));

  // Bills aren't chosen like the others: they open a modal of their own and leave the selected
  // category as it is.
  const choose = (option: CategoryOption): void => {
    if (option.id === fendlowCategoryOptions.bills) openPayBillsModal();
    else changeCategory(store, option);
  };
  const showAll = (): void =>
    showPocModal({
      // The choice is made in the callback of hideModal and not before it, because choosing bills
      // opens another modal.
      renderedComponent: () => <AllCategoriesSheet onChoose={(option) => hideModal(() => choose(option))} />,
      enableGestureHandler: true,
    });

  // The button names the chosen category once it can be used, and until then asks for a choice.
  // The login link is only for those without a login.
  const footer = (
    <View style={styles.footer}>
      <NUContinueButton
        ctaText={isReady ? homeStrings.startWith(selected.rentType) : homeStrings.chooseFirst}
        disabled={!isReady}
        onPress={() => openStep(store, navigation)}
      />
      {isAlone && (
        <PressArea hitSlop={8} onPress={() => setLoginOpen(true)} testID={IDS.LOGIN_TEXT}>
          <RoleText style={styles.login}>{homeStrings.paidBefore}</RoleText>
        </PressArea>
      )}
    </View>
  );

  // The page scrolls by itself through Animated.ScrollView, since the collapsed header needs its
  // offset; the screen's own scrolling and header are therefore off. With a login no back handler
  // is passed.
  return (
    <>
      <Screen
        dark
        footer={footer}
        header={null}
        onBack={isAlone ? goBack : undefined}
        scroll={false}
        testID={IDS.NU_PAYMENT_OPTIONS_SCREEN}
      >
        <ExitOfferTimer />
        <View style={styles.page}>
          <Animated.ScrollView
            contentContainerStyle={styles.content}
            onScroll={follow}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
          >
            <View style={styles.head} testID={IDS.HEADER_COMPONENT}>
              {picture !== '' && <HeaderIllustration imageUrl={picture} nu />}
              {isAlone && (
                <HeaderBackButton
                  color={COLORS.white}
                  onPress={goBack}
                  resourceID={IDS.BACK_BUTTON}
                  style={styles.back}
                />
              )}
              <RoleText kind="title" style={picture !== '' && styles.besidePicture} testID={IDS.HEADER_TEXT}>
                {title}
              </RoleText>
              <RoleText style={picture !== '' && styles.besidePicture} tone="quiet">
                {textOf(landing.subTitle) || homeStrings.newcomerText}
              </RoleText>
            </View>
            <View style={styles.column}>
              <OpenPaymentNotices kinds={[rentPayments.kind]} />
              {isUnknown && (
                <TryAgain
                  onPress={() => store.dispatch(fetchPocUserProfile())}
                  text={homeStrings.payAgainFailed}
                />
              )}
              <OptionList
                flow={pocPaymentFlows.ONBOARDING}
                onExpandPress={showAll}
                onPress={choose}
                sections={sections}
                selected={selected}
              />
              {hasExhausted && <ExhaustedCategoriesGrid />}
            </View>
            <FarSection height={150} name="Offers to newcomers">
              <OffersCarousel />
            </FarSection>
            <View style={styles.column}>
              <WhyPayHere />
              <FarSection height={200} name="What payers say">
                <PayerVoices margin={MARGIN} />
              </FarSection>
              <SecurePayments isDull />
            </View>
          </Animated.ScrollView>
          {isAlone && <CollapsedHeader onBack={goBack} scrolled={scrolled} title={title} />}
        </View>
      </Screen>
      <PocLoginModal
        isOpen={isLoginOpen}
        onClose={(isLoggedIn) => {
          // Closes in either case, also when the payer gave up on the login.
          setLoginOpen(false);
          // Only a login that went through leads away from here; otherwise the payer stays with
          // the choice made so far.
          if (isLoggedIn) resetActionOnHomePressed();
        }}
      />
    </>
  );
};

/**
 * The head is at least as tall as the distance over which the collapsed row grows, so the two fit
 * together. That row hides its overflow, or the back button and title would stick out while it is
 * still low.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 32, paddingBottom: 48 },
  head: { minHeight: HEADER_MAX_HEIGHT, gap: 8, paddingHorizontal: MARGIN, paddingTop: 16 },
  back: { marginLeft: 0, marginBottom: 8 },
  besidePicture: { marginRight: scale(120) },
  column: { gap: 28, paddingHorizontal: MARGIN },
  footer: { gap: 12, paddingHorizontal: MARGIN, paddingTop: 12, paddingBottom: 16 },
  login: { textAlign: 'center', textDecorationLine: 'underline', opacity: 0.7 },
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
  collapsed: { overflow: 'hidden', backgroundColor: VELTO_COLORS.black2 },
  collapsedRow: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 16 },
  collapsedTitle: { flex: 1, fontSize: scale(20) },
  rule: { backgroundColor: VELTO_COLORS.black_18 },
});
