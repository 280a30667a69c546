/*
 * Starts purchases from actions and keeps prices fresh. One action goes straight to the checkout,
 * another comes from the confirmation of a reviewed order, and both end in buyAndTell. When an
 * order turns out at another price, the prices and the offers are fetched again.
 */
import { filter, ignoreElements, merge, mergeMap, tap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { fetchOwnerDiscountAndVouchers } from '../offers/offerActions';
import type { SellerStore } from '../order/makeOwnerOrder';
import { openRazorPayModalAction, updateOpportunitySelf } from '../order/orderActions';
import { ORDER_STAGES } from '../order/orderBodies';
import { fetchOwnerPackagePrices } from '../packageActions';
import { buyAndTell, checkOutDirectly } from './checkOutDirectly';
import { ownerCheckout } from './ownerCheckout';

/** Lets who has no page of their own begin a purchase: it goes its way from there. */
const beginPurchase: AppEpic<SellerState> = (actions, state, { dispatch }) => {
  // Reads the state anew at each call, which buyAndTell needs to notice a new login after its
  // wait.
  const store = { dispatch, getState: () => state.value } as SellerStore;
  // The purchases dispatch for themselves, so nothing is emitted: passing the actions on would
  // dispatch them again and start this anew.
  return merge(
    actions.pipe(
      filter(openRazorPayModalAction.match),
      tap(({ payload }) => void checkOutDirectly(payload.params, store)),
    ),
    actions.pipe(
      filter(updateOpportunitySelf.match),
      filter(({ payload }) => payload.includeListingId === true),
      filter(({ payload }) => payload.stageName === ORDER_STAGES.confirmation),
      tap(({ payload: { stageName: _stage, includeListingId: _listing, parentHookName, ...wish } }) => {
        // The stage and the listing flag stay out of the wish. The parent's hook name wins, unless
        // it is empty or missing.
        void buyAndTell({ ...wish, hook_name: parentHookName || wish.hook_name }, { store });
      }),
    ),
  ).pipe(ignoreElements());
};

/** An order costs something else than was shown: the pages beneath the checkout still tell the old price. */
const refreshPrices: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(ownerCheckout.actions.saveDearerOrder.match),
    mergeMap(() => [fetchOwnerPackagePrices(), fetchOwnerDiscountAndVouchers()]),
  );

/**
 * The variant's own epics have to be included here, or the checkout's actions would go unanswered.
 */
export const ownerCheckoutEpics: readonly AppEpic<SellerState>[] = [
  ...ownerCheckout.epics,
  beginPurchase,
  refreshPrices,
];
