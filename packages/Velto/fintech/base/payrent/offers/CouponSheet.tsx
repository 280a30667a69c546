/*
 * Lists the coupons a payer can use and lets them apply or remove one at a time. The rows merge
 * the available coupons with the applied ones, both from the store, while the change itself is
 * left to the toggle function that the parent passes in. A press marks its row as busy until
 * toggle resolves, and the other rows are disabled for that time and while the fee is being
 * fetched. The first page is fetched on mount if needed, further ones by button.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { CouponActions, type Coupon } from '../../rewards/coupons/CouponActions';
import { CouponSelector } from '../../rewards/coupons/CouponSelector';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { POCSelectors } from '../state/POCSelectors';
import { offerStrings } from './offerStrings';

/**
 * isApply is true to apply the coupon and false to remove it. The sheet waits for the promise but
 * ignores its value, so it learns the outcome from the store.
 */
export type ToggleCoupon = (coupon: Coupon, isApply: boolean) => Promise<unknown>;

interface CouponRowProps {
  coupon: Coupon;
  isApplied: boolean;
  /**
   * Puts a spinner in place of the button, for the one row that was pressed.
   */
  isBusy: boolean;
  /**
   * Set for all rows together, so that two changes to the fee can't overlap.
   */
  disabled: boolean;
  onPress: () => void;
}

/**
 * Draws one coupon and keeps no state; whether the button says apply or remove follows from
 * isApplied alone.
 */
const CouponRow = ({ coupon, isApplied, isBusy, disabled, onPress }: CouponRowProps) => {
  const { inset, accent } = useRoles();
  // A missing discount counts as 0. It is only shown when the title is missing or empty, as the
  // text then falls back to the amount off.
  const { couponCode, title, discount = 0, expirationDate } = coupon;
  return (
    <View style={[styles.coupon, { backgroundColor: inset }, isApplied && { borderColor: accent }]}>
      <View style={styles.texts}>
        <RoleText kind="heading">{couponCode}</RoleText>
        <RoleText tone="quiet">
          {title || offerStrings.off(getFormattedPrice(discount, true, false))}
        </RoleText>
        {expirationDate !== undefined && (
          <RoleText kind="note" tone="quiet">
            {offerStrings.validTill(expirationDate)}
          </RoleText>
        )}
      </View>
      {isBusy ? (
        <Loading style={styles.action}>
          <ActivityIndicator color={VELTO_COLORS.white} />
        </Loading>
      ) : (
        <PressArea
          accessibilityLabel={`${isApplied ? offerStrings.remove : offerStrings.apply} ${couponCode}`}
          disabled={disabled}
          hitSlop={8}
          onPress={onPress}
          style={styles.action}
        >
          <RoleText kind="button" tone={disabled ? 'quiet' : 'accent'}>
            {isApplied ? offerStrings.remove : offerStrings.apply}
          </RoleText>
        </PressArea>
      )}
    </View>
  );
};

/** The payer's coupons for the payment at hand. Each press changes what the payment costs, at once. */
export const CouponSheet = ({ toggle }: { toggle: ToggleCoupon }) => {
  const dispatch = useDispatch();
  const available = useSuiteSelector(CouponSelector.getAvailableCoupon);
  const applied = useSuiteSelector(CouponSelector.getAppliedCoupons);
  const request = useSuiteSelector(CouponSelector.getAvailableCouponRequest);
  const hasMore = useSuiteSelector((state) => CouponSelector.getAvailableCouponDetails(state).moreRecords);
  // Where the next page begins. Both the retry and the show-more button use it, while the first
  // load starts from 0.
  const start = useSuiteSelector((state) => CouponSelector.getAvailableCouponDetails(state).start);
  const isFeeAsked = useSuiteSelector(POCSelectors.getConvFeeLoader);
  // An old fee error is hidden while a new fee is being fetched, so the alert speaks of the latest
  // attempt only.
  const hasFailed = useSuiteSelector((state) => Boolean(POCSelectors.getConvFeeError(state)));
  // Code of the coupon being changed, or undefined when none is. It is also what locks the other
  // rows.
  const [pressed, setPressed] = useState<string>();

  const fetch = (from: number): void => {
    dispatch(CouponActions.fetchAvaialableCoupon({ start: from }));
  };
  // As an effect event it reads the current request without making the effect depend on it. With
  // 'pending' or 'success' nothing is sent, so reopening the sheet keeps the list already loaded.
  const begin = useEffectEvent(() => {
    if (request === 'init' || request === 'error') fetch(0);
  });
  // The empty list ties this to mounting. Were request a dependency, each failure would start the
  // next fetch by itself.
  useEffect(() => begin(), []);

  // Compares codes and not objects, because the two lists come from different selectors and may
  // hold separate objects for one coupon.
  const isApplied = ({ couponCode }: Coupon): boolean => applied.some((one) => one.couponCode === couponCode);
  // One that the fee has counted in may be unknown to the list.
  const unknown = applied.filter(({ couponCode }) => !available.some((one) => one.couponCode === couponCode));
  // Applied coupons missing from the list come first, and shared ones appear once, which keeps the
  // row keys unique: applied A and B with available B and C give A, B, C.
  const coupons = [...unknown, ...available];
  // Whether to apply or remove is settled before the wait, from the state at the press. The row
  // stays marked until toggle has resolved.
  const press = async (coupon: Coupon): Promise<void> => {
    setPressed(coupon.couponCode);
    await toggle(coupon, !isApplied(coupon));
    setPressed(undefined);
  };

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      style={{ maxHeight: 0.7 * getHeight() }}
      testID="coupon_sheet"
    >
      <RoleText kind="heading">{offerStrings.yourCoupons}</RoleText>
      {hasFailed && !isFeeAsked && (
        <RoleText accessibilityRole="alert" tone="danger">
          {offerStrings.feeFailed}
        </RoleText>
      )}
      {coupons.map((coupon) => (
        <CouponRow
          key={coupon.couponCode}
          coupon={coupon}
          disabled={isFeeAsked || pressed !== undefined}
          isApplied={isApplied(coupon)}
          isBusy={pressed === coupon.couponCode}
          onPress={() => void press(coupon)}
        />
      ))}
      {request === 'pending' && (
        <Loading style={styles.loading}>
          <ActivityIndicator color={VELTO_COLORS.white} />
        </Loading>
      )}
      {request === 'error' && <TryAgain onPress={() => fetch(start)} text={offerStrings.couponsFailed} />}
      {request === 'success' && hasMore && (
        <PressArea onPress={() => fetch(start)} style={styles.more}>
          <RoleText tone="accent">{offerStrings.showMore}</RoleText>
        </PressArea>
      )}
      {request === 'success' && coupons.length === 0 && (
        <RoleText tone="quiet">{offerStrings.noCoupons}</RoleText>
      )}
    </ScrollView>
  );
};

/**
 * The transparent border already takes up its 1 point, so a row doesn't shift when it turns to the
 * accent colour. Button and spinner share the action style, which keeps the text from jumping
 * between them.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 24, paddingBottom: 24 },
  coupon: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: 'transparent',
  },
  texts: { flex: 1, gap: 2 },
  action: { minWidth: 56, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  loading: { padding: 16, alignItems: 'center' },
  more: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
