import { createSelector } from '@reduxjs/toolkit';
import type { ProfileChanges } from '@tavreno/common/domain/accounts/accountActions';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { instant } from '@tavreno/common/shared/dates/instant';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getExperience } from '../../shared/getExperience';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { areSameCities, getSellingCities, uuidsOf } from './sellingCities';

export interface PersonalProfile {
  name: string;
  email: string;
  phone: string;
  /** In years … */
  experience: string;
  /** … since this year, or this day. */
  since?: unknown;
  description: string;
  cities: readonly CityRecord[];
}

export const LONGEST_DESCRIPTION = 500;
const SHORTEST_DESCRIPTION = 10;
const SHORTEST_NAME = 3;
const MOST_YEARS = 100;

export const getPersonalProfile = createSelector(
  [UserSelectors.getUserData, getSellingCities],
  ({ name, email, phone_number, profile }, cities): PersonalProfile => {
    const { in_business_since, description } = profile?.profile_details ?? {};
    return {
      name: textOf(name),
      email: textOf(email),
      phone: textOf(phone_number),
      experience: getExperience(in_business_since),
      since: in_business_since,
      description: textOf(description),
      cities,
    };
  },
);

/** What differs, by its name. */
export const changesOf = (
  typed: PersonalProfile,
  stored: PersonalProfile,
): readonly (keyof PersonalProfile)[] => {
  const texts = (['name', 'email', 'phone', 'experience', 'description'] as const).filter(
    (field) => typed[field].trim() !== stored[field],
  );
  return areSameCities(typed.cities, stored.cities) ? texts : [...texts, 'cities'];
};

/** Nobody has worked for more than a hundred years: a digit too much is dropped, and counts as a mistake. */
export const shapeExperience = (typed: string): { experience: string; isWrong: boolean } => {
  const years = Number.parseInt(typed, 10);
  return years > MOST_YEARS
    ? { experience: String(Math.floor(years / 10)), isWrong: true }
    : { experience: typed, isWrong: false };
};

export const isDescriptionValid = (description: string): boolean =>
  description === '' ||
  (description.trim().length >= SHORTEST_DESCRIPTION && description.length <= LONGEST_DESCRIPTION);

/** A broker's name may be as short as they like. */
export const isNameLongEnough = (name: string, isOwner: boolean): boolean =>
  !isOwner || name.trim().length >= SHORTEST_NAME;

interface Saved {
  isOwner: boolean;
  /** They have a firm: how long they work, and a text about them, in place of cities. */
  isFirm: boolean;
  profileType: string;
  phone_params?: { phone: string; otp: string };
}

/** The profile as the back end takes it. */
export const personalChanges = (
  typed: PersonalProfile,
  stored: Pick<PersonalProfile, 'experience' | 'since'>,
  { isOwner, isFirm, profileType, phone_params }: Saved,
): ProfileChanges => {
  const { experience, description, cities } = typed;
  const [name, email] = [typed.name.trim(), typed.email.trim()];
  return {
    name,
    email,
    profiles_attributes: {
      profile_details: {
        name,
        email_id: email,
        ...(!isOwner && {
          // Who has told a day keeps it.
          in_business_since:
            experience === stored.experience ? stored.since : instant().year() - Number(experience),
          description,
        }),
      },
      profile_type: profileType,
      ...(!isFirm && { city_bounding_box_uuids: uuidsOf(cities) }),
      ...(phone_params && { phone_params }),
    },
  };
};

export const profileTypeOf = (state: SellerState): string =>
  textOf(UserSelectors.getUserData(state).profile_type) || SELLER_CONSTANTS.TYPE_USER;
