/*
 * Chooses the words on a gift card, both while it breaks open and when it lies opened. Each choice
 * depends on the card type and on whether the amount can be claimed; null stands for a line that
 * has nothing to say. The two pairs of sizes for these texts are kept here as well.
 */
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { giftCardStrings } from '@tavreno/common/shared/strings/giftCardStrings';
import { GIFT_CARD_TYPES, isValidAmountToClaim } from '../rewardCards';

type Text = string | null;

export type GiftCardType = (typeof GIFT_CARD_TYPES)[keyof typeof GIFT_CARD_TYPES];

/** What an opened card says, from its top to its end. */
export interface GiftCardTexts {
  readonly line1: Text;
  readonly line2: Text;
  readonly price: Text;
  readonly extraInfo: Text;
}

const { openedGiftCard, openedGiftCardUnsuccess, jackpotCard, getPriceString } = giftCardStrings;

/**
 * A card without the flag counts as a normal one.
 */
export const cardTypeOf = ({ jackpotCard: isJackpot }: { readonly jackpotCard?: boolean }): GiftCardType =>
  isJackpot ? GIFT_CARD_TYPES.JACKPOT : GIFT_CARD_TYPES.NORMAL;

const normalTexts = (amount: number, isSquare: boolean, isPaidOut: boolean): GiftCardTexts => {
  const price = getPriceString(amount);
  const { title, subTitle } = openedGiftCardUnsuccess;
  // An amount that can't be claimed makes a miss: the price computed above is dropped, and a
  // square tile leaves out the title as well.
  if (!isValidAmountToClaim(amount))
    return { line1: isSquare ? null : title, line2: subTitle, price: null, extraInfo: null };
  // The square tile has both title and subtitle. The other form moves the subtitle up to the first
  // line and uses `extraInfo`, whose words depend on whether the money was paid out.
  return isSquare
    ? { line1: openedGiftCard.title, line2: openedGiftCard.subTitle, price, extraInfo: null }
    : { line1: openedGiftCard.subTitle, line2: null, price, extraInfo: openedGiftCard.subtitle(isPaidOut) };
};

const jackpotTexts = (amount: number, isSquare: boolean): GiftCardTexts => ({
  line1: `${jackpotCard.title1}${isSquare ? '\n' : ''}${jackpotCard.title2}`,
  line2: isValidAmountToClaim(amount) ? getPriceString(numberWithCommas(amount)) : null,
  price: jackpotCard.subTitle,
  extraInfo: jackpotCard.subTitle,
});

interface OpenedCard {
  readonly cardType: GiftCardType;
  /** Rupees. */
  readonly amount: number;
  readonly isSquare: boolean;
  /** The payee has the money: only then the cashback is there. */
  readonly isPaidOut: boolean;
}

export const openedTexts = ({ cardType, amount, isSquare, isPaidOut }: OpenedCard): GiftCardTexts =>
  cardType === GIFT_CARD_TYPES.JACKPOT
    ? jackpotTexts(amount, isSquare)
    : normalTexts(amount, isSquare, isPaidOut);

/** What is said while the card breaks open. Without a price it held nothing. */
export interface RevealedTexts {
  readonly line1: Text;
  readonly subline1?: Text;
  readonly line2: Text;
  readonly price: Text;
}

/**
 * The amount is tested before the type, so a jackpot card without a claimable amount gets the
 * words of a miss here. `openedTexts` keeps the jackpot title in that case and only empties
 * `line2`.
 */
export const revealedTexts = (cardType: GiftCardType, amount: number): RevealedTexts => {
  if (!isValidAmountToClaim(amount))
    return { line1: openedGiftCardUnsuccess.title, line2: openedGiftCardUnsuccess.subTitle, price: null };
  const price = getPriceString(numberWithCommas(amount));
  // On a jackpot card the money is in `line2` and `price` carries the subtitle, so a price that
  // isn't null doesn't have to be an amount.
  return cardType === GIFT_CARD_TYPES.JACKPOT
    ? {
        line1: jackpotCard.title1,
        subline1: jackpotCard.title2.trim(),
        line2: price,
        price: jackpotCard.subTitle,
      }
    : { line1: openedGiftCard.subTitle, line2: null, price };
};

// Sizes of the texts: of a tile, and of a card that has the screen for itself.

export interface GiftCardTextSizes {
  readonly line1: readonly [fontSize: number, lineHeight: number];
  readonly line2: readonly [fontSize: number, lineHeight: number];
  readonly amount: readonly [fontSize: number, lineHeight: number];
}

export const initialSizes: GiftCardTextSizes = { line1: [18, 25], line2: [14, 19], amount: [18, 25] };
export const updatedSizes: GiftCardTextSizes = { line1: [38, 42], line2: [24, 29], amount: [38, 42] };
