/*
 * Registers a picture for each of four tile kinds; every require sits in a function, so it isn't
 * evaluated before that function is called.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** What lies behind the text of a tile. */
export const TILE_IMAGES = imageRegistry({
  payAgain: () => require('../../assets/img/payrent/tiles/payAgain.webp'),
  otherCategories: () => require('../../assets/img/payrent/tiles/otherCategories.webp'),
  subscription: () => require('../../assets/img/payrent/tiles/subscription.webp'),
  invitation: () => require('../../assets/img/payrent/tiles/invitation.webp'),
});
