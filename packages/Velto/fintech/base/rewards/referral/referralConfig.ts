import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** What a friend's first payment earns, until the configuration has come. */
export const configDefaultData = () => ({
  /** Rupees that a coin is worth in the wallet. */
  CoinValueV2: 1,
  /** Rupees for each friend … */
  ReferrerCashback: 100,
  /** … and at most. */
  MaxReferrerCashbackValue: 1000,
});

export type ReferralConfig = ReturnType<typeof configDefaultData> & AnswerFields;

export interface ReferralStep extends AnswerFields {
  readonly id: number;
  readonly text: string;
}

export const defaultHowItWorks: readonly ReferralStep[] = [
  { id: 1, text: 'Share your referral code with a friend' },
  { id: 2, text: 'Your friend pays the first rent with it and saves on the fee' },
  { id: 3, text: 'You get cashback once the payment has gone through' },
];
