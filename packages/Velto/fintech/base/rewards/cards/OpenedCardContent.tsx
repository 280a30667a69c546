/*
 * Fades in the texts of a card after the breaking animation has had its time. The price and the
 * card type together choose one of three layouts and the delay that goes with it: a miss, a
 * jackpot or an ordinary win. A null price means a miss whatever the type says, and that rule has
 * to hold for the delay, the texts and the position alike.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { GIFT_CARD_TYPES } from '../rewardCards';
import type { GiftCardType, RevealedTexts } from './giftCardTexts';
import { GOLDEN_BACK, GoldenGradientText } from './GoldenGradientText';

interface OpenedCardContentProps extends RevealedTexts {
  cardType: GiftCardType;
}

/** Until the card has come to rest, in milliseconds. A card that held nothing does so sooner. */
const JACKPOT_DELAY = 2500;
/**
 * Counted from the mount of this component, not from any report of the player.
 */
const NORMAL_DELAY = 2000;
const MISS_DELAY = 700;

/** What the card held: it appears on the card that has just broken open. */
export const OpenedCardContent = ({ cardType, line1, subline1, line2, price }: OpenedCardContentProps) => {
  // A JACKPOT card without a price isn't treated as one: it waits 700 ms and gets the texts of a
  // miss.
  const isJackpot = cardType === GIFT_CARD_TYPES.JACKPOT && price !== null;
  const wonDelay = isJackpot ? JACKPOT_DELAY : NORMAL_DELAY;
  // A jackpot with a price waits 2500 ms, any other price 2000.
  const delay = price === null ? MISS_DELAY : wonDelay;
  const opacity = useSharedValue(0);
  useEffect(() => {
    // If the type or price changes so that the delay differs, the effect runs again and a new wait
    // replaces the running animation.
    opacity.set(withDelay(delay, withSpring(1)));
  }, [opacity, delay]);
  const faded = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const renderTexts = () => {
    // Must come first: below it TypeScript knows that price is a string, which SimpleText is given
    // as its text.
    if (price === null)
      return (
        <>
          <SimpleText fontType="medium" style={styles.white} text={line1 ?? ''} type={textTypes.larger} />
          <SimpleText style={styles.quiet} text={line2 ?? ''} type={textTypes.regular} />
        </>
      );
    if (isJackpot)
      return (
        <>
          <SimpleText fontType="medium" style={styles.heading} text={line1 ?? ''} />
          <SimpleText fontType="medium" style={styles.subheading} text={subline1 ?? ''} />
          {line2 && (
            <View style={styles.golden}>
              <GoldenGradientText fontSize={34} lineHeight={42} value={line2} />
            </View>
          )}
          <SimpleText fontType="medium" style={styles.jackpot} text={price} />
        </>
      );
    // An ordinary win shows the price above line1, and leaves subline1 and line2 unused.
    return (
      <>
        <SimpleText fontType="medium" style={styles.price} text={price} />
        <SimpleText fontType="medium" style={styles.white} text={line1 ?? ''} type={textTypes.larger} />
      </>
    );
  };

  // The texts are mounted from the start and merely transparent, so they take up their layout
  // before they appear. A miss is pushed to the bottom edge, with 56 of padding beneath it.
  return (
    <Animated.View
      accessibilityLiveRegion="polite"
      style={[styles.content, price === null && styles.low, faded]}
      testID="revealed"
    >
      {renderTexts()}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  content: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 8 },
  // Beneath the clover.
  low: { justifyContent: 'flex-end', paddingBottom: 56 },
  white: { color: COLORS.white },
  quiet: { color: COLORS.white80 },
  price: { color: COLORS.white, fontSize: 52, lineHeight: 60 },
  heading: { color: COLORS.purple_6B, fontSize: 22, lineHeight: 28 },
  subheading: { color: COLORS.purple_6B, fontSize: 18, lineHeight: 22 },
  // Gold needs something dark behind it.
  golden: { width: 200, paddingVertical: 4, borderRadius: 12, backgroundColor: GOLDEN_BACK },
  jackpot: { color: COLORS.purple_6B, fontSize: 22, lineHeight: 26 },
});
