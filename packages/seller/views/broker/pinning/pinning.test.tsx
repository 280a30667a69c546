/*
 * Tests pinning from the parsing of answers up to what the screens show and send. Most tests start
 * a real store with the seller's slices and the pinning epics through `open`, replace single
 * answers of the service, and then look at the screen, the requests sent or the state. Parsing and
 * counting are tested as plain functions. Work runs asynchronously, so a test has to settle before
 * it looks.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type StoreOptions } from 'test-kit';
import { BrokerPackagesSelectors } from '../../packages/broker/brokerPackages';
import { brokerPackageEpics } from '../../packages/broker/brokerPackageEpics';
import { NPPinningSelector } from '../../packages/broker/npPinningDetails';
import { fetchBrokerVisibilityData } from '../../packages/packageActions';
import { getNpPinningShares } from '../../shared/npPinningUsage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { BottomSheetManager } from '../../shared/sheets/BottomSheetManager';
import { sellerSlices } from '../../slices';
import { AddProjectPinningScreen } from './AddProjectPinningScreen';
import { BrokerVisibilitySlotDetails } from './BrokerVisibilitySlotDetails';
import { normalizeStatusCounts } from './normalizeStatusCounts';
import { parsePinningProject } from './parsePinningProject';
import {
  fetchRecommendedProjects,
  getNpPinningSlotDetails,
  setCurrentOpportunityId,
  setHasSelectedPreferredLocation,
  setNpPinningUsageCount,
  setSelectedProjectDetails,
} from './pinningActions';
import { npPinningEpic } from './pinningEpics';
import { PINNING_TEXTS } from './PINNING_TEXTS';

/**
 * Carries no homes: these are passed to the parser separately, so each test decides which there
 * are.
 */
const PROJECT = { id: 7, name: 'Palm Heights', unit_of_area: 'sq.ft.' };

/** A package of ten, of which some are in use. */
const open = async (used: number, instead?: StoreOptions<object>['instead']) => {
  // What is left follows from these two: a cap of 10 with 4 used leaves 6.
  const details = { startDate: Date.now(), endDate: Date.now(), totalCap: 10, totalSlots: used };
  const order = { opportunityId: 5, npPinningPackageProductDetails: [details] };
  const store = await startStore({
    slices: sellerSlices,
    epics: [...npPinningEpic, ...brokerPackageEpics],
    person: 'farah-siddiqui',
    // The test's own answer goes first, then the package above. If both are undefined, the request
    // falls through to the test kit.
    instead: (request) =>
      instead?.(request) ??
      (request.url.includes('pinnings?status=active')
        ? { body: { data: { opportunityDetails: [order] } } }
        : undefined),
  });
  // The package must be loaded and made the current one before a screen is drawn, since the
  // screens read both from the store.
  await store.send(fetchBrokerVisibilityData(), setCurrentOpportunityId(5));
  // The sheet manager is wrapped around the screen because some answers to a press appear in a
  // bottom sheet.
  const draw = (Shown: () => React.ReactNode) =>
    renderWith(
      store,
      <BottomSheetManager>
        <Shown />
      </BottomSheetManager>,
    );
  return { ...store, draw };
};

