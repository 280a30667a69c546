import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { RazorpaySdk } from '../../../platform/payments/RazorpaySdk';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { getDefaultUpiIntentTemplate } from './upiApps';
import { useCheckout } from './useCheckout';

/** Looks for the phone's UPI apps once the merchant's key is there, and keeps them in the checkout. Says whether it has. */
export const useUpiApps = (): boolean => {
  const { actions } = useCheckoutVariant();
  const dispatch = useDispatch();
  const { razorPayConfig } = useCheckout('getCustomCheckoutNonPocPaymentConfig');
  const [hasLooked, setLooked] = useState(false);

  const keepApps = useEffectEvent((apps: readonly object[]) => {
    if (apps.length > 0) dispatch(actions.saveUpiIntents([...apps, getDefaultUpiIntentTemplate()]));
  });
  const key = razorPayConfig.key_id;
  useEffect(() => {
    if (!key) return undefined;
    let isWanted = true;
    const load = async (): Promise<void> => {
      await RazorpaySdk.initRazorpay(key);
      const { data } = await RazorpaySdk.getAppsWhichSupportUPI();
      if (isWanted) keepApps(data);
    };
    // Without the list there is still the UPI id.
    load()
      .catch(() => {})
      .finally(() => setLooked(true));
    return () => {
      isWanted = false;
    };
  }, [key]);
  return hasLooked;
};
