/*
 * Holds the drawer's items by section, and decides from the state which of them somebody gets to
 * see. The lists are the source of the item names: the key type is derived from them, and the
 * table of conditions is checked against that type.
 */
import { isBroker, isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { BrokerOwnerSubscriptionSelector } from '../../broker/brokerOwnerSubscription';
import { MortgageUserSelector } from '../../broker/mortgage/mortgageUser';
import { getSurveyPopupRef } from '../../home/surveyPopup';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getRoleTabs } from '../tabs/getRoleTabs';

/** What the drawer leads to, by section. */
export const BrokerDrawerSections = {
  'Your business': [
    'packages',
    'projects',
    'searchOwner',
    'contactedOwners',
    'audienceMaximizer',
    'homeloan',
    'manageSubBroker',
  ],
  Tools: [
    'propertyValueCalculator',
    'emiCalculator',
    'eligibilityCalculator',
    'affordCalculator',
    'registryRecords',
    'ratingAndReviews',
    'tavrenoInsights',
  ],
  Services: ['payOnCredit', 'rentAgreement', 'personalLoan'],
  Tavreno: ['tavrenoNews', 'helpCenter', 'giveFeedback', 'shareOurApp', 'rateOurApp', 'logout'],
} as const;

type Sections = typeof BrokerDrawerSections;
/**
 * A union of every name in the lists, which works because "as const" keeps them as literals. A new
 * item thereby becomes a valid key at once.
 */
export type MenuItemKey = Sections[keyof Sections][number];

/**
 * Takes the role checks first and the state later, so that its result fits straight into the
 * table. One matching role is enough.
 */
const isRole =
  (...roles: ((userType: unknown) => boolean)[]) =>
  (state: State): boolean =>
    roles.some((is) => is(UserSelectors.getUserType(state)));

/** For whom an item is there. All others are for everybody. */
const SHOWN: Partial<Record<MenuItemKey, (state: State) => boolean>> = {
  // Who has them among the tabs needs no second way there.
  packages: (state) =>
    isRole(isBroker, isBuilder)(state) && !getRoleTabs(state).items.includes('packagesTab'),
  projects: isRole(isBroker, isBuilder),
  searchOwner: BrokerOwnerSubscriptionSelector.getIsBrokerSlotActive,
  // Their numbers stay with whoever has paid for them.
  contactedOwners: BrokerOwnerSubscriptionSelector.shouldShowBrokerOwnerSubscriptionBanner,
  audienceMaximizer: isRole(isBuilder),
  // The mortgage check runs only for brokers, as && stops at the first false.
  homeloan: (state) => isRole(isBroker)(state) && MortgageUserSelector.isUserEligibleForMortgage(state),
  manageSubBroker: UserSelectors.canLeadTeam,
  // Reads a reference outside the state, so its appearing doesn't by itself make a selector run
  // again.
  giveFeedback: () => getSurveyPopupRef() !== undefined,
};

/**
 * An item without a condition gives undefined, which ?? turns into true. A condition's false is
 * kept, where || would have shown the item to everybody.
 */
export const isItemShown = (state: State, item: MenuItemKey): boolean => SHOWN[item]?.(state) ?? true;
