import { useEffect } from 'react';
import Clock from 'lucide-react-native/icons/clock';
import { StyleSheet, View } from 'react-native';
import { secondsToTimeFormat } from '@tavreno/common/domain/countdown/countdownTexts';
import { useSecondsUntil } from '@tavreno/common/shared/utilities/useSecondsUntil';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { discountTimerState, fetchOwnerNonLoggedInDiscount } from '../../shared/guestDiscount';
import { HomeSelectors } from '../../shared/home';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';

/** What an owner saves who logs in before the time is up. */
export const OwnerNonLoggedInDiscount = () => {
  const dispatch = useSellerDispatch();
  const start = useSellerSelector(HomeSelectors.getDiscountTimer);
  const value = useSellerSelector(HomeSelectors.getDiscountValue);
  const metric = useSellerSelector(HomeSelectors.getDiscountValueMetric);
  const lasts = useSellerSelector(HomeSelectors.getDiscountTimeLeft);
  const seconds = useSecondsUntil(start + 1000 * (lasts ?? 0));
  useEffect(() => {
    dispatch(fetchOwnerNonLoggedInDiscount());
    if (start === -1) dispatch(discountTimerState(Date.now()));
  }, [dispatch, start]);

  if (!value || !lasts || seconds <= 0) return null;
  return (
    <View style={styles.strip} testID="guestDiscount">
      <RoleText kind="note">{metric === 'PERCENT' ? `${value}% Off` : `₹${value} Off`}</RoleText>
      <Clock color={ROLES.light.text} size={14} />
      <RoleText kind="note">{secondsToTimeFormat(seconds)}</RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    height: scale(30),
    backgroundColor: COLORS.lightOrange4,
  },
});
