import {
  createIsPaidProfile,
  UserSelectors as CommonSelectors,
  getProfileDetails,
  getProfileObject,
} from '@tavreno/common/domain/accounts/UserSelectors';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

type State = Parameters<typeof getProfileObject>[0];

/** One of the lists that a profile may have. */
const listIn =
  (name: string) =>
  (state: State): AnswerFields[] => {
    const list = getProfileDetails(state)?.[name];
    return Array.isArray(list) ? list.map(fieldsOf) : [];
  };

/** A text, or nothing. */
const textIn =
  (select: (state: State) => unknown) =>
  (state: State): string | undefined =>
    textOf(select(state)) || undefined;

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
  getIsPaidProfile: createIsPaidProfile('is_paid_profile'),
  getOperatingStates: listIn('operating_states'),
  /** A broker's registrations with the authority that watches over real estate. */
  getReraIds: listIn('rera_ids'),
  isTavrenoExpert: (state: State): boolean => Boolean(getProfileDetails(state)?.is_certified),
  isTavrenoExpertPro: (state: State): boolean => Boolean(getProfileDetails(state)?.is_certified_pro),
};
