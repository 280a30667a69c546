/*
 * Works out which cards a seller's home shows, and in what order. The user's type picks one list
 * of places, and each place gives at most one name. The result is a new array at each call, so
 * compare it by its items.
 */
import { isBroker, isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { homeSections } from '../homeSections';
import { isLcsOwnerDasboard } from '../shared/remoteSwitches';
import type { SellerState } from '../shared/state/SellerState';
import { UserSelectors } from '../shared/UserSelectors';
import {
  BROKER_SECTIONS,
  BUILDER_SECTIONS,
  LCS_OWNER_SECTIONS,
  OTHER_SECTIONS,
  OWNER_SECTIONS,
  type HomeSectionName,
} from './sectionOrder';
import { wants } from './wants';

type Place = HomeSectionName | readonly HomeSectionName[];

const placesOf = (state: SellerState): readonly Place[] => {
  const type = UserSelectors.getUserType(state);
  // Owners are sorted out first; who is neither owner, builder nor broker gets OTHER_SECTIONS.
  if (UserSelectors.getIsOwner(state)) return isLcsOwnerDasboard(state) ? LCS_OWNER_SECTIONS : OWNER_SECTIONS;
  if (isBuilder(type)) return BUILDER_SECTIONS;
  return isBroker(type) ? BROKER_SECTIONS : OTHER_SECTIONS;
};

/** The cards of a seller’s home, from its top. */
export const getShownSections = (state: SellerState): readonly HomeSectionName[] =>
  placesOf(state).flatMap((place) => {
    // A single name becomes a list of one, so both kinds of place are searched alike. If none
    // wants to be shown, the place leaves no gap.
    const name = [place].flat().find((one) => wants(state, homeSections[one]));
    return name ? [name] : [];
  });
