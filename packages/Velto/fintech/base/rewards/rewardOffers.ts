/*
 * Turns brand offers, coupons and the reward history into what the rewards screens draw. The offer
 * and coupon parsers share itemOf, which merges the texts of a brand and its offer into one item.
 * The history parser stands apart: it groups entries by year and takes its earlier result back in
 * to add the next page.
 */
import { instant } from '@tavreno/common/shared/dates/instant';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { brandOffers, eitherSpelling, expiryOf, offersOf, placeholdersOf } from './offerDocument';
import { SCRATCH_CARD_STATUS } from './rewardCards';
import { rewardTypes } from './rewardTypes';

/** An offer of a brand, as the rewards screens draw it. Its placeholders stand among its fields. */
export interface RewardOfferItem {
  readonly offer: AnswerFields;
  readonly brand: { readonly name: unknown; readonly brandId: unknown; readonly url: unknown };
  /** The brand as it came, with this offer only. */
  readonly raw?: AnswerFields;
}

export interface UnclaimedCouponItem extends RewardOfferItem {
  readonly code: string | null;
  readonly isClaimed: boolean;
  readonly rawData: AnswerFields;
}

/**
 * The order of the spreads decides: an offer's placeholder beats the brand's of the same name, and
 * both beat the fixed fields above them. The brand's url is its logoUrl placeholder, untouched by
 * the offer's.
 */
const itemOf = (brand: AnswerFields, offer: AnswerFields): RewardOfferItem => {
  const brandId = eitherSpelling(brand, 'brandId');
  const brandTexts = placeholdersOf(brand);
  return {
    offer: {
      brandId,
      offerId: offer.id,
      offerType: eitherSpelling(offer, 'offerType'),
      offerExpiry: expiryOf(offer),
      ...brandTexts,
      ...placeholdersOf(offer),
    },
    brand: { name: eitherSpelling(brand, 'brandName'), brandId, url: brandTexts.logoUrl },
  };
};

export const parseRewardsData = (
  document: unknown,
  keepsRaw = true,
  isPayLaterEligible = false,
): RewardOfferItem[] =>
  brandOffers(document, isPayLaterEligible).map(({ brand, offer }) => {
    const item = itemOf(brand, offer);
    if (!keepsRaw) return item;
    const { name: brandName, brandId } = item.brand;
    // brandId and brandName come last, so they stand under one spelling however the brand wrote
    // them.
    return { ...item, raw: { ...brand, offers: [offer], brandId, brandName } };
  });

export const parseRewardUnclaimedCouponsData = (
  rewards: readonly unknown[] | null = [],
): UnclaimedCouponItem[] =>
  (rewards ?? []).flatMap((entry) => {
    // The reward itself plays the part of the brand. One with two offers gives two items with the
    // same code and state, and one without offers gives none.
    const reward = fieldsOf(fieldsOf(entry).reward);
    return offersOf(reward).map((offer) => ({
      ...itemOf(reward, offer),
      code: textOf(reward.couponCode) || null,
      isClaimed: reward.status === SCRATCH_CARD_STATUS.CLAIMED,
      rawData: reward,
    }));
  });

/** The rewards of one year. */
export interface RewardsOfYear {
  readonly title: number;
  readonly data: readonly AnswerFields[];
}

/**
 * A type that is added to rewardTypes appears in the history without a change here.
 */
const SHOWN: readonly unknown[] = Object.values(rewardTypes).filter((type) => type !== rewardTypes.COUPON);

/** Joins a page of rewards to the years that are there. */
export const parseRewardsHistoryData = (
  rewards: readonly unknown[] | null | undefined,
  existing?: readonly RewardsOfYear[] | null,
): RewardsOfYear[] => {
  // The Map and the new arrays below leave the existing sections as they were. Years stay in the
  // order in which they first came; nothing sorts them.
  const sections = new Map((existing ?? []).map(({ title, data }) => [title, data]));
  for (const entry of (rewards ?? []).map(fieldsOf)) {
    const { createdAt, rewardType } = fieldsOf(entry.reward);
    if ((typeof createdAt !== 'string' && typeof createdAt !== 'number') || !SHOWN.includes(rewardType))
      continue;
    // A date that can't be read gives NaN, and its entry is left out.
    const year = instant(createdAt).year();
    if (!Number.isNaN(year)) sections.set(year, [...(sections.get(year) ?? []), entry]);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
};
