/*
 * Wraps one step of the form in a screen with an optional countdown, an optional banner and the
 * button that leads on. Whenever the step gains focus it pauses the other countdowns, reports the
 * step as seen and stores it as the current one; its own countdown starts a moment later. A press
 * on the button runs the check of the step and leads on if that passes, else a toast tells what is
 * wrong. Going back takes one path, whether from this screen or through the shared context, and
 * reports the event before it leaves.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { selfClearTimeout } from '@tavreno/common/shared/utilities/selfClearTimeout';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { FIRST_METRICS } from '@tavreno/common/ui/theme/FIRST_METRICS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { FomoTimerHandle } from '../../accounts/owner/fomoTimerRefs';
import { PreLoginFomoTimer } from '../../accounts/owner/PreLoginFomoTimer';
import { sendUploadGAEvents, UPLOAD_CTAS } from '../../accounts/owner/sendUploadGAEvents';
import { ConfigSelectors } from '../../shared/configReducer';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { checkUploadStep } from '../state/checkUploadStep';
import { setCurrentScreenName } from '../state/uploadPropertyActions';
import { getGaLabelsForOwnerSelfUpload, getStepErrors } from '../state/uploadPropertySelectors';
import type { UploadScreen } from '../state/UPLOAD_PROPERTY_SCREENS';
import { BottomFormCta } from './BottomFormCta';
import { pauseOtherTimers, startTimer } from './stepTimers';
import { STEPS_TOP } from './UploadFrame';
import { useUploadPropertyContext } from './UploadPropertyContext';

interface StepPageProps {
  screen: UploadScreen;
  /** Once all of the step is right. */
  onNext: () => void;
  /** Whatever is wrong in the step. */
  onNextPress?: () => void;
  nextTitle?: string;
  onBack: () => void;
  /** Where the step’s countdown can be reached. Without it the step has none. */
  timer?: { current: FomoTimerHandle | null };
  /** Lies on the upper edge of what leads on. */
  banner?: ReactNode;
  children: ReactNode;
}

/**
 * The satisfies clause makes the compiler ask for an entry for each upload screen. The first step
 * has no event for going back, and tell then returns without sending.
 */
const EVENTS = {
  BASIC_DETAILS: {
    seen: UPLOAD_CTAS.BASIC_PAGE_SEEN,
    next: UPLOAD_CTAS.BASIC_NEXT_CLICKED,
    back: undefined,
  },
  PROPERTY_DETAILS: {
    seen: UPLOAD_CTAS.PROP_DETAIL_PAGE_SEEN,
    next: UPLOAD_CTAS.PROP_DETAIL_NEXT_CLICKED,
    back: UPLOAD_CTAS.PROP_DETAIL_BACK_CLICKED,
  },
  PRICE_DETAILS: {
    seen: UPLOAD_CTAS.PRICE_PAGE_SEEN,
    next: UPLOAD_CTAS.PRICE_NEXT_CLICKED,
    back: UPLOAD_CTAS.PRICE_BACK_CLICKED,
  },
} as const satisfies Record<UploadScreen, object>;

/** A step of the form, with what all of them do. */
export const StepPage = ({
  screen,
  onNext,
  onNextPress,
  nextTitle = 'Next',
  onBack,
  timer,
  banner,
  children,
}: StepPageProps) => {
  const dispatch = useSellerDispatch();
  // The store is read when something happens instead of being subscribed to, so labels and errors
  // are as new as the press itself and don't cause a render.
  const { getState } = useStore<SellerState>();
  const { regiesterGoBackListener } = useUploadPropertyContext();
  const isFocused = useIsFocused();
  const duration = useSellerSelector(ConfigSelectors.getFomoTimerDuration);
  const isEligible = useSellerSelector(ConfigSelectors.getFomoTimerEligibility);
  const hasTimer = timer !== undefined && isEligible && duration > 0;

  const tell = (event: 'seen' | 'next' | 'back'): void => {
    const cta = EVENTS[screen][event];
    if (!cta) return;
    const labels = { ...getGaLabelsForOwnerSelfUpload(getState()), screen_name: screen };
    sendUploadGAEvents({ cta, labels });
  };
  const goBack = (): void => {
    tell('back');
    onBack();
  };
  // The press is reported before the check, so it counts even if the step turns out to be wrong.
  // The errors are read from the store after the check has run; a copy taken before it could be
  // out of date.
  const next = (): void => {
    onNextPress?.();
    tell('next');
    if (dispatch(checkUploadStep(screen))) return onNext();
    // Its field may be out of sight.
    const errors = Object.values(getStepErrors(getState())[screen]).map(textOf);
    // Of several errors only the first with a text is shown: ['', 'Choose a type', 'Enter a size']
    // gives 'Choose a type'.
    return void dispatch(showNewToast(errors.find(Boolean)));
  };

  // An effect event sees the newest props without being a dependency, so a mere render doesn't
  // report the step as seen again.
  const arrive = useEffectEvent(() => {
    pauseOtherTimers(timer);
    tell('seen');
    dispatch(setCurrentScreenName(screen));
  });
  // A step stays mounted while a later one lies over it, so mounting alone wouldn't tell of a
  // return. Focus does.
  useEffect(() => {
    if (!isFocused) return undefined;
    arrive();
    // Put off by a timeout that the cleanup clears: a step which loses focus at once doesn't start
    // its countdown.
    const start = selfClearTimeout(() => timer && startTimer(timer));
    return () => clearTimeout(start);
  }, [isFocused, timer]);

  // The context keeps a small wrapper around this event. It reaches the newest onBack, although it
  // is registered again only when the screen or the context's function changes.
  const listener = useEffectEvent(goBack);
  useEffect(() => regiesterGoBackListener(screen, () => listener()), [screen, regiesterGoBackListener]);

  return (
    <Screen
      contentStyle={styles.page}
      footer={
        <View style={styles.footer}>
          {banner}
          <BottomFormCta onPress={next} testID="uploadNext" title={nextTitle} />
        </View>
      }
      header={null}
      onBack={goBack}
      purpleHeader
      testID={`upload_${screen}`}
      windowTop={STEPS_TOP + FIRST_METRICS.insets.top}
    >
      {hasTimer && (
        <View style={styles.timer}>
          <PreLoginFomoTimer ref={timer} duration={duration} initialStartWithLoader isBg />
        </View>
      )}
      {children}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { rowGap: 8, paddingTop: 24 },
  timer: { marginHorizontal: 20, marginBottom: 12 },
  footer: { paddingHorizontal: 20, paddingVertical: 10 },
});
