/*
 * Names the pictures and animations of the card game, each behind a function, so that its require
 * runs only when that function is called.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const GAME_IMAGES = imageRegistry({
  cardBack: () => require('../../assets/img/premiumGame/cardBack.webp'),
  handOfCards: () => require('../../assets/img/premiumGame/handOfCards.webp'),
  smoke: () => require('../../assets/lottie/gameSmoke.lottie'),
  fire: () => require('../../assets/lottie/gameFire.lottie'),
  confetti: () => require('../../assets/lottie/confetti.lottie'),
});
