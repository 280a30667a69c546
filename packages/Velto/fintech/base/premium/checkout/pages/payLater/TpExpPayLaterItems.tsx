import { StyleSheet, View } from 'react-native';
import { ContentTitle } from '@tavreno/common/domain/checkout/pages/ContentTitle';
import { PayLaterItems } from '@tavreno/common/domain/checkout/pages/PayLaterItems';
import type { SubPaymentMode } from '@tavreno/common/domain/checkout/variant/checkoutState';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import type { CheckedProvider, PayLaterSplit } from '../../payLaterEligibility';
import { NotEligibleItem } from './NotEligibleItem';

interface TpExpPayLaterItemsProps {
  paylaterData: PayLaterSplit;
  onPayLaterPayment: (provider: SubPaymentMode) => void;
  onInfoIconClick: (provider: CheckedProvider) => void;
}

/** Who lends to the payer, and who doesn't. */
export const TpExpPayLaterItems = ({
  paylaterData: { eligibiles, ineligibles },
  onPayLaterPayment,
  onInfoIconClick,
}: TpExpPayLaterItemsProps) => (
  <View style={styles.parts}>
    {eligibiles.length > 0 && (
      <Card style={styles.card}>
        <PayLaterItems onPayment={onPayLaterPayment} subPaymentModes={eligibiles} />
      </Card>
    )}
    {ineligibles.length > 0 && (
      <View style={styles.part}>
        <ContentTitle title="Not Eligible" />
        <View style={styles.ineligible}>
          {ineligibles.map((item, index) => (
            <NotEligibleItem
              key={item.name || index}
              isBorderBottomLine={index < ineligibles.length - 1}
              item={item}
              onInfoClick={() => onInfoIconClick(item)}
            />
          ))}
        </View>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  parts: { gap: 20 },
  part: { gap: 10 },
  card: { paddingVertical: 4 },
  ineligible: { borderRadius: 8, overflow: 'hidden' },
});
