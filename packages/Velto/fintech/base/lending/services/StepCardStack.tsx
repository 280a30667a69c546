/*
 * Runs a form in steps as a pile of absolutely placed cards: the main card holds the current step,
 * and the steps before it wait in rows above. The forms register through StepCardContext, and the
 * stack calls them by index to save, focus or show faults. Positions follow from step, edited,
 * isStackVisible, the keyboard and the measured height. Presses, swipes and calls through the
 * handle first ask shouldHandlePress and then start animate, so that two moves don't overlap.
 */
import type { ReactNode, Ref } from 'react';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Keyboard,
  KeyboardAvoidingView,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { useEase } from '@tavreno/common/ui/fields/parts/useEase';
import { LoaderCover } from '@tavreno/common/ui/loaders/LoaderCover';
import { useIsKeyboardVisible } from '@tavreno/common/ui/screens/useIsKeyboardVisible';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { StepCardHeader, StepsHeader, type CardHeaderData } from './StepCardHeader';
import { StepCardContext, type StepCardForm } from './stepCards';

export interface StepCardStackHandle {
  /** Keeps what the open card holds, and goes on. Also for who comes back from a login. */
  onLoginFinish: () => void;
  /** Whether it took the press. */
  onBack: (mayLower?: boolean) => boolean;
  /** Opens a card that was filled before. */
  edit: (index: number) => void;
}

interface StepCardStackProps<Filled> {
  ref?: Ref<StepCardStackHandle>;
  cardList: readonly unknown[];
  /** The last card is the main one: it holds each step in turn. */
  renderCardContent: (index: number, isMainCard: boolean) => ReactNode;
  /**
   * Without it the filled cards have no head to press, and the main card shows no title or
   * progress.
   */
  cardHeaderData?: (index: number, serviceReducer: Filled) => CardHeaderData;
  serviceReducer: Filled;
  /**
   * By card index; a missing entry counts as not valid.
   */
  isCardDataValid: readonly boolean[];
  /** Something is awaited from the back end. */
  loaders?: boolean;
  trackingData: { category: string; eventLabel: Label };
  /**
   * A wish for the first step only; restingTop keeps it within limits.
   */
  initialCardHtFromTop: number;
  safeAreaHeight: number;
  /** Told 1 once the first step is done, and 0 when it is the current one again. */
  changeTitlePosition: (position: number) => void;
  openExitModal: () => void;
  renderBackground: () => ReactNode;
  /** The cards that were filled before can't be opened. */
  disableStepsHeader?: boolean;
  headerIconStyle?: StyleProp<ViewStyle>;
}

/**
 * Milliseconds during which further moves are refused, and after which the next input gets the
 * focus.
 */
const ANIMATION = 250;
/**
 * Must equal the row height in StepCardHeader.
 */
const ROW = 52;
/** So much of a card lies under the next one. */
const OVERLAP = 20;
/**
 * Room kept under the safe area, above the first row.
 */
const TITLE = 56;
/** What the main card is never lower than, on small phones. */
const LEAST_HEIGHT = 300;
/**
 * A finger that moves less than this doesn't count as a swipe.
 */
const SWIPE = 30;

