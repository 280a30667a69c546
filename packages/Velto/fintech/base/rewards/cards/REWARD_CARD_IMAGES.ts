/*
 * Gathers the pictures of the reward cards under keys, in the same form as the animations:
 * functions that require their file when called. The closed and opened cards come in a wide and a
 * square shape, and the component that draws a card picks the key for its shape.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** The cards with cashback, closed and opened, and what flies around them. */
export const REWARD_CARD_IMAGES = imageRegistry({
  // The paths have to be literals, because Metro collects assets by reading the require calls when
  // it bundles. A path put together from the key wouldn't be found.
  giftCardSq: () => require('../../assets/giftCardAssets/giftCardSq.webp'),
  // The wide closed card. UnclaimedGiftCard lays its title and text over the left part.
  getPspUnclaimedCard: () => require('../../assets/giftCardAssets/pspUnclaimedCard.webp'),
  // Drawn by UnclaimedCouponFace for the square closed card, with any expiry badge beneath it.
  unclaimedCoupon: () => require('../../assets/giftCardAssets/unclaimedCoupon.webp'),
  openedWide: () => require('../../assets/giftCardAssets/openedWide.webp'),
  openedSquare: () => require('../../assets/giftCardAssets/openedSquare.webp'),
  jackpotWide: () => require('../../assets/giftCardAssets/jackpotWide.webp'),
  jackpotSquare: () => require('../../assets/giftCardAssets/jackpotSquare.webp'),
  stage: () => require('../../assets/giftCardAssets/stage.webp'),
  giftCardCoin: () => require('../../assets/giftCardAssets/giftCardCoin.webp'),

  // The coin card
  cashbackCoin: () => require('../../assets/giftCardAssets/cashbackCoin.webp'),
  bottomLeftCurveLines: () => require('../../assets/giftCardAssets/bottomLeftCurveLines.webp'),
  topRightCurveLines: () => require('../../assets/giftCardAssets/topRightCurveLines.webp'),
  getPinkParticle: () => require('../../assets/giftCardAssets/pinkParticle.webp'),
  getOrangeSParticle: () => require('../../assets/giftCardAssets/orangeSParticle.webp'),
  getGreenLTriangleParticle: () => require('../../assets/giftCardAssets/greenLTriangleParticle.webp'),
  getLightOrangeParticle: () => require('../../assets/giftCardAssets/lightOrangeParticle.webp'),
  getPurpleParticle: () => require('../../assets/giftCardAssets/purpleParticle.webp'),
  getGreenRTriangleParticle: () => require('../../assets/giftCardAssets/greenRTriangleParticle.webp'),
});
