/*
 * Names the Lottie files that the reward screens play, so that components refer to a key and not
 * to a path. Each entry is a function, so its require runs when the function is called and not
 * while this object is built.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** How the cards are revealed. */
export const REWARD_ANIMATIONS = imageRegistry({
  fendlowTranSucLottie: () => require('../../assets/lottie/paymentSuccess.lottie'),
  giftCardBreakLottie: () => require('../../assets/lottie/cardBreak.lottie'),
  jackpotBreakCardAnimation: () => require('../../assets/lottie/cardBreakJackpot.lottie'),
  // Despite the key's wording, the file behind it is the break of a card that missed.
  giftCardBreakForInValidAmountLottie: () => require('../../assets/lottie/cardBreakMiss.lottie'),
  confetti: () => require('../../assets/lottie/confetti.lottie'),
  confettiGold: () => require('../../assets/lottie/confettiGold.lottie'),
  pullArrows: () => require('../../assets/lottie/pullArrows.lottie'),
  pullFloor: () => require('../../assets/lottie/pullFloor.lottie'),
  coinLight: () => require('../../assets/lottie/coinLight.lottie'),
  shineAnimation: () => require('../../assets/lottie/couponShine.lottie'),
});
