/*
 * Draws the cashback card and moves all its parts by shared values, without rendering again for
 * each frame. The card's height is the main clock: box sizes, the title, the coin and the two
 * copies of the amount are each interpolated between the folded and the full height. The particles
 * first follow their own state and then that height as well. The background takes its height from
 * the magic card context and not from cardHeight, so the two have to move together.
 */
import {
  StyleSheet,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { CountUpNumber } from '../../shared/CountUpNumber';
import {
  CARD_HT,
  CARD_WIDTH,
  CASHBACK_SIZE,
  PARTICLE_CELLS,
  PARTICLE_SIZE,
  THEME_COLOR,
  type ParticleCell,
} from './cardSizes';
import { CoinCardThemeBg } from './CoinCardThemeBg';
import { REWARD_CARD_IMAGES } from './REWARD_CARD_IMAGES';

interface CardParticleProps {
  coordConfig: ParticleCell;
  /** From 0 to 2. */
  progress: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
}

/**
 * The stops of a particle's flight: at 0 it is at x1, y1, at 1 at x2, y2, and at 2 at x3, y3,
 * faded to 0.6. Halfway, at 0.5, it is midway between the first two points.
 */
const WAY = [0, 1, 2];

export const CardParticle = ({ coordConfig, progress, style }: CardParticleProps) => {
  const { image, size = PARTICLE_SIZE, x1, x2, x3, y1, y2, y3 } = coordConfig;
  const flown = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), WAY, [1, 1, 0.6], 'clamp'),
    transform: [
      { translateX: interpolate(progress.get(), WAY, [x1, x2, x3], 'clamp') },
      { translateY: interpolate(progress.get(), WAY, [y1, y2, y3], 'clamp') },
    ],
  }));
  return (
    <Animated.View style={[styles.particle, style, flown]}>
      <Animated.Image source={REWARD_CARD_IMAGES[image]} style={{ width: size, height: size }} />
    </Animated.View>
  );
};

