import type { FluxAction } from '../../frame/state/action';
import type { UserRecord } from '../../frame/state/common/userActions';
import { fieldsOf } from '../../shared/utilities/answerFields';
import {
  updateCertifiedFilterStatus,
  updateTEProFilterStatus,
  updateZireruziFilterStatus,
} from './accountActions';
import type { AccountOptions, WithUser } from './LoginOptions';
import { updateNativeUser } from './mapNativeUserData';
import { MoEngageAttributes } from './MoEngageAttributes';
import {
  getCertifiedListingCapFromResponse,
  getTEProListingCapFromResponse,
  getUserType,
  getZireruziListingCapFromResponse,
} from './profileFacts';

/** Who may have listings of a kind can look for them. */
const filterFlagsOf = (profile: UserRecord): FluxAction[] => [
  updateZireruziFilterStatus({ showZireruziFilter: getZireruziListingCapFromResponse(profile) > 0 }),
  updateCertifiedFilterStatus({ showCertifiedFilter: getCertifiedListingCapFromResponse(profile) > 0 }),
  updateTEProFilterStatus({ showTEProFilter: getTEProListingCapFromResponse(profile) > 0 }),
];

const tellCampaigns = (profile: UserRecord, paidBy: string): void => {
  const isPaid = Boolean(fieldsOf(profile.profile?.profile_details)[paidBy]);
  MoEngageAttributes.setMonetisationStatusAttribute(isPaid ? 'Paid' : 'Unpaid');
  MoEngageAttributes.setCustomerTypeAttribute(getUserType(profile) ?? '');
};

/** All who want to know when a profile has come, or has changed. */
export const createProfileFollowers =
  <State extends WithUser>({ paidBy, followProfile }: AccountOptions<State>) =>
  (profile: UserRecord, userType: string | undefined, types: string[] | undefined, state: State) => {
    updateNativeUser({ ...profile, userType, profile_types: types ?? profile.profile_types });
    if (paidBy) tellCampaigns(profile, paidBy);
    return [...filterFlagsOf(profile), ...(followProfile?.(profile, state) ?? [])];
  };
