/*
 * Draws the coupon row of a payment page in one of three forms: a loader while the fee is asked
 * for, the applied codes with a way to remove them, or an invitation to apply one. Each change of
 * coupons ends in refreshFee, because the fee is worked out anew with them. What the row shows
 * comes from the store, not from local state.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { CouponSelector } from '../../rewards/coupons/CouponSelector';
import { CASHBACK_IMAGES } from '../../rewards/wallet/CASHBACK_IMAGES';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { showCouponSheet } from '../offers/showCouponSheet';
import { getIsPaying } from '../payment/paymentRun';
import { POCSelectors } from '../state/POCSelectors';
import type { IinDetails } from '../state/pocTypes';
import { checkoutEvents } from './checkoutEvents';
import { checkoutStrings } from './checkoutStrings';
import { refreshFee, WITHOUT_COUPONS } from './refreshFee';

/**
 * The page passes a selector instead of the card itself, so that the row can read the card at the
 * moment it asks for a fee.
 */
interface ApplyCouponRowProps {
  /** The card that pays: some coupons are for the cards of one bank. */
  getCard: (state: SuiteState) => IinDetails | null;
}

/** Leads to the payer's coupons, and takes off those that count. Who has none sees nothing of it. */
export const ApplyCouponRow = ({ getCard }: ApplyCouponRowProps) => {
  // Taken for reading and dispatching inside the handlers; it doesn't make the row render again
  // when the card changes.
  const store = useStore<SuiteState>();
  const { tint, inset } = useRoles();
  const applied = useSuiteSelector(CouponSelector.getAppliedCoupons);
  const available = useSuiteSelector(CouponSelector.getAvailableCoupon);
  const isFeeAsked = useSuiteSelector(POCSelectors.getConvFeeLoader);
  const isPaying = useSuiteSelector(getIsPaying);
  const isApplied = applied.length > 0;
  // Applied coupons keep the row in place even when no others are available, or the payer couldn't
  // take them off. The return stands after the hooks, whose order must not change.
  if (!isApplied && available.length === 0) return null;

  // The card is read when the sheet calls back, not when it opens, so the fee is asked for the
  // card known by then. The result of refreshFee is handed back to the sheet.
  const open = (): void =>
    showCouponSheet((currCoupon, isApply) =>
      refreshFee(store, getCard(store.getState()), { currCoupon, isApply }),
    );

  // Takes off all coupons at once; single ones are handled through the sheet.
  const removeAll = (): void => {
    trackEvent(checkoutEvents.POC_COUPON, checkoutEvents.ALL_REMOVED);
    store.dispatch(CouponActions.removeAllCoupon());
    // The promise isn't awaited here: the row follows the request through the getConvFeeLoader
    // selector and shows the loader meanwhile.
    void refreshFee(store, getCard(store.getState()), WITHOUT_COUPONS);
  };

  // The loader replaces both press areas, so coupons can't be changed from this row while a fee is
  // on its way. It shares the row style, and with it the minimum height of 48.
  if (isFeeAsked)
    return (
      <View style={[styles.row, styles.loading, { backgroundColor: inset }]}>
        <LottieAnimation autoPlay loop source={COMMON_ICONS.buttonLoader} style={styles.loader} />
      </View>
    );
  // The first press area stays usable with coupons applied, so that they can be changed as well as
  // removed. Both areas are disabled while a payment runs, as its amount must not change then.
  return (
    <View style={[styles.row, { backgroundColor: isApplied ? tint : inset }]}>
      <PressArea disabled={isPaying} onPress={open} style={styles.open}>
        <KitImage source={CASHBACK_IMAGES.getCouponPill} style={styles.icon} />
        <RoleText numberOfLines={1} style={styles.text}>
          {isApplied
            ? checkoutStrings.applied(applied.map(({ couponCode }) => couponCode).join(', '))
            : otherServicesStrings.applyCoupon}
        </RoleText>
        <KitImage source={COMMON_ICONS.arrowGreyDown} style={styles.arrow} tintColor={VELTO_COLORS.white} />
      </PressArea>
      {isApplied && (
        <PressArea disabled={isPaying} hitSlop={8} onPress={removeAll}>
          <RoleText tone="accent">{checkoutStrings.remove}</RoleText>
        </PressArea>
      )}
    </View>
  );
};

/**
 * The open area takes the free width and pushes the remove label to the edge. A long list of codes
 * shrinks to one line and leaves room for the arrow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  loading: { justifyContent: 'center' },
  loader: { width: 40, height: 24 },
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  icon: { width: 20, height: 20 },
  text: { flexShrink: 1, ...FONTS.getFontStyle('500') },
  arrow: { width: 12, height: 12 },
});
