/*
 * Turns loosely typed answers about a buyer's manager, gifts and game into the typed records of
 * the state. Each reader picks the fields it knows by name and passes them through a converter for
 * texts, amounts, ids or yes and no, so a field that isn't named here doesn't get through. Lists
 * inside an answer are read with recordsIn and mapped in the same way. The readers keep no state
 * and may be called in any order.
 */
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import type { GameCard, GameConfig, GameOffer, RmDetails, SurpriseOffer } from '../state/buyerTypes';

/** Numbers may come as texts. */
const amountOf = (value: unknown): number => Number(value) || 0;
/**
 * A number stays a number, so 7 doesn't become "7"; whatever else comes is read as text.
 */
const idOf = (value: unknown): string | number => (typeof value === 'number' ? value : textOf(value));

export const readManager = (told: unknown): RmDetails => {
  const rm = fieldsOf(told);
  // An answer without fields gives an empty record instead of one full of blanks and zeros, so "no
  // manager" can be told from a manager with gaps.
  if (!Object.keys(rm).length) return {};
  return {
    orderId: idOf(rm.orderId),
    name: textOf(rm.name),
    phoneNumber: wordOf(rm.phoneNumber),
    conciergeId: wordOf(rm.conciergeId),
    email: textOf(rm.email),
    avgRating: amountOf(rm.avgRating),
    todayAvailability: textOf(rm.todayAvailability),
    availabilityIconColor: textOf(rm.availabilityIconColor),
    conciergeImageUrl: textOf(rm.conciergeImageUrl),
    assignmentStatus: textOf(rm.assignmentStatus),
    pendingMessage: textOf(rm.pendingMessage),
    conciergeMetaData: recordsIn(rm.conciergeMetaData).map(({ imageUrl, text }) => ({
      imageUrl: textOf(imageUrl),
      text: textOf(text),
    })),
    rmChangeAllowed: boolenChecker(rm.rmChangeAllowed),
    requestCallbackEnabled: boolenChecker(rm.requestCallbackEnabled),
  };
};

export const readGifts = (told: unknown): SurpriseOffer[] =>
  recordsIn(told).map((offer) => ({
    id: idOf(offer.id),
    icon: textOf(offer.icon),
    header: textOf(offer.header),
    boldHeader: textOf(offer.boldHeader),
    subHeader: textOf(offer.subHeader),
    successMessage: textOf(offer.successMessage),
  }));

/**
 * Shared by the offers on display and the offer that was won, so a change here reaches both. A
 * discountValue of "15" becomes 15, and one that is missing or no number becomes 0.
 */
const readCard = (card: AnswerFields): GameCard => ({
  offerType: textOf(card.offerType),
  discountValue: amountOf(card.discountValue),
  title: textOf(card.title),
  subTitle: textOf(card.subTitle),
});

/**
 * The percentage gets a key only if it was told, which keeps "not told" apart from zero: null adds
 * no key, while "0" adds 0.
 */
export const readGame = (told: AnswerFields): GameConfig => ({
  gamificationEnabled: boolenChecker(told.gamificationEnabled),
  ...(told.showGamificationDiscountPercentage != null && {
    showGamificationDiscountPercentage: amountOf(told.showGamificationDiscountPercentage),
  }),
  gameEntryText: textOf(told.gameEntryText),
  displayOffers: recordsIn(told.displayOffers).map(readCard),
});

export const readWonOffer = (told: AnswerFields): GameOffer => {
  // The card lies one level down. offerType and discountValue are read on both levels, each from
  // its own place, and needn't agree.
  const card = fieldsOf(told.offerMetaData);
  return {
    gameOfferId: idOf(told.gameOfferId),
    offerType: textOf(told.offerType),
    discountValue: amountOf(told.discountValue),
    productType: textOf(told.productType),
    offerMetaData: {
      ...readCard(card),
      lpHeaderText: recordsIn(card.lpHeaderText).map(({ text }) => ({ text: textOf(text) })),
      lpSubText: textOf(card.lpSubText),
    },
  };
};
