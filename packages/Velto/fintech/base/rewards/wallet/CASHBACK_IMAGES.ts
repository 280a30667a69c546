/*
 * Registers the pictures of the coupon pill and the five wallet coins by name.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** Coupons, and the kinds of cashback. */
export const CASHBACK_IMAGES = imageRegistry({
  // Each require sits in a function and so runs only when that is called. The paths must stay
  // literal, because Metro resolves them while bundling.
  getCouponPill: () => require('../../assets/img/payrent/cashback/coupon.webp'),
  walletCoinImageV1: () => require('../../assets/img/payrent/cashback/coinPaid.webp'),
  walletCoinImageV2: () => require('../../assets/img/payrent/cashback/coinInvited.webp'),
  walletCoinImageV3: () => require('../../assets/img/payrent/cashback/coinOffer.webp'),
  walletCoinImageV4: () => require('../../assets/img/payrent/cashback/coinFromCoins.webp'),
  walletCoinImageV5: () => require('../../assets/img/payrent/cashback/coinCashback.webp'),
});
