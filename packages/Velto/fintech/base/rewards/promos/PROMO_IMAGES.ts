/*
 * Registers the pictures of the subscription cards by name. Each is given as a function, so its
 * `require` runs only when that function is called; the paths stay literal because the React
 * Native bundler resolves them at build time.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** Of the subscription's cards. */
export const PROMO_IMAGES = imageRegistry({
  duruvoZivoCTABG: () => require('../../assets/img/rewards/promos/corner.webp'),
  duruvoZivoCTALogo: () => require('../../assets/img/rewards/promos/logo.webp'),
  duruvoZivoModalLogo: () => require('../../assets/img/rewards/promos/logoLine.webp'),
  creditRenewBackgroundImage: () => require('../../assets/img/rewards/promos/savings.webp'),
  expiryIcon: () => require('../../assets/img/rewards/promos/expiry.webp'),
  deadlineIcon: () => require('../../assets/img/rewards/promos/deadline.webp'),
});
