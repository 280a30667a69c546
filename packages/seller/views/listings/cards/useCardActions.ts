/*
 * Gives a card a function that picks actions by name from those on offer for its listing. The
 * offer is asked for once per render, and each part of the card then picks its own share.
 */
import type { ListingActionName, ListingTarget } from '../actions/ListingAction';
import { useListingActions, type OfferedAction } from '../actions/useListingActions';

const NONE: readonly ListingActionName[] = [];
/**
 * A name missing here can never be picked, whatever a card asks for.
 */
const ALL: readonly ListingActionName[] = [
  'edit',
  'addDetails',
  'copy',
  'highlights',
  'brevilo',
  'viewShorts',
  'createShorts',
  'share',
  'delete',
  'preview',
  'reports',
  'enquiries',
  'verify',
  'boost',
  'repost',
  'reactivate',
  'assignPackage',
  'reassign',
];

/** Those of the named actions that the card’s seller can take now, in that order. */
export type PickActions = (...names: readonly ListingActionName[]) => readonly OfferedAction[];

export const useCardActions = (target: ListingTarget, isActing: boolean): PickActions => {
  const offered = useListingActions(target, isActing ? ALL : NONE);
  // Names that aren't on offer drop out without leaving a gap.
  return (...names) => names.flatMap((name) => offered.filter((action) => action.name === name));
};
