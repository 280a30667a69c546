/*
 * Decides which actions a listing's own page asks for, and draws those offered in an overflow
 * menu. `namesFor` picks the names by kind and status, `useListingActions` turns them into titles
 * with something to run, and the menu puts them in order with dividers between. The hook stands
 * apart from the menu so that the page can leave the menu out when nothing is offered.
 */
import { Fragment } from 'react';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { MenuDivider } from '../../shared/MenuDivider';
import { MenuItem } from '../../shared/MenuItem';
import { OverflowMenu } from '../../shared/OverflowMenu';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { ListingActionName, ListingTarget } from '../actions/ListingAction';
import { useListingActions, type OfferedAction } from '../actions/useListingActions';
import { sendCardEvent } from '../cards/sendCardEvent';

const { LISTING_TYPE_ACTIVE, LISTING_TYPE_REJECTED, SERVICE_PG } = SELLER_CONSTANTS;
const { EVENT_ACTION, EVENT_LABEL } = Analytics;

const MENU: readonly ListingActionName[] = [
  'delete',
  'repost',
  'reactivate',
  'edit',
  'boost',
  'addDetails',
  'copy',
  'highlights',
  'brevilo',
  'createShorts',
  'share',
];
const COMMERCIAL_MENU: readonly ListingActionName[] = ['delete', 'edit'];

/**
 * The order of the checks counts: a commercial listing gets its two names even when it is
 * rejected, while any other rejected one gets none. An active listing keeps ten of the eleven
 * names in `MENU`.
 */
const namesFor = ({ listing, service, isCommercial }: ListingTarget): readonly ListingActionName[] => {
  if (isCommercial) return COMMERCIAL_MENU;
  if (service === SERVICE_PG || listing.status === LISTING_TYPE_REJECTED) return [];
  // What is live is reposted from its card, when it ends soon.
  return listing.status === LISTING_TYPE_ACTIVE ? MENU.filter((name) => name !== 'repost') : MENU;
};

/**
 * An empty list of names is passed on as well, since a hook has to be called on every render.
 */
export const useOwnListingMenu = (target: ListingTarget): readonly OfferedAction[] =>
  useListingActions(target, namesFor(target));

interface OwnListingMenuProps {
  target: ListingTarget;
  actions: readonly OfferedAction[];
}

/** What can be done with the listing whose page is open. */
export const OwnListingMenu = ({ target, actions }: OwnListingMenuProps) => (
  <OverflowMenu
    color={COLORS.white}
    label="More for this listing"
    onOpen={() => sendCardEvent(EVENT_ACTION.VIEWED_LISTING_ACTIONS, target, EVENT_LABEL.listingActionsLabel)}
    testID="listingMenu"
  >
    {actions.map(({ name, title, run }, index) => (
      <Fragment key={name}>
        {index > 0 && <MenuDivider />}
        <MenuItem onPress={run}>{title}</MenuItem>
      </Fragment>
    ))}
  </OverflowMenu>
);
