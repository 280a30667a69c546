/*
 * Works out what a card shows for a listing under the current quick filter: up to three facts and
 * up to two actions. Both go the same way: helpers choose a text, and a table keyed by that text
 * finds the reader or the action behind it. The text shown is therefore also the key, and a text
 * that its table lacks gives a dash for a fact and no button for an action.
 */
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { LISTING_CTAS } from '../actions/getListingCardsCtasAction';
import type { ListingActionName } from '../actions/ListingAction';
import { reasonOf, reportsOf } from '../card/listingFacts';
import { getFormattedDate } from '../card/listingNames';
import {
  getFirstCardCta,
  getFirstCardLabel,
  getSecondCardCta,
  getSecondCardLabel,
  getThirdCardLabel,
} from '../card/quickFilterTexts';
import type { ListingRecord } from '../ListingRecord';

const { REASON_NOT_AVAILABLE } = SELLER_CONSTANTS;

/**
 * An empty string from a reader becomes a dash in newCardFacts.
 */
type Read = (listing: ListingRecord) => string;

const posted: Read = (listing) => getFormattedDate(listing);
/**
 * The second argument asks for the day the listing expires instead of the day it was added.
 */
const ending: Read = (listing) => getFormattedDate(listing, true);
/**
 * One field serves archived, deactivated and rejected listings, as each of these is a change of
 * status.
 */
const changed: Read = (listing) => getFormattedDate(listing, false, 'status_updated_at');
const reason: Read = (listing) => reasonOf(listing) || REASON_NOT_AVAILABLE;

const VALUES: Readonly<Record<string, Read>> = {
  [SELLER_CONSTANTS.DATE_ADDED]: posted,
  [SELLER_CONSTANTS.CREATED_ON]: posted,
  [SELLER_CONSTANTS.EXPIRING_ON]: ending,
  [SELLER_CONSTANTS.EXPIRED_ON]: ending,
  [SELLER_CONSTANTS.ARCHIVED_ON]: changed,
  [SELLER_CONSTANTS.DEACTIVATED_ON]: changed,
  [SELLER_CONSTANTS.REJECTED_ON]: changed,
  [SELLER_CONSTANTS.VERIFIED_ON]: (listing) => getFormattedDate(listing, false, 'verified_at'),
  [SELLER_CONSTANTS.REJECTION_REASON]: reason,
  [SELLER_CONSTANTS.EXPIRY_REASON]: reason,
  // As text, a count of 0 is '0', which is truthy and so isn't replaced by the dash.
  [SELLER_CONSTANTS.REPORTS]: (listing) => String(reportsOf(listing)),
  [SELLER_CONSTANTS.LEADS_PC]: ({ leads_count: count }) => wordOf(count),
  [SELLER_CONSTANTS.REPOSTS_LEFT]: ({ reposts_left: count }) => wordOf(count),
};

interface CardFact {
  readonly label: string;
  readonly value: string;
}

/** What the card tells besides what is offered. Two of its three labels may be the same. */
export const newCardFacts = (quickFilter: string, listing: ListingRecord): readonly CardFact[] => {
  // The order of the helpers is the order on the card. A label that comes twice keeps its first
  // place, so three labels can leave two facts, and an empty label leaves none.
  const labels = [getFirstCardLabel, getSecondCardLabel, getThirdCardLabel].map((get) =>
    get(quickFilter, listing),
  );
  return [...new Set(labels)].flatMap((label) =>
    label ? [{ label, value: VALUES[label]?.(listing) || '-' }] : [],
  );
};

type Cta = (typeof LISTING_CTAS)[keyof typeof LISTING_CTAS];

/**
 * Typed as if each title had an entry, though a lookup can still give undefined; newCardCtas has
 * to check for that.
 */
const CTAS: Readonly<Record<string, Cta>> = {
  [SELLER_CONSTANTS.VIEW_REPORTS]: LISTING_CTAS.VIEW_REPORTS,
  [SELLER_CONSTANTS.ADD_PHOTOS]: LISTING_CTAS.ADD_PHOTOS,
  [SELLER_CONSTANTS.BOOST]: LISTING_CTAS.BOOST,
  [SELLER_CONSTANTS.REPOST]: LISTING_CTAS.REPOST,
  [SELLER_CONSTANTS.VERIFY]: LISTING_CTAS.VERIFY,
  [SELLER_CONSTANTS.ARCHIVE]: LISTING_CTAS.ARCHIVE,
  [SELLER_CONSTANTS.UNARCHIVE]: LISTING_CTAS.UNARCHIVE,
  [SELLER_CONSTANTS.DEACTIVATE_PC]: LISTING_CTAS.DEACTIVATE,
  [SELLER_CONSTANTS.VIEW_LEADS]: LISTING_CTAS.VIEW_LEADS,
};

/**
 * The title is what the button says, and cta is what a press on it stands for.
 */
interface CardCta {
  readonly title: string;
  readonly cta: Cta;
  /** One of these has to be open to the seller. */
  readonly actions: readonly ListingActionName[];
}

/** The two things that help the listing most. `canBoost`: a boost can be offered for it. */
export const newCardCtas = (
  quickFilter: string,
  listing: ListingRecord,
  canBoost: boolean,
): readonly CardCta[] =>
  [getFirstCardCta, getSecondCardCta].flatMap((get) => {
    const title = get(quickFilter, listing, canBoost);
    // A title without an entry gives no button, so the result may hold two, one or none. A
    // rejected listing, for example, can end up with Archive alone.
    const cta = CTAS[title];
    // What was deleted comes back in the same way.
    return cta ? [{ title, cta, actions: cta === LISTING_CTAS.REPOST ? [cta, 'reactivate'] : [cta] }] : [];
  });
