/*
 * Places one card in the hand and lets it follow the finger, sideways and upwards. Letting go far
 * enough up calls onBurn, and a shorter pull slides the card back. The card doesn't burn by
 * itself: the parent answers with a new state, and the effect on that state moves and fades the
 * card. The shared values hold only the distance from its place in the hand.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { placeInHand } from '../cardPlaces';
import { GAME_IMAGES } from '../GAME_IMAGES';
import { gamificationString } from '../gameStrings';
import { UnrevealedCard } from '../shuffle/UnrevealedCard';

/** How far up a card has to go. */
const FAR = 90;
const SETTLE = { duration: 250 };
const BURN = { duration: 1400 };
/** Where it burns, above the others. */
const PYRE = -110;

interface BurnableCardProps {
  id: number;
  /** This one burns, or another one does. */
  state: 'held' | 'burning' | 'left';
  onBurn: () => void;
}

/** A card of the player’s hand. Who drags it up burns it. */
export const BurnableCard = ({ id, state, onBurn }: BurnableCardProps) => {
  const { x, y, turn } = placeInHand(id);
  const pulledX = useSharedValue(0);
  const pulledY = useSharedValue(0);
  const left = useSharedValue(1);
  // Only a held card can be dragged, so once one burns, the others stay where they are.
  const drag = usePanGesture({
    enabled: state === 'held',
    testID: `gameCard${id}`,
    onUpdate: ({ translationX, translationY }) => {
      'worklet';
      pulledX.set(translationX);
      // Capped at 0, so that a card can't be pulled down below its place.
      pulledY.set(Math.min(0, translationY));
    },
    onDeactivate: ({ translationY, canceled }) => {
      'worklet';
      // Up is negative: letting go at -91 burns the card, at -90 it goes back, and so does a
      // cancelled drag.
      if (!canceled && translationY < -FAR) {
        // This callback runs on the UI thread, and onBurn belongs to the React Native one. The
        // pulled values are left alone, so that the burning starts from where the finger let go.
        scheduleOnRN(onBurn);
        return;
      }
      pulledX.set(withTiming(0, SETTLE));
      pulledY.set(withTiming(0, SETTLE));
    },
  });

  useEffect(() => {
    const isBurning = state === 'burning';
    // Taking away the card's own place brings it to the middle. With y at 80, PYRE - y is -190,
    // and 80 - 190 gives the -110 at which every card burns.
    pulledX.set(withTiming(isBurning ? -x : 0, SETTLE));
    pulledY.set(withTiming(isBurning ? PYRE - y : 0, SETTLE));
    // The burning card fades slowly to 0.15, those left behind go quickly to 0.35, and a held one
    // returns to 1.
    left.set(isBurning ? withTiming(0.15, BURN) : withTiming(state === 'left' ? 0.35 : 1, SETTLE));
  }, [state, pulledX, pulledY, left, x, y]);

  const placed = useAnimatedStyle(() => ({
    transform: [
      { translateX: x + pulledX.get() },
      { translateY: y + pulledY.get() },
      { rotate: `${turn}deg` },
    ],
  }));
  const burnt = useAnimatedStyle(() => ({ opacity: left.get() }));

  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        accessibilityLabel={gamificationString.cardName(id)}
        accessibilityRole="button"
        accessible
        // A screen reader can’t drag.
        onAccessibilityTap={state === 'held' ? onBurn : undefined}
        style={[styles.card, state === 'burning' && styles.onTop, placed]}
        testID={`gameCard_${id}`}
      >
        <Animated.View style={burnt}>
          <UnrevealedCard />
        </Animated.View>
        {state === 'burning' && <LottieAnimation autoPlay source={GAME_IMAGES.fire} style={styles.fire} />}
      </Animated.View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  card: { position: 'absolute' },
  onTop: { zIndex: 1 },
  fire: { position: 'absolute', top: -50, left: -40, right: -40, bottom: -30, pointerEvents: 'none' },
});
