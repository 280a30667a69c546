/*
 * Maps image names to functions that load them, so a picture's `require` runs when its function is
 * called and not when this module is loaded.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/**
 * The paths have to be literal strings, since the bundler resolves them at build time.
 */
export const LANDING_IMAGES = imageRegistry({
  background: () => require('../../assets/img/landing/background.webp'),
  property: () => require('../../assets/img/landing/property.webp'),
  avatar: () => require('../../assets/img/landing/avatar.webp'),
  showroom: () => require('../../assets/img/landing/showroom.webp'),
  office: () => require('../../assets/img/landing/office.webp'),
  shop: () => require('../../assets/img/landing/shop.webp'),
  warehouse: () => require('../../assets/img/landing/warehouse.webp'),
  plot: () => require('../../assets/img/landing/plot.webp'),
  others: () => require('../../assets/img/landing/others.webp'),
});
