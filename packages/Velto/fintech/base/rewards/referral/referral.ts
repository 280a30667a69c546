/*
 * Holds in the store what inviting friends and entering an invite code need. A check starts with
 * validateInviteCodeReq, and success, failure or ended each turn its loader off again. The payer's
 * code, the configuration, the FAQs and the savings are replaced as a whole when their actions
 * arrive. Only inviteCode is listed to be stored, and unsetUserData brings back the starting
 * state.
 */
import { unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { reqStatus, type RequestStatus } from '@tavreno/common/shared/constants/requestStates';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';
import { configDefaultData, defaultHowItWorks } from './referralConfig';
import { ReferralV2Actions, type ReferralSavings } from './ReferralV2Actions';

export interface ReferralState {
  /** Of the invite code. While it is checked, only the loader says so. */
  inviteCodeAppliedStatus: RequestStatus;
  /** As typed, or as the back end has accepted it. */
  inviteCode: string;
  /** The payer's own, to share. */
  referralCode: string | null;
  /** "$referralUrl" in it stands for the link. */
  referralMessage: string;
  referralFaqs: readonly FaqItem[];
  referralConfig: AnswerFields;
  /** What stands there came from the back end. Until then nobody is promised a sum. */
  isConfigKnown: boolean;
  howItWorks: readonly unknown[];
  /**
   * True from the start, and readReferralConfig turns it off only for an explicit false.
   */
  isReferralEnabled: boolean;
  loaders: { referralCode: boolean; inviteCode: boolean };
  errors: { inviteCode: string };
  /** The invite code came with a link. */
  fromDeeplink: boolean;
  referralSavingCount: ReferralSavings;
}

const START: ReferralState = {
  inviteCodeAppliedStatus: reqStatus.init,
  inviteCode: '',
  referralCode: null,
  referralMessage: '',
  referralFaqs: [],
  referralConfig: configDefaultData(),
  isConfigKnown: false,
  howItWorks: defaultHowItWorks,
  isReferralEnabled: true,
  loaders: { referralCode: false, inviteCode: false },
  errors: { inviteCode: '' },
  fromDeeplink: false,
  referralSavingCount: { referrals: 0, referralSavings: 0 },
};

/**
 * The other loader is copied over, so a check of the invite code can't disturb a running fetch of
 * the payer's own code.
 */
const checking = (state: ReferralState, inviteCode: boolean): ReferralState['loaders'] => ({
  ...state.loaders,
  inviteCode,
});

/** Inviting friends, and being invited. */
export const referral: Slice<ReferralState> = {
  reducer: createImmutableReducer<ReferralState>(START, (on) => {
    // The payload may be left out. fromDeeplink is then false, which also clears a flag that was
    // set before. The old error and result go at once, so they can't be taken for those of the new
    // check.
    on(ReferralV2Actions.validateInviteCodeReq, (state, { fromDeeplink = false } = {}) => ({
      ...state,
      loaders: checking(state, true),
      errors: { inviteCode: '' },
      inviteCodeAppliedStatus: reqStatus.init,
      fromDeeplink,
    }));
    on(ReferralV2Actions.validateInviteCodeSuccess, (state, { payReferralCode }) => ({
      ...state,
      loaders: checking(state, false),
      inviteCode: payReferralCode,
      inviteCodeAppliedStatus: reqStatus.success,
    }));
    // The reason comes as the action's error and not in its payload. The code stays as typed, so
    // it can be corrected.
    on(ReferralV2Actions.validateInviteCodeFailure, (state, _nothing, { error }) => ({
      ...state,
      loaders: checking(state, false),
      errors: { inviteCode: textOf(error) },
      inviteCodeAppliedStatus: reqStatus.error,
    }));
    // For a check that ends without a result. The status isn't touched and stays at the init that
    // the request has set.
    on(ReferralV2Actions.validateInviteCodeEnded, (state) => ({
      ...state,
      loaders: checking(state, false),
    }));
    // Changes the text only. A running check is ended by the epic that listens to this action as
    // well.
    on(ReferralV2Actions.updateInviteCodeText, (state, inviteCode) => ({ ...state, inviteCode }));
    on(ReferralV2Actions.removeInviteCode, (state) => ({
      ...state,
      inviteCode: '',
      inviteCodeAppliedStatus: reqStatus.init,
      errors: { inviteCode: '' },
    }));
    // Unlike removeInviteCode, this keeps the code and the error text and takes back only the
    // result.
    on(ReferralV2Actions.resetInviteState, (state) => ({
      ...state,
      inviteCodeAppliedStatus: reqStatus.init,
    }));
    on(ReferralV2Actions.setFromReferralDeeplink, (state, fromDeeplink) => ({ ...state, fromDeeplink }));

    on(ReferralV2Actions.setReferralCode, (state, { code, referralMessage }) => ({
      ...state,
      referralCode: code,
      referralMessage,
    }));
    // isConfigKnown turns true in the same step as the values arrive, so no reader sees one
    // without the other.
    on(ReferralV2Actions.setReferralConfig, (state, { parsedConfig, howItWorks, isReferralEnabled }) => ({
      ...state,
      referralConfig: parsedConfig,
      isConfigKnown: true,
      howItWorks,
      isReferralEnabled,
    }));
    on(ReferralV2Actions.setReferralFaqs, (state, referralFaqs) => ({ ...state, referralFaqs }));
    on(ReferralV2Actions.setReferalSavingAndCount, (state, referralSavingCount) => ({
      ...state,
      referralSavingCount,
    }));
    // START can be handed out again because the handlers return new objects and never write into
    // the state.
    on(unsetUserData, () => START);
  }),
  stored: { key: 'referral', only: ['inviteCode'] },
  onSignOut: 'clear',
};
