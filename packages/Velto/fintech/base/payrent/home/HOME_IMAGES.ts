/*
 * Keeps each asset behind a function, so its require runs only when that is called; the bundler
 * needs the paths as plain literals.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const HOME_IMAGES = imageRegistry({
  getPendingLastTranIcon: () => require('../../assets/img/payrent/home/payoutAhead.webp'),
  getUnintentionalIcon: () => require('../../assets/img/payrent/home/payoutLate.webp'),
  rewardsTabAnimation: () => require('../../assets/lottie/rewardsTab.lottie'),
  tabGlow: () => require('../../assets/img/payrent/home/tabGlow.webp'),
});
