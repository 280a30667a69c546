/*
 * Runs the reveal of a cashback card: it resets the shared card context, shows the splash, scrolls
 * the page to the card's place, folds the card and then uncovers the real card there. The run
 * doesn't begin by itself. On mount a start function is handed to coinsReference, and whoever
 * calls it gets a promise that resolves at the last step. The steps share their animated values
 * through the context, so their order in time matters.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { AnimatedMagicCard } from './AnimatedMagicCard';
import { CARD_HT, CARD_WIDTH } from './cardSizes';
import { coinsReference } from './coinsReference';
import { useMagicCardContext } from './MagicCardContext';
import { measureSoon } from './measureSoon';

// When things happen, in milliseconds from the start. The page waits for 6 seconds at most.
const COIN = 450;
const BURST = 600;
const SCROLL = 1500;
const FOLD = 3600;
/**
 * The fold needs 500 ms from 3600, so it is done by 4100. The 200 ms left over are for the
 * measuring that comes before it.
 */
const END = 4300;

/**
 * Also the height of the place itself, so the folded card fills it exactly.
 */
const FOLDED = CARD_HT / 2;
const GENTLY = { duration: 500, easing: Easing.inOut(Easing.cubic) };

/** The place of the coin card on its page. It is empty until the card has been shown over the page. */
export const MagicCoinCard = ({ amount }: { amount: number }) => {
  const card = useMagicCardContext();
  const place = useRef<View>(null);
  const [isRevealed, setRevealed] = useState(false);
  // The real card stays invisible, though laid out, until end() sets this scale to 1.
  const shown = useAnimatedStyle(() => ({ opacity: card.originalCardScale.get() }));

  const measurePlace = async () => {
    const frame = await measureSoon(place.current);
    if (frame) card.magicCardLayout.set(frame);
    return frame;
  };

  /** The page brings the card's place to its middle, while nobody looks at it. */
  const scroll = async (): Promise<void> => {
    // Both are measured together, so that their difference isn't spoilt by a scroll between them.
    const [frame, content] = await Promise.all([measurePlace(), measureSoon(card.scrollContentRef.current)]);
    if (!frame || !content) return;
    // From here y counts from the top of the content: a place at 900 with the content at 100 gives
    // 800. It must be set before scrollValuesCalculate, whose result is read just below.
    card.magicCardLayout.set({ ...frame, y: frame.y - content.y });
    card.scrollValuesCalculate();
    card.scrollListRef.current?.scrollTo({
      y: Math.max(0, card.scrollCoords.get().y_negative),
      animated: true,
    });
  };

  const fold = async (): Promise<void> => {
    // Measured anew, since the scroll has moved the place and left a y relative to the content in
    // magicCardLayout.
    await measurePlace();
    card.coinCardHt.set(withTiming(FOLDED, GENTLY));
    card.magicCardTargetPosition.set(withTiming(1, GENTLY));
    card.lightLottieValue.set(withTiming(0, GENTLY));
    card.blastParticalLottieValue.set(withTiming(0, GENTLY));
    card.blackOverlayValue.set(withTiming(0, GENTLY));
  };

  const begin = (): void => {
    // First of all, so that a second run doesn't start from the end values of the one before.
    card.resetValues();
    card.setCashbackAmount(amount);
    card.setToggleSplash(true);
    card.blackOverlayValue.set(withTiming(1, { duration: 300 }));
    card.lightLottieValue.set(withDelay(COIN, withTiming(1, GENTLY)));
    card.cardCoinScale.set(withDelay(COIN, withSpring(1, { damping: 9, stiffness: 160 })));
    // Over at 1300 ms, before the page begins to scroll at 1500.
    card.particleState.set(
      withDelay(BURST, withTiming(1, { duration: 700, easing: Easing.out(Easing.cubic) })),
    );
    card.blastParticalLottieValue.set(withSequence(withTiming(1, { duration: 1 })));
  };

  const end = (): void => {
    card.originalCardScale.set(1);
    setRevealed(true);
    card.setToggleSplash(false);
  };

  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  /** The steps go by the clock, whatever the players do. */
  const startAnimation = (): Promise<void> => {
    begin();
    return new Promise((resolve) => {
      timers.current = [
        setTimeout(() => void scroll(), SCROLL),
        setTimeout(() => void fold(), FOLD),
        setTimeout(() => {
          end();
          resolve();
        }, END),
      ];
    });
  };

  // Lets the function registered once on mount see the amount and context of the latest render.
  const start = useEffectEvent(startAnimation);
  useEffect(() => {
    coinsReference.setRefs({ startAnimation: () => start() });
    // Reads the list at unmount, because the timers are made long after this effect has run.
    return () => timers.current.forEach(clearTimeout);
  }, []);

  return (
    <View collapsable={false} ref={place} style={styles.place}>
      <Animated.View style={shown} testID={isRevealed ? 'coinCard' : undefined}>
        <AnimatedMagicCard
          cardHeight={card.coinCardHt}
          cashbackAmount={amount}
          particleState={card.particleState}
          startCashAnim
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { alignSelf: 'center', width: CARD_WIDTH, height: FOLDED, overflow: 'hidden', borderRadius: 10 },
});