/**
 * Waits after the press, so that requests and renders it sets off are done before the next step.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

// Walks through the refusals first, no home and then no price, and checks that neither has sent
// anything before it fills in a valid form.
test('a typed price is sent as a number, once, with the rate that follows from it', async () => {
  const { dispatch, draw, sent, getState } = await open(4);
  dispatch(
    setSelectedProjectDetails(
      parsePinningProject(PROJECT, [{ id: 71, area: 1200, price: 900_000, apartment_type_name: '2 BHK' }]),
    ),
  );
  draw(AddProjectPinningScreen);
  // A function, because `sent` keeps growing and has to be filtered anew at each look.
  const posted = () => sent.filter(({ method }) => method === 'POST');

  await press('pinProject');
  expect(screen.getByText('Select at least one kind of home')).toBeTruthy();
  await press('selectAllUnits');
  // Selecting the homes fills in the known price, so it has to be emptied to get the message about
  // it.
  fireEvent.changeText(screen.getByTestId('unitPrice'), '');
  await press('pinProject');
  expect(screen.getByText('Enter the price')).toBeTruthy();
  expect(posted()).toHaveLength(0);

  // Commas in Indian grouping are dropped: 12,00,000 is 1,200,000, and divided by an area of 1200
  // it gives a rate of 1,000.
  fireEvent.changeText(screen.getByTestId('unitPrice'), '12,00,000');
  expect(screen.getByTestId('unitRate').props.value).toBe('1,000');
  // Two pinnings of 30 days each, hence the 60 promoted days below.
  await press('tag_2');
  // Pressed twice without settling in between, as a quick double tap would be; one POST must come
  // out of it.
  fireEvent.press(screen.getByTestId('pinProject'));
  fireEvent.press(screen.getByTestId('pinProject'));
  await settle();
  // Midnight local time, divided by 1000 because the service takes seconds.
  const today = new Date().setHours(0, 0, 0, 0) / 1000;
  expect(posted().map(({ body = '' }) => JSON.parse(body) as object)).toEqual([
    expect.objectContaining({
      configDetails: [{ apartmentType: '2 BHK', areaSize: 1200, price: 1_200_000, flatConfigurationId: 71 }],
      startDate: today,
      promotedDays: 60,
      pocType: 'primary',
      profileUuid: getState().common.user.data.profile_uuid,
      opportunityId: 5,
    }),
  ]);
  // The services know no such project, and say so.
  expect(screen.getByText('We don’t know this project')).toBeTruthy();
});

// The request succeeds but its body confirms nothing. The broker must not be told that the pinning
// worked, and the usage has to be fetched again, since it may have changed all the same.
test('an answer that doesn’t say so is no pinning, and what is left is counted again', async () => {
  const { dispatch, draw, sent } = await open(4, ({ method }) =>
    method === 'POST' ? { body: { data: null } } : undefined,
  );
  // With no homes to choose from, the form can be sent without a selection.
  dispatch(setSelectedProjectDetails(parsePinningProject(PROJECT, [])));
  draw(AddProjectPinningScreen);
  await press('pinProject');
  expect(screen.getByText(PINNING_TEXTS.PINNING_UNCLEAR)).toBeTruthy();
  // Only what follows the POST counts, because `open` has already asked for the same address once.
  const after = sent.slice(sent.findIndex(({ method }) => method === 'POST') + 1);
  expect(after.some(({ url }) => url.includes('pinnings?status=active'))).toBe(true);
});

// With 9 of 10 used, one pinning is left. It covers the first tag, while the second and third need
// more than there is and are disabled.
test('the last pinning is good for 30 days', async () => {
  const { dispatch, draw } = await open(9);
  dispatch(setSelectedProjectDetails(parsePinningProject(PROJECT, [])));
  draw(AddProjectPinningScreen);
  const isDisabled = (id: string) => screen.getByTestId(id).props.accessibilityState as object;
  expect([1, 2, 3].map((value) => isDisabled(`tag_${value}`))).toMatchObject([
    { disabled: false },
    { disabled: true },
    { disabled: true },
  ]);
  // A project without homes doesn't offer to select them all.
  expect(screen.queryByTestId('selectAllUnits')).toBeNull();
});

test('without a pinning left, the broker can ask for more', async () => {
  // All 10 are used, so pressing the button has to show the limit and open nothing.
  const { draw } = await open(10);
  const { opened } = draw(BrokerVisibilitySlotDetails);
  await settle();
  await press('addPinning');
  expect(screen.getByText(SELLER_CONSTANTS.PROJECT_PINNING_LIMIT_REACHED)).toBeTruthy();
  expect(opened).toEqual([]);
});

test('the latest pinning says where to look, unless the broker has said it', async () => {
  // Both a city and a locality, of which the assertions below look at the locality.
  const latest = { boundingBoxName: 'Pune', boundingBoxUUID: 'p', localityName: 'Baner', localityUUID: 'b' };
  const { send, getState, sent } = await open(4, ({ url }) =>
    url.includes('/pinnings?page') ? { body: { data: { np_pinning_activations: [latest] } } } : undefined,
  );
  // The intent matters twice: it leaves the order out of the address, and it lets the answer set
  // the place.
  const ask = getNpPinningSlotDetails({ opportunityId: 5, intent: SELLER_CONSTANTS.NP_LATEST_PINNING });
  await send(ask);
  // Anchored at the end, so an added status or order would fail the test.
  expect(sent.at(-1)?.url).toMatch(/\?page=1&size=10&opportunity_id=5&include_expired=true$/);
  expect(NPPinningSelector.getPinningSelectedLocality(getState())).toEqual({ name: 'Baner', uuid: 'b' });
  // Sets the choice back and then marks it as the broker's own. The same answer comes again, but
  // this time it must leave the locality unset.
  await send(setHasSelectedPreferredLocation(false), setHasSelectedPreferredLocation(true), ask);
  expect(NPPinningSelector.getPinningSelectedLocality(getState())).toBeUndefined();
  expect(BrokerPackagesSelectors.getCurrentOpportunityId(getState())).toBe(5);
});

// The homes are held back by an open promise while the project itself arrives at once. After 15
// seconds the project has to be in the store with an empty list of homes.
test('a project whose homes don’t come is offered without them', async () => {
  // Replaced as soon as the promise is created, because its executor runs at once; the first value
  // just satisfies the type.
  let answer = (_late: object): void => undefined;
  const homes = new Promise<object>((resolve) => {
    answer = resolve;
  });
  const { dispatch, getState } = await open(4, ({ url }) => {
    if (url.includes('/configs')) return homes;
    return url.includes('/recommended') ? { body: { data: [PROJECT] } } : undefined;
  });
  dispatch(fetchRecommendedProjects({ polygonUuid: 'p' }));
  // Moves the fake clock forward and lets promises run in between, so the test doesn't really
  // wait.
  await jest.advanceTimersByTimeAsync(15_000);
  expect(NPPinningSelector.getPinningRecommendedProjects(getState())).toMatchObject([
    { propertyName: 'Palm Heights', inventoryConfigIdsMap: [] },
  ]);
  // Released at the end so that no request is left hanging after the test.
  answer({});
  await settle();
});

test('a project keeps each kind of home once, and none without an area', () => {
  // The second 7 is a duplicate, 8 has no area and 10 has an area of zero, so 7 and 9 remain.
  const { inventoryConfigIdsMap, inventoryConfigs } = parsePinningProject(PROJECT, [
    { id: 7, area: 1200, price: 1_000_000 },
    { id: 7, area: 900, price: 1 },
    { id: 8, price: 5 },
    { id: 10, area: 0, price: 5 },
    { id: 9, area: 1000, price: 1 },
  ]);
  expect(inventoryConfigIdsMap).toEqual(['7', '9']);
  // 1,000,000 / 1200 is rounded to 833.33, while 1 / 1000 stays 0.001 and isn't rounded down to
  // nothing.
  expect(Object.values(inventoryConfigs).map(({ perUnitRate }) => perUnitRate)).toEqual([833.33, 0.001]);
});

// `ACTIVE` and `expired` both find their status. The service's own total of 99 and the unknown
// `Odd` are ignored, so the sum is 3 + 2 = 5, and a status that wasn't sent counts 0.
test('statuses are counted however they are written', () => {
  expect(normalizeStatusCounts({ ACTIVE: 3, expired: 2, All: 99, Odd: 4 })).toMatchObject({
    All: 5,
    Active: 3,
    Expired: 2,
    Upcoming: 0,
  });
});

// One slot of 8 is 12.5 percent, rounded to 13. A cap of 0 gives 0 percent without dividing by
// zero, and says that no slot is active. An empty answer also gives 0, but doesn't claim that,
// because nothing is known yet.
test.each([
  [{ npPinningCap: 8, totalNpPinningSlots: 1 }, 13, false],
  [{ npPinningCap: 0, totalNpPinningSlots: 0 }, 0, true],
  [{}, 0, false],
])('of %j, %i percent are in use', async (usage, utilizationRatio, noNpSlotActive) => {
  const { dispatch, getState } = await open(0);
  dispatch(setNpPinningUsageCount(usage));
  expect(getNpPinningShares(getState())).toMatchObject({ utilizationRatio, noNpSlotActive });
});
