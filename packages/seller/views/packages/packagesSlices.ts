/*
 * Collects the state of the packages under one object, in which each key names a slice. Most
 * slices are imported ready-made, while the one for open payments is built here by its factory,
 * once, when the module loads.
 */
import { createOpenPaymentsSlice } from '@tavreno/common/domain/checkout/openPayments/createOpenPaymentsSlice';
import { adProducts } from './broker/adProducts';
import { brokerPackages } from './broker/brokerPackages';
import { brokerShop } from './brokerShop/brokerShop';
import { ownerCheckoutSlices } from './checkout/ownerCheckoutSlices';
import { ownerPayment } from './order/ownerPayment';
import { ownerRecommendations } from './finder/ownerRecommendations';
import { ownerFomoDiscounts } from './countdown/ownerFomoDiscounts';
import { ownerOrderReview } from './owner/ownerOrderReview';
import { packagePrices } from './owner/packagePrices';
import { ownerPhotoShoot } from './photoshoots/ownerPhotoShoot';
import { ownerShop } from './shop/ownerShop';

/**
 * The checkout slices are spread last, so one that shared a name with an entry above would
 * silently replace it.
 */
export const packagesSlices = {
  adProducts,
  brokerPackages,
  brokerShop,
  openPayments: createOpenPaymentsSlice(),
  ownerFomoDiscounts,
  ownerOrderReview,
  ownerPayment,
  ownerPhotoShoot,
  ownerRecommendations,
  ownerShop,
  packagePrices,
  ...ownerCheckoutSlices,
};
