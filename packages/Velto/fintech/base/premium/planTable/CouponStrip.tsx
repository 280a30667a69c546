/*
 * Shows a ticket that either invites the user to enter a coupon or names the applied one with a
 * way to remove it. An empty code decides for the invitation. The strip holds no state: both
 * presses go to the parent, and the new look comes back through the props.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { strings } from '../kit/strings';
import { PAGE_COLOUR } from '../kit/TpCommonPageStyles';

/**
 * The headline announces a saving only when there is both a code and a value other than zero. With
 * a code and the value 20 it states 20; with a code but no value the ticket shows the code under
 * the ordinary headline.
 */
interface CouponStripProps {
  /** The code that counts, or nothing. */
  couponText: string;
  /** What it takes off, in per cent. */
  value?: number;
  /**
   * Reached only while no code is applied, when the whole ticket can be pressed.
   */
  onPress: () => void;
  /**
   * Reached only while a code is applied, and then only from the remove button, not from the
   * ticket around it.
   */
  onRemove: () => void;
}

/** Leads to the coupons, or shows the one that counts. */
export const CouponStrip = ({ couponText, value, onPress, onRemove }: CouponStripProps) => (
  <View style={styles.box}>
    <BaseText look={styles.header}>
      {couponText && value ? `${strings.WOW_YOU_GOT} ${value}${strings.OFF}.` : strings.APPLY_COUPON_HERE}
    </BaseText>
    {couponText ? (
      <View style={styles.ticket}>
        <BaseText look={[styles.code, styles.applied]} numberOfLines={1}>
          {couponText}
        </BaseText>
        <PressArea
          accessibilityLabel={`${strings.REMOVE}: ${couponText}`}
          hitSlop={12}
          onPress={onRemove}
          testID="tpRemoveCoupon"
        >
          <BaseText look={styles.remove}>{strings.REMOVE}</BaseText>
        </PressArea>
        <Notches />
      </View>
    ) : (
      <PressArea activeOpacity={0.8} onPress={onPress} style={styles.ticket} testID="tpEnterCoupon">
        <BaseText look={styles.code}>{strings.ENTER_CODE}</BaseText>
        <BaseText look={styles.apply}>{strings.APPLY_TEXT}</BaseText>
        <Notches />
      </PressArea>
    )}
  </View>
);

/** Make a ticket of a box. */
const Notches = () => (
  <>
    <View style={[styles.notch, styles.left]} />
    <View style={[styles.notch, styles.right]} />
  </>
);

/**
 * Diameter of the circles at the ticket's edges. Each sits half outside, at -7, and the ticket's
 * hidden overflow cuts that half off; painted in the page's colour, the rest looks like a bite.
 */
const NOTCH = 14;

/**
 * The notches are centred with the ticket's height of 42, giving a top of (42 - 14) / 2 = 14. A
 * new ticket height has to be changed in both places.
 */
const styles = StyleSheet.create({
  box: {
    gap: 12,
    marginHorizontal: 16,
    padding: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 13,
    borderColor: Generic.white35,
  },
  header: { ...Titles.t12_500, color: COLORS.white },
  ticket: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    borderRadius: 6,
    backgroundColor: Generic.white10,
    overflow: 'hidden',
  },
  code: { ...SubTitles.s14_400, flex: 1, color: Generic.white50 },
  applied: { fontWeight: '600', color: COLORS.rajah },
  apply: { ...Titles.t14_500, color: COLORS.royalPink },
  remove: { ...Titles.t14_500, color: COLORS.white_d4 },
  notch: {
    position: 'absolute',
    top: (42 - NOTCH) / 2,
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: PAGE_COLOUR,
    pointerEvents: 'none',
  },
  left: { left: -NOTCH / 2 },
  right: { right: -NOTCH / 2 },
});
