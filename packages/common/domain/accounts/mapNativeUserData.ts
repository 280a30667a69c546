import { NewBridgeModule } from '../../platform/NewBridgeModule';
import type { UserRecord } from '../../frame/state/common/userActions';

const text = (value: unknown) => value || '';
const flag = (value: unknown) => value || false;
const list = (value: unknown) => value || [];

/** The signed-in user as the host keeps it, from a profile answer with its token and type. */
export const mapNativeUserData = (profile: UserRecord) => ({
  message: text(profile.message),
  email: text(profile.email),
  emailVerified: flag(profile.email_verified),
  phoneNumber: text(profile.phone_number),
  phoneVerified: flag(profile.phone_verified),
  name: text(profile.name),
  profilePictureUrl: text(profile.profile_picture_url),
  hideProfilePicture: profile.hide_profile_picture || null,
  fbConnected: flag(profile.fb_connected),
  gplusConnected: flag(profile.gplus_connected),
  isPasswordRandom: flag(profile.is_password_random),
  passwordResetRequired: flag(profile.password_reset_required),
  uuid: text(profile.uuid),
  brokerProfileUuid: text(profile.broker_profile_uuid),
  profileUuid: text(profile.profile_uuid),
  isOwner: flag(profile.is_owner),
  userProfileUuid: text(profile.user_profile_uuid),
  builderProfileUuid: text(profile.builder_profile_uuid),
  parentProfileUuid: '',
  brokerParentProfileUuid: text(profile.broker_parent_profile_uuid),
  brokerChildrenProfileDetails: list(profile.broker_children_profile_uuids),
  flatmateOwnerProfileUuid: text(profile.flatmate_owner_profile_uuid),
  profileTypes: list(profile.profile_types),
  recentSearches: list(profile.recent_searches),
  profile: profile.profile,
  userType: profile.userType,
  profileType: profile.profile_type,
  shareShortlistUrl: text(profile.share_shortlist_url),
  ownerParentProfileUuid: text(profile.owner_parent_profile_uuid),
  ownerChildrenProfileDetails: list(profile.owner_children_profile_uuids),
  loginAuthToken: profile.login_auth_token,
  countryData: profile.country_data,
  hasUpcomingPackage: flag(profile.has_upcoming_package),
});

/** Hands the user to the host. Without a profile there is nobody to tell of. */
export const updateNativeUser = (profile: UserRecord | null | undefined): void => {
  if (!profile || !Object.keys(profile).length) return;
  NewBridgeModule.updateUserData({ userData: JSON.stringify(mapNativeUserData(profile)) });
};
