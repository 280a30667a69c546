/*
 * Lays out the front page as a hero that stays in place and a white sheet of sections that slides
 * over it. Requests go out in two waves, the first on mount and the other once the top is drawn,
 * and the store then decides between sections and one notice for the whole page. The scroll offset
 * and the measured layouts are shared values, so the reactions to them run on the UI thread and
 * call JavaScript only when a threshold is crossed. Sections hear of scrolling through
 * ScrollWatchContext, and service presses all go through openService.
 */
import { useEffect, useRef, useState } from 'react';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useDispatch } from 'react-redux';
import type { Dispatch } from 'redux';
import { stopVeltoBundleLoadingTrace } from '@tavreno/common/frame/analytics/traces';
import { AppVersionLabel } from '@tavreno/common/frame/developer/AppVersionLabel';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { withBackHandler } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { isIos } from '@tavreno/common/platform/platform';
import { NATIVE_BOTTOM_TAB_HEIGHT } from '@tavreno/common/shared/constants/layout';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { FocusAwareStatusBar } from '@tavreno/common/ui/headers/FocusAwareStatusBar';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { createScrollWatch, ScrollWatchContext } from '@tavreno/common/ui/screens/ScrollWatch';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../shared/SuiteRoutes';
import { useInAppNotificationOnFocus } from '../shared/useInAppNotificationOnFocus';
import { askForLanding } from './askForLanding';
import { LandingCalculatorsSection } from './calculators/LandingCalculatorsSection';
import { getVeltoArticles, getVeltoFaq, getVeltoStats, getVeltoTestimonials } from './landingActions';
import { LandingDispatcher } from './LandingDispatcher';
import { LandingHero } from './LandingHero';
import { LandingSection } from './parts/LandingSection';
import { useIsTopDrawn } from './parts/useIsTopDrawn';
import { Articles } from './sections/Articles';
import { CampaignHooks, CampaignStories } from './sections/Campaigns';
import { Stats } from './sections/Stats';
import { Testimonials } from './sections/Testimonials';
import { VeltoFaqSection, type VeltoFaqSectionHandle } from './sections/VeltoFaqSection';
import { onVeltoServiceClick, type OnServicePress } from './services/onVeltoServiceClick';
import { OtherServices } from './services/OtherServices';
import { TenantServicesGrid } from './services/TenantServicesGrid';
import { fetchVeltoSpotlights } from './spotlights/spotlightActions';
import { VeltoLandingBackground } from './VeltoLandingBackground';
import { getHasAllFailed } from './VeltoLandingSelector';

/** Where the sheet begins when there are no spotlights. */
const SHEET_TOP = 120;
/** The questions are drawn when they are this far below the screen. */
const FAQ_DISTANCE = WINDOW_HEIGHT / 3;
/** How far the page moves before the sections below are told. */
const SCROLL_STEP = 80;

/**
 * The second wave, also used by the retry of the whole page. Each part has a request of its own,
 * so one may fail without the others.
 */
const askForRest = (dispatch: Dispatch): void => {
  for (const ask of [getVeltoTestimonials, getVeltoArticles, getVeltoFaq, getVeltoStats]) dispatch(ask());
};

interface VeltoLandingProps {
  navigation: StackNavigationProp<SuiteRoutes>;
}

