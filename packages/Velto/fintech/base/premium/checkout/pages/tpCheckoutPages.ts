import { NetBankingPage } from '@tavreno/common/domain/checkout/pages/NetBankingPage';
import { PaymentHeader } from '@tavreno/common/domain/checkout/pages/PaymentHeader';
import { PayWithUpiModal } from '@tavreno/common/domain/checkout/pages/PayWithUpiModal';
import { WalletPage } from '@tavreno/common/domain/checkout/pages/WalletPage';
import type { CheckoutPages } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';
import { getTpPayableAmount } from '../tpCheckoutSelectors';
import { BankListPage } from './BankListPage';
import { TPCCLoader } from './feedback/TPCCLoader';
import { TpExpErrorSheet } from './feedback/TpExpErrorSheet';
import { TpCustomCheckoutButton } from './footer/TpCustomCheckoutButton';
import { OffersSheet } from './footer/OffersSheet';
import { RazorpaySheet } from './footer/RazorpaySheet';
import { CheckEligibilitySheet } from './payLater/CheckEligibilitySheet';
import { TpPayLaterPage } from './payLater/TpPayLaterPage';
import { TpCardsPage } from './cards/TpCardsPage';
import { TP_CHECKOUT_PAGES } from './TP_CHECKOUT_PAGES';
import { TpMainOptionsPage } from './TpMainOptionsPage';
import { VpaValidatePage } from './VpaValidatePage';

/** By the codes of the back end. By UPI the payer pays on the main page. */
const TP_PAYMENT_EXP_VERSION_MODE_CONFIG = {
  card: TP_CHECKOUT_PAGES.TP_EXP_CARDS_SCREEN,
  netbanking: TP_CHECKOUT_PAGES.TP_EXP_NETBANKING_SCREEN,
  wallet: TP_CHECKOUT_PAGES.TP_EXP_WALLET_SCREEN,
  paylater: TP_CHECKOUT_PAGES.TP_EXP_PAY_LATER_SCREEN,
} as const;

/** A function, so that nothing of the pages is loaded before they are drawn. */
export const getTpCheckoutPages = (): CheckoutPages => ({
  pages: [
    { name: TP_CHECKOUT_PAGES.TP_EXP_MAIN_OPTIONS_SCREEN, component: TpMainOptionsPage },
    { name: TP_CHECKOUT_PAGES.TP_EXP_CARDS_SCREEN, component: TpCardsPage },
    { name: TP_CHECKOUT_PAGES.TP_EXP_NETBANKING_SCREEN, component: NetBankingPage },
    { name: TP_CHECKOUT_PAGES.TP_EXP_WALLET_SCREEN, component: WalletPage },
    { name: TP_CHECKOUT_PAGES.TP_EXP_PAY_LATER_SCREEN, component: TpPayLaterPage },
    { name: TP_CHECKOUT_PAGES.TP_EXP_COMMON_MODA_PAGE, component: TpExpErrorSheet, isSheet: true },
    { name: TP_CHECKOUT_PAGES.TP_EXP_RAZOR_INFO_MODAL, component: RazorpaySheet, isSheet: true },
    { name: TP_CHECKOUT_PAGES.TP_EXP_NETBANKING_LIST, component: BankListPage },
    { name: TP_CHECKOUT_PAGES.TP_EXP_CHECK_ELIGIBILITY, component: CheckEligibilitySheet, isSheet: true },
    { name: TP_CHECKOUT_PAGES.TP_EXP_OFFER_MODAL, component: OffersSheet, isSheet: true },
    { name: TP_CHECKOUT_PAGES.TP_EXP_VPA_VALIDATE_MODAL, component: VpaValidatePage, isSheet: true },
    { name: TP_CHECKOUT_PAGES.PAY_WITH_ANY_UPI, component: PayWithUpiModal, isSheet: true },
  ],
  modeRoutes: TP_PAYMENT_EXP_VERSION_MODE_CONFIG,
  Header: PaymentHeader,
  PayButton: TpCustomCheckoutButton,
  PayCover: TPCCLoader,
  getPayableAmount: getTpPayableAmount,
  failureRoute: TP_CHECKOUT_PAGES.TP_EXP_COMMON_MODA_PAGE,
  banksRoute: TP_CHECKOUT_PAGES.TP_EXP_NETBANKING_LIST,
});
