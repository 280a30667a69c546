import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { getOperatingCities } from '@tavreno/common/domain/accounts/UserSelectors';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { sellerRootEpic } from '../../../epics';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../../slices';
import { setBrokerOwnerFilterData } from '../../brokerOwnerActions';
import { getOwnerSearchFilters } from '../../brokerOwnerSubscription';
import { ownerSearchScreens } from '../ownerSearchScreens';

jest.mock('@tavreno/common/platform/FBSdk', () => ({ FBSdk: { logEvent: jest.fn() } }));

const HOMES = 'BROKER_CITY_SELECT_SCREEN';
const FILTERS = 'BROKER_OWNER_FILTER_SCREEN';
const rows = { ...ownerSearchScreens, [HOMES]: { getComponent: () => () => null } };

/** The filters, over the page from which the search was opened. */
const open = async () => {
  const store = await startStore({ slices: sellerSlices, epics: sellerRootEpic, person: 'farah-siddiqui' });
  const [city] = getOperatingCities(store.getState()) ?? [];
  store.dispatch(
    setBrokerOwnerFilterData({
      selectedCity: city as object,
      service: { name: 'buy' },
      brokerOwnerListings: [],
    }),
  );
  const { navigation } = renderWith(store, <ScreenStack initialRoute={FILTERS} rows={rows} />);
  await settle();
  const press = async (part: Parameters<typeof fireEvent.press>[0]): Promise<void> => {
    fireEvent.press(part);
    // Homes are counted once the filters rest.
    await act(() => jest.advanceTimersByTimeAsync(400));
    await settle();
  };
  const pressId = (id: string) => press(screen.getByTestId(id));
  const pressText = (text: string) => press(screen.getByText(text));
  const search = () => getOwnerSearchFilters(store.getState());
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
  await pressId('viewOwnerHomes');
  expect(screen.getByText('Choose at least one locality')).toBeTruthy();
  await pressId('ownerSearchPlacesField');
  expect(getState().brokerOwnerSubscription.isBrokerSubscriptionActive).toBe(true);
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
  await pressId('viewOwnerHomes');
  expect(navigation.getCurrentRoute()?.name).toBe(FILTERS);
  await pressText('1 RK');
  await pressText('Plot');
  await pressText('Penthouse');
  await pressText('3 BHK');
  expect(search().apartment).toEqual([]);
  await pressId('viewOwnerHomes');
  expect(search()).toMatchObject({ apartment: [4], base: [{ label: 'Kondapur' }, { label: 'Gachibowli' }] });
  expect(navigation.getCurrentRoute()?.name).toBe(HOMES);
});

test('another service keeps the places and nothing else, another city takes the search along', async () => {
  const { pressId, pressText, pick, search, getState } = await open();
  const home = search().city_uuid;
  const cities = getOperatingCities(getState());
  await pressId('ownerSearchPlacesField');
  await pick('Kondapur');
  await pressText('Done');
  await pressText('2 BHK');
  await pressId('ownerSearchService_Rent');
  expect(search()).toMatchObject({ serviceName: 'rent', apartment: [], city_uuid: home });
  expect(search().base).toMatchObject([{ label: 'Kondapur' }]);

  await pressText('2 BHK');
  await pressId('ownerSearchPlacesField');
  await pick('Andheri');
  await pressText('Done');
  expect(screen.getByText('Mumbai')).toBeTruthy();
  expect(search().city_uuid).not.toBe(home);
  expect(search().base).toHaveLength(1);
  expect(search().apartment).toEqual([3]);
  expect(getOperatingCities(getState())).toEqual(cities);
});

test('from the homes one comes back to them once, and then leaves', async () => {
  const { navigation, pressId, pressText, pick, search } = await open();
  const goBack = async (): Promise<string | undefined> => {
    await act(async () => fireEvent.press(screen.getByLabelText('Back')));
    await settle();
    return navigation.getCurrentRoute()?.name;
  };
  await pressId('ownerSearchPlacesField');
  await pick('Kondapur');
  await pressText('Done');
  await pressId('viewOwnerHomes');
  const shown = search();
  act(() => navigation.navigate(FILTERS, { source: SELLER_CONSTANTS.SEARCH_ICON }, { pop: true }));
  await settle();
  // A city without localities is no search yet.
  await pressId('ownerSearchCityField');
  await pressText('Pune');
  await goBack();
  expect(search().base).toEqual([]);
  expect(await goBack()).toBe(HOMES);
  expect(search()).toEqual(shown);
  act(() => navigation.goBack());
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe(FILTERS);
  expect(await goBack()).toBe('before');
});
