/*
 * Tells the shared checkout which pages, routes and parts to use while a package is paid. One
 * table of screen names feeds both the list of pages and the map from payment mode to page, so the
 * two can't drift apart in spelling. The amount is handed over as a selector and not as a number:
 * it follows the state from the price total of the order to the amount of the payment once that
 * has an order id.
 */
import { CardsPage } from '@tavreno/common/domain/checkout/pages/CardsPage';
import { NetBankingPage } from '@tavreno/common/domain/checkout/pages/NetBankingPage';
import { OptionsPage } from '@tavreno/common/domain/checkout/pages/OptionsPage';
import { PayLaterPayment } from '@tavreno/common/domain/checkout/pages/PayLaterPayment';
import { PayWithUpiModal } from '@tavreno/common/domain/checkout/pages/PayWithUpiModal';
import { UpiPage } from '@tavreno/common/domain/checkout/pages/UpiPage';
import { WalletPage } from '@tavreno/common/domain/checkout/pages/WalletPage';
import type { CheckoutPages } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';
import { OrderStep } from './OrderStep';
import { getPackagePayableAmount } from './ownerCheckoutState';
import { PackageHeader } from './PackageHeader';
import { TermsAgreementText } from './TermsAgreementText';

/**
 * A name leads somewhere only if it also stands in `pages`: mode `upi` gives UPI_SCREEN, which
 * gives UpiPage. PAY_WITH_ANY_UPI belongs to no mode; it is handed over as `upiAppsRoute`.
 */
const SCREENS = {
  OPTIONS_SCREEN: 'OPTIONS_SCREEN',
  CARDS_SCREEN: 'CARDS_SCREEN',
  UPI_SCREEN: 'UPI_SCREEN',
  NETBANKING_SCREEN: 'NETBANKING_SCREEN',
  WALLET_SCREEN: 'WALLET_SCREEN',
  PAY_LATER_SCREEN: 'PAY_LATER_SCREEN',
  PAY_WITH_ANY_UPI: 'PAY_WITH_ANY_UPI',
} as const;

/** By the codes of the back end. */
const PAYMENT_MODE_CONFIG = {
  card: SCREENS.CARDS_SCREEN,
  upi: SCREENS.UPI_SCREEN,
  netbanking: SCREENS.NETBANKING_SCREEN,
  wallet: SCREENS.WALLET_SCREEN,
  paylater: SCREENS.PAY_LATER_SCREEN,
} as const;

/** A function, so that nothing of the pages is loaded before they are drawn. */
export const getOwnerCheckoutPages = (): CheckoutPages => ({
  pages: [
    { name: SCREENS.OPTIONS_SCREEN, component: OptionsPage },
    { name: SCREENS.CARDS_SCREEN, component: CardsPage },
    { name: SCREENS.UPI_SCREEN, component: UpiPage },
    { name: SCREENS.NETBANKING_SCREEN, component: NetBankingPage },
    { name: SCREENS.WALLET_SCREEN, component: WalletPage },
    { name: SCREENS.PAY_LATER_SCREEN, component: PayLaterPayment },
    { name: SCREENS.PAY_WITH_ANY_UPI, component: PayWithUpiModal, isSheet: true },
  ],
  modeRoutes: PAYMENT_MODE_CONFIG,
  Header: PackageHeader,
  PayTerms: TermsAgreementText,
  AroundModes: OrderStep,
  hasButtonOnOptions: true,
  upiAppsRoute: SCREENS.PAY_WITH_ANY_UPI,
  getPayableAmount: getPackagePayableAmount,
});
