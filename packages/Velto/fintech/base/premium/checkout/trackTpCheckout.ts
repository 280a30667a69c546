/*
 * Sends one analytics event for each call, adding the hook name and the origin screen as the store
 * holds them at that moment.
 */
import { trackEvent } from '../../shared/analytics';
import { storeGetState } from '../../shared/storeHolder';
import type { PremiumState } from '../state/PremiumState';
import { TpPlanSelectors } from '../state/TpPlanSelectors';

export const tpCheckoutEvents = {
  TP_CUSTOM_CHECKOUT: 'TP_CUSTOM_CHECKOUT',
  PAYMENT_OPTIONS_PAY: 'PAYMENT_OPTIONS_PAY',
  OPTIONS_DETAILS_PAY: 'OPTIONS_DETAILS_PAY',
  MODAL_OPEN: 'MODAL_OPEN',
  MODAL_CLOSE: 'MODAL_CLOSE',
} as const;

/** Tells analytics of the plan's checkout, and where the purchase came from. */
export const trackTpCheckout = (action = '', properties: Record<string, unknown> = {}): void => {
  // Without a state both names are undefined, and the event still goes out.
  const state = storeGetState() as PremiumState | undefined;
  const { hookName, fromScreen } = state ? TpPlanSelectors.getTpHookName(state) : {};
  // The two names come after the spread, so they win over properties with the same keys.
  trackEvent(tpCheckoutEvents.TP_CUSTOM_CHECKOUT, action, {
    ...properties,
    hook_name: hookName,
    from_screen: fromScreen,
  });
};
