/*
 * Lists the enabled pay-later providers and starts a payment as soon as one is pressed, without a
 * footer button. The providers come from the route's params and the gateway's configuration from
 * the checkout state. The page reports once that it was seen, and reports each accepted press
 * before it pays.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { PageProps } from '../../../ui/pager/createModalStack';
import { Card } from '../../../ui/surfaces/Card';
import { isEmpty } from '../../../shared/utilities/isEmpty';
import type { SubPaymentMode } from '../variant/checkoutState';
import { checkoutStrings } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { checkoutEvents } from './checkoutEvents';
import { CheckoutErrorModal } from './CheckoutErrorModal';
import { CheckoutPage } from './CheckoutPage';
import { ContentTitle } from './ContentTitle';
import { getSubPaymentModes } from './getSubPaymentModes';
import { PayLaterItems } from './PayLaterItems';
import { useCheckout } from './useCheckout';
import { usePayPress } from './usePayPress';

/**
 * The same value names the option in the tracked events and the method in the payment request, so
 * changing it alters both.
 */
const PAY_LATER = 'paylater';

/** Pays through a provider that the payer pays later: the press on it is the pay press. */
export const PayLaterPayment = ({ navigation, routes }: PageProps) => {
  const { track } = useCheckoutVariant();
  const { pay, errorModal } = usePayPress(navigation);
  const { razorPayConfig } = useCheckout('getCustomCheckoutNonPocPaymentConfig');
  // Disabled providers are dropped before drawing. If none is left, the card is left out too, so
  // no empty frame shows.
  const providers = getSubPaymentModes(routes).filter(({ enabled }) => enabled);

  // As an effect event it reads the current `track` without being a dependency, so the effect
  // below can run on mount alone and not report again on later renders.
  const tell = useEffectEvent(() =>
    track(checkoutEvents.CUSTOM_CHECKOUT, checkoutEvents.OPTIONS_DETAILS_SEEN, { option_name: PAY_LATER }),
  );
  useEffect(() => tell(), []);

  const payWith = (provider: SubPaymentMode): void => {
    // An empty provider or an empty gateway configuration ends the press here, before anything is
    // tracked or paid.
    if (isEmpty(provider) || isEmpty(razorPayConfig)) return;
    track(checkoutEvents.CUSTOM_CHECKOUT, checkoutEvents.OPTIONS_DETAILS_PAY, {
      option_name: PAY_LATER,
      option_detail: provider.name ?? '',
    });
    void pay({ method: PAY_LATER, provider: provider.code });
  };

  return (
    <CheckoutPage navigation={navigation}>
      <ContentTitle style={styles.title} title={checkoutStrings.slt_an_option} />
      {providers.length > 0 && (
        <Card style={styles.card}>
          <PayLaterItems onPayment={payWith} subPaymentModes={providers} />
        </Card>
      )}
      <CheckoutErrorModal ref={errorModal} />
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({ title: { marginBottom: 16 }, card: { paddingVertical: 4 } });
