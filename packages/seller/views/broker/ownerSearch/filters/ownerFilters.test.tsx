/*
 * Walks through the owner search as a broker would, with the filters, the pickers and the page of
 * homes running over the app's own slices and epics. The helper open prepares the store and the
 * screens and returns functions that press, type and wait. The tests then look at the texts shown,
 * the stored search and the current route. Time is moved by hand, so nothing delayed happens
 * unless a helper advances the timers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { getOperatingCities } from '@tavreno/common/domain/accounts/UserSelectors';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import type { JoinedRoutes, ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { placeEpics } from '../../../accounts/placeEpics';
import { sellerSlices } from '../../../slices';
import { setBrokerOwnerFilterData } from '../../brokerOwnerActions';
import { brokerOwnerEpics } from '../../brokerOwnerEpics';
import { getOwnerSearchFilters } from '../../brokerOwnerSubscription';
import type { OwnerSearchRoutes } from '../ownerSearchRoutes';
import { ownerSearchScreens } from '../ownerSearchScreens';

const HOMES = 'BROKER_CITY_SELECT_SCREEN';
const FILTERS = 'BROKER_OWNER_FILTER_SCREEN';
const rows: ScreenRows<JoinedRoutes<OwnerSearchRoutes>> = ownerSearchScreens;

type Options = Parameters<typeof startStore<typeof sellerSlices>>[0];

/** The filters, over the page from which the search was opened. */
const open = async (instead?: Options['instead']) => {
  const epics = [...placeEpics, ...brokerOwnerEpics];
  const store = await startStore({ slices: sellerSlices, epics, person: 'farah-siddiqui', instead });
  // The first city in which the broker works becomes the selected one. It is stored before
  // rendering, so the screen starts with a city but no localities.
  const [city] = getOperatingCities(store.getState()) ?? [];
  store.dispatch(
    setBrokerOwnerFilterData({
      selectedCity: city as CityRecord,
      service: { name: 'buy' },
      brokerOwnerListings: [],
    }),
  );
  const { navigation } = renderWith(store, <ScreenStack initialRoute={FILTERS} rows={rows} />);
  await settle();
  // Waits after the press, so that a test can check the outcome in its very next line.
  const press = async (part: Parameters<typeof fireEvent.press>[0]): Promise<void> => {
    fireEvent.press(part);
    // Homes are counted once the filters rest.
    await act(() => jest.advanceTimersByTimeAsync(400));
    await settle();
  };
  const pressId = (id: string) => press(screen.getByTestId(id));
  const pressText = (text: string) => press(screen.getByText(text));
  const search = () => getOwnerSearchFilters(store.getState());
  // Types the name, waits for the suggestions and takes the first one. If there are none, the
  // press has no target and the test fails here.
  const pick = async (name: string): Promise<void> => {
    fireEvent.changeText(screen.getByTestId('placeSearch'), name);
    await act(() => jest.advanceTimersByTimeAsync(400));
    await settle();
    await press(screen.getAllByTestId(/^place-/)[0] as never);
  };
  return { ...store, navigation, press, pressId, pressText, pick, search };
};

test('a broker picks localities, narrows down, and sees how many homes are left before they open them', async () => {
  const { navigation, pressId, pressText, pick, search, getState } = await open();
  // No locality is chosen yet, so this press must not leave the screen but make the error appear.
  await pressId('viewOwnerHomes');
  expect(screen.getByText('Choose at least one locality')).toBeTruthy();
  await pressId('ownerSearchPlacesField');
  expect(getState().brokerOwnerSubscription.isBrokerSubscriptionActive).toBe(true);
  // The picker stays open between picks, and the second locality joins the first instead of
  // replacing it.
  await pick('Kondapur');
  await pick('Gachibowli');
  await pressText('Done');
  expect(screen.getByText('Kondapur, Gachibowli')).toBeTruthy();
  expect(screen.queryByText('Choose at least one locality')).toBeNull();
  expect(screen.getByText(/^View \d+ Properties$/)).toBeTruthy();

  // Nobody offers such a plot.
  await pressText('Plot');
  await pressText('Penthouse');
  await pressText('1 RK');
  expect(screen.getByText('No Properties Available')).toBeTruthy();
  // The count is 0 now, so the button may only show a toast.
  await pressId('viewOwnerHomes');
  expect(navigation.getCurrentRoute()?.name).toBe(FILTERS);
  // Pressing the same three again takes them off, which leaves 3 BHK as the only choice.
  await pressText('1 RK');
  await pressText('Plot');
  await pressText('Penthouse');
  await pressText('3 BHK');
  // The choice is on the screen but only in the working copy. The stored search gets it when the
  // homes are opened, as the next check shows.
  expect(search().apartment).toEqual([]);
  await pressId('viewOwnerHomes');
  // 3 BHK is stored as 4, just as 2 BHK is stored as 3 in the test about services.
  expect([search().apartment, search().base?.length]).toEqual([[4], 2]);
  expect(navigation.getCurrentRoute()?.name).toBe(HOMES);
});

