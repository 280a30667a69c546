/*
 * Registers the pictures for the home offers by name, each behind a function, so its require runs
 * only when that function is called.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const HOME_OFFER_IMAGES = imageRegistry({
  assistPlus: () => require('../../assets/img/homeOffers/assistPlus.webp'),
  discount: () => require('../../assets/img/homeOffers/discount.webp'),
  findPlan: () => require('../../assets/img/homeOffers/findPlan.webp'),
  guaranteed: () => require('../../assets/img/homeOffers/guaranteed.webp'),
  voucher: () => require('../../assets/img/homeOffers/voucher.webp'),
});
