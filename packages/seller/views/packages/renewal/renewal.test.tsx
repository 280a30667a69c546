/*
 * Runs the renewal flows against a real store with the seller slices and epics, from a press on a
 * hook, card or sheet to the request that reaches the sales team. `start` builds the store and
 * gives each test `draw` and `interests`; `withCards` builds on it and draws a list of
 * monetization cards. The tests press what is on screen, let the epics settle, then compare the
 * requests sent and the screens opened. `settle` has to come before a check on what was sent, as
 * the requests go out through epics.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { MODULES, navigationRefs } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { brokerAuthEpics } from '../../accounts/brokerAuthEpics';
import { updateWorkingLocality } from '../../accounts/profile/profileEditActions';
import { profileEditEpics } from '../../accounts/profile/profileEditEpics';
import { userAuthEpics } from '../../accounts/userAuthEpics';
import { fetchDashboardCards, fetchedDashboardCardsSuccess } from '../../shared/home';
import { homeContentEpics } from '../../shared/homeContentEpics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { BottomSheetManager } from '../../shared/sheets/BottomSheetManager';
import { sellerSlices } from '../../slices';
import { setBrokerDigitizationKey } from '../brokerShop/brokerShopActions';
import { packagesEpics } from '../packagesEpics';
import { CaptureSellerDetailsScreen } from './CaptureSellerDetailsScreen';
import { MonetizationCardList } from './MonetizationCardList';
import { PackageHook } from './PackageHook';
import { usePinningLimitSheets } from './usePinningLimitSheets';

const { EXPIRED, EXPIRING_SOON, PROJECT_PINNING_LIMIT_REACHED, REQUEST_SUBMITTED_SUCCESSFULLY } =
  SELLER_CONSTANTS;

const start = async (person = 'farah-siddiqui') => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...packagesEpics, ...profileEditEpics, ...userAuthEpics, ...brokerAuthEpics, ...homeContentEpics],
    person,
  });
  // The tests start as a broker; this is sent before anything is drawn.
  await store.send(setTypeOfUser({ userType: USER_TYPE.BROKER_PC }));
  /** What reached the sales team. */
  const interests = () =>
    store.sent
      .filter(({ url }) => url.includes('package-interests'))
      .map(({ body }) => JSON.parse(body ?? '') as Record<string, unknown>);
  // Draws something and makes its navigation the seller module's own, so that code which navigates
  // outside a component ends up in this page's `opened`. Each call replaces the ref of the one
  // before.
  const draw = (shown: Parameters<typeof renderWith>[1], params?: object) => {
    const page = renderWith(store, shown, params);
    navigationRefs.setNavigationRef(MODULES.SELLER, { current: page.navigation });
    return page;
  };
  return { ...store, interests, draw };
};

/**
 * Gives the broker a working locality, which lets `placeOpportunity` submit at once instead of
 * opening the details screen.
 */
const workIn = (workLocalityName: string) =>
  updateWorkingLocality({ workLocalityUuid: 'l1', workLocalityName });

// Goes through the details screen twice with the same params: once left without a locality, once
// with one. Only the second may lead to a request.
test('a broker without a locality is called once they have told it, and only then', async () => {
  const { decide, send, interests, draw } = await start();
  await decide('brokerRenewal', EXPIRED);
  await send(fetchDashboardCards());
  const home = draw(<PackageHook screenName="LEADS" />);
  fireEvent.press(screen.getByTestId('packageRenewalButton'));
  await settle();
  expect(home.opened.map(({ name }) => name)).toEqual(['CAPTURE_SELLER_DETAILS_SCREEN']);
  // Holds the `createOpportunity` callback and the payload, which is why they can be handed to the
  // screen again below.
  const params = home.opened[0]?.params;
  home.unmount();

  const details = draw(CaptureSellerDetailsScreen, params);
  fireEvent.press(screen.getByTestId('askForCall'));
  // Leaving without telling a locality must not send the request that the press had asked for.
  act(() => details.navigation.goBack());
  await settle();
  expect(interests()).toEqual([]);
  details.unmount();

  draw(CaptureSellerDetailsScreen, params);
  // The locality arrives while the screen is open, so the button pressed below acts on the new
  // state.
  await act(() => send(workIn('Madhapur')));
  const button = screen.getByTestId('askForCall');
  fireEvent.press(button);
  // The second press comes before anything has settled, and the list below still holds a single
  // request.
  fireEvent.press(button);
  await settle();
  expect(interests()).toEqual([
    expect.objectContaining({
      locality: 'Madhapur',
      utm_campaign: 'leads_tab',
      campaign_name: 'discount_banner',
    }),
  ]);
});

// The first row has a known status and draws the banner. In the second the package can be renewed,
// but 'somehow' has no entry among the looks, so there is nothing to say of it. In the third the
// status is known, but the package can't be renewed.
test.each([
  [true, EXPIRING_SOON, 'packageRenewal'],
  [true, 'somehow', undefined],
  [false, EXPIRED, undefined],
])(
  'renewable: %s, status %s: a paying broker sees %s',
  async (isEligibleForRenewal, opportunityStatus, id) => {
    const { send, draw } = await start();
    const renewal = { isEligibleForRenewal, opportunityStatus };
    // Puts the answer straight into the store, so each row sets eligibility and status without a
    // fetch.
    await send(fetchedDashboardCardsSuccess({ monetization: [], actionCards: [], renewal }));
    draw(<PackageHook screenName="PROFILE" />);
    expect(
      screen.queryAllByTestId(/^(packageRenewal|opportunityHook)$/).map((one) => one.props.testID as string),
    ).toEqual(id ? [id] : []);
  },
);

