import type { ProfileAnswer, UserRecord } from '../../frame/state/common/userActions';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { fieldsOf, type AnswerFields } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { getUserType, isOwner } from './profileFacts';

interface ProfileOptions {
  /** Who has profiles of several types is taken for the first of these. */
  order: readonly string[];
  /** The record keeps what its person is, in place of the types that they could be. */
  namesUserType?: boolean;
  /** A seller who paid lately counts as paid before their profile says so. */
  trustsRecentPayments?: boolean;
}

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const withRecentPayment = (profile: AnswerFields): AnswerFields => {
  if (!fieldsOf(profile.recent_payment_status).has_recent_payment) return profile;
  const { check_is_paid_profile: checked, ...details } = fieldsOf(profile.profile_details);
  return {
    ...profile,
    profile_details: {
      ...details,
      check_is_paid_profile: isEmpty(checked) ? details.is_paid_profile : checked,
      is_paid_profile: true,
    },
  };
};

const isUser = (type: string): boolean => type === LOGIN_CONSTANTS.TYPE_USER;

/** Makes a bundle's way to read an account: which of its profiles counts, and under which id. */
export const createProfileModifier =
  ({ order, namesUserType = false, trustsRecentPayments = false }: ProfileOptions) =>
  (profile: UserRecord): ProfileAnswer & { response: UserRecord } => {
    const { all_profile_types: kept, profile_types: told = kept } = profile;
    const types = listOf(told).filter((type) => typeof type === 'string');
    // It went through here before.
    if ('isTMPremiumUser' in profile && !('profiles' in profile))
      return { response: profile, userType: getUserType(profile), profileTypesArray: types };

    const known: UserRecord = { ...profile, user_profile_uuid: profile.profile_uuid };
    const type = order.find((candidate) => types.includes(candidate));
    if (!type) return { response: known, userType: profile.profile_type as string | undefined };

    const { profiles, ...rest } = known;
    const all = listOf(profiles).map(fieldsOf);
    const ofType = (wanted: string) => all.find(({ profile_type }) => profile_type === wanted);
    const ownUuid = rest[`${type.toLowerCase()}_profile_uuid`] as string | undefined;
    const uuid = isOwner(type, profile.is_owner)
      ? ownUuid || (profile.owner_profile_uuid as string | undefined)
      : ownUuid;
    const chosen = ofType(type) ?? profile.profile;

    const response: UserRecord = {
      ...rest,
      profile_type: type,
      profile_uuid: uuid,
      profile: chosen && trustsRecentPayments && !isUser(type) ? withRecentPayment(chosen) : chosen,
      isTMPremiumUser: Boolean(
        fieldsOf(ofType(LOGIN_CONSTANTS.TYPE_USER)?.profile_details).is_tp_paid_profile,
      ),
    };
    const userType = getUserType(response);
    if (namesUserType) {
      response.userType = userType;
      // The host wants to hear of them after each change.
      response.all_profile_types = types;
      delete response.profile_types;
    }
    return { response, userType, profileTypesArray: types };
  };
