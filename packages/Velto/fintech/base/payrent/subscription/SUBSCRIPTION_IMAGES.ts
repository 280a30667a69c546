/*
 * Registers the subscription's pictures behind functions, so that each require runs when its
 * function is called, not when the module loads.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const SUBSCRIPTION_IMAGES = imageRegistry({
  calendar: () => require('../../assets/img/subscription/calendar.webp'),
  duruvoZivoCTABG2: () => require('../../assets/img/subscription/formCorner.webp'),
  fee: () => require('../../assets/img/subscription/fee.webp'),
  reward: () => require('../../assets/img/subscription/reward.webp'),
});