test('homes that couldn’t be counted can be looked at all the same', async () => {
  // Only the count fails; undefined leaves the other requests to their usual answers.
  const { navigation, pressId, pressText, pick } = await open(({ url }) =>
    url.includes('search-count') ? { status: 500, body: {} } : undefined,
  );
  await pressId('ownerSearchPlacesField');
  await pick('Kondapur');
  await pressText('Done');
  // The title has no number, because there is no count. As that isn't the same as 0, the button
  // still opens the homes.
  expect(screen.getByText('View Properties')).toBeTruthy();
  await pressId('viewOwnerHomes');
  expect(navigation.getCurrentRoute()?.name).toBe(HOMES);
});

test('another service keeps the places and nothing else, another city takes the search along', async () => {
  const { pressId, pressText, pick, search, getState } = await open();
  const home = search().city_uuid;
  const cities = getOperatingCities(getState());
  await pressId('ownerSearchPlacesField');
  await pick('Kondapur');
  await pressText('Done');
  // Chosen for buying, this has to be gone after the switch to renting, while Kondapur stays.
  await pressText('2 BHK');
  await pressId('ownerSearchService_Rent');
  expect(search()).toMatchObject({ serviceName: 'rent', apartment: [], city_uuid: home });
  expect(screen.getByText('Kondapur')).toBeTruthy();

  // This choice isn't stored yet when the localities open. It survives only because choosePlaces
  // stores the working copy first.
  await pressText('2 BHK');
  await pressId('ownerSearchPlacesField');
  // This place lies in another city, so the search moves to Mumbai and gives up Kondapur. That is
  // why a single locality is left below, while the 2 BHK chosen for renting remains.
  await pick('Andheri');
  await pressText('Done');
  expect(screen.getByText('Mumbai')).toBeTruthy();
  expect(search().city_uuid).not.toBe(home);
  expect(search().base).toHaveLength(1);
  expect(search().apartment).toEqual([3]);
  // The searched city is separate from the cities in which the broker works, which must come out
  // unchanged.
  expect(getOperatingCities(getState())).toEqual(cities);
});

test('from the homes one comes back to them once, and then leaves', async () => {
  const { navigation, press, pressId, pressText, pick } = await open();
  const goBack = async (): Promise<string | undefined> => {
    // Of the pages that lie on each other, the last is in front.
    await press(screen.getAllByLabelText('Back').at(-1) as never);
    await act(() => jest.advanceTimersByTimeAsync(500));
    return navigation.getCurrentRoute()?.name;
  };
  await pressId('ownerSearchPlacesField');
  await pick('Kondapur');
  await pressText('Done');
  await pressId('viewOwnerHomes');
  await pressId('ownerSearchIcon');
  expect(navigation.getCurrentRoute()?.name).toBe(FILTERS);
  // The calls run one after another. The first Back goes through showHomes, which clears the
  // source; the second returns from the homes to the filters; the third, with no source left,
  // leaves for the page below. If the source stayed, the last two would go round in a circle.
  expect([await goBack(), await goBack(), await goBack()]).toEqual([HOMES, FILTERS, 'before']);
});