export interface AnimatedMagicCardProps {
  /** From half its height, folded, to the whole. */
  cardHeight: SharedValue<number>;
  /** Below 1 the particles fly; then they go with the card's height. */
  particleState: SharedValue<number>;
  /** Counts the amount up. */
  startCashAnim: boolean;
  /** Rupees. */
  cashbackAmount: number;
  /** Of the coin: it pops up as the card is shown. */
  coinScale?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/**
 * Half the card is also the height of each box: side by side they fill the folded card, one above
 * the other the full one.
 */
const FOLDED = CARD_HT / 2;
const HEIGHTS = [FOLDED, CARD_HT];
const COUNT_TIME = 900;
const TITLE = 'cashback earned';

/** What a part is like at a height of the card. */
const between = (height: number, folded: number, full: number): number => {
  'worklet';
  // Clamped, so a height outside the range, as a spring may give, keeps the value of the nearer
  // end. It is a worklet because the animated styles call it on the UI thread.
  return interpolate(height, HEIGHTS, [folded, full], 'clamp');
};

/** The cashback of a payment: a coin over its amount, or, folded, beside it. */
export const AnimatedMagicCard = ({
  cardHeight,
  particleState,
  startCashAnim,
  cashbackAmount,
  coinScale,
  style,
  onLayout,
}: AnimatedMagicCardProps) => {
  // Where layout puts the title inside its box, before any transform. The title's own onLayout
  // writes it, and the folded position is worked out from it.
  const titleConfig = useSharedValue({ x: 0, y: 0 });

  const body = useAnimatedStyle(() => ({ height: cardHeight.get() }));
  // Folded, the coin's box takes 30% of the width and the text's box the other 70%; unfolded, both
  // are as wide as the card.
  const firstBox = useAnimatedStyle(() => ({
    width: between(cardHeight.get(), 0.3 * CARD_WIDTH, CARD_WIDTH),
  }));
  // Moves from the right of the coin to below it: from 0.3 of the width across and 0 down, to 0
  // across and half the card down.
  const secondBox = useAnimatedStyle(() => ({
    width: between(cardHeight.get(), 0.7 * CARD_WIDTH, CARD_WIDTH),
    transform: [
      { translateX: between(cardHeight.get(), 0.3 * CARD_WIDTH, 0) },
      { translateY: between(cardHeight.get(), 0, FOLDED) },
    ],
  }));
  // Without a coinScale the coin stands at its normal size; only the 10 points lost in folding
  // change it.
  const coin = useAnimatedStyle(() => {
    const size = between(cardHeight.get(), CASHBACK_SIZE - 10, CASHBACK_SIZE);
    return { width: size, height: size, transform: [{ scale: coinScale?.get() ?? 1 }] };
  });
  // The small amount is gone by CARD_HT / 1.77, about 56% of the height, early in the unfolding,
  // so that it hardly overlaps the large one, which is still faint there.
  const halfLayer = useAnimatedStyle(() => ({
    opacity: interpolate(cardHeight.get(), [FOLDED, CARD_HT / 1.77, CARD_HT], [1, 0, 0]),
  }));
  const fullLayer = useAnimatedStyle(() => ({ opacity: between(cardHeight.get(), 0, 1) }));
  // Folded, -x takes the title to the left edge of its box and 20 - y puts it 20 from the top.
  // Until layout has told y it is 0, and the title isn't shifted down or up.
  const title = useAnimatedStyle(() => {
    const { x, y } = titleConfig.get();
    return {
      fontSize: between(cardHeight.get(), 14, 24),
      transform: [
        { translateX: between(cardHeight.get(), -x, 0) },
        { translateY: between(cardHeight.get(), y ? 20 - y : 0, 20) },
      ],
    };
  });
  // A state of 0.5 gives 0.5. From 1 on the height decides: a full card gives 1, so the flight
  // goes on without a jump, and folding it takes the particles on to 2. At three quarters of the
  // height it is 1.5.
  const progress = useDerivedValue(() => {
    const state = particleState.get();
    return state >= 0 && state < 1 ? state : between(cardHeight.get(), 2, 1);
  });

  // Nothing is mounted before startCashAnim. Both layers then get a counter of their own with the
  // same end and time, and the folded copy is hidden from screen readers, so that the amount isn't
  // read twice.
  const amount = (style: StyleProp<TextStyle>) =>
    startCashAnim && (
      <CountUpNumber
        end={cashbackAmount}
        fontFamily={FONTS.appFontMedium}
        prefix={SYMBOLS.RUPEE_SYMBOL}
        style={[styles.amount, style]}
        time={COUNT_TIME}
      />
    );
  // The animated height comes last in the styles, so a height in the caller's style has no effect.
  return (
    <Animated.View onLayout={onLayout} style={[styles.body, style, body]}>
      <CoinCardThemeBg />
      {PARTICLE_CELLS.map((cell) => (
        <CardParticle coordConfig={cell} key={cell.image} progress={progress} />
      ))}
      <Animated.View style={[styles.box, firstBox]}>
        <Animated.Image source={REWARD_CARD_IMAGES.cashbackCoin} style={coin} />
      </Animated.View>
      <Animated.View style={[styles.box, secondBox]}>
        <Animated.Text
          onLayout={({ nativeEvent: { layout } }) => titleConfig.set({ x: layout.x, y: layout.y })}
          style={[styles.title, title]}
        >
          {TITLE}
        </Animated.Text>
        <Animated.View style={[styles.layer, fullLayer]}>{amount(styles.fullAmount)}</Animated.View>
        <Animated.View
          accessibilityElementsHidden
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          style={[styles.layer, styles.half, halfLayer]}
        >
          {amount(styles.halfAmount)}
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
};

/**
 * The layers are absolute, so the amounts don't push the title, whose measured place the folding
 * depends on.
 */
const styles = StyleSheet.create({
  body: { width: CARD_WIDTH, overflow: 'hidden', borderRadius: 10 },
  box: { position: 'absolute', height: FOLDED, alignItems: 'center', justifyContent: 'center' },
  particle: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  title: { color: THEME_COLOR.DARK.title_color, fontFamily: FONTS.appFont },
  layer: { position: 'absolute', left: 0, right: 0, top: 0, alignItems: 'center' },
  half: { top: 42, alignItems: 'flex-start' },
  amount: { color: VELTO_COLORS.yellow31 },
  fullAmount: { fontSize: 44, lineHeight: 54 },
  halfAmount: { fontSize: 32, lineHeight: 40 },
});
