/*
 * Shows a running subscription: savings and expiry on the left, the ring of the remaining discount
 * on the right. `renewInAdvance` decides whether the left side also carries the button to renew.
 * The card's own props matter only in that case, since they are handed on to the renew block.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DiscountRing } from './DiscountRing';
import { DuruvoZivoRenewBlock } from './DuruvoZivoRenewBlock';
import { duruvoZivoStrings } from './duruvoZivoStrings';
import { ExpiryLine } from './ExpiryLine';
import { PROMO_IMAGES } from './PROMO_IMAGES';
import { SubscriptionFrame } from './SubscriptionFrame';
import { TotalSavings } from './TotalSavings';
import { useSubscription } from './useSubscription';
import type { SubscriptionCardProps } from './useSubscriptionSheet';

export const DuruvoZivoActiveCard = (card: SubscriptionCardProps) => {
  // `maxDiscount` and `discountLeft` become the ring's total and current.
  const { renewInAdvance, maxDiscount, discountLeft } = useSubscription();
  // `room` is the width that the sum must fit into: 74 beside the logo, 125 on a line of its own.
  // At a scale of 1, a sum of seven characters gets size 18 in the first and the largest size, 26,
  // in the second. The expiry line stands here only without the renew block, which brings its own.
  return (
    <SubscriptionFrame look="active">
      <View style={styles.left}>
        {renewInAdvance ? (
          <>
            <View style={styles.row}>
              <KitImage source={PROMO_IMAGES.duruvoZivoCTALogo} style={styles.logo} />
              <TotalSavings room={74} />
            </View>
            <DuruvoZivoRenewBlock {...card} title={duruvoZivoStrings.renewAdvance} />
          </>
        ) : (
          <>
            <KitImage source={PROMO_IMAGES.duruvoZivoModalLogo} style={styles.logoLine} />
            <TotalSavings room={125} />
            <ExpiryLine style={styles.pill} />
          </>
        )}
      </View>
      <View style={styles.ring}>
        <DiscountRing current={discountLeft} total={maxDiscount} />
      </View>
    </SubscriptionFrame>
  );
};

const styles = StyleSheet.create({
  left: { flex: 1, justifyContent: 'space-between', margin: 11, marginLeft: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 46, height: 26, marginRight: 5 },
  logoLine: { width: 47, height: 9 },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: COLORS.black18,
  },
  ring: { paddingVertical: 11, paddingRight: 16, paddingLeft: 14 },
});
