/*
 * Names the bundled pictures and animations of the rewards screens. Each `require` sits in a
 * function, so building this table loads nothing by itself. The paths have to stay literal
 * strings, because Metro resolves them while bundling and can't follow a computed one.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** The rewards tab, the jackpot, and inviting friends. */
export const REWARDS_IMAGES = imageRegistry({
  hero: () => require('../assets/img/rewards/hero.webp'),
  cashbackBg: () => require('../assets/img/rewards/cashbackBg.webp'),
  cashbackCircle: () => require('../assets/img/rewards/cashbackCircle.webp'),
  seeAllCardsBg: () => require('../assets/img/rewards/seeAllCardsBg.webp'),
  wallet: () => require('../assets/img/rewards/wallet.webp'),
  invite: () => require('../assets/img/rewards/invite.webp'),

  // The suffixes don't follow the files: the plain name and V4 are the "Pay" pair, V2 and V3 the
  // "Paid" pair, and V4 and V3 are the "Low" ones. Check the path before swapping one for another.
  jackpotBackgroundImage: () => require('../assets/img/rewards/jackpotPay.webp'),
  jackpotBackgroundImageV4: () => require('../assets/img/rewards/jackpotPayLow.webp'),
  jackpotBackgroundImageV2: () => require('../assets/img/rewards/jackpotPaid.webp'),
  jackpotBackgroundImageV3: () => require('../assets/img/rewards/jackpotPaidLow.webp'),
  jackpotModalHeaderImage: () => require('../assets/img/rewards/jackpotWinners.webp'),
  jackpot9999: () => require('../assets/img/rewards/jackpot9999.webp'),
  curveLine: () => require('../assets/img/rewards/curveLine.webp'),
  greyClockIcon: () => require('../assets/img/rewards/clock.webp'),
  winner1: () => require('../assets/img/rewards/winner1.webp'),
  winner2: () => require('../assets/img/rewards/winner2.webp'),
  winner3: () => require('../assets/img/rewards/winner3.webp'),
  winner4: () => require('../assets/img/rewards/winner4.webp'),
  winner5: () => require('../assets/img/rewards/winner5.webp'),
  winner6: () => require('../assets/img/rewards/winner6.webp'),
  // An animation among pictures: Metro has to be configured to take `.lottie` as an asset
  // extension, or the bundle fails to resolve it.
  jackpotFullScreenLottie: () => require('../assets/lottie/jackpotChest.lottie'),

  referalBgImage: () => require('../assets/img/rewards/friends.webp'),
  confetti: () => require('../assets/img/rewards/confetti.webp'),
  gift: () => require('../assets/img/rewards/gift.webp'),
  referralStory1: () => require('../assets/lottie/referralStory1.lottie'),
  referralStory2: () => require('../assets/lottie/referralStory2.lottie'),
});
