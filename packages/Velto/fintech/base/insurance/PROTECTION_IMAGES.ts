import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** What stands for a protection, by its order type. */
export const PROTECTION_IMAGES = imageRegistry({
  RENT_PROTECT: () => require('../assets/img/insurance/rentProtect.webp'),
  CYBER_INSURANCE: () => require('../assets/img/insurance/cyberInsurance.webp'),
});
