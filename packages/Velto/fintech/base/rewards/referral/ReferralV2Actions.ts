/*
 * Defines the actions by which pages ask for referral data and by which the results are put into
 * the store. Code, questions, configuration and savings come in pairs: a fetch that starts the
 * work and a set that carries what came. An invite code goes in steps instead: its text is stored
 * first, the check is requested without the code in its payload, and success, failure and end
 * report back.
 */
import { createAction } from '@reduxjs/toolkit';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';
import type { ReadReferralConfig } from './referralConfig';

/**
 * Keeps these types apart from those of other slices, since an action is matched by its whole
 * string.
 */
const PREFIX = 'REFERRAL_V2/';

/**
 * `as const` keeps each entry a literal type such as 'REFERRAL_V2/SET_REFERRAL_CODE'; without it
 * these templates would be typed as plain strings. Some names say `REFERRAL` and others `REFERAL`,
 * so use the key from here instead of writing a type out by hand.
 */
export const ReferralV2ActionTypes = {
  FETCH_REFERRAL_CODE: `${PREFIX}FETCH_REFERRAL_CODE`,
  SET_REFERRAL_CODE: `${PREFIX}SET_REFERRAL_CODE`,
  FETCH_REFERRAL_FAQS: `${PREFIX}FETCH_REFERRAL_FAQS`,
  SET_REFERRAL_FAQS: `${PREFIX}SET_REFERRAL_FAQS`,
  FETCH_REFERRAL_CONFIG: `${PREFIX}FETCH_REFERRAL_CONFIG`,
  SET_REFERRAL_CONFIG: `${PREFIX}SET_REFERRAL_CONFIG`,
  UPDATE_INVITE_CODE_TEXT: `${PREFIX}UPDATE_INVITE_CODE_TEXT`,
  RESET_INVITE_STATE: `${PREFIX}RESET_INVITE_STATE`,
  TOGGLE_INVITE_CODE: `${PREFIX}TOGGLE_INVITE_CODE`,
  VALIDATE_INVITE_CODE_REQ: `${PREFIX}VALIDATE_INVITE_CODE_REQ`,
  VALIDATE_INVITE_CODE_SUCCESS: `${PREFIX}VALIDATE_INVITE_CODE_SUCCESS`,
  VALIDATE_INVITE_CODE_FAILURE: `${PREFIX}VALIDATE_INVITE_CODE_FAILURE`,
  REMOVE_INVITE_CODE: `${PREFIX}REMOVE_INVITE_CODE`,
  SET_FROM_REFERRAL_DEEPLINK: `${PREFIX}SET_FROM_REFERRAL_DEEPLINK`,
  FETCH_REFERAL_SAVINGS_COUNT: `${PREFIX}FETCH_REFERAL_SAVINGS_COUNT`,
  SET_REFERAL_SAVINGS_COUNT: `${PREFIX}SET_REFERAL_SAVINGS_COUNT`,
  POST_REFERAL_EXP: `${PREFIX}POST_REFERAL_EXP`,
} as const;

const Types = ReferralV2ActionTypes;

/**
 * Goes with the request for a check and doesn't hold the code itself, so `updateInviteCodeText`
 * has to be dispatched first. It may be left out altogether.
 */
export interface InviteCodeRequest {
  /** It came with a referral link. */
  readonly fromDeeplink?: boolean;
}

/**
 * `setReferalSavingAndCount` needs both figures, so neither can be replaced alone through it.
 */
export interface ReferralSavings {
  readonly referrals: number;
  /** Rupees. */
  readonly referralSavings: number;
}

/** The referral programme. Its actions about the invite code are also known to the suite's links. */
export const ReferralV2Actions = {
  /** `callback` is told whether the code has come. */
  fetchReferralCode: createAction<{ callback?: (hasCome: boolean) => void }>(Types.FETCH_REFERRAL_CODE),
  setReferralCode: createAction<{ code: string; referralMessage: string }>(Types.SET_REFERRAL_CODE),
  fetchReferralFaqs: createAction(Types.FETCH_REFERRAL_FAQS),
  setReferralFaqs: createAction<readonly FaqItem[]>(Types.SET_REFERRAL_FAQS),
  fetchReferralConfig: createAction(Types.FETCH_REFERRAL_CONFIG),
  setReferralConfig: createAction<ReadReferralConfig>(Types.SET_REFERRAL_CONFIG),
  updateInviteCodeText: createAction<string>(Types.UPDATE_INVITE_CODE_TEXT),
  resetInviteState: createAction(Types.RESET_INVITE_STATE),
  /** Checks the code that stands in the state. */
  validateInviteCodeReq: createAction<InviteCodeRequest | undefined>(Types.VALIDATE_INVITE_CODE_REQ),
  validateInviteCodeSuccess: createAction<{ payReferralCode: string }>(Types.VALIDATE_INVITE_CODE_SUCCESS),
  /** With the message to show. */
  validateInviteCodeFailure: createAction(Types.VALIDATE_INVITE_CODE_FAILURE, (error: string) => ({
    payload: undefined,
    error,
  })),
  /** A check is over, also one whose code was edited meanwhile. */
  validateInviteCodeEnded: createAction(`${PREFIX}VALIDATE_INVITE_CODE_ENDED`),
  removeInviteCode: createAction(Types.REMOVE_INVITE_CODE),
  setFromReferralDeeplink: createAction<boolean>(Types.SET_FROM_REFERRAL_DEEPLINK),
  fetchReferralSavingsAndCount: createAction<unknown>(Types.FETCH_REFERAL_SAVINGS_COUNT),
  setReferalSavingAndCount: createAction<ReferralSavings>(Types.SET_REFERAL_SAVINGS_COUNT),
  postReferalExpEnabled: createAction<unknown>(Types.POST_REFERAL_EXP),
};
