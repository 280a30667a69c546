/*
 * Sets up the common checkout for packages: its slice, addresses, methods, pages and tracking. The
 * order comes in as extra information when the checkout opens, is kept in the slice for the header
 * and the terms, and describes the payment to the gateway's side through openPackageOf.
 */
import {
  getIINUrl,
  getPaymentMethodsCustomCheckoutNonPoc,
} from '@tavreno/common/domain/checkout/checkoutUrls';
import type { CheckoutVariant } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';
import { createCheckoutVariant } from '@tavreno/common/domain/checkout/variant/createCheckoutVariant';
import { trackEvent } from '../../shared/analytics';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import type { SellerState } from '../../shared/state/SellerState';
import { getStoreDispatch } from '../../shared/storeHolder';
import { openPackageOf } from '../order/ownerPayment';
import type { OwnerOrder } from '../order/OwnerOrder';
import { saveHeaderPayDetailVisibility } from './ownerCheckoutActions';
import { getOwnerCheckoutPages } from './ownerCheckoutPages';
import { NO_OWNER_CHECKOUT, type OwnerCheckoutFields } from './ownerCheckoutState';

interface ExtraInfo {
  readonly order?: OwnerOrder;
}

/** The checkout of the packages that owners buy for their listings. */
export const ownerCheckout: CheckoutVariant<OwnerCheckoutFields, SellerState> = createCheckoutVariant<
  OwnerCheckoutFields,
  SellerState
>({
  sliceKey: 'customNonPocCheckout',
  typePrefix: '',
  ownFields: NO_OWNER_CHECKOUT,
  ownHandlers: (on) => {
    on(saveHeaderPayDetailVisibility, (state, { isHeaderPayDetailVisible }) => ({
      ...state,
      isHeaderPayDetailVisible,
    }));
  },
  // Begins from the empty fields, so each opening also forgets whether the price details were
  // open. A missing order becomes null, which is what the pages test for.
  readExtraInfo: ({ order = null }: { order?: OwnerOrder | null }) => ({
    ...NO_OWNER_CHECKOUT,
    orderDetailInfo: order,
  }),
  api: {
    paymentModesUrl: getPaymentMethodsCustomCheckoutNonPoc,
    iinUrl: getIINUrl,
    headers: headersWithAuthToken,
  },
  methods: { payLater: () => true, upiCollect: () => true },
  // Gives undefined when there is no order to describe.
  describePayment: (_state, { order }: ExtraInfo) => order && openPackageOf(order),
  // The back end's price may be another one, since the owner has seen theirs.
  onOpen: ({ amount: total, order_id: id, shownAmount: shown }, _extraInfo, dispatch) => {
    // Without an id the order is still to be made, and OrderStep compares the prices then. A shown
    // 3538 against a total of 3600 is saved; a sum that is missing or zero is not compared.
    // ownerCheckout may name itself here, as this runs after it is assigned.
    if (id && total && shown && total !== shown)
      dispatch(ownerCheckout.actions.saveDearerOrder({ shown, total }));
  },
  getDispatch: getStoreDispatch,
  getPages: getOwnerCheckoutPages,
  track: trackEvent,
});

/** Pays a package on the checkout's own pages. */
export const CustomCheckoutPayment = ownerCheckout.Payment;
