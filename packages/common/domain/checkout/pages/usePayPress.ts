import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { createPromiseDispatch } from '../../../shared/utilities/createPromiseDispatch';
import { isEmpty } from '../../../shared/utilities/isEmpty';
import type { PageNavigation } from '../../../ui/pager/createModalStack';
import { readErrorForScreen } from '../variant/checkoutErrors';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import type { CheckoutRoot } from '../variant/createCheckoutSelectors';
import { getPaymentConfig } from '../variant/getPaymentConfig';
import type { CheckoutErrorModalHandle } from './CheckoutErrorModal';
import { usePayableAmount } from './usePayableAmount';

/**
 * Pays the order by a method of the page. Its fields go to the gateway with the order, and nothing of another method
 * does. A failure is told, and the page is ready for another try.
 */
export const usePayPress = (navigation: PageNavigation) => {
  const { payAction, selectors, getPages } = useCheckoutVariant();
  const dispatch = useDispatch();
  const store = useStore<CheckoutRoot>();
  const shown = Number(usePayableAmount());
  const errorModal = useRef<CheckoutErrorModalHandle>(null);
  const [isPaying, setPaying] = useState(false);
  const presses = useRef(0);

  const pay = async (method: Readonly<Record<string, unknown>>): Promise<void> => {
    const order = selectors.getCheckout(store.getState()).razorPayConfig;
    if (isEmpty(order)) return;
    Keyboard.dismiss();
    presses.current += 1;
    const press = presses.current;
    setPaying(true);
    try {
      const paymentConfig = getPaymentConfig(order, method);
      await createPromiseDispatch(payAction, dispatch, { paymentConfig, navigation, shown });
    } catch (refusal) {
      const told = readErrorForScreen(refusal);
      const { failureRoute } = getPages();
      if (told && failureRoute) navigation.navigate(failureRoute, told);
      else if (told) errorModal.current?.open(told);
      // A later press has taken its place otherwise.
      if (press === presses.current) setPaying(false);
    }
  };

  return { pay, isPaying, errorModal };
};
