/*
 * Works out which actions a listing's card offers and splits them in two groups. BUTTONS sets the
 * order; a row's actions are taken only when its CTA is visible for the listing, and
 * useListingActions then turns the names into actions.
 */
import type { ListingActionName, ListingTarget } from '../actions/ListingAction';
import { useListingActions } from '../actions/useListingActions';
import { isListingCtaVisible, type ListingCta } from '../card/isListingCtaVisible';
import { ListingCardButtons } from '../cards/ListingCardButtons';

/** What most sellers come for stands first. */
const BUTTONS: readonly (readonly [ListingCta, readonly ListingActionName[]])[] = [
  ['REPOST', ['repost', 'reactivate']],
  ['VERIFY', ['verify']],
  ['BOOST', ['boost']],
  ['UNARCHIVE', ['unarchive']],
  ['EDIT_LISTING', ['edit']],
  ['UNBOOST', ['unboost']],
  ['DEACTIVATE', ['delete']],
  ['ARCHIVE', ['archive']],
];
const MOST = 3;

/** The first are always in sight, the others among the card’s further actions. */
export const useLargeCardActions = (target: ListingTarget) => {
  const names = BUTTONS.filter(([cta]) => isListingCtaVisible(cta, target.listing, true)).flatMap(
    ([, actions]) => actions,
  );
  const offered = useListingActions(target, names);
  // Five offered actions give three buttons and two others; with three or fewer, others is empty.
  return { buttons: offered.slice(0, MOST), others: offered.slice(MOST) };
};

export const LargeCardButtons = ({ target }: { target: ListingTarget }) => (
  <ListingCardButtons actions={useLargeCardActions(target).buttons} />
);
