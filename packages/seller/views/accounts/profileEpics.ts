/*
 * Sets up two shared epics for sellers, one that refreshes the user’s details and one that loads
 * the team. Both take `accountOptions` and add what follows on success.
 */
import { LoginActions } from '@tavreno/common/domain/accounts/accountActions';
import { createTeamRequest } from '@tavreno/common/domain/accounts/createTeamRequest';
import { createUserDetailsRefresh } from '@tavreno/common/domain/accounts/createUserDetailsRequest';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { updateLastVersionAndSyncAppData } from '../shared/generalActions';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import type { SellerState } from '../shared/state/SellerState';
import { accountOptions } from './accountOptions';
import { renewTeam } from './renewTeam';
import { checkOptinStatus } from './whatsAppActions';

/** Who is logged in, and their team. */
export const profileEpics: readonly AppEpic<SellerState>[] = [
  createUserDetailsRefresh<SellerState>({
    ...accountOptions,
    actions: LoginActions,
    method: 'BROKER_SIGNIN',
    // Works with the profile just fetched, so the opt-in check uses its current phone number. What
    // `renewTeam` returns is spread in after it.
    afterRefresh: (profile, state) => [
      checkOptinStatus({ phone: profile.phone_number }),
      ...renewTeam(profile, state),
    ],
  }),
  createTeamRequest<SellerState>({
    ...accountOptions,
    // The sync follows only when the root navigator asked for the team. For other sources the
    // empty list means no further action.
    afterTeam: (source) =>
      source === SELLER_CONSTANTS.ROOT_NAVIGATOR ? [updateLastVersionAndSyncAppData({ source })] : [],
  }),
];
