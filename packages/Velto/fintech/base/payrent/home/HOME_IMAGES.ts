import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const HOME_IMAGES = imageRegistry({
  tabGlow: () => require('../../assets/img/payrent/home/tabGlow.webp'),
});
