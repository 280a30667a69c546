import { imageRegistry } from '../../ui/images/imageRegistry';

/** What a person sees while they log in, or leave. */
export const ACCOUNT_IMAGES = imageRegistry({
  corner: () => require('../../assets/img/accounts/corner.webp'),
  farewell: () => require('../../assets/img/accounts/farewell.webp'),
  leaving: () => require('../../assets/img/accounts/leaving.webp'),
  greenTick: () => require('../../assets/lottie/greenTick.lottie'),
  dropCall: () => require('../../assets/lottie/dropCall.lottie'),
});
