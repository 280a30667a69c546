/*
 * Maps the key of a menu item to what a press on it does. onDrawerItemPress looks the key up in
 * ACTIONS and runs the entry with the caller's navigation. Entries move within the seller's
 * routes, send an event to the native host, open a web page, or do something of their own such as
 * sharing. State is read and changed through the store holder, as none of this runs inside a
 * component.
 */
import type { NavigationProp } from '@react-navigation/native';
import { getOperatingCities } from '@tavreno/common/domain/accounts/UserSelectors';
import { getDefaultCity } from '@tavreno/common/domain/cities/popularCities';
import { startTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { openUrl } from '@tavreno/common/platform/openUrl';
import { isAndroid } from '@tavreno/common/platform/platform';
import { share } from '@tavreno/common/platform/share';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { resetContactedListings, setBrokerOwnerFilterData } from '../../broker/brokerOwnerActions';
import { getSurveyPopupRef } from '../../home/surveyPopup';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import type { SellerRoutes } from '../../shared/SellerRoutes';
import { getStoreDispatch, storeGetState } from '../../shared/storeHolder';
import { askToLogOut } from '../../accounts/logout/askToLogOut';
import type { MenuItemKey } from './BrokerDrawerSections';
import { StoreUrls } from './StoreUrls';

const { HELP_CENTRE, PROPERTY_VALUATION, SERVICE_BUY } = SELLER_CONSTANTS;
const SHARE_TITLE = 'Tavreno for sellers';
const SHARE_DESCRIPTION = 'I sell and let homes with Tavreno. Try it yourself:';

/**
 * Just navigate is asked for, so a caller may hand in any object that has it.
 */
type Navigation = Pick<NavigationProp<SellerRoutes>, 'navigate'>;
type Action = (navigation: Navigation) => void;

/** On the host's screens, or in another bundle. */
const inHost =
  (action: string, getParams?: () => Record<string, unknown>): Action =>
  () =>
    NewBridgeModule.sendNavigationEvent(getParams ? { action, params: getParams() } : { action });

/**
 * The item's key is also the value the host receives, so renaming a key changes the event:
 * emiCalculator sends { calculatorType: 'emiCalculator' }.
 */
const calculator = (calculatorType: MenuItemKey): Action =>
  inHost('navigateToCalculator', () => ({ calculatorType }));

const webPage =
  (page: { url: string; screenName?: string; title?: string }): Action =>
  ({ navigate }) =>
    navigate('SELLER_WEBVIEW_SCREEN', { ...page, useUrl: true });

/**
 * Typed as a full Record, so a new MenuItemKey without an entry fails to compile and the lookup
 * finds an action for each typed key.
 */
const ACTIONS: Readonly<Record<MenuItemKey, Action>> = {
  projects: ({ navigate }) => navigate('projects'),
  // The trace starts before the navigation so that the way to the page is part of what it
  // measures.
  packages: ({ navigate }) => {
    startTrace(TraceKeys.SELLER_PACKAGES_TAB);
    navigate('MY_PACKAGES_SCREEN');
  },
  // Reset first, so the page already finds the state after the reset when it mounts.
  contactedOwners: ({ navigate }) => {
    getStoreDispatch()(resetContactedListings());
    navigate('BROKER_SUBSCRIPTION_LISTINGS');
  },
  searchOwner: ({ navigate }) => {
    const selectedCity = fieldsOf(getOperatingCities(storeGetState())?.[0]);
    // The route gets no params: the city, the buying service and an empty list of results go into
    // the store first, so that they are there when the screen mounts.
    getStoreDispatch()(
      setBrokerOwnerFilterData({
        selectedCity,
        service: { name: SERVICE_BUY },
        isBrokerSubscriptionActive: true,
        brokerOwnerListings: [],
      }),
    );
    navigate('BROKER_OWNER_FILTER_SCREEN');
  },
  audienceMaximizer: ({ navigate }) => navigate('AUDIENCE_MAXIMIZER_SCREEN'),
  manageSubBroker: ({ navigate }) => navigate('SUB_BROKER_MANAGEMENT'),
  // Names a screen of a nested navigator: sellerHome is the outer route and MORTGAGE_TAB the tab
  // within it.
  homeloan: ({ navigate }) => navigate('sellerHome', { screen: 'MORTGAGE_TAB' }),

  propertyValueCalculator: webPage({
    url: SELLER_URLS.propertyValuationHook,
    screenName: PROPERTY_VALUATION,
  }),
  emiCalculator: calculator('emiCalculator'),
  eligibilityCalculator: calculator('eligibilityCalculator'),
  affordCalculator: calculator('affordCalculator'),
  registryRecords: inHost('navigateToRegistryRecords', () => {
    // Runs at the press and not at import, so it takes the default city of that moment. The city's
    // name is sent as the locality too, such as Mumbai for both; without a default city all three
    // fields are undefined.
    const { city_uuid: uuid, name } = getDefaultCity() ?? {};
    return { uuid, cityName: name, localityName: name };
  }),
  ratingAndReviews: inHost('navigateToRatingsAndReviews', () => ({ ...buildConfig.REVIEWED_PROJECT })),
  tavrenoInsights: webPage({ url: SELLER_URLS.tavrenoInsights }),

  payOnCredit: inHost('navigateToPOC'),
  rentAgreement: inHost('navigateToRentAgreement'),
  personalLoan: inHost('navigateToPersonalLoans'),

  tavrenoNews: inHost('navigateToTavrenoNews'),
  helpCenter: webPage({ url: SELLER_URLS.tavrenoSupport, screenName: HELP_CENTRE, title: HELP_CENTRE }),
  // Before a popup has registered, or when its ref has no openPopup, the press does nothing.
  giveFeedback: () => getSurveyPopupRef()?.openPopup?.(),
  shareOurApp: () => {
    const message = `${SHARE_DESCRIPTION} ${StoreUrls.BRANCH_REDIRECTION}`;
    // A rejected promise is swallowed here, so a share that fails or is called off raises no
    // unhandled rejection.
    share({ title: SHARE_TITLE, message, url: '' }).catch(() => {});
  },
  rateOurApp: () => {
    // A phone without a store has nowhere to go.
    openUrl(isAndroid() ? StoreUrls.PLAY_STORE : StoreUrls.APP_STORE).catch(() => {});
  },
  logout: askToLogOut,
};

export const onDrawerItemPress = (item: MenuItemKey, navigation: Navigation): void =>
  ACTIONS[item](navigation);