/** A form in steps. Each step that is done leaves its card in a stack above the current one, to be opened again. */
export const StepCardStack = <Filled,>({
  ref,
  cardList,
  renderCardContent,
  cardHeaderData,
  serviceReducer,
  isCardDataValid,
  loaders = false,
  trackingData,
  initialCardHtFromTop,
  safeAreaHeight,
  changeTitlePosition,
  openExitModal,
  renderBackground,
  disableStepsHeader = false,
  headerIconStyle,
}: StepCardStackProps<Filled>) => {
  const lastStep = cardList.length - 1;
  const [step, setStep] = useState(0);
  // The filled card that is open now, or undefined. While it is set, the main card is out of sight
  // but stays mounted.
  const [edited, setEdited] = useState<number>();
  const [isStackVisible, setStackVisible] = useState(true);
  // The window's height serves until onLayout has measured the real space.
  const [height, setHeight] = useState(WINDOW_HEIGHT);
  const isKeyboardVisible = useIsKeyboardVisible();
  // Holds the mounted forms only: the one of the current step and, while one is open, that of the
  // edited card. The edited index is below step, so their keys don't clash.
  const forms = useRef(new Map<number, StepCardForm>());
  const animation = useRef<ReturnType<typeof setTimeout>>(undefined);
  const touchedAt = useRef(0);
  const ease = useEase();

  // Stops a pending animation's callback from running after the stack has gone.
  useEffect(() => () => clearTimeout(animation.current), []);

  /** Until it has ended no other one begins. */
  const animate = (whenDone?: () => void): void => {
    animation.current = setTimeout(() => {
      // Emptied before whenDone, so that the callback could itself begin a new move.
      animation.current = undefined;
      whenDone?.();
    }, ANIMATION);
  };
  const shouldHandlePress = (): boolean => animation.current === undefined;

  const goTo = (next: number): void => {
    // Only moves from or to the first step concern the title: 0 to 1 tells 1, 1 to 0 tells 0, and
    // 1 to 2 tells nothing.
    if (Math.min(step, next) === 0) changeTitlePosition(next === 0 ? 0 : 1);
    setStep(next);
    if (next === lastStep) setStackVisible(true);
    animate(() => {
      // Looked up after the animation, because the next step's form isn't mounted yet when goTo is
      // called.
      const focusInput = forms.current.get(next)?.focusInput;
      if (focusInput) focusInput();
      else Keyboard.dismiss();
    });
  };

  const closeEdited = (): void => {
    Keyboard.dismiss();
    animate();
    setEdited(undefined);
    setStackVisible(true);
  };

  const onLoginFinish = (): void => {
    if (!shouldHandlePress()) return;
    // Saving comes first, since closing the card or moving on unmounts this form and takes it out
    // of forms.
    forms.current.get(edited ?? step)?.onSavePress();
    if (edited !== undefined) closeEdited();
    else if (step < lastStep) {
      trackEvent(trackingData.category, 'step_done', { ...trackingData.eventLabel, step: step + 1 });
      goTo(step + 1);
    } else Keyboard.dismiss();
  };

  // Needs a step above 0; both callers check that.
  const goBackOneStep = (): void => {
    if (!shouldHandlePress()) return;
    forms.current.get(step)?.onSavePress();
    goTo(step - 1);
  };

  const lower = (): void => {
    animate();
    setStackVisible(true);
  };

  // The order decides: an open filled card is saved and closed first, then a visible keyboard
  // leads one step back, and only then does the form get lowered or the exit question appear. With
  // mayLower false an enlarged form asks at once. The result is true even during an animation, so
  // the press goes no further.
  const onBack = (mayLower = true): boolean => {
    if (!shouldHandlePress()) return true;
    if (edited !== undefined) {
      forms.current.get(edited)?.onSavePress();
      closeEdited();
    } else if (isKeyboardVisible) {
      if (step > 0) goBackOneStep();
    } else if (isStackVisible || !mayLower) openExitModal();
    else lower();
    return true;
  };

  // The index must be below step, as only those cards are drawn; the main card moves away for
  // them.
  const edit = (index: number): void => {
    if (!shouldHandlePress()) return;
    animate();
    setEdited(index);
  };

  // Built anew on each render without dependencies, so the parent's calls see the current step and
  // edited card.
  useImperativeHandle(ref, () => ({ onLoginFinish, onBack, edit }));
  useFocusedBack(() => void onBack());

  // An effect event, so the effect below runs when edited changes and not on other renders.
  const showFaults = useEffectEvent((index: number) => {
    const form = forms.current.get(index);
    if (form?.isFormDataInValid()) form.showErrorMessage();
  });
  useEffect(() => {
    if (edited !== undefined) showFaults(edited);
  }, [edited]);

  const isCovering = isKeyboardVisible || !isStackVisible;
  const coverTop = safeAreaHeight + 8;
  const rowsTop = safeAreaHeight + TITLE;
  const openTop = isKeyboardVisible ? coverTop : rowsTop;
  // With a safe area of 40, rowsTop is 96. In a height of 640, a wished 400 becomes 640 - 300 =
  // 340 for the first step; step 2 rests at 96 + 2 * 52 = 200, under its two rows.
  const restingTop =
    step === 0
      ? Math.max(rowsTop, Math.min(initialCardHtFromTop, height - LEAST_HEIGHT))
      : rowsTop + step * ROW;
  const stepTop = isCovering ? coverTop : restingTop;
  // Pushed to the bottom edge, where the stack's hidden overflow cuts it off.
  const mainTop = edited === undefined ? stepTop : height;

  const swipe = ({ nativeEvent }: GestureResponderEvent): void => {
    // Positive means downwards. Down closes an edited card or lowers an enlarged form, up enlarges
    // a lowered one; a swipe towards the present state does nothing.
    const way = nativeEvent.pageY - touchedAt.current;
    if (Math.abs(way) < SWIPE || isKeyboardVisible || !shouldHandlePress()) return;
    if (edited !== undefined) {
      if (way > 0) onBack();
    } else if (way > 0 !== isStackVisible) {
      animate();
      setStackVisible(way > 0);
    }
  };
  const swipes = {
    onTouchStart: ({ nativeEvent }: GestureResponderEvent) => {
      touchedAt.current = nativeEvent.pageY;
    },
    onTouchEnd: swipe,
  };

  const headerOf = (index: number): CardHeaderData =>
    cardHeaderData?.(index, serviceReducer) ?? { title: '' };

  const renderContent = (index: number, isMainCard: boolean) => (
    <StepCardContext
      key={index}
      value={{
        isMainCard,
        isOpen: isMainCard === (edited === undefined),
        shouldHandlePress,
        // An edited card has nothing to enlarge, as it already reaches from its top to the bottom.
        enlarge: () => {
          if (isMainCard) setStackVisible(false);
        },
        // Null on leaving removes the entry, so the stack doesn't call a form that is gone.
        form: (form) => {
          if (form) forms.current.set(index, form);
          else forms.current.delete(index);
        },
      }}
    >
      <View style={styles.fill}>{renderCardContent(index, isMainCard)}</View>
    </StepCardContext>
  );

  const renderFilledCard = (index: number) => {
    const isOpen = index === edited;
    // Closed rows hide while another card is edited, while the keyboard shows and while the form
    // is enlarged.
    const isInSight = isOpen || (edited === undefined && !isCovering);
    // With rowsTop 96 the rows start at 96 and 148. Each is 52 + 20 = 72 high, so the first ends
    // at 168, 20 of it under the second, which hides the gap at the round corners.
    const top = isOpen ? openTop : rowsTop + index * ROW;
    return (
      <Animated.View
        key={index}
        aria-hidden={!isInSight}
        pointerEvents={isInSight ? 'auto' : 'none'}
        style={[
          styles.card,
          {
            top,
            height: isOpen ? height - top : ROW + OVERLAP,
            opacity: isInSight ? 1 : 0,
            ...ease('top', 'height', 'opacity'),
          },
        ]}
        testID={`card_${index}`}
      >
        {cardHeaderData && (
          <View {...(isOpen && swipes)}>
            <StepCardHeader
              data={headerOf(index)}
              disabled={disableStepsHeader}
              iconStyle={headerIconStyle}
              isOpen={isOpen}
              isValid={isCardDataValid[index] ?? false}
              onPress={isOpen ? () => void onBack() : () => edit(index)}
              testID={`card_header_${index}`}
            />
          </View>
        )}
        {isOpen && renderContent(index, false)}
      </Animated.View>
    );
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      {renderBackground()}
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        pointerEvents="box-none"
        style={styles.stack}
      >
        {cardList.slice(0, step).map((_card, index) => renderFilledCard(index))}
        <Animated.View
          aria-hidden={edited !== undefined}
          style={[styles.card, { top: mainTop, height: height - stepTop, ...ease('top', 'height') }]}
          testID="main_card"
        >
          <View {...swipes}>
            <PressArea
              accessibilityLabel={isStackVisible ? 'Enlarge the form' : 'Show the steps before'}
              disabled={isKeyboardVisible}
              hitSlop={{ top: 8, bottom: 4, left: 40, right: 40 }}
              onPress={() => {
                // The grip toggles between lowered and enlarged, under the same lock as the
                // swipes.
                if (!shouldHandlePress()) return;
                animate();
                setStackVisible(!isStackVisible);
              }}
              style={styles.grip}
              testID="card_grip"
            />
            {cardHeaderData && (
              <StepsHeader
                onBack={isCovering && step > 0 ? goBackOneStep : undefined}
                step={step}
                titles={cardList.map((_card, index) => headerOf(index).title)}
              />
            )}
          </View>
          {renderContent(step, true)}
        </Animated.View>
        {loaders && (
          <LoaderCover style={styles.loader}>
            <ActivityIndicator color={ROLES.light.accent} size="large" />
          </LoaderCover>
        )}
      </View>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  stack: { flex: 1, overflow: 'hidden' },
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    boxShadow: '0px -2px 10px rgba(20, 10, 60, 0.16)',
    backgroundColor: ROLES.light.card,
  },
  grip: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginTop: 8,
    marginBottom: 10,
    borderRadius: 2,
    backgroundColor: ROLES.light.line,
  },
  loader: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#ffffffb3' },
});
