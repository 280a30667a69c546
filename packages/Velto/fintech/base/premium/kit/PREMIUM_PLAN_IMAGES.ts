import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const PREMIUM_PLAN_IMAGES = imageRegistry({
  assisted: () => require('../../assets/img/premiumPlan/assisted.webp'),
  basic: () => require('../../assets/img/premiumPlan/basic.webp'),
  confetti: () => require('../../assets/img/premiumPlan/confetti.webp'),
  curve: () => require('../../assets/img/premiumPlan/curve.webp'),
  heart: () => require('../../assets/img/premiumPlan/heart.webp'),
  premium: () => require('../../assets/img/premiumPlan/premium.webp'),
  sadFace: () => require('../../assets/img/premiumPlan/sadFace.webp'),
  streamers: () => require('../../assets/img/premiumPlan/streamers.webp'),
  zigzag: () => require('../../assets/img/premiumPlan/zigzag.webp'),
});
