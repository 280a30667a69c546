import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { HomeSelectors } from '../../shared/home';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { setTimerPauseStatus } from '../countdown/setTimerPauseStatus';
import { resetSelectedOffer } from '../offers/offerActions';
import { packageKeyOf } from '../order/getOwnerOrder';
import type { SellerStore } from '../order/makeOwnerOrder';
import type { OrderEnd, OrderWish } from '../order/OwnerOrder';
import { payOwnerOrder, type PayOptions } from '../order/payOwnerOrder';
import { getPackageTitleName } from '../packageTitles';
import type { CheckoutRoutes } from './checkoutRoutes';

/** What the page of the payment’s status says of an end. */
export const statusOf = (wish: OrderWish, end: OrderEnd): CheckoutRoutes['PAYMENT_STATUS_SCREEN'] => ({
  paymentStatus: end === 'paid',
  packageName: end === 'paid' ? getPackageTitleName(packageKeyOf(wish)) : '',
  end,
  wish,
});

/** Another try costs the same, whatever is chosen on the pages between them. */
export const asBegun = (wish: OrderWish, state: SellerState): OrderWish => ({
  ...wish,
  selectedOffer: wish.selectedOffer ?? HomeSelectors.getSelectedOffer(state),
  selectedAddOns: wish.selectedAddOns ?? HomeSelectors.getSelectedAddOn(state),
});

/** The page on show. */
const getPlace = (): string | undefined => getSellerNavigator()?.getCurrentRoute()?.key;

/** Buys a package and shows how that went. A discount that shrinks stands still meanwhile. */
export const buyAndTell = async (wanted: OrderWish, options: PayOptions): Promise<void> => {
  const { dispatch, getState } = options.store;
  const login = UserSelectors.getLoginAuthToken(getState());
  const wish = asBegun(wanted, getState());
  const place = getPlace();
  let hasOpened = false;
  setTimerPauseStatus(true);
  const end = await payOwnerOrder(wish, {
    ...options,
    onOpen: () => {
      hasOpened = true;
    },
  }).finally(() => setTimerPauseStatus(false));
  // It is nobody else’s business.
  if (login !== UserSelectors.getLoginAuthToken(getState())) return;
  // What was chosen for this order counts for no other.
  if (end === 'paid') dispatch(resetSelectedOffer());
  // Who went away before has seen nothing that could have ended, and who follows a link wants to see that.
  if (end !== 'left' || (hasOpened && getPlace() === place))
    getSellerNavigator()?.navigate('PAYMENT_STATUS_SCREEN', statusOf(wish, end));
};

/** Buys a package without the review of its order: nobody chooses add-ons here. */
export const checkOutDirectly = (wish: OrderWish, store: SellerStore): Promise<void> =>
  buyAndTell({ selectedAddOns: [], ...wish }, { store, isDirect: true });
