/*
 * Tells the shared login what is particular to sellers: how a profile is reshaped, which field
 * marks a paying one, and what follows a login. The two hooks return lists of actions and dispatch
 * nothing themselves.
 */
import type { AccountOptions } from '@tavreno/common/domain/accounts/LoginOptions';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import { followChatProfile } from '../chat/chatActions';
import { trackEvent } from '../shared/analytics';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import type { SellerState } from '../shared/state/SellerState';
import { modifyProfileResponseForProfileType } from './modifyProfileResponseForProfileType';
import { checkOptinStatus } from './whatsAppActions';

/**
 * In `errorTexts` the message is the key and `BLOCKED_ACCOUNT` the value.
 */
const { BLOCKED_ACCOUNT, BLOCKED_ACCOUNT_MESSAGE } = SELLER_CONSTANTS;

/** What holds for every account in the seller app, however its person has logged in. */
export const accountOptions: AccountOptions<SellerState> = {
  modifyProfile: modifyProfileResponseForProfileType,
  trackEvent,
  paidBy: 'is_paid_profile',
  followProfile: (profile) => [followChatProfile(profile)],
  afterLogin: ({ phone_number }) => [
    POCLoginActions.sendFCMForLoggedInUser(),
    checkOptinStatus({ phone: phone_number, dispatchLoginSuccessEvent: true }),
  ],
  errorTexts: { [BLOCKED_ACCOUNT_MESSAGE]: BLOCKED_ACCOUNT },
};
