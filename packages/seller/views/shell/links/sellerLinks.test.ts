/*
 * Sends seller links through a store with the real slices and epics and checks where the user ends
 * up. A fake navigator keeps its routes in an array, and an extra epic notes the actions that
 * pass, so a test can ask for the names of the open screens, the params of the top one or the last
 * action sent. The tables cover users who are logged in; the tests after them cover a reused web
 * page, guests whose link is kept for later, and the packages.
 */
import { ignoreElements, tap } from 'rxjs';
import { settle } from 'test-kit';
import { setNavigationRef, type NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { leadsTabEpics } from '../../leads/leadsTabEpics';
import { getListingsMetaInStore } from '../../shared/home';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { linkEpics } from './linkEpics';
import { startSellerLinkQueue } from './startSellerLinkQueue';

const SITE = 'https://seller.tavreno.example';
const FIRM = { firm_name: 'Rao Homes', in_business_since: 2012, project_name: 'Rao Towers' };

interface Opened {
  name: string;
  params?: object;
}

/**
 * Builds a store and a navigator of its own for each test. Without a type of user nobody is logged
 * in, and the test can call logIn later.
 */
const start = (userType?: string) => {
  const sent: FluxAction[] = [];
  // Notes the actions and emits none. Without ignoreElements the epic would send each action back
  // into the store, which would pass it here again without end.
  const record: AppEpic = (actions) =>
    actions.pipe(
      tap((action) => sent.push(action)),
      ignoreElements(),
    );
  const store = createBundleStore({ slices: sellerSlices, epics: [...linkEpics, ...leadsTabEpics, record] });
  // Code that takes the store from the holder, not from an argument, must meet the one of this
  // test.
  setStoreInstance(store);
  let routes: Opened[] = [{ name: 'sellerHome' }];
  const navigator = {
    isReady: () => true,
    getRootState: () => ({ routes }),
    getCurrentRoute: () => routes.at(-1),
    // Pushes a route even if one of that name is open already, so a screen opened twice would show
    // up twice in names.
    navigate: (name: string, params?: object) => void routes.push({ name, params }),
    // Copies the list, since navigate pushes onto it later and would otherwise change the state
    // that the caller handed in.
    resetRoot: (state: { routes: Opened[] }) => {
      routes = [...state.routes];
    },
  };
  setNavigationRef('SELLER', { current: navigator } as unknown as NavigationHolder);
  // Stores the record first and the type of user second. The packages test dispatches a record
  // alone to get somebody without a role.
  const logIn = (as: string) => {
    const profile_details = { operating_cities: [{ uuid: 'pune' }], ...FIRM };
    store.dispatch(
      storeUserRecord({ uuid: 'u1', login_auth_token: 't1', name: 'Asha', profile: { profile_details } }),
    );
    store.dispatch(setTypeOfUser({ userType: as }));
  };
  if (userType) logIn(userType);
  return {
    ...store,
    sent,
    logIn,
    // Each link gets a new queue on the same store, so what one link leaves for the next lies in
    // the store and the navigator.
    follow: async (link: string) => {
      startSellerLinkQueue(store as never).add(link);
      await settle();
    },
    page: () => routes.at(-1),
    names: () => routes.map(({ name }) => name).join(' '),
  };
};

const LEGACY = 'UPDATE_LISTINGS_INITIAL_TAB';
const REVAMP = 'UPDATE_LISTING_REVAMP_INITIAL_TAB';
/**
 * Only the middle of the three parts carries anything: the payload, as JSON in base64.
 */
const jwt = (payload: object) => `x.${btoa(JSON.stringify(payload))}.y`;

// A row holds the path, the type of user, the names of all open routes from the bottom up, and
// params of the top one. The order of a query can matter: with service first, listing 123 opens;
// with x first, just the listings tab does. Of the five entries for the review, only buy-11 and
// rent-12 have both a known service and an id, so two are left.
test.each<[string, string, string, object | undefined]>([
  // One listing, or one enquiry, before the tab in which it lies
  ['/my-listings/123/status?service=rent&x=1', 'Owner', 'sellerHome propDetails', { id: 123, type: 'rent' }],
  ['/my-listings/123/status?x=1&service=rent', 'Owner', 'sellerHome', { screen: 'listingsTab' }],
  ['/my-listings/7/photos', 'Owner', 'sellerHome SELLER_WEBVIEW_SCREEN', { title: 'Edit property' }],
  ['/my-listings/7/edit/details', 'Broker', 'sellerHome SELLER_WEBVIEW_SCREEN', { title: 'Edit property' }],
  [
    '/listing-review?listings=buy-11,rent-12,rent,shop-3,pg-',
    'Owner',
    'sellerHome listingReview',
    {
      listings: [
        { id: 11, type: 'buy' },
        { id: 12, type: 'rent' },
      ],
    },
  ],
  ['/listing-review', 'Owner', 'sellerHome', { screen: 'listingsTab' }],
  ['/lead-detail/9/buy', 'Broker', 'sellerHome LEAD_DETAIL', { service: 'buy', leadDemandUserId: '9' }],
  [
    '/leads/details?service=rent&lead_demand_user_id=11,12',
    'Owner',
    'sellerHome NOTIFICATION_LEADS',
    { service: 'rent', leadUserIds: ['11', '12'] },
  ],
  // Tabs
  [
    '/leads/rent?showChatLeads=true',
    'Owner',
    'sellerHome',
    { screen: 'leadsTab', params: { screen: 'rentLead', params: { shouldShowChatLeads: 'true' } } },
  ],
  ['/leads/rent', 'Broker', 'sellerHome', { screen: 'leadsTab' }],
  ['/my-listings', 'Builder', 'sellerHome', { screen: 'listingsTab' }],
  ['/my-profile', 'Owner', 'sellerHome', { screen: 'profileTab' }],
  ['/my-profile', 'User', 'sellerHome', { screen: 'moreTab' }],
  // Pages
  ['/my-profile', 'Broker', 'sellerHome PROFILE', undefined],
  ['/dashboard?next=PACKAGE_RECOMMENDATION', 'Owner', 'sellerHome QUESTIONNAIRE_SCREEN', {}],
  ['/dashboard?showOwnerReferralModal=true', 'Owner', 'sellerHome REFERRAL_FORM_SCREEN', undefined],
  ['/dashboard?showOwnerReferralModal=true', 'Broker', 'sellerHome', { screen: 'homeTab' }],
  ['/dashboard?next=PACKAGE_RECOMMENDATION', 'Broker', 'sellerHome', { screen: 'homeTab' }],
  ['/bonus-leads/rent', 'Owner', 'sellerHome BONUS_LEADS_SCREEN', { service: 'rent' }],
  ['/faq-bonus-leads/rent', 'Owner', 'sellerHome BONUS_LEADS_FAQ', { service: 'rent' }],
  ['/owner-package-details?from=a%20mail', 'Owner', 'sellerHome OWNER_PACKAGE_INFO', { from: 'a mail' }],
  ['/owner-package-details/tavreno-assured-buyback', 'Owner', 'sellerHome SELLER_WEBVIEW_SCREEN', {}],
  [
    '/self-verification?id=7',
    'Owner',
    'sellerHome SELLER_WEBVIEW_SCREEN',
    { url: '/api/seller-site/self-verification?id=7&c=sv' },
  ],
  ['/tomorrow', 'Owner', 'sellerHome', undefined],
])('%s opens for %s: %s', async (path, userType, names, params) => {
  const { follow, page, names: open } = start(userType);
  await follow(SITE + path);
  expect(open()).toBe(names);
  // An empty object in a row asks only that there are params, as toMatchObject lets further keys
  // pass. Undefined asks that there are none.
  if (params) expect(page()?.params).toMatchObject(params);
  else expect(page()?.params ?? {}).toEqual({});
});

// Both links lead to the same web screen. One entry in the names and the new title together show
// that the second link has replaced the page and not merely brought the old one forward.
test('a link to the posting form doesn’t end on the page of another listing', async () => {
  const { follow, page, names } = start('Broker');
  await follow(`${SITE}/my-listings/7/photos`);
  await follow(`${SITE}/my-listings/new/basic`);
  expect(names()).toBe('sellerHome SELLER_WEBVIEW_SCREEN');
  expect(page()?.params).toMatchObject({ title: 'Post your property' });
});

// The payload is matched in part, so a row names only the fields it is about. An owner’s path
// leads to the legacy action and a broker’s to the revamped one, but a broker’s link with a token
// leads to the legacy one again.
test.each([
  ['/my-listings/Residential/PG/active', 'Owner', LEGACY, { service: 'pg', listingType: 'Active' }],
  ['/my-listings/commercial/pg/expired', 'Owner', LEGACY, { service: 'buy', isCommercial: true }],
  ['/my-listings/residential/rent/active', 'Broker', REVAMP, { service: 'rent', isCommercial: false }],
  [
    `/my-listings?t=${jwt({ status_id: 5, is_verified: true })}`,
    'Broker',
    LEGACY,
    { service: 'rent', listingType: 'Under review', addOnFilters: { verification: ['Verified'] } },
  ],
])('%s asks %s’s listings tab for its filter', async (path, userType, type, payload) => {
  const { follow, dispatch, sent } = start(userType);
  // On for every row, so this setting can’t be what makes the expected actions differ.
  dispatch(saveRemoteConfig({ showNewListingsScreen: true }));
  dispatch(getListingsMetaInStore({ listingsMeta: { listingsRentActiveCount: 2 } }));
  await follow(SITE + path);
  // The tab’s action has to be the last one: anything sent after it would fail the row.
  expect(sent.at(-1)).toMatchObject({ type, payload });
});

test('a guest’s link waits for their login, for an hour and without tokens', async () => {
  const { follow, logIn, names, page, getState, redux } = start();
  await follow(`${SITE}/lead-detail/9/buy?login_auth_token=t9&from=mail`);
  expect(names()).toBe('ONBOARDING');
  // The login token is cut out before the link is kept, while the other param stays.
  expect(getState().common.service.deeplinkUrl).toBe(`${SITE}/lead-detail/9/buy?from=mail`);

  // Starting a queue is what looks for a kept link. The first time the user is still a guest, so
  // the link stays where it is; after the login it is opened.
  const startAgain = async () => {
    startSellerLinkQueue(redux as never);
    await settle();
  };
  await startAgain();
  expect(names()).toBe('ONBOARDING');
  logIn('Owner');
  await startAgain();
  expect(page()).toMatchObject({ name: 'LEAD_DETAIL', params: { leadDemandUserId: '9' } });
  // Emptied once it is taken, so that another start doesn’t open it again.
  expect(getState().common.service.deeplinkUrl).toBe('');
});

test('after an hour nobody is led anywhere any more', async () => {
  const { follow, logIn, names, redux } = start();
  await follow(`${SITE}/lead-detail/9/buy`);
  // One full hour, 60 × 60,000 ms, is enough for the kept link to lapse, even though the user does
  // log in.
  jest.advanceTimersByTime(60 * 60_000);
  logIn('Owner');
  startSellerLinkQueue(redux as never);
  await settle();
  expect(names()).toBe('ONBOARDING');
});

test('the packages are there for guests too, with the login beneath, but not for who has yet to tell their role', async () => {
  const { follow, names, dispatch } = start();
  await follow(`${SITE}/owner-package-details`);
  // The login lies beneath, so going back from the packages leads a guest there.
  expect(names()).toBe('ONBOARDING OWNER_PACKAGE_INFO');
  // Neither a profile nor a type of user: logged in, but without a role. The same link now ends at
  // the onboarding alone.
  dispatch(storeUserRecord({ uuid: 'u1', login_auth_token: 't1', name: 'Priya' }));
  await follow(`${SITE}/owner-package-details`);
  expect(names()).toBe('ONBOARDING');
});
