/*
 * Names the bundled pictures of the plan's screens, so that other modules ask for a key and not
 * for a path. Each entry is a function around `require`, which puts off loading that picture until
 * the function is called.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/**
 * The bundler resolves each `require` while it builds, so a path has to be a literal string and
 * its file has to exist. A renamed key must be changed in its users too, such as `EMOJI_MAPPER`
 * and `PlanSheet`.
 */
export const PREMIUM_PLAN_IMAGES = imageRegistry({
  assisted: () => require('../../assets/img/premiumPlan/assisted.webp'),
  basic: () => require('../../assets/img/premiumPlan/basic.webp'),
  call: () => require('../../assets/img/premiumPlan/call.webp'),
  callback: () => require('../../assets/img/premiumPlan/callback.webp'),
  confetti: () => require('../../assets/img/premiumPlan/confetti.webp'),
  curve: () => require('../../assets/img/premiumPlan/curve.webp'),
  faq: () => require('../../assets/img/premiumPlan/faq.webp'),
  gem: () => require('../../assets/img/premiumPlan/gem.webp'),
  heart: () => require('../../assets/img/premiumPlan/heart.webp'),
  manager: () => require('../../assets/img/premiumPlan/manager.webp'),
  message: () => require('../../assets/img/premiumPlan/message.webp'),
  premium: () => require('../../assets/img/premiumPlan/premium.webp'),
  promo: () => require('../../assets/img/premiumPlan/promo.webp'),
  sadFace: () => require('../../assets/img/premiumPlan/sadFace.webp'),
  streamers: () => require('../../assets/img/premiumPlan/streamers.webp'),
  thumbsUp: () => require('../../assets/img/premiumPlan/thumbsUp.webp'),
  zigzag: () => require('../../assets/img/premiumPlan/zigzag.webp'),
});
