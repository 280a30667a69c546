/*
 * Decides which actions the large card offers, as buttons and in its longer list. Rows are first
 * filtered by whether their call to action is visible for the listing, then useListingActions
 * turns the remaining names into offered actions.
 */
import type { ListingActionName, ListingTarget } from '../actions/ListingAction';
import { useListingActions, type OfferedAction } from '../actions/useListingActions';
import { isListingCtaVisible, type ListingCta } from '../card/isListingCtaVisible';

/**
 * The first entry decides for all the names after it: if REPOST is hidden, both repost and
 * reactivate go.
 */
type Row = readonly [ListingCta, ...ListingActionName[]];

/** Always in sight. */
const BUTTONS: readonly Row[] = [
  ['REPOST', 'repost', 'reactivate'],
  ['VERIFY', 'verify'],
  ['BOOST', 'boost'],
  ['UNARCHIVE', 'unarchive'],
  ['EDIT_LISTING', 'edit'],
];
/** What takes something away stands at the end. */
const LAST: readonly Row[] = [
  ['UNBOOST', 'unboost'],
  ['ARCHIVE', 'archive'],
  ['DEACTIVATE', 'delete'],
];
/**
 * Passed on without the visibility check made for the rows.
 */
const MORE: readonly ListingActionName[] = [
  'preview',
  'share',
  'copy',
  'addPhotos',
  'highlights',
  'createShorts',
  'viewShorts',
];

const namesOf = (rows: readonly Row[], { listing }: ListingTarget): readonly ListingActionName[] =>
  rows.flatMap(([cta, ...names]) => (isListingCtaVisible(cta, listing, true) ? names : []));

export const useLargeCardButtons = (target: ListingTarget): readonly OfferedAction[] =>
  useListingActions(target, namesOf(BUTTONS, target));

export const useLargeCardActions = (target: ListingTarget): readonly OfferedAction[] =>
  useListingActions(target, [...MORE, ...namesOf(LAST, target)]);
