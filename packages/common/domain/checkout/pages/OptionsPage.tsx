import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { createPromiseDispatch, type Waiting } from '../../../shared/utilities/createPromiseDispatch';
import { Loading } from '../../../ui/loaders/Loading';
import { Notice } from '../../../ui/notices/Notice';
import type { PageProps } from '../../../ui/pager/createModalStack';
import { Card } from '../../../ui/surfaces/Card';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { checkoutStrings, COURRENCY } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { CheckoutPage } from './CheckoutPage';
import { ContentTitle } from './ContentTitle';
import { formatPriceWithCommas } from './formatPriceWithCommas';
import { MethodOptions } from './MethodOptions';
import { useCheckout } from './useCheckout';
import { usePayableAmount } from './usePayableAmount';

/** Where the payer chooses how to pay. It stands for as long as its checkout lasts. */
export const OptionsPage = ({ navigation }: PageProps) => {
  const { actions } = useCheckoutVariant();
  const dispatch = useDispatch();
  const { orderType } = useCheckout('getCustomCheckoutNonPocPaymentConfig');
  const { paymentModes } = useCheckout('getPaymentModeConfig');
  const price = formatPriceWithCommas(usePayableAmount());
  const [hasFailed, setFailed] = useState(false);

  const load = (): void => {
    const ask = (asked: Waiting) => actions.getPaymentModeData({ ...asked, orderType: orderType ?? '' });
    createPromiseDispatch(ask, dispatch).catch(() => setFailed(true));
  };
  const begin = useEffectEvent(() => {
    dispatch(actions.initializeThePaymentModeValues());
    load();
  });
  useEffect(() => begin(), []);

  const tryAgain = (): void => {
    setFailed(false);
    load();
  };

  const renderModes = () => {
    if (hasFailed && !paymentModes)
      return (
        <Notice
          onPress={tryAgain}
          text="Check your connection and try again."
          title="The options didn’t load"
        />
      );
    if (!paymentModes)
      return (
        <Loading style={styles.middle}>
          <ActivityIndicator color={COLORS.purple} size="large" />
        </Loading>
      );
    if (paymentModes.length === 0)
      return (
        <Notice onPress={tryAgain} text="Please try again later." title="No payment options right now" />
      );
    return (
      <Card style={styles.card}>
        <MethodOptions modes={paymentModes} navigation={navigation} />
      </Card>
    );
  };

  return (
    <CheckoutPage navigation={navigation}>
      <View style={styles.top}>
        <View style={styles.titles}>
          <ContentTitle title={checkoutStrings.cards_upi_and_more} />
          <RoleText kind="note" tone="quiet">
            {checkoutStrings.pls_slt_any_pay_opt}
          </RoleText>
        </View>
        <RoleText accessibilityRole="text" kind="title" testID="checkout_amount">
          {price && `${COURRENCY.ruppee}${price}`}
        </RoleText>
      </View>
      {renderModes()}
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  titles: { flex: 1, gap: 2 },
  middle: { flex: 1, justifyContent: 'center' },
  card: { paddingVertical: 4 },
});
