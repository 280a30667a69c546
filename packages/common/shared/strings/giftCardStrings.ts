/*
 * Gives the texts of a cashback card from unopened to opened, won, lost or jackpot. Fixed lines
 * are plain strings, while those that depend on an amount or on the payment being made are
 * functions.
 */
import { SYMBOLS } from './SYMBOLS';

export const TAVRENO_CASHBACK_CARD = {
  yay: 'Yay,',
  // The amount goes in as it comes, without grouping: 1500 reads ₹1500.
  title: (amount: string | number): string => `You have won Cashback of ${SYMBOLS.RUPEE_SYMBOL}${amount}`,
  pendingSubText: 'Amount will be added to your Tavreno Wallet after payment to beneficiary.',
  successSubText: 'Amount added to your Tavreno Wallet.',
} as const;

export const giftCardStrings = {
  nonOpenedGiftCard: {
    title: 'Cashback Card',
    subTitle: 'Tap to see if you have won a cashback for this payment',
  },
  openedGiftCard: {
    title: 'Woohooo!',
    subTitle: 'You have won!!',
    // Differs from subTitle above only in the small t: that one is a fixed line, this one a
    // function.
    subtitle: (paid: boolean): string =>
      paid ? TAVRENO_CASHBACK_CARD.successSubText : TAVRENO_CASHBACK_CARD.pendingSubText,
  },
  openedGiftCardUnsuccess: { title: 'Oops!', subTitle: 'Better luck next time!' },
  // The number 0, an empty text and a missing amount all give null, so no bare rupee sign comes
  // out.
  getPriceString: (amount?: string | number | null): string | null =>
    amount ? `${SYMBOLS.RUPEE_SYMBOL}${amount}` : null,
  animatedBreakCardScreen: {
    initialInfoText: 'To redeem it, pull down and break open the card',
    // The line breaks are part of the text and set where its lines end.
    afterBreakCardAnimationInfo: (paid: boolean): string =>
      paid
        ? 'Amount added to your Wallet\n\nYou can use the entire amount as a discount on\nyour payment after that'
        : 'Amount will be added to your Wallet after\nsuccessful payment to the beneficiary\n\nYou can use the entire amount as a discount on\nyour payment after that',
  },
  jackpotCard: {
    title1: 'Congratulations!!',
    title2: ' You have won',
    subTitle: 'Jackpot',
    afterBreakCardAnimationInfo: 'The amount will be added to your credit card within 10 days',
  },
  rupeeSymbol: SYMBOLS.RUPEE_SYMBOL,
} as const;
