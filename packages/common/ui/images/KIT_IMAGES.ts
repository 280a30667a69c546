/*
 * Gives the packaged pictures and animations names to be drawn by. Each `require` sits in a
 * function and runs when that is called, so building the list loads none of them.
 */
import { imageRegistry } from './imageRegistry';

/** What the kit and its fields draw beside `COMMON_ICONS`. */
export const KIT_IMAGES = imageRegistry({
  // The bundler finds files by the literal text in `require`, so a path can't be put together from
  // a name at run time.
  closeGreyIcon: () => require('../../assets/icons/cross_light_grey_icon.webp'),
  commonLendingThickArrowDown: () => require('../../assets/icons/arrow_thick_down_icon.webp'),
  grayCrossBg: () => require('../../assets/icons/cross_circular_grey_icon.webp'),
  homeSearchV1: () => require('../../assets/icons/home_search_icon.webp'),
  rightChevron: () => require('../../assets/icons/chevron_right_grey_icon.webp'),
  sliderKnob: () => require('../../assets/icons/slider_icon.webp'),
  verifiedGreenTickFill: () => require('../../assets/icons/check_circular_green_fill_icon.webp'),
  whiteCheckMark: () => require('../../assets/icons/check_white_icon.webp'),
  yellowStarFilled: () => require('../../assets/icons/star_yellow_icon.webp'),

  // Animations, for `LottieAnimation`.
  creditLoaderLottie: () => require('../../assets/lottie/creditLoader.lottie'),
  loader: () => require('../../assets/lottie/centerLoader.lottie'),
  rentPayLoaderAnimation: () => require('../../assets/lottie/rentPayLoader.lottie'),
});
