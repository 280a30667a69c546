import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { createPromiseDispatch, type Waiting } from '../../../shared/utilities/createPromiseDispatch';
import { Loading } from '../../../ui/loaders/Loading';
import { Notice } from '../../../ui/notices/Notice';
import { useModalNavigationFocus } from '../../../ui/pager/PageFocus';
import { COLORS } from '../../../ui/theme/COLORS';
import type { PaymentMode } from '../variant/checkoutState';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { useCheckout } from './useCheckout';

interface PaymentModesProps {
  /** There is at least one. */
  children: (modes: readonly PaymentMode[]) => ReactNode;
}

/** Loads the ways to pay, and draws them once they are there. Stands on the page that opens a checkout. */
export const PaymentModes = ({ children }: PaymentModesProps) => {
  const { actions } = useCheckoutVariant();
  const dispatch = useDispatch();
  const { orderType } = useCheckout('getCustomCheckoutNonPocPaymentConfig');
  const { subScriptionId } = useCheckout('getSubcriptionData');
  const { paymentModes: known } = useCheckout('getPaymentModeConfig');
  // Nothing but a card pays again by itself.
  const paymentModes = subScriptionId ? known?.filter(({ code }) => code === 'card') : known;
  const [hasFailed, setFailed] = useState(false);

  const load = (): void => {
    const ask = (asked: Waiting) => actions.getPaymentModeData({ ...asked, orderType: orderType ?? '' });
    createPromiseDispatch(ask, dispatch).catch(() => setFailed(true));
  };
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);
  // Also when the payer is back from the page of the cards: nobody keeps what was typed there.
  useModalNavigationFocus(() => void dispatch(actions.initializeThePaymentModeValues()));

  const tryAgain = (): void => {
    setFailed(false);
    load();
  };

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
    return <Notice onPress={tryAgain} text="Please try again later." title="No payment options right now" />;
  return children(paymentModes);
};

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
