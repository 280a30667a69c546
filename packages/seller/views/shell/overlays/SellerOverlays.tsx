import { OpenPaymentSheet } from '@tavreno/common/domain/checkout/openPayments/OpenPaymentSheet';
import { RazorPayModalNavigationStack } from '../../packages/checkout/OwnerCheckoutStack';
import { PaymentVerifying } from '../../packages/order/PaymentVerifying';
import { RatingPopupContainer } from './rating/RatingPopupContainer';
import { RootLoaderOverlay } from './RootLoaderOverlay';
import { ToastAdvance } from './ToastAdvance';

/** What lies over the seller app’s screens, and over its bottom panel. */
export const SellerOverlays = () => (
  <>
    <RatingPopupContainer />
    <RootLoaderOverlay />
    <ToastAdvance />
    <RazorPayModalNavigationStack />
    <PaymentVerifying />
    <OpenPaymentSheet />
  </>
);
