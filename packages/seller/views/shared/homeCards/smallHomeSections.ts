/*
 * Maps the keys of home sections to the cards that fill them. An entry decides from the state
 * whether its card is shown and hands out the component through a function. Where being seen is to
 * be told, `seen` gives a list of events, each a tuple of category, action and label. A section
 * without `seen` declares no such event here.
 */
import type { HomeSections } from '../../home/HomeSection';
import { SCREENS } from '../SCREENS';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { Analytics, EA, EC } from '../sellerEvents';
import type { SellerState } from '../state/SellerState';
import { UserSelectors } from '../UserSelectors';
import { getActionCards } from './actionCardFacts';
import { ActionCards } from './ActionCards';
import { CommercialPostPropertyBanner } from './CommercialPostPropertyBanner';
import { HelpCentreCard } from './HelpCentreCard';
import { HomeSupportCard } from './HomeSupportCard';
import { HomeTestimonials } from './HomeTestimonials';
import { PocHookCard } from './PocHookCard';
import { PocHookSelectors } from './PocHookSelectors';
import { SellerNewsCard } from './SellerNewsCard';

const { COMMERCIAL_PROP_POST, NONE } = SELLER_CONSTANTS;
const { CARD_SEEN } = Analytics.EVENT_ACTION;

const always = (): boolean => true;
const ON_DASHBOARD = { screen: SCREENS.OWNER_DASHBOARD };

/**
 * One entry serves two keys, so a change here affects both places in which the home may put the
 * campaign card.
 */
const campaigns = { isShown: PocHookSelectors.shouldPocHookVisible, getComponent: () => PocHookCard };

/** The cards that need no more than the home itself knows. */
export const smallHomeSections: HomeSections = {
  POC_HOOK_CARD: campaigns,
  HOME_SECTION_13: campaigns,
  COMMERCIAL_POST_PROPERTY: {
    isShown: always,
    // The component is looked up when the function is called, not while this table is being built.
    getComponent: () => CommercialPostPropertyBanner,
    seen: (state) => [
      [
        SCREENS.OWNER_DASHBOARD,
        EA.SEEN,
        {
          userId: UserSelectors.getUserUuid(state),
          banner_type: COMMERCIAL_PROP_POST,
          screen: EC.OWNER_DASHBOARD,
          cta: NONE,
        },
      ],
    ],
  },
  OWNER_TESTIMONIALS: {
    isShown: always,
    getComponent: () => HomeTestimonials,
    seen: () => [[EC.TESTIMONIALS_CAROUSEL, EA.SEEN, ON_DASHBOARD]],
  },
  HELP_CENTRE_CARD: {
    isShown: always,
    getComponent: () => HelpCentreCard,
    seen: () => [[EC.OWNER_PAYMENT, EA.HELP_CENTRE_VIEWED, ON_DASHBOARD]],
  },
  CUSTOMER_SUPPORT: { isShown: always, getComponent: () => HomeSupportCard },
  ACTION_CARDS_SECTION: {
    // The same selector feeds `isShown` and `seen`, so the section is hidden when no usable action
    // is left.
    isShown: (state) => getActionCards(state).length > 0,
    getComponent: () => ActionCards,
    // Only the first group of actions is told of, one event for each action: a first group with
    // the keys `photos` and `price` gives two events. The fallback to an empty list covers a state
    // without groups.
    seen: (state) =>
      (getActionCards(state)[0] ?? []).map(
        ({ key }) => [Analytics.EVENT_CATEGORY.DASHBOARD_ACTIONS, CARD_SEEN, { card_name: key }] as const,
      ),
  },
  HOME_SECTION_29: {
    // News are asked for by city, and `newsEpic` makes no request for an empty name.
    isShown: (state: SellerState) => UserSelectors.getSalesCityDetails(state).name !== '',
    getComponent: () => SellerNewsCard,
  },
};
