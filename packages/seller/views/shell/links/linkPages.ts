/*
 * Holds what link routes hand to the store to open a page. Apart from openOverTab, which acts at
 * once, the exports are makers: they take parts of the link and give back a function, so matching
 * a link moves nothing yet. Pages are laid over a base, either a tab, the front or onboarding, so
 * that back has somewhere to lead.
 */
import { sellerPage } from '@tavreno/common/domain/accounts/SELLER_URLS';
import { getNavigationRef, MODULES } from '@tavreno/common/frame/navigation/navigationRefs';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import type { QueryParams } from '@tavreno/common/shared/utilities/queryParams';
import { requestPermission } from '@tavreno/common/ui/permissions/requestPermission';
import { openOnboarding } from '../../shared/openOnboarding';
import { openFront, openFrontWith, openOverFront } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { isReadyToSell } from '../../shared/sellerProfile';
import type { SellerRoutes } from '../../shared/SellerRoutes';
import { storeGetState } from '../../shared/storeHolder';

const { DEEPLINK, EDIT_PROPERTY, OWNER_PACKAGES_DETAILS, SELF_VERIFICATION } = SELLER_CONSTANTS;

// The pages that links lead to. Each is a function for the store to run, or makes one.

type Tab = NonNullable<SellerRoutes['sellerHome']>['screen'];

/**
 * Uses the navigator's ref because this runs outside of components. While the ref is empty the
 * call does nothing.
 */
const goTo = (name: string, params: object): void =>
  getNavigationRef(MODULES.SELLER).current?.navigate(name, params);

/** A page over one of the tabs: that is where back leads. */
export const openOverTab = <Name extends keyof SellerRoutes>(
  tab: NonNullable<SellerRoutes['sellerHome']>,
  name: Name,
  params: SellerRoutes[Name] & object,
): void => {
  // The tab has to come first, since the reset would take away a page opened before it.
  openFrontWith(tab);
  goTo(name, params);
};

/**
 * openTab('homeTab') only makes the opening; the tab changes when the result is called.
 */
export const openTab = (screen: Tab, params?: object) => (): void => openFrontWith({ screen, params });

/** Guests have no tabs: back leads them to where they can log in. */
const openPage = <Name extends keyof SellerRoutes>(name: Name, params: SellerRoutes[Name] & object): void => {
  // Readiness is read at the moment of opening, and either branch lays its base before the page
  // goes on top.
  if (!isReadyToSell(storeGetState())) openOnboarding();
  else openFront();
  goTo(name, params);
};

const openSitePage = (path: string, title = ''): void =>
  openPage('SELLER_WEBVIEW_SCREEN', { url: sellerPage(path), title, source: DEEPLINK });

export const openEditListingWebView = (path: string) => (): void => {
  const { ANDROID_WEBIVEW_PERMISSIONS, WEBIVEW_PERMISSION_DENY_MESSAGE } = APP_CONSTANTS;
  // Handed to requestPermission as a callback, so the page doesn't open before that calls it.
  const open = (): void => openSitePage(path, EDIT_PROPERTY);
  void requestPermission(open, ANDROID_WEBIVEW_PERMISSIONS, WEBIVEW_PERMISSION_DENY_MESSAGE);
};

/** There the seller shows that the property is theirs. */
export const openSelfVerification = (link: string) => (): void =>
  openOverFront('SELLER_WEBVIEW_SCREEN', {
    url: link.replace(/^https:\/\/[^/]+/i, sellerPage('')),
    screenName: SELF_VERIFICATION,
    source: DEEPLINK,
  });

/**
 * Called without options, the screen gets an empty object and so no service.
 */
export const handleBonusLeads =
  (options: { service?: string } = {}) =>
  (): void =>
    openOverFront('BONUS_LEADS_SCREEN', options);

/**
 * Goes through openPage, unlike the screen above, so those who aren't ready to sell find
 * onboarding behind it.
 */
export const handleBonusLeadsFAQ =
  (options: { service?: string } = {}) =>
  (): void =>
    openPage('BONUS_LEADS_FAQ', options);

export const handleSellerPackagesLanding = (query: QueryParams) => (): void =>
  openPage('OWNER_PACKAGE_INFO', query);

export const openSellerCampaignPage = (slug: string) => (): void =>
  openSitePage(`/${OWNER_PACKAGES_DETAILS}/${slug}`);
