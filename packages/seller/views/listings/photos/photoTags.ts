/*
 * Chooses the room names offered for a photo from a few fixed lists. The choice runs through a
 * chain of checks in which the first match wins, so their order is part of the rule: login state,
 * commercial use, paying-guest data, plot, other type, and last whether a home is still being
 * built. The lists are built once and shared by all callers, hence readonly.
 */
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { ListingRecord } from '../ListingRecord';

/** A room that a photo can show. */
export interface PhotoTag {
  readonly name: string;
  readonly uuid: string;
}

/**
 * The name doubles as the uuid, so names must differ within a list.
 */
const tags = (...names: string[]): readonly PhotoTag[] => names.map((name) => ({ name, uuid: name }));

// prettier-ignore
const TAGS = {
  res_notPlot_ready: tags('Bedroom', 'Living Room', 'Kitchen', 'Bathroom', 'Balcony', 'Floor Plan', 'Hall', 'Outside View', 'Others'),
  res_notPlot_uc: tags('Living Room', 'Bedroom', 'Kitchen', 'Bathroom', 'Balcony', 'Floor Plan', 'Brochure', 'Master Layout', 'Site Plan', 'Outside View', 'Others'),
  res_plot: tags('Plot View', 'Brochure', 'Master Layout', 'Site Plan', 'Others'),
  non_logged_in: tags('Bedroom', 'Living Room', 'Bathroom', 'Kitchen', 'Passage', 'Brochure', 'Floor Plan', 'Master Layout', 'Site Plan', 'Others'),
  pg: tags('Single Room', 'Double Sharing Room', 'Triple Sharing Room', 'Kitchen', 'Bathroom', 'Balcony', 'Common Area', 'Outside View', 'Others'),
  commercial: tags('Entrance', 'Reception', 'Hall', 'Meeting Room', 'Cabin', 'Staircase', 'Elevator', 'Floor Plan', 'Outside View', 'Others'),
  all: tags('Living Room', 'Bedroom', 'Bathroom', 'Kitchen', 'Balcony', 'Outside View', 'Brochure', 'Floor Plan', 'Master Layout', 'Site Plan', 'Plot View', 'Others', 'Single Room', 'Double Sharing Room', 'Triple Sharing Room', 'Common Area'),
} as const;

const PLOT = 37;
/** Apartments, floors, houses and villas. */
const HOMES: readonly unknown[] = [1, 35, 2, 38];

/** The rooms that suit the property, in the order in which they are offered. */
export const getTagsList = (
  listing: Partial<ListingRecord> = {},
  isCommercial = false,
  isNotLoggedIn = false,
): readonly PhotoTag[] => {
  if (isNotLoggedIn) return TAGS.non_logged_in;
  if (isCommercial) return TAGS.commercial;
  // Either sign is enough, and it outranks the type: type 1 with a pg_name gets 'Single Room'
  // first, not 'Bedroom'.
  if (!isEmpty(listing.offerings) || listing.pg_name) return TAGS.pg;
  if (listing.property_type_id === PLOT) return TAGS.res_plot;
  // A missing type also ends here, as does a number sent as text: includes compares strictly, so
  // '1' is not 1. An empty listing thus gets all 16 names.
  if (!HOMES.includes(listing.property_type_id)) return TAGS.all;
  // Just the four types in HOMES get this far. The list for a home under construction starts with
  // 'Living Room' and adds the brochure and plans.
  return listing.is_uc_property ? TAGS.res_notPlot_uc : TAGS.res_notPlot_ready;
};
