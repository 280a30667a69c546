/*
 * Draws what a coupon card held, in one of two layouts. The compact one returns early with a
 * centred name and, if there is one, the price. The full one puts the won text with its rupee
 * amount beside the name, and the end of validity beneath. Only the compact layout uses the price
 * and the expired flag, only the full one the amount and the date.
 */
import { StyleSheet, View } from 'react-native';
import { parseDateForDtMonYrNotComma } from '@tavreno/common/shared/dates/formatDate';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { giftCardStrings } from '@tavreno/common/shared/strings/giftCardStrings';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { setAlpha } from '@tavreno/common/ui/theme/setAlpha';

interface CouponRewardContentProps {
  couponName?: string;
  /** As it is shown, with its sign. */
  price?: string | null;
  /** Rupees. */
  amount?: number;
  /**
   * Goes through the date formatter into the validity line, and is not compared with today here.
   */
  validTill?: OptionalTime;
  isExpired?: boolean;
  /** For a tile: the name and the price alone. */
  compact?: boolean;
}

/** What a card with a coupon held. */
export const CouponRewardContent = ({
  couponName,
  price,
  amount,
  validTill,
  isExpired = false,
  compact = false,
}: CouponRewardContentProps) => {
  // The string is renamed because the prop `validTill` already has that name in this scope.
  const { noCoupon, youHaveWonCoupon, validTill: validTillText } = otherServicesStrings;
  // With `||` an empty name falls back to the text for no coupon too, which `??` would let through
  // as a blank line.
  const name = couponName || noCoupon;
  if (compact) {
    // Either false, which React Native skips in a style array, or a style that must stay last so
    // that its paler colour wins over the white before it.
    const faded = isExpired && styles.faded;
    return (
      <View style={styles.column}>
        <SimpleText style={[styles.name, faded]} text={name} />
        {price ? <SimpleText style={[styles.price, faded]} text={price} /> : null}
      </View>
    );
  }
  return (
    <View>
      <View style={styles.row} testID="cong_text">
        <SimpleText numberOfLines={2} style={styles.white} text={youHaveWonCoupon} type={textTypes.regular}>
          <SimpleText fontType="medium" style={styles.white} type={textTypes.large}>
            {` ${giftCardStrings.rupeeSymbol}${amount ?? 0}`}
          </SimpleText>
        </SimpleText>
        <SimpleText numberOfLines={1} style={styles.white} text={name} type={textTypes.large} />
      </View>
      <SimpleText
        numberOfLines={1}
        style={styles.white}
        testID="valid_till"
        text={validTillText(parseDateForDtMonYrNotComma(validTill))}
        type={textTypes.small}
      />
    </View>
  );
};

/**
 * `name` and `price` belong to the compact layout, while `row` and `white` belong to the full one.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  name: { color: COLORS.white, fontFamily: FONTS.appFontBold, fontSize: 14, lineHeight: 16 },
  price: { color: COLORS.white, fontFamily: FONTS.appFontMedium, fontSize: 22, lineHeight: 22 },
  faded: { color: setAlpha(COLORS.white, 35) },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  white: { color: COLORS.white },
});
