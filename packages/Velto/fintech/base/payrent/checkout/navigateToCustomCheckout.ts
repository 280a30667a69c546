import { selfClearTimeout } from '@tavreno/common/shared/utilities/selfClearTimeout';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../shared/payRentEvents';
import { togglePOCFullScreenLoader } from '../state/POCActions';

export type CheckoutPage = 'CUSTOM_CHECKOUT_SAVED_CARDS' | 'CASHFREE_CHECKOUT_NEW' | 'CUSTOM_CHECKOUT_NEW';

const pageFor = (hasSavedCards: boolean, isWalletEnabled: boolean, isCashfree: boolean): CheckoutPage => {
  if (hasSavedCards || isWalletEnabled) return 'CUSTOM_CHECKOUT_SAVED_CARDS';
  return isCashfree ? 'CASHFREE_CHECKOUT_NEW' : 'CUSTOM_CHECKOUT_NEW';
};

/** The loader that stood while cards and methods loaded goes once the page covers it. */
const PAGE_STANDS_MS = 200;

/** Opens the page on which the payer chooses how to pay. */
export const navigateToCustomCheckout = (
  navigation: { push(page: CheckoutPage): void; replace(page: CheckoutPage): void },
  hasSavedCards: boolean,
  dispatch: (action: ReturnType<typeof togglePOCFullScreenLoader>) => unknown,
  isWalletEnabled: boolean,
  replaces = false,
  isCashfree = false,
): void => {
  trackEvent(EC.CC_FLOW, EA.OPENED_ALL);
  navigation[replaces ? 'replace' : 'push'](pageFor(hasSavedCards, isWalletEnabled, isCashfree));
  selfClearTimeout(() => dispatch(togglePOCFullScreenLoader(false)), PAGE_STANDS_MS);
};
