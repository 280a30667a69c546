/*
 * Decides which items a user's bar has, from the user type and, for brokers, whether they are
 * eligible for mortgages. The lists are fixed objects: getRoleTabs picks one, isTab separates real
 * pages from the post button, and shownItems makes the one swap that depends on the open tab.
 */
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { MortgageUserSelector } from '../../broker/mortgage/mortgageUser';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import type { TabRoutes } from '../shellRoutes';

/** In the bar it looks like a tab, and has no page: it begins to post a property. */
export const POST_PROPERTY = SELLER_CONSTANTS.POST_PROPERTY_TEXT;

export type TabItem = keyof TabRoutes | typeof POST_PROPERTY;

export interface RoleTabs {
  readonly role: 'owner' | 'broker' | 'builder' | 'other';
  /** What the bar has, in its order. */
  readonly items: readonly TabItem[];
}

/**
 * Has no post item of its own; shownItems puts it in place of profileTab while the first tab is
 * open.
 */
const OWNER: RoleTabs = {
  role: 'owner',
  items: ['homeTab', 'leadsTab', 'listingsTab', 'packagesTab', 'profileTab'],
};
const BROKER: RoleTabs = {
  role: 'broker',
  items: ['homeTab', 'leadsTab', POST_PROPERTY, 'listingsTab', 'packagesTab'],
};
/**
 * Differs from BROKER in its last item alone, and keeps the role 'broker', so whatever checks the
 * role treats both alike.
 */
const LOAN_PARTNER: RoleTabs = {
  role: 'broker',
  items: ['homeTab', 'leadsTab', POST_PROPERTY, 'listingsTab', 'MORTGAGE_TAB'],
};
const BUILDER: RoleTabs = {
  role: 'builder',
  items: ['homeTab', 'leadsTab', POST_PROPERTY, 'listingsTab', 'profileTab'],
};
const OTHERS: RoleTabs = { role: 'other', items: ['homeTab', POST_PROPERTY, 'moreTab'] };

/**
 * Returns one of the constants and never a copy, so an unchanged role gives an identical object.
 * SellerHomeScreen relies on that when it compares tabs.
 */
export const getRoleTabs = (state: State): RoleTabs => {
  switch (UserSelectors.getUserType(state)) {
    case USER_TYPE.OWNER_PC:
      return OWNER;
    case USER_TYPE.BROKER_PC:
      return MortgageUserSelector.isUserEligibleForMortgage(state) ? LOAN_PARTNER : BROKER;
    case USER_TYPE.BUILDER_PC:
      return BUILDER;
    // Also catches a user type that isn't set.
    default:
      return OTHERS;
  }
};

/**
 * Narrows the type as well, so that what passes the filter can index the table of pages.
 */
export const isTab = (item: TabItem): item is keyof TabRoutes => item !== POST_PROPERTY;

/** On an owner's first tab the way to post takes the profile's place. */
export const shownItems = ({ role, items }: RoleTabs, isFirst: boolean): readonly TabItem[] =>
  role === 'owner' && isFirst ? items.map((item) => (item === 'profileTab' ? POST_PROPERTY : item)) : items;
