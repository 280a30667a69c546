/*
 * Reads the referral slice and the configuration groups for the pages. Each step down uses
 * optional chaining, so a store without these parts gives undefined or a fallback instead of
 * throwing. Small builders make many of the selectors: `referral` picks a field of the slice,
 * `config` a raw configured value and `sum` a number. The page's texts come from elsewhere, the
 * `ReferralConfig` group of `configData`.
 */
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { numberIn, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { ConfigDataState } from '../../shell/state/configData';
import type { ReferralState } from './referral';
import { defaultHowItWorks } from './referralConfig';

/** Any part may be missing. */
type State =
  | {
      readonly referral?: Partial<ReferralState>;
      readonly configData?: Partial<Pick<ConfigDataState, 'configGroupData'>>;
    }
  | undefined;

const referral =
  <Name extends keyof ReferralState>(name: Name) =>
  (state: State): ReferralState[Name] | undefined =>
    state?.referral?.[name];

/**
 * Gives the value as it is stored, whatever its type, and doesn't look at `isConfigKnown`; `sum`
 * adds both checks.
 */
const config = (name: string) => (state: State) => state?.referral?.referralConfig?.[name];

/** Nothing until it is known: a sum that is read is a promise. */
const sum =
  (name: string) =>
  (state: State): number | undefined =>
    state?.referral?.isConfigKnown ? numberIn(config(name)(state)) : undefined;

/**
 * A missing group reads as an object without fields, so callers can take a field from it directly.
 */
const group = (state: State): AnswerFields =>
  state?.configData?.configGroupData?.ReferralConfig ?? EMPTY_STATE.OBJECT;

const getIsInviteCodeApplied = referral('inviteCodeAppliedStatus');

export const ReferralSelectors = {
  // Being invited
  getInviteCodeText: referral('inviteCode'),
  /** How far its check has come. */
  getIsInviteCodeApplied,
  getIsInviteCodeAppliedSuccess: (state: State): boolean =>
    getIsInviteCodeApplied(state) === reqStatus.success,
  getInviteCodeError: (state: State) => state?.referral?.errors?.inviteCode,
  getFromDeeplink: referral('fromDeeplink'),

  // Inviting
  getReferralCode: referral('referralCode'),
  getReferralMessage: referral('referralMessage'),
  // The shared array stays the same between calls. A new `[]` each time would look like a change
  // to a component that subscribes.
  getReferralFaqs: (state: State) => state?.referral?.referralFaqs ?? EMPTY_STATE.ARRAY,
  getIsReferralEnabled: referral('isReferralEnabled'),
  getReferalSavingAndCount: referral('referralSavingCount'),

  // What is configured
  getReferralConfig: referral('referralConfig'),
  getCoinToWalletConversionValue: sum('CoinValueV2'),
  getReferrerCashback: config('ReferrerCashback'),
  getMaxReferrerCashbackValue: sum('MaxReferrerCashbackValue'),
  // An array is taken even when it is empty; anything else, such as a string or a missing field,
  // gives the default steps.
  getHowItWorks: (state: State): readonly unknown[] => {
    const steps = group(state).HowItWorkV2;
    return Array.isArray(steps) ? steps : defaultHowItWorks;
  },
  getReferralHeaderMsg: (state: State): string => textOf(group(state).ReferralProgramMsg),
  getMaxReferrerCashbackPercent: (state: State) => group(state).MaxReferrerCashbackPercent,
  getReferalScreenStaticData: (state: State) => group(state).referral_v2,
};
