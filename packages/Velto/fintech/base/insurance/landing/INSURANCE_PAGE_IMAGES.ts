/*
 * Names the pictures of the insurance pages, each behind a function that requires its file when
 * called.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/**
 * The paths have to stay literal strings: Metro resolves them while it bundles.
 */
export const INSURANCE_PAGE_IMAGES = imageRegistry({
  deviceProtect: () => require('../../assets/img/insurance/deviceProtect.webp'),
  violetLight: () => require('../../assets/img/insurance/violetLight.webp'),
  blueLight: () => require('../../assets/img/insurance/blueLight.webp'),
  greenLight: () => require('../../assets/img/insurance/greenLight.webp'),
  landing: () => require('../../assets/img/insurance/landing.webp'),
  claim: () => require('../../assets/img/insurance/claim.webp'),
  claimPath: () => require('../../assets/img/insurance/claimPath.webp'),
});
