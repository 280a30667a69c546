/*
 * Holds its children back until the checkout has an order id. On mount it makes the order through
 * makeOwnerOrder, adds the answer to razorPayConfig in the store, and then shows the children. A
 * failure shows a notice whose button runs the same path again.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { useCheckoutVariant } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';
import type { CheckoutActions } from '@tavreno/common/domain/checkout/variant/createCheckoutActions';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { SellerState } from '../../shared/state/SellerState';
import { makeOwnerOrder, type SellerStore } from '../order/makeOwnerOrder';

type Step = 'making' | 'made' | 'failed';

/** Puts the order into the checkout. "making" for ever, when another purchase has taken its place meanwhile. */
const orderInCheckout = async (
  { dispatch, getState }: SellerStore,
  actions: CheckoutActions,
): Promise<Step> => {
  const { orderDetailInfo: order, rejectCallback } = getState().customNonPocCheckout;
  // The rejectCallback is the mark of this purchase: once another one has put its own callback
  // into the slice, this tells false.
  const isAwaited = (): boolean => getState().customNonPocCheckout.rejectCallback === rejectCallback;
  try {
    const made = order && (await makeOwnerOrder({ dispatch, getState }, order, { isAwaited }));
    if (!made) return 'making';
    const { total: shown } = order.price;
    // Read again after the wait, since the config may have changed while the order was made.
    const { razorPayConfig } = getState().customNonPocCheckout;
    dispatch(actions.setRazorPayConfig({ ...razorPayConfig, ...made }));
    // With 3538 shown and 3600 made, both sums are saved; equal sums save nothing.
    if (made.amount !== shown) dispatch(actions.saveDearerOrder({ shown, total: made.amount }));
    return 'made';
  } catch {
    return 'failed';
  }
};

/** Makes the order that is paid here, unless it was made before. Until then there is nothing to pay. */
export const OrderStep = ({ children }: { children: ReactNode }) => {
  const { actions, selectors } = useCheckoutVariant();
  const store = useStore<SellerState>();
  // Read once, without a subscription: an order id that is there already skips the request.
  const [step, setStep] = useState<Step>(() =>
    selectors.getCheckout(store.getState()).razorPayConfig.order_id ? 'made' : 'making',
  );

  const make = (): void => void orderInCheckout(store, actions).then(setStep);
  // Sees the step of the latest render, so the effect below can run on mount alone.
  const begin = useEffectEvent(() => {
    if (step === 'making') make();
  });
  useEffect(() => begin(), []);

  const tryAgain = (): void => {
    // Comes first, so the notice and its button are gone while the new request runs.
    setStep('making');
    make();
  };

  if (step === 'made') return children;
  if (step === 'failed')
    return (
      <Notice
        onPress={tryAgain}
        testID="orderStepFailed"
        text="You haven’t paid anything. Please try again."
        title="Your order wasn’t made"
      />
    );
  return (
    <Loading style={styles.middle}>
      <ActivityIndicator color={ROLES.light.accent} size="large" />
    </Loading>
  );
};

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
