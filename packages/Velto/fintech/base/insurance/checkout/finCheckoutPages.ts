/*
 * Tells the common checkout which pages it has and which page serves which payment mode. A mode's
 * code leads through the routes to a screen name, and that name leads through the list of pages to
 * a component. A code without a route, such as a mode added later by the back end, has no page
 * here.
 */
import { CardsPage } from '@tavreno/common/domain/checkout/pages/CardsPage';
import { NetBankingPage } from '@tavreno/common/domain/checkout/pages/NetBankingPage';
import { OptionsPage } from '@tavreno/common/domain/checkout/pages/OptionsPage';
import { PayLaterPayment } from '@tavreno/common/domain/checkout/pages/PayLaterPayment';
import { PaymentHeader } from '@tavreno/common/domain/checkout/pages/PaymentHeader';
import { SubscriptionNotice } from '@tavreno/common/domain/checkout/pages/SubscriptionNotice';
import { UpiPage } from '@tavreno/common/domain/checkout/pages/UpiPage';
import { WalletPage } from '@tavreno/common/domain/checkout/pages/WalletPage';
import type { CheckoutPages } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';

/**
 * Both the routes and the pages take their names from here, so the two can't drift apart by a
 * misspelling. A new mode needs a name here, a route under its code and an entry among the pages.
 */
const SCREENS = {
  POC_OPTIONS_SCREEN: 'POC_OPTIONS_SCREEN',
  POC_CARDS_SCREEN: 'POC_CARDS_SCREEN',
  POC_UPI_SCREEN: 'POC_UPI_SCREEN',
  POC_NETBANKING_SCREEN: 'POC_NETBANKING_SCREEN',
  POC_WALLET_SCREEN: 'POC_WALLET_SCREEN',
  POC_PAY_LATER_SCREEN: 'POC_PAY_LATER_SCREEN',
} as const;

/** By the codes of the back end. */
const PAYMENT_MODE_CONFIG = {
  card: SCREENS.POC_CARDS_SCREEN,
  upi: SCREENS.POC_UPI_SCREEN,
  netbanking: SCREENS.POC_NETBANKING_SCREEN,
  wallet: SCREENS.POC_WALLET_SCREEN,
  paylater: SCREENS.POC_PAY_LATER_SCREEN,
} as const;

/** A function, so that nothing of the pages is loaded before they are drawn. */
export const getFinCheckoutPages = (): CheckoutPages => ({
  pages: [
    { name: SCREENS.POC_OPTIONS_SCREEN, component: OptionsPage },
    { name: SCREENS.POC_CARDS_SCREEN, component: CardsPage },
    { name: SCREENS.POC_UPI_SCREEN, component: UpiPage },
    { name: SCREENS.POC_NETBANKING_SCREEN, component: NetBankingPage },
    { name: SCREENS.POC_WALLET_SCREEN, component: WalletPage },
    { name: SCREENS.POC_PAY_LATER_SCREEN, component: PayLaterPayment },
  ],
  modeRoutes: PAYMENT_MODE_CONFIG,
  Header: PaymentHeader,
  PayNote: SubscriptionNotice,
});
