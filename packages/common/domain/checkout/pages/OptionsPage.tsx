/*
 * Shows the amount to pay and the ways to pay it. `PaymentModes` loads the modes and calls its
 * child function once there are some, and `MethodOptions` then takes the payer to the page of the
 * pressed one. The variant decides whether something is wrapped around the modes and whether there
 * is a footer button. That button only asks the payer to choose, since the choice itself is made
 * by pressing a row.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '../../../ui/pager/createModalStack';
import { Card } from '../../../ui/surfaces/Card';
import { RoleText } from '../../../ui/text/RoleText';
import { checkoutStrings, COURRENCY } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { CheckoutPage } from './CheckoutPage';
import { ContentTitle } from './ContentTitle';
import { ErrorLineView } from './ErrorLineView';
import { FooterBtn } from './FooterBtn';
import { formatPriceWithCommas } from './formatPriceWithCommas';
import { MethodOptions } from './MethodOptions';
import { PaymentModes } from './PaymentModes';
import { useCheckout } from './useCheckout';
import { usePayableAmount } from './usePayableAmount';
import { useRefusal } from './useRefusal';

/** Where the payer chooses how to pay. It stands for as long as its checkout lasts. */
export const OptionsPage = ({ navigation }: PageProps) => {
  // `Fragment` adds no view, so a variant without a wrapper lays its modes out directly in the
  // page.
  const { AroundModes = Fragment, hasButtonOnOptions } = useCheckoutVariant().getPages();
  // The currency sign is joined on only when the formatted price isn't empty, so it doesn't stand
  // alone without an amount.
  const price = formatPriceWithCommas(usePayableAmount());
  // With a subscription id the title speaks of cards alone, in step with `PaymentModes`, which
  // then lets only the card mode through.
  const { subScriptionId } = useCheckout('getSubcriptionData');
  const { paymentModes } = useCheckout('getPaymentModeConfig');
  const refusal = useRefusal();
  const [isMissing, setMissing] = useState(false);

  // Pressing a row leaves for another page, so a press on the footer button means that no way to
  // pay was chosen. It shows the error line and signals the refusal.
  const askToChoose = (): void => {
    setMissing(true);
    refusal.refuse();
  };

  return (
    <CheckoutPage
      // Before there are any, nobody can choose one.
      footer={hasButtonOnOptions && paymentModes && <FooterBtn ref={refusal.footer} onPress={askToChoose} />}
      navigation={navigation}
      scrollView={refusal.scrollView}
    >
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
      <AroundModes>
        <PaymentModes>
          {(modes) => (
            <Card style={styles.card}>
              <MethodOptions modes={modes} navigation={navigation} />
            </Card>
          )}
        </PaymentModes>
      </AroundModes>
      {isMissing && <ErrorLineView title={checkoutStrings.pls_slt_any_pay_opt} />}
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  titles: { flex: 1, gap: 2 },
  card: { paddingVertical: 4 },
});
