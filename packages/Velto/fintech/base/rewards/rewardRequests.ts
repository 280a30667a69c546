/*
 * Prepares what reward requests send and reads what an offer says of itself. The user context and
 * the claim payload are drawn from the state, while parseOfferDetails works on the placeholders
 * alone.
 */
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { offersUserContext } from '../payrent/offers/offersUserContext';
import type { SuiteState } from '../shared/state/SuiteState';
import { rewardTypes } from './rewardTypes';

/** For whom the rewards are. */
export const rewardsUserContext = (state: SuiteState) => {
  // These two are named only to keep them out of the context that is returned.
  const { pocRevamp: _pocRevamp, actionType: _actionType, ...context } = offersUserContext(state);
  return context;
};

interface ClaimedCoupon {
  readonly offer?: { readonly offerId?: unknown };
  /** The offer as it came: its own fields count more than ours. */
  readonly raw?: AnswerFields;
}

export const buildCouponClaimPayload = (
  coupons: readonly ClaimedCoupon[] = [],
  state: SuiteState,
  fallbackEntityId?: number | string,
) => {
  const profileUuid = UserSelectors.getProfileUuid(state);
  // The first id that isn't null or undefined counts, so the fallback is used only when the rent
  // payment has neither.
  const entityId = state.rentPay.entityId ?? state.rentPay.orderId ?? fallbackEntityId;
  return coupons.map(({ offer, raw }) => ({
    offerId: offer?.offerId,
    entityId,
    profileUuid,
    rewardType: rewardTypes.COUPON,
    ...raw,
  }));
};

export interface OfferDetails {
  readonly offerText: string;
  readonly offerBigText: string;
  readonly howItWorks: readonly string[];
  readonly aestheticImageUrl: string;
  readonly terms: readonly string[];
}

/**
 * Anything but a list gives no texts, and entries without text are dropped.
 */
const textsOf = (value: unknown): readonly string[] =>
  Array.isArray(value) ? value.map(textOf).filter(Boolean) : [];

/** What an offer says of itself, from its placeholders. One without any says nothing. */
export const parseOfferDetails = (placeholders: readonly AnswerFields[]): Partial<OfferDetails> => {
  if (!placeholders.length) return {};
  // If a key comes twice, the last value wins. Unknown keys are ignored, but a list with only
  // those still gives all five fields, empty.
  const said = Object.fromEntries(placeholders.map(({ key, value }) => [textOf(key), value]));
  return {
    offerText: textOf(said.text),
    offerBigText: textOf(said.bigText),
    howItWorks: textsOf(said.howItWorks),
    aestheticImageUrl: textOf(said.aestheticImageUrl),
    terms: textsOf(said.terms),
  };
};
