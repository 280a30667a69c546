import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** The pictures of help, and of what stands in place of a page. */
export const SUPPORT_IMAGES = imageRegistry({
  hsBgImage: () => require('../assets/img/support/helpAndSupport.webp'),
  bot: () => require('../assets/img/support/bot.webp'),
  typing: () => require('../assets/lottie/typing.lottie'),
  reported: () => require('../assets/img/support/reported.webp'),
  forceUpdateBg: () => require('../assets/img/support/notice.webp'),
  cloudIcon: () => require('../assets/img/support/cloud.webp'),
  gearIcon: () => require('../assets/img/support/gear.webp'),
});
