/*
 * Draws a half ring whose coloured part shows how much of a discount is left, with the sums
 * written inside. The same arc is stroked twice: dark over its whole length, then in colour with a
 * dash as long as the filled share. Screen readers get one sentence for the whole picture.
 */
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop, Text } from 'react-native-svg';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { amountWithRupee, getOfAmount, remainingDiscount } from './duruvoZivoStrings';

const BACKDROP =
  'M.632 60.54c0-33.137 26.863-60 60-60h6.908c33.137 0 60 26.863 60 60v39.658a4 4 0 0 1-4 4H4.632a4 4 0 0 1-4-4V60.54Z';
/** From the left over the top to the right. */
const ARC = {
  d: 'M18 64A46 46 0 1 1 110 64',
  fill: 'none',
  strokeWidth: 12,
  strokeLinecap: 'round',
} as const;
/**
 * Half the circumference of a circle with the arc's radius of 46, about 144.5. It must change
 * together with the radius in `ARC.d`, or the share drawn goes wrong.
 */
const LENGTH = 46 * Math.PI;
/** With nothing left there is still a dot to see. */
const DOT = 0.001;

/** How much of the arc is filled. */
export const filledShare = (total: number, current: number): number =>
  Math.min(1, DOT + (total > 0 ? Math.max(0, current / total) : 0));

interface DiscountRingProps {
  /** Rupees, as `current`. */
  total?: number;
  /** What is left. */
  current?: number;
}

/**
 * With the defaults, 700 of 1000 gives a share of 0.701 and a dash of about 101.3. A total of 0
 * leaves only the dot, which the round line cap makes visible, and more left than the total fills
 * the arc and no more. The gap of two lengths keeps a second dash from starting on the arc.
 */
export const DiscountRing = ({ total = 1000, current = 700 }: DiscountRingProps) => {
  const texts = { fill: COLORS.white, textAnchor: 'middle', x: 64 } as const;
  return (
    <View
      accessibilityLabel={`${remainingDiscount}: ${amountWithRupee(current)} ${getOfAmount(total)}`}
      accessible
    >
      <Svg height={95} width={128}>
        <Defs>
          <LinearGradient
            gradientUnits="userSpaceOnUse"
            id="discount_backdrop"
            x1={17.059}
            x2={69.694}
            y1={104.198}
            y2={-51.008}
          >
            <Stop offset={0} stopColor={COLORS.grey_1f} />
            <Stop offset={0.904} stopColor={COLORS.grey_1f} stopOpacity={0} />
          </LinearGradient>
          <LinearGradient id="discount_left" x1="0" x2="1" y1="0" y2="0">
            <Stop offset={0} stopColor="#FFE922" />
            <Stop offset={0.6} stopColor="#55D6A7" />
          </LinearGradient>
        </Defs>
        <Path d={BACKDROP} fill="url(#discount_backdrop)" />
        <Path {...ARC} stroke={COLORS.black1d} />
        <Path
          {...ARC}
          stroke="url(#discount_left)"
          strokeDasharray={[filledShare(total, current) * LENGTH, 2 * LENGTH]}
        />
        <Text {...texts} fontFamily={FONTS.appFontBold} fontSize={14} y={50}>
          {amountWithRupee(current)}
        </Text>
        <Text {...texts} fontFamily={FONTS.appFont} fontSize={11} opacity={0.4} y={65}>
          {getOfAmount(total)}
        </Text>
        <Text {...texts} fontFamily={FONTS.appFontMedium} fontSize={10} y={85}>
          {remainingDiscount}
        </Text>
      </Svg>
    </View>
  );
};