const Landing = ({ navigation }: VeltoLandingProps) => {
  const { top } = useSafeAreaInsets();
  const dispatch = useDispatch();
  // A shared value and not React state: a new offset at every scroll event would otherwise render
  // the whole page again.
  const scrolled = useSharedValue(0);
  // A first guess, good for a page without spotlights, until the sheet's onLayout reports where it
  // really begins.
  const sheetTop = useSharedValue(SHEET_TOP);
  // Infinity until the questions are laid out. No offset is greater, so they can't count as near
  // while their place is unknown.
  const faqTop = useSharedValue(Infinity);
  const faq = useRef<VeltoFaqSectionHandle>(null);
  // The function itself is handed over as the initialiser, so one watch is made at the first
  // render and kept. Calling it here would make a new one at each render, and a new context value
  // with it.
  const [watch] = useState(createScrollWatch);

  const isTopDrawn = useIsTopDrawn();
  const hasAllFailed = useSuiteSelector(getHasAllFailed);

  useEffect(() => askForLanding.now(), []);
  // The lower parts wait so that their requests don't compete with those for the top. The effect
  // runs again when isTopDrawn changes, and does nothing while it is false.
  useEffect(() => {
    if (isTopDrawn) askForRest(dispatch);
  }, [dispatch, isTopDrawn]);
  // The loading trace ends when the page has mounted, whether or not any data has come.
  useEffect(() => stopVeltoBundleLoadingTrace(), []);
  useInAppNotificationOnFocus({ screenName: 'VELTO_LANDING_SCREEN' });

  // Runs on the UI thread and only stores the offset; the two reactions below decide what follows
  // from it.
  const follow = useAnimatedScrollHandler(({ contentOffset }) => {
    scrolled.set(contentOffset.y);
  });
  // Offsets are cut into steps of 80 by rounding: 40 to 119 is step 1, and 120 begins step 2.
  // Moving from 100 to 130 tells the watch once, while moving from 50 to 110 tells it nothing. On
  // the first run last is null, so mounting isn't taken for a scroll.
  useAnimatedReaction(
    () => Math.round(scrolled.get() / SCROLL_STEP),
    (step, last) => {
      if (last !== null && step !== last) scheduleOnRN(watch.scrolled);
    },
  );
  // With the whole page failed the questions aren't mounted and the ref is empty, hence the
  // optional call.
  const showFaq = (): void => faq.current?.showContent();
  // For a window 900 high, FAQ_DISTANCE is 300. With sheetTop at 300 and faqTop at 2000, the sum
  // on the left must pass 2300, which happens beyond an offset of 1100. New layout values run the
  // test again too, as they are read here. It fires on the change from far to near, and an unset
  // wasNear counts as far.
  useAnimatedReaction(
    () => scrolled.get() + WINDOW_HEIGHT + FAQ_DISTANCE > sheetTop.get() + faqTop.get(),
    (isNear, wasNear) => {
      if (isNear && !wasNear) scheduleOnRN(showFaq);
    },
  );

  // The platform's own address goes first. Using || also passes over an empty one, which ?? would
  // keep.
  const openService: OnServicePress = (id, url, source, platformUrl) =>
    onVeltoServiceClick(id, platformUrl || url, { navigation, dispatch, source });

  const renderTop = () =>
    hasAllFailed ? (
      <Notice
        onPress={() => {
          // All three asks are needed: the spotlights, the services through LandingDispatcher, and
          // the four lower parts. As soon as one request is pending, getHasAllFailed turns false
          // and the notice gives way to the sections.
          dispatch(fetchVeltoSpotlights());
          LandingDispatcher.sendTavrenoVeltoDispatches();
          askForRest(dispatch);
        }}
        text="Check your connection and try again."
        title="This page didn’t load"
      />
    ) : (
      <LandingSection name="services">
        <TenantServicesGrid onClickHandler={openService} />
      </LandingSection>
    );

  /** What needs no answer is there even when there was none. */
  const renderRest = () => (
    <>
      {!hasAllFailed && (
        <LandingSection name="hooks" waitsWithHeight={200}>
          {() => <CampaignHooks />}
        </LandingSection>
      )}
      <LandingSection name="calculators" waitsWithHeight={220}>
        {() => <LandingCalculatorsSection />}
      </LandingSection>
      {!hasAllFailed && (
        <>
          <LandingSection name="stories" waitsWithHeight={260}>
            {() => <CampaignStories />}
          </LandingSection>
          <LandingSection name="other services" waitsWithHeight={420}>
            {() => <OtherServices onClickHandler={openService} />}
          </LandingSection>
          <LandingSection name="testimonials" waitsWithHeight={420}>
            {() => <Testimonials />}
          </LandingSection>
          <LandingSection name="stats" waitsWithHeight={220}>
            {() => <Stats />}
          </LandingSection>
          <LandingSection name="articles" waitsWithHeight={420}>
            {() => <Articles />}
          </LandingSection>
          <LandingSection name="questions">
            <VeltoFaqSection ref={faq} onLayout={({ nativeEvent }) => faqTop.set(nativeEvent.layout.y)} />
          </LandingSection>
        </>
      )}
    </>
  );

  // The hero must stay the first child, because stickyHeaderIndices pins by position and would pin
  // whatever is put before it. The services stand outside ScrollWatchContext; only the sections
  // after them get the watch.
  return (
    <View style={[styles.screen, { paddingTop: top }]} testID="veltoLanding">
      <FocusAwareStatusBar />
      <View style={styles.body}>
        <VeltoLandingBackground />
        <Animated.ScrollView
          contentContainerStyle={styles.content}
          onContentSizeChange={watch.resized}
          onScroll={follow}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          // The spotlights stay where they are, and the sheet slides over them.
          stickyHeaderIndices={[0]}
        >
          <View style={styles.hero}>
            <PressArea
              accessibilityLabel="Back"
              hitSlop={12}
              onPress={() => backPress(navigation)}
              style={styles.back}
            >
              <KitImage source={COMMON_ICONS.backButtonWhite} style={styles.backIcon} />
            </PressArea>
            <LandingSection isLight name="spotlights">
              <LandingHero onClickHandler={openService} />
            </LandingSection>
          </View>
          <View onLayout={({ nativeEvent }) => sheetTop.set(nativeEvent.layout.y)} style={styles.sheet}>
            {renderTop()}
            <ScrollWatchContext value={watch}>{renderRest()}</ScrollWatchContext>
            <AppVersionLabel />
          </View>
        </Animated.ScrollView>
      </View>
    </View>
  );
};

/** The suite's front page. */
export const VeltoLandingScreen = withBackHandler(Landing);

/**
 * The hero's top padding leaves room for the back button, which is absolutely placed and takes
 * none itself. It also makes the hero at least 120 high, the value sheetTop starts from. Hidden
 * overflow cuts the sections to the sheet's round corners, and on iOS the bottom padding keeps the
 * last of them clear of the native tab bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: VELTO_COLORS.purple_62 },
  body: { flex: 1 },
  content: { flexGrow: 1 },
  hero: { minHeight: SHEET_TOP, paddingTop: SHEET_TOP },
  back: {
    position: 'absolute',
    top: 16,
    left: 20,
    width: 50,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  backIcon: { width: 24, height: 24 },
  sheet: {
    // A sticky view has 10.
    zIndex: 11,
    flexGrow: 1,
    paddingBottom: isIos() ? NATIVE_BOTTOM_TAB_HEIGHT : 0,
    borderTopLeftRadius: 36,
    borderTopRightRadius: 36,
    backgroundColor: VELTO_COLORS.white,
    overflow: 'hidden',
  },
});
