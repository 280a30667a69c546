import { StyleSheet, View } from 'react-native';
import type { PageProps } from '../../../ui/pager/createModalStack';
import { Card } from '../../../ui/surfaces/Card';
import { RoleText } from '../../../ui/text/RoleText';
import { checkoutStrings, COURRENCY } from '../variant/checkoutStrings';
import { CheckoutPage } from './CheckoutPage';
import { ContentTitle } from './ContentTitle';
import { formatPriceWithCommas } from './formatPriceWithCommas';
import { MethodOptions } from './MethodOptions';
import { PaymentModes } from './PaymentModes';
import { useCheckout } from './useCheckout';
import { usePayableAmount } from './usePayableAmount';

/** Where the payer chooses how to pay. It stands for as long as its checkout lasts. */
export const OptionsPage = ({ navigation }: PageProps) => {
  const price = formatPriceWithCommas(usePayableAmount());
  const { subScriptionId } = useCheckout('getSubcriptionData');
  return (
    <CheckoutPage navigation={navigation}>
      <View style={styles.top}>
        <View style={styles.titles}>
          <ContentTitle
            title={subScriptionId ? checkoutStrings.pay_by_card : checkoutStrings.cards_upi_and_more}
          />
          <RoleText kind="note" tone="quiet">
            {checkoutStrings.pls_slt_any_pay_opt}
          </RoleText>
        </View>
        <RoleText accessibilityRole="text" kind="title" testID="checkout_amount">
          {price && `${COURRENCY.ruppee}${price}`}
        </RoleText>
      </View>
      <PaymentModes>
        {(modes) => (
          <Card style={styles.card}>
            <MethodOptions modes={modes} navigation={navigation} />
          </Card>
        )}
      </PaymentModes>
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  titles: { flex: 1, gap: 2 },
  card: { paddingVertical: 4 },
});
