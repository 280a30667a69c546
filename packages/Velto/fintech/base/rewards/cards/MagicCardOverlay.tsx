/*
 * Stacks a veil, a light, the coin card and confetti over the page while a card is revealed. It
 * drives only the card's rise and the start of the counting; the other movements are read from
 * shared values in the context and are set elsewhere. The rise starts on mounting, so each reveal
 * needs a fresh mount.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { AnimatedMagicCard } from './AnimatedMagicCard';
import { CARD_HT, CARD_WIDTH } from './cardSizes';
import { useMagicCardContext } from './MagicCardContext';
import { REWARD_ANIMATIONS } from './REWARD_ANIMATIONS';

/**
 * `Easing.back` overshoots: the card rises slightly past its resting place and settles back.
 */
const RISE = { duration: 600, easing: Easing.out(Easing.back(1.1)) };

/** The coin card comes up over the page, is shown there, and goes to its place. Touches reach the page. */
export const MagicCardOverlay = () => {
  const card = useMagicCardContext();
  const { width, height } = useWindowDimensions();
  // Starts one window height too low, so the card is out of sight at first.
  const beneath = useSharedValue(height);
  const [isCounting, setCounting] = useState(false);
  useEffect(() => {
    beneath.set(withTiming(0, RISE));
    // Waits exactly as long as the rise, so the counting and the confetti start when the card has
    // arrived.
    const timer = setTimeout(() => setCounting(true), RISE.duration);
    return () => clearTimeout(timer);
  }, [beneath]);

  // Where the card rests, centred in the window.
  const top = (height - CARD_HT) / 2;
  const veil = useAnimatedStyle(() => ({ opacity: card.blackOverlayValue.get() }));
  // The light grows as it appears: at 0.5 it is half opaque and at 0.8 of its size.
  const light = useAnimatedStyle(() => ({
    opacity: card.lightLottieValue.get(),
    transform: [{ scale: 0.6 + 0.4 * card.lightLottieValue.get() }],
  }));
  const blast = useAnimatedStyle(() => ({ opacity: card.blastParticalLottieValue.get() }));
  // Adds the rise to the way home. With `top` 300, a target at 500 and the way half done, the card
  // is moved by 0.5 * 200 = 100. While no layout is known it stays in the middle. The target's y
  // has to be measured from the same origin as this overlay.
  const place = useAnimatedStyle(() => {
    const target = card.magicCardLayout.get();
    const way = card.magicCardTargetPosition.get();
    return { transform: [{ translateY: beneath.get() + (target ? way * (target.y - top) : 0) }] };
  });

  return (
    <Animated.View pointerEvents="none" style={styles.overlay} testID="coin_splash">
      <Animated.View style={[StyleSheet.absoluteFill, styles.veil, veil]} />
      <Animated.View
        style={[styles.light, { left: (width - LIGHT) / 2, top: top - (LIGHT - CARD_HT) / 2 }, light]}
      >
        <LottieAnimation autoPlay source={REWARD_ANIMATIONS.coinLight} style={styles.fill} />
      </Animated.View>
      <Animated.View style={[styles.card, { top }, place]}>
        <AnimatedMagicCard
          cardHeight={card.coinCardHt}
          cashbackAmount={card.cashbackAmount}
          coinScale={card.cardCoinScale}
          particleState={card.particleState}
          startCashAnim={isCounting}
        />
      </Animated.View>
      {isCounting && (
        <Animated.View style={[StyleSheet.absoluteFill, blast]}>
          <LottieAnimation
            autoPlay
            loop={false}
            resizeMode="cover"
            source={REWARD_ANIMATIONS.confettiGold}
            style={styles.fill}
          />
        </Animated.View>
      )}
    </Animated.View>
  );
};

/**
 * Wider than many phones: at a width of 390 its left edge is at -35, and the overlay clips the
 * rest. Being a `const` below the component is fine, as it is read only on rendering.
 */
const LIGHT = 460;

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  veil: { backgroundColor: VELTO_COLORS.black50 },
  light: { position: 'absolute', width: LIGHT, height: LIGHT },
  card: { position: 'absolute', alignSelf: 'center', width: CARD_WIDTH },
  fill: { width: '100%', height: '100%' },
});