/**
 * The fields given come last and so override the key and title, as in `card({ key: '' })`.
 */
const card = (fields: object) => ({ key: 'card', title: 'A card', ...fields });
const packageWith = (key: string) => ({ title: 'Prime', points: ['One'], actions: [{ key, label: 'Go' }] });

/**
 * The renewal here is never eligible, so the cards alone decide what is tested. The locality is
 * set first, so a request doesn't turn off to the details screen.
 */
const withCards = async (...monetization: object[]) => {
  const store = await start();
  await store.send(
    workIn('Madhapur'),
    fetchedDashboardCardsSuccess({
      monetization: monetization as never,
      actionCards: [],
      renewal: { isEligibleForRenewal: false, opportunityStatus: '' },
    }),
  );
  return { ...store, page: store.draw(<MonetizationCardList />) };
};

// The same kind of button ends differently by the key of its action: 'renew' opens a dialog and
// then a screen, 'prime_owner_upgrade' shows its thanks in place.
test('a warning asks before it renews, and an upgrade says that it was heard', async () => {
  const { interests, page } = await withCards(
    card({ theme: 'warn', dataPoints: [packageWith('renew')] }),
    card({ key: 'upgrade', theme: 'promo', dataPoints: [packageWith('prime_owner_upgrade')] }),
    card({ key: '', theme: 'promo' }),
  );
  // Three cards go in and two buttons come out, because `getMonetization` drops the card with the
  // empty key.
  const [renew, upgrade, ...others] = screen.getAllByTestId('monetizationAction');
  if (!renew || !upgrade || others.length) throw new Error('Each card with a name has a button');
  fireEvent.press(renew);
  // The dialog is open now, and nothing may be sent until it is confirmed.
  expect(interests()).toEqual([]);
  fireEvent.press(screen.getByTestId('dialogConfirm'));
  await settle();
  expect(interests()).toEqual([expect.objectContaining({ text: 'Prime', locality: 'Madhapur' })]);
  expect(page.opened).toEqual([{ name: 'interestRecorded' }]);
  fireEvent.press(upgrade);
  await settle();
  expect(screen.getByText('You are awesome!!')).toBeTruthy();
  // Still the one screen from the renewal: the upgrade opened none.
  expect(page.opened).toHaveLength(1);
});

// The same 'renew' card as above, but with the digitization card switched on the press opens the
// shop, without a dialog in between.
test('who can buy in the app is led to the shop', async () => {
  const { send, page } = await withCards(card({ theme: 'warn', dataPoints: [packageWith('renew')] }));
  await act(() => send(setBrokerDigitizationKey({ showBrokerDigitizationCard: true, brokerCategory: 1 })));
  fireEvent.press(screen.getByTestId('monetizationAction'));
  expect(page.opened).toEqual([{ name: 'BROKER_ONBOARDING_PKG_SCREEN' }]);
});

// Feeds the readers what a back end may leave out or get wrong: a null package, points that are a
// number or null, offers that aren't a list, and a milestone without a description.
test('a card with holes shows what it has, and each point its icon', async () => {
  await withCards(
    card({
      theme: 'promo',
      dataPoints: [null, { points: ['A', { text: 'B', cls: 'status' }, 7, null] }],
      offers: 'none',
    }),
    card({ key: 'warning', theme: 'warn', dataPoints: [{ points: ['C'] }] }),
    card({
      key: 'milestone',
      theme: 'milestone',
      description: { text: 'See {} now', placeholders: [{ label: 'it' }] },
    }),
    card({ key: 'still', theme: 'milestone', clickable: false }),
  );
  // The first four belong to the promo card: 'A', 7 and null name no icon and get the tick, while
  // B brings 'status'. The last is 'C' on the warning, where the fallback is a bullet.
  expect(screen.getAllByTestId(/^point-/).map((one) => one.props.testID as string)).toEqual([
    'point-tick',
    'point-status',
    'point-tick',
    'point-tick',
    'point-bullet',
  ]);
  // Both milestones have a label, but the one with `clickable: false` must not present itself as a
  // link.
  const [pressable, still] = screen.getAllByTestId('milestoneLabel');
  expect([pressable, still].map((one) => one?.props.accessibilityRole as string)).toEqual([
    'link',
    undefined,
  ]);
  expect(screen.getByText('See it now')).toBeTruthy();
});

test('a broker who wants more pinnings hears that they will be called', async () => {
  const { send, interests, draw } = await start();
  await send(workIn('Madhapur'));
  // The hook needs a component to live in, and one below the `BottomSheetManager` whose sheets it
  // opens.
  const Pinning = () => {
    const { openLimitModal } = usePinningLimitSheets('7');
    return <Text onPress={openLimitModal}>Pin</Text>;
  };
  draw(
    <BottomSheetManager>
      <Pinning />
    </BottomSheetManager>,
  );
  fireEvent.press(screen.getByText('Pin'));
  await settle();
  expect(screen.getByText(PROJECT_PINNING_LIMIT_REACHED)).toBeTruthy();
  // This press closes the first sheet; the request goes out on its close, and its success opens
  // the second sheet.
  fireEvent.press(screen.getByText(SELLER_CONSTANTS.WANT_MORE_PINNINGS));
  await settle();
  expect(interests()).toEqual([expect.objectContaining({ utm_campaign: 'np_pinning_renewal' })]);
  // The sheets follow each other: the limit must be gone once the confirmation shows.
  expect(screen.queryByText(PROJECT_PINNING_LIMIT_REACHED)).toBeNull();
  expect(screen.getByText(REQUEST_SUBMITTED_SUCCESSFULLY)).toBeTruthy();
});
