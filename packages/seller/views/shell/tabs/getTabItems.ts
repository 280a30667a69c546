import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { MortgageUserSelector } from '../../broker/mortgageUser';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import type { TabRoutes } from '../shellRoutes';

/** In the bar it looks like a tab, and has no page: it begins to post a property. */
export const POST_PROPERTY = SELLER_CONSTANTS.POST_PROPERTY_TEXT;

export type TabItem = keyof TabRoutes | typeof POST_PROPERTY;

const OWNER: readonly TabItem[] = ['homeTab', 'leadsTab', 'listingsTab', 'packagesTab', 'profileTab'];
const BROKER: readonly TabItem[] = ['homeTab', 'leadsTab', POST_PROPERTY, 'listingsTab', 'packagesTab'];
const LOAN_PARTNER: readonly TabItem[] = [
  'homeTab',
  'leadsTab',
  POST_PROPERTY,
  'listingsTab',
  'MORTGAGE_TAB',
];
const BUILDER: readonly TabItem[] = ['homeTab', 'leadsTab', POST_PROPERTY, 'listingsTab', 'profileTab'];
const OTHERS: readonly TabItem[] = ['homeTab', POST_PROPERTY, 'moreTab'];

/** What somebody's tab bar has, in its order. */
export const getTabItems = (state: State): readonly TabItem[] => {
  switch (UserSelectors.getUserType(state)) {
    case USER_TYPE.OWNER_PC:
      return OWNER;
    case USER_TYPE.BROKER_PC:
      return MortgageUserSelector.isUserEligibleForMortgage(state) ? LOAN_PARTNER : BROKER;
    case USER_TYPE.BUILDER_PC:
      return BUILDER;
    default:
      return OTHERS;
  }
};

export const isTab = (item: TabItem): item is keyof TabRoutes => item !== POST_PROPERTY;

/** On an owner's first tab the way to post takes the profile's place. */
export const shownItems = (
  items: readonly TabItem[],
  isOwner: boolean,
  isFirst: boolean,
): readonly TabItem[] =>
  isOwner && isFirst ? items.map((item) => (item === 'profileTab' ? POST_PROPERTY : item)) : items;
