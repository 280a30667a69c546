/*
 * Registers the renewal pictures by name. Each `require` sits in a function, so it runs only when
 * that function is called.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const RENEWAL_IMAGES = imageRegistry({
  callback: () => require('../assets/img/renewal/callback.webp'),
  credits: () => require('../assets/img/renewal/credits.webp'),
  fraudAlert: () => require('../assets/img/renewal/fraudAlert.webp'),
  request: () => require('../assets/img/renewal/request.webp'),
  warning: () => require('../assets/img/renewal/warning.webp'),
});
