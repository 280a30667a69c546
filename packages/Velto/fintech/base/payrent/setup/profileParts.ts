/*
 * Turns loosely typed answers about a payer into the shapes that the state keeps: experiments,
 * name and picture, and testimonials. The parsers take `unknown` and go through fieldsOf and
 * textOf, so an absent profile gives an empty result instead of an exception. A date check beside
 * them tells whether a payment falls on the current calendar day.
 */
import { calendarDaysBetween, type OptionalTime } from '@tavreno/common/shared/dates/instant';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { ExperimentDetails } from '../state/pocTypes';

/**
 * Keys are the names in the state, values the fields of the profile. They differ for one entry:
 * `draftexp` is read from `draftCardPaymentExp`. The `satisfies` clause makes the compiler demand
 * an entry for each key of ExperimentDetails.
 */
const EXPERIMENTS = {
  cvvLessExp: 'cvvLessExp',
  onboardingCatExpand: 'onboardingCatExpand',
  pocPurifyEditExp: 'pocPurifyEditExp',
  showTopOffers: 'showTopOffers',
  showRatingModal: 'showRatingModal',
  newWidgetPolicyExp: 'newWidgetPolicyExp',
  draftexp: 'draftCardPaymentExp',
  darkPatternInsurance: 'darkPatternInsurance',
  pocHomeTrayExp: 'pocHomeTrayExp',
  upiSuggestionsExp: 'upiSuggestionsExp',
  enablePocNuRevamp: 'enablePocNuRevamp',
  showNewReferal: 'showNewReferal',
  nuggetSdkExp: 'nuggetSdkExp',
  amountScreenExp: 'amountScreenExp',
  enabledocumentUploadExp: 'enabledocumentUploadExp',
} as const satisfies Record<keyof ExperimentDetails, string>;

/** The payer's experiments, with whatever values the profile gives them. */
export const parseExperimentData = (profile: unknown): ExperimentDetails => {
  const answer = fieldsOf(profile);
  // Only undefined is dropped, so a switched-off experiment keeps its false.
  return Object.fromEntries(
    Object.entries(EXPERIMENTS)
      .filter(([, field]) => answer[field] !== undefined)
      .map(([name, field]) => [name, answer[field]]),
  );
};

/** The payer's name and picture. */
export const parseNameAndAvatar = (profile: unknown): { name: string; avatar: string } => {
  const { name, avatar } = fieldsOf(profile);
  return { name: textOf(name), avatar: textOf(avatar) };
};

export interface RewardTestimonial extends AnswerFields {
  id: number | string;
  name: string;
  text: string;
  image: string;
}

/** What payers say to newcomers. One without words says nothing. */
export const parseTestimonialsData = (answer: unknown): RewardTestimonial[] => {
  // The list may come bare or under `testimonials`.
  const list = Array.isArray(answer) ? answer : fieldsOf(answer).testimonials;
  // The index stands in for a missing id before the wordless ones are filtered out, so such ids
  // can have gaps.
  return (Array.isArray(list) ? list : [])
    .map(fieldsOf)
    .map((testimonial, index) => ({
      ...testimonial,
      id: typeof testimonial.id === 'number' || typeof testimonial.id === 'string' ? testimonial.id : index,
      name: textOf(testimonial.name),
      text: textOf(testimonial.text),
      image: textOf(testimonial.image),
    }))
    .filter(({ text }) => text !== '');
};

/** Asks for the payments that decide about the jackpot. */
export const fetchLastTwoSuccPayments = 'LAST_TWO_SUCCESSFUL_PAYMENTS';

/** Whether the last payment was made today. */
export const jackpotUserHasPaidToday = (lastPaidAt: OptionalTime): boolean =>
  lastPaidAt != null && calendarDaysBetween(lastPaidAt, Date.now()) === 0;
