/*
 * Registers the calculators' pictures. Each `require` stands in a function, so it runs only when
 * that is called, and its path must be a literal for the bundler to find the file.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const CALCULATOR_IMAGES = imageRegistry({
  addIcon: () => require('@tavreno/common/assets/icons/add_icon.webp'),
  deleteIcon: () => require('@tavreno/common/assets/icons/trash_purple_icon.webp'),
  homeLoansBanner: () => require('@tavreno/common/assets/img/homeLoansBanner.webp'),
  homeLoansPillImage: () => require('@tavreno/common/assets/img/homeLoansPill.webp'),
  affordCalcResult: () => require('@tavreno/common/assets/img/affordResBanner.webp'),
  sliderIcon: () => require('@tavreno/common/assets/icons/slider_icon.webp'),
});
