/*
 * Gathers the tab icons in one registry, an active and an inactive one for each tab, from which
 * payRentTabs picks by key. Each path is written out in full because Metro resolves require only
 * with a literal string.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** The icons of the bar at the bottom of paying rent. */
export const PAY_RENT_TAB_IMAGES = imageRegistry({
  paymentActiveIcon: () => require('../../assets/img/payrent/tabs/paymentActive.webp'),
  paymentInactiveIcon: () => require('../../assets/img/payrent/tabs/paymentInactive.webp'),
  loansActiveIcon: () => require('../../assets/img/payrent/tabs/loansActive.webp'),
  loansInactiveIcon: () => require('../../assets/img/payrent/tabs/loansInactive.webp'),
  insuranceActiveIcon: () => require('../../assets/img/payrent/tabs/insuranceActive.webp'),
  insuranceInactiveIcon: () => require('../../assets/img/payrent/tabs/insuranceInactive.webp'),
  rewardsActiveIcon: () => require('../../assets/img/payrent/tabs/rewardsActive.webp'),
  rewardsInactiveIcon: () => require('../../assets/img/payrent/tabs/rewardsInactive.webp'),
  profileActiveIcon: () => require('../../assets/img/payrent/tabs/profileActive.webp'),
  profileInactiveIcon: () => require('../../assets/img/payrent/tabs/profileInactive.webp'),
  supportActiveIcon: () => require('../../assets/img/payrent/tabs/supportActive.webp'),
  // The inactive icon of the support tab, though its key breaks the pattern of the others:
  // payRentTabs reads it by this name.
  payRentHelpIcon: () => require('../../assets/img/payrent/tabs/supportInactive.webp'),
});
