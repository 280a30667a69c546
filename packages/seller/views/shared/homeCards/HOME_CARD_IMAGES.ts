/*
 * Gives the bundled pictures of the home cards short typed keys, each behind a function with a
 * literal path, since Metro can bundle only what a literal require names.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const HOME_CARD_IMAGES = imageRegistry({
  commercial: () => require('../../assets/img/homeCards/commercial.webp'),
  owner1: () => require('../../assets/img/homeCards/owner1.webp'),
  owner2: () => require('../../assets/img/homeCards/owner2.webp'),
  owner3: () => require('../../assets/img/homeCards/owner3.webp'),
  owner4: () => require('../../assets/img/homeCards/owner4.webp'),
  owner5: () => require('../../assets/img/homeCards/owner5.webp'),
  owner6: () => require('../../assets/img/homeCards/owner6.webp'),
});
