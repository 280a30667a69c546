/*
 * Shows a subscription that has run out: logo and total savings on the left, expiry and the button
 * to renew on the right. The card's props go untouched to the renew block, which opens the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { DuruvoZivoRenewBlock } from './DuruvoZivoRenewBlock';
import { duruvoZivoStrings } from './duruvoZivoStrings';
import { PROMO_IMAGES } from './PROMO_IMAGES';
import { SubscriptionFrame } from './SubscriptionFrame';
import { TotalSavings } from './TotalSavings';
import type { SubscriptionCardProps } from './useSubscriptionSheet';

export const DuruvoZivoExpiredCard = (card: SubscriptionCardProps) => (
  <SubscriptionFrame look="expired" style={styles.card}>
    <View style={styles.left}>
      <KitImage source={PROMO_IMAGES.duruvoZivoCTALogo} style={styles.logo} />
      <TotalSavings room={72} />
    </View>
    <View style={styles.right}>
      <DuruvoZivoRenewBlock {...card} title={duruvoZivoStrings.renew} />
    </View>
  </SubscriptionFrame>
);

/**
 * The right column has a fixed, scaled width, so the savings get what remains; their `room` of 72
 * has to fit there beside the logo.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 11 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 11 },
  logo: { width: 46, height: 26, marginRight: 12 },
  right: { width: scale(136) },
});
