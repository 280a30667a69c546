/*
 * Joins the epics for packages, from the shops of brokers and owners to checkout, photoshoots and
 * referrals, into one flat list from which a store can be started. An epic that is missing here
 * isn't started with the list: its actions still reach the reducers, but the work it would do
 * never begins, and no error tells of it.
 */
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../shared/state/SellerState';
import { assignPackageEpic } from './assign/assignPackageEpic';
import { brokerPackageEpics } from './broker/brokerPackageEpics';
import { brokerShopEpics } from './brokerShop/brokerShopEpics';
import { ownerCheckoutEpics } from './checkout/ownerCheckoutEpics';
import { readFomoDiscountEpic } from './countdown/readFomoDiscountEpic';
import { finderEpics } from './finder/finderEpics';
import { listingDiscountEpics } from './offers/listingDiscountEpics';
import { referOwnerEpic } from './home/referral/referOwner';
import { offerEpics } from './offers/offerEpics';
import { orderEpics } from './order/orderEpics';
import { opportunityEpics } from './owner/opportunityEpics';
import { ownerPackageEpics } from './owner/ownerPackageEpics';
import { ownerPurchaseEpics } from './owner/ownerPurchaseEpics';
import { packageInterestEpic } from './owner/packageInterestEpic';
import { photoshootEpics } from './photoshoots/photoshootEpics';

/**
 * Names ending in Epics are lists and have to be spread; the others are single epics and stand as
 * they are.
 */
export const packagesEpics: readonly AppEpic<SellerState>[] = [
  ...brokerPackageEpics,
  ...brokerShopEpics,
  ...ownerPackageEpics,
  ...ownerPurchaseEpics,
  assignPackageEpic,
  ...offerEpics,
  readFomoDiscountEpic,
  ...listingDiscountEpics,
  ...opportunityEpics,
  packageInterestEpic,
  ...orderEpics,
  ...ownerCheckoutEpics,
  ...photoshootEpics,
  ...finderEpics,
  referOwnerEpic,
];
