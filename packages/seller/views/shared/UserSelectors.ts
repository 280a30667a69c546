import { createSelector } from '@reduxjs/toolkit';
import {
  createIsPaidProfile,
  UserSelectors as CommonSelectors,
  getProfileDetails,
  getProfileObject,
} from '@tavreno/common/domain/accounts/UserSelectors';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

type State = Parameters<typeof getProfileObject>[0];

/** One of the lists that a profile may have. */
const listIn =
  (name: string) =>
  (state: State): AnswerFields[] => {
    const list = getProfileDetails(state)?.[name];
    return Array.isArray(list) ? list.map(fieldsOf) : [];
  };

interface SalesCity {
  readonly name: string;
  readonly uuid: string;
}

/** A text, or nothing. */
const textIn =
  (select: (state: State) => unknown) =>
  (state: State): string | undefined =>
    textOf(select(state)) || undefined;

const getBrokerParentProfileUuid = textIn(
  (state) => CommonSelectors.getUserData(state).broker_parent_profile_uuid,
);
const isUserSubbroker = (state: State): boolean => getBrokerParentProfileUuid(state) !== undefined;

const isPaidSeller = createIsPaidProfile('is_paid_profile');

/** Who is logged in, as the seller app sees them. */
export const UserSelectors = {
  ...CommonSelectors,
  getProfile: getProfileObject,
  getUserName: textIn(CommonSelectors.getUserName),
  getUserImageUrl: textIn(CommonSelectors.getUserImageUrl),
  getUserPhoneNos: (state: State): string => textOf(CommonSelectors.getUserPhoneNos(state)),
  getOperatingCities: (state: State): readonly unknown[] | undefined => {
    const cities: unknown = CommonSelectors.getOperatingCities(state);
    return Array.isArray(cities) ? cities : undefined;
  },
  getIsOwner: (state: State): boolean => CommonSelectors.getUserType(state) === USER_TYPE.OWNER_PC,
  /** The first city in which they sell. Empty texts without one. */
  getSalesCityDetails: createSelector([CommonSelectors.getOperatingCities], (cities: unknown): SalesCity => {
    const { name, uuid } = fieldsOf(Array.isArray(cities) ? cities[0] : undefined);
    return { name: textOf(name), uuid: textOf(uuid) };
  }),
  /** For whom a broker works, if for another one. */
  getBrokerParentProfileUuid,
  isUserSubbroker,
  /** Brokers who work for nobody can have others work for them. */
  canLeadTeam: (state: State): boolean =>
    isBroker(CommonSelectors.getUserType(state)) && !isUserSubbroker(state),
  getIsPaidProfile: isPaidSeller,
  /** What the profile itself says, where a payment of the last days makes it count as paid. */
  getCheckPaidProfile: (state: State): boolean => {
    const { check_is_paid_profile: checked, is_paid_profile: isPaid } = getProfileDetails(state) ?? {};
    return Boolean(checked ?? isPaid);
  },
  getRecentPaymentStatus: (state: State): boolean =>
    Boolean(fieldsOf(getProfileObject(state).recent_payment_status).has_recent_payment),
  getOperatingStates: listIn('operating_states'),
  /** A broker's registrations with the authority that watches over real estate. */
  getReraIds: listIn('rera_ids'),
  /** How many homes they may mark as Zireruzi, and how many PGs. */
  getZireruziListingsCap: (state: State): number => numberOf(getProfileDetails(state)?.zireruzi_listings_cap),
  getZireruziPgListingsCap: (state: State): number =>
    numberOf(getProfileDetails(state)?.zireruzi_pg_listings_cap),
  /** Who sells for others, and has a package. */
  getIsPaidAgent: (state: State): boolean =>
    CommonSelectors.getUserType(state) !== USER_TYPE.OWNER_PC && isPaidSeller(state),
  /** Where they sell, as the back end reckons by their listings … */
  getCalculatedOperatingLocalities: (state: State): AnswerFields =>
    fieldsOf(getProfileDetails(state)?.calculated_operating_localities),
  /** … and as they say themselves. */
  getWorkingLocalities: listIn('working_localities'),
  isTavrenoExpert: (state: State): boolean => Boolean(getProfileDetails(state)?.is_certified),
  isTavrenoExpertPro: (state: State): boolean => Boolean(getProfileDetails(state)?.is_certified_pro),
};
