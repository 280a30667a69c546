/*
 * Names the gift pictures, each behind a function that requires its file when called.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const GIFT_IMAGES = imageRegistry({
  giftBox: () => require('../../assets/img/premiumPlan/giftBox.webp'),
  giftOffer: () => require('../../assets/img/premiumPlan/giftOffer.webp'),
  giftRow: () => require('../../assets/img/premiumPlan/giftRow.webp'),
});
