/*
 * Shows how many active coupons there are and what they are worth, on a purple gradient. Both
 * figures are read from the store through `CouponSelector`; the card dispatches nothing itself, so
 * whoever shows it must see to it that they have been fetched.
 */
import { StyleSheet } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { WalletUtils } from '../wallet/WalletUtils';
import { CouponSelector } from './CouponSelector';

/** What the payer's coupons would take off, all together. */
export const ActiveCouponWorthCard = () => {
  // Count and worth are selected one by one as plain numbers, so no new object is built on each
  // read.
  const count = useSuiteSelector(CouponSelector.getActiveCouponCount);
  const worth = useSuiteSelector(CouponSelector.getActiveCouponBalance);
  return (
    <Gradient
      colors={[VELTO_COLORS.darkPurple_3d, VELTO_COLORS.purple]}
      end={{ x: 1, y: 1 }}
      start={{ x: 0, y: 0 }}
      style={styles.card}
    >
      <RoleText>{otherServicesStrings.activeCouponWorth(count)}</RoleText>
      <RoleText kind="title" style={styles.worth}>
        {WalletUtils.getAmountInRs(worth)}
      </RoleText>
    </Gradient>
  );
};

/**
 * A least height, not a fixed one, lets the card grow when its text wraps.
 */
const styles = StyleSheet.create({
  card: {
    width: scale(312),
    minHeight: scale(116),
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 20,
    borderRadius: 16,
  },
  worth: { fontSize: 32, lineHeight: 40 },
});
