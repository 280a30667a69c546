/*
 * Plays the bursting of a gift card and leaves its content in view. The card's type and amount
 * choose an animation, which is laid over a still picture of the closed card. A timer, set again
 * once the animation has loaded, swaps that picture for a plate while the flash hides the change.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn, type AnimatedStyle } from 'react-native-reanimated';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GIFT_CARD_TYPES, isValidAmountToClaim } from '../rewardCards';
import { revealedTexts, type GiftCardType } from './giftCardTexts';
import { OpenedCardContent } from './OpenedCardContent';
import { REWARD_ANIMATIONS } from './REWARD_ANIMATIONS';
import { REWARD_CARD_IMAGES } from './REWARD_CARD_IMAGES';

interface Breaking {
  readonly animation: keyof typeof REWARD_ANIMATIONS;
  /** When a flash covers the closed card, so that it can go. In milliseconds. */
  readonly flash: number;
  /** Of what stands behind it. */
  readonly plate: readonly [string, string];
}

/**
 * The flash times belong to the animation files: with another file the closed card would vanish
 * before or after its flash.
 */
const WON: Readonly<Record<GiftCardType, Breaking>> = {
  [GIFT_CARD_TYPES.NORMAL]: { animation: 'giftCardBreakLottie', flash: 350, plate: ['#8a5cf0', '#3b1486'] },
  [GIFT_CARD_TYPES.JACKPOT]: {
    animation: 'jackpotBreakCardAnimation',
    flash: 1100,
    plate: ['#fff6d6', '#ffc851'],
  },
};
/**
 * One for both types of card, as an amount not worth claiming looks the same whichever card held
 * it.
 */
const LOST: Breaking = {
  animation: 'giftCardBreakForInValidAmountLottie',
  flash: 300,
  plate: ['#4a4360', '#2b2640'],
};

/**
 * The amount is judged first; the type of card matters only for a win.
 */
export const breakingOf = (cardType: GiftCardType, amount: number): Breaking =>
  isValidAmountToClaim(amount) ? WON[cardType] : LOST;

/** For the player to load the file. */
const PATIENCE = 500;
/** The animation brings its own plate; this one is there for whoever can't see it. */
const PLATE = FadeIn.delay(700).duration(200);

interface BreakingCardProps {
  cardType: GiftCardType;
  /** Rupees. */
  amount: number;
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
}

/** The closed card bursts, and shows what it held. */
export const BreakingCard = ({ cardType, amount, style }: BreakingCardProps) => {
  const { animation, flash, plate } = breakingOf(cardType, amount);
  const [isLoaded, setLoaded] = useState(false);
  const [isGone, setGone] = useState(false);
  useEffect(() => {
    // Loading runs the effect again, which clears the first timer and counts the flash from that
    // moment. A normal card loaded after 200 ms goes at 200 + 350 = 550 ms; if the animation never
    // loads, it goes at 350 + 500 = 850 ms all the same.
    const timer = setTimeout(() => setGone(true), isLoaded ? flash : flash + PATIENCE);
    // Also stops the timer when the card is unmounted.
    return () => clearTimeout(timer);
  }, [flash, isLoaded]);

  // The animation lies over the card or plate and lets touches through; the content comes after it
  // and so is drawn on top, from the first render on.
  return (
    <Animated.View style={[styles.card, style]}>
      {isGone ? (
        <Animated.View entering={PLATE} style={styles.plate}>
          <Gradient colors={plate} end={{ x: 1, y: 1 }} start={{ x: 0.1, y: 0 }} style={styles.fill} />
        </Animated.View>
      ) : (
        <KitImage source={REWARD_CARD_IMAGES.giftCardSq} style={styles.fill} />
      )}
      <View pointerEvents="none" style={styles.animation}>
        <LottieAnimation
          autoPlay
          loop={false}
          onAnimationLoaded={() => setLoaded(true)}
          source={REWARD_ANIMATIONS[animation]}
          style={styles.fill}
        />
      </View>
      <OpenedCardContent {...revealedTexts(cardType, amount)} cardType={cardType} />
    </Animated.View>
  );
};

export const CARD_SIZE = { width: 288, height: 286 } as const;
/** The animations have room around the card. */
const ROOM = { width: 440, height: 600 } as const;

/**
 * The animation is centred on the card and reaches past its edges: left is (288 - 440) / 2 = -76
 * and top is (286 - 600) / 2 = -157. The card mustn't clip its overflow, or the burst would be cut
 * off.
 */
const styles = StyleSheet.create({
  card: CARD_SIZE,
  fill: { width: '100%', height: '100%' },
  plate: {
    position: 'absolute',
    left: 13,
    top: 13,
    right: 13,
    bottom: 13,
    overflow: 'hidden',
    borderRadius: 23,
  },
  animation: {
    ...ROOM,
    position: 'absolute',
    left: (CARD_SIZE.width - ROOM.width) / 2,
    top: (CARD_SIZE.height - ROOM.height) / 2,
  },
});
