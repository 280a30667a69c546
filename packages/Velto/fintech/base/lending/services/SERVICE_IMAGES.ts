import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** The pictures of the pages on which people ask for a service around their home. */
export const SERVICE_IMAGES = imageRegistry({
  homeLoanLanding: () => require('../../assets/img/homeLoan/landing.webp'),
  homeLoanThankYou: () => require('../../assets/img/homeLoan/thankYou.webp'),
  compareOffers: () => require('../../assets/img/homeLoan/compareOffers.webp'),
  shareDetails: () => require('../../assets/img/homeLoan/shareDetails.webp'),
  sitBack: () => require('../../assets/img/homeLoan/sitBack.webp'),
  curveLine: () => require('../../assets/img/homeLoan/curveLine.webp'),
});
