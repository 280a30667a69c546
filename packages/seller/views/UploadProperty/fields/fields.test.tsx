/*
 * Renders the form's fields against a real store and checks what they show, store and dispatch.
 * The helper show prepares the state, records the dispatched actions and renders the field, and
 * the tests then press and type by testID. No epics are attached, so a fetch action is recorded
 * but starts no request, and a test supplies the answer itself by dispatching the save action. The
 * last two tests need no store and render their fields directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Action } from '@reduxjs/toolkit';
import type { ReactElement } from 'react';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { renderWith, settle } from 'test-kit';
import { saveOwnerSupplyConfigData } from '../../shared/configReducer';
import { PressableFloatingField } from '../../shared/PressableFloatingField';
import type { FoundPlace } from '../../shared/places/placesRoutes';
import { sellerSlices } from '../../slices';
import { PriceDetailsSelectors } from '../state/PriceDetailsSelectors';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import {
  ALL_ACTIONS,
  BasicDetailsActions,
  PropertyDetailsActions,
  setSelectedAmenities,
} from '../state/uploadPropertyActions';
import { getSelectedAmenities } from '../state/uploadPropertySelectors';
import { AmenitiesListScreen } from './amenities/AmenitiesListScreen';
import { DateField } from './inputs/DateField';
import { CostInput, MonthlyRentInput, SecurityDepositInput } from './price/amountInputs';
import { EstimatedCostBanner } from './price/EstimatedCostBanner';
import { SecurityDepositPicker } from './price/statusPickers';
import { BuildingProjectField } from './property/BuildingProjectField';
import { LocalityField } from './property/LocalityField';
import { PropertyTypePicker } from './property/PropertyTypePicker';

const press = (id: string): void => {
  fireEvent.press(screen.getByTestId(id));
};
const type = (id: string, text: string): void => {
  fireEvent.changeText(screen.getByTestId(id), text);
};

/**
 * Dispatched before each test's own actions, which is why the service in the building requests
 * below is rent.
 */
const RESIDENTIAL_RENT = [
  BasicDetailsActions.setPropertyCategory('residential'),
  BasicDetailsActions.setLookingTo('rent'),
];

/**
 * The order matters here: the preparing actions run before the spy is set, so they never appear in
 * told, and the spy is set before rendering, so actions sent by effects on mounting do appear.
 */
const show = async (shown: ReactElement, ...before: Action[]) => {
  const told: Action[] = [];
  const store = createBundleStore({ slices: sellerSlices, epics: [] });
  for (const action of [...RESIDENTIAL_RENT, ...before]) store.dispatch(action);
  // Keeps the real dispatch before it is replaced. Calling store.redux.dispatch inside the spy
  // would call the spy again without end.
  const dispatch = store.redux.dispatch;
  jest.spyOn(store.redux, 'dispatch').mockImplementation((action: Action) => {
    told.push(action);
    return dispatch(action);
  });
  const { opened } = renderWith(store, shown);
  await settle();
  // Takes the state at the moment of the call, so one read function serves before and after a
  // press. The comma in the type parameter keeps TSX from parsing it as a tag.
  const read = <Value,>(select: (state: ReturnType<typeof store.getState>) => Value): Value =>
    select(store.getState());
  // The dispatch handed out is the real one, so what a test sends itself stays out of told.
  return { opened, read, told, dispatch: (action: Action) => act(() => void dispatch(action)) };
};

test('a price takes digits only, a rent keeps what is typed, and an own deposit is asked for', async () => {
  const { read } = await show(
    <>
      <CostInput placeholder="Price" />
      <MonthlyRentInput placeholder="Rent" />
      <SecurityDepositPicker />
      <SecurityDepositInput placeholder="Deposit" />
    </>,
  );
  // Each text in the loop holds something besides digits and is dropped whole, not stripped: after
  // 2500a the field still shows 2500, and 25,000 doesn't become 25000.
  type('uploadCost', '2500');
  for (const pasted of ['25,000', '₹ 1 Cr', '😀', '2500a']) type('uploadCost', pasted);
  expect(screen.getByTestId('uploadCost').props.value).toBe('2500');
  // The rent field stores the comma as typed and reports it through the alert instead.
  type('uploadRent', '25,000');
  expect(read(PriceDetailsSelectors.getMonthlyRentInput)).toBe('25,000');
  expect(screen.getByRole('alert')).toHaveTextContent(/digits only/);

  // The option -1 is the one that brings up the field for a deposit of one's own, so the typing
  // below would find no field without this press.
  press('uploadDepositMonths_-1');
  type('uploadDeposit', '60000');
  // Choosing two months hides the field but leaves the typed 60000 in the store.
  press('uploadDepositMonths_2');
  expect(screen.queryByTestId('uploadDeposit')).toBeNull();
  expect(read(PriceDetailsSelectors.getSecurityDepositInput)).toBe('60000');
});

// A bound of -1 means unknown, and one unknown bound is enough to hide the whole banner.
test.each([
  ['', 15000, 18000, /₹15,000 - ₹18,000 a month/],
  ['when nothing is known', -1, -1, undefined],
  ['when one bound is missing', 15000, -1, undefined],
])('shows what others ask %s', async (_when, minPrice, maxPrice, text) => {
  const { dispatch, told } = await show(<EstimatedCostBanner />);
  expect(told).toEqual([ALL_ACTIONS.fetchEstimatedPrice()]);
  // Without an estimate in the store the loading stub shows. It goes once any estimate arrives,
  // even one that leaves nothing to show.
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  await dispatch(ALL_ACTIONS.saveEstimatedCostForProperty({ minPrice, maxPrice }));
  expect(screen.queryByLabelText('Loading')).toBeNull();
  if (text) expect(screen.getByTestId('uploadEstimate')).toHaveTextContent(text);
  else expect(screen.queryByTestId('uploadEstimate')).toBeNull();
});

// The type with id 50 counts as land, so the banner neither asks for an estimate nor shows the
// stub.
test('nobody asks what land costs', async () => {
  const { told } = await show(<EstimatedCostBanner />, PropertyDetailsActions.setPropertyTypePD({ id: 50 }));
  expect(told).toEqual([]);
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('kinds of property that share a number are told apart', async () => {
  // Both types have id 40 and differ in name and mapping id, so comparing ids alone would mark
  // both tiles at once.
  const types = [
    { id: 40, pt_name: 'Plot' },
    { id: 40, pt_name: 'Farm land', property_category_type_mapping_id: 7 },
  ];
  await show(<PropertyTypePicker />, ALL_ACTIONS.saveUploadPropertyTypesData({ residential: types }));
  // Returns every checked tile, so the expectations also fail if a second one stays marked.
  const chosen = () =>
    screen.getAllByRole('radio', { checked: true }).map(({ props }) => props.testID as string);
  press('uploadType_Farm land');
  expect(chosen()).toEqual(['uploadType_Farm land']);
  press('uploadType_Plot');
  expect(chosen()).toEqual(['uploadType_Plot']);
});

interface Search {
  onSelect: (place: FoundPlace, typed: string) => void;
  onUnMountScreen: (isChosen: boolean) => void;
}

test('a building that is known is asked for, a typed name is kept', async () => {
  const { opened, read, told } = await show(<BuildingProjectField getTitle={() => 'Building'} />);
  press('uploadBuilding');
  const { params } = opened[0] ?? {};
  // Reuses the callback from the first opening for all four choices, without pressing the field
  // again.
  const choose = (place: FoundPlace, typed: string) => act(() => (params as Search).onSelect(place, typed));
  await choose({ uuid: 'a', type: 'commercial' }, 'Tower');
  await choose({ uuid: 'b', type: 'building' }, 'House');
  await choose({ uuid: 'c', type: 'landmark' }, 'Park');
  // Matches any function, as the callback is created inside the field and can't be compared by
  // identity.
  const onEnd = expect.any(Function) as () => void;
  // The list is exact: a commercial place asks for a project, a building asks for building
  // details, and the landmark dispatches nothing at all.
  expect(told).toEqual([
    { type: 'FETCH_PROJECT_DETAILS', payload: { uuid: 'a', service: 'rent', buildingName: 'Tower', onEnd } },
    { type: 'FETCH_BUILDING_DETAILS', payload: { uuid: 'b', service: 'rent', buildingName: 'House', onEnd } },
  ]);
  // A place without a uuid has nothing to look up, so the typed text itself becomes the building
  // name.
  await choose({}, 'Grandma’s');
  expect(read(PropertyDetailsSelectors.getBuildingNamePD)).toBe('Grandma’s');
});

test('a locality brings its outline, unless the building says where it stands', async () => {
  const { dispatch, opened, read, told } = await show(<LocalityField title="Locality" />);
  // Presses the field anew each time and takes the last opened screen, so the callbacks come from
  // the field as it stands then and not from before the building was set.
  const search = (): Search => {
    press('uploadLocality');
    return opened.at(-1)?.params as Search;
  };
  // Choosing a locality sends other actions too, so only the outline requests are counted.
  const outlines = () => told.filter(({ type: name }) => name === ALL_ACTIONS.fetchPolygon.type);
  const baner = { uuid: 'baner', name: 'Baner' };
  await act(() => search().onSelect(baner, ''));
  expect(outlines()).toHaveLength(1);
  expect(read(PropertyDetailsSelectors.getLocalityNamePD)).toBe('Baner');

  // This building carries its own lon_lat, so choosing the same locality again must leave the
  // count of outline requests at one.
  const building = { uuid: 'a', name: 'Tower', lon_lat: [73.8, 18.5] as const };
  await dispatch(PropertyDetailsActions.setBuildingInfo({ building, building_name: 'Tower' }));
  await act(() => search().onSelect(baner, ''));
  expect(outlines()).toHaveLength(1);

  // Leaving the search with false, meaning nothing was chosen, clears the locality that was stored
  // before.
  await act(() => search().onUnMountScreen(false));
  expect(read(PropertyDetailsSelectors.getLocalityNamePD)).toBe('');
});

test('amenities are counted within their limits', async () => {
  const icon_url = 'https://example.test/bed.png';
  const flat = [{ amenity: 'bed', display_name: 'Bed', icon_url, type: 'Integer' }];
  const society = [{ amenity: 'lift', display_name: 'Lift', icon_url, type: 'Boolean' }];
  // The limits are two beds and one lift, and the lift is already selected.
  const { read } = await show(
    <AmenitiesListScreen />,
    ALL_ACTIONS.saveAmenitiesConfigData({ flat, society }),
    saveOwnerSupplyConfigData({ eligibleAmenitiesConfigV2: { bed: 2, lift: 1 } }),
    setSelectedAmenities({ lift: true }),
  );
  // With no beds counted the minus is disabled, so the press changes nothing.
  press('amenity_bed_-');
  expect(read(getSelectedAmenities)).toEqual({ lift: true });
  // Three presses against a limit of two: the third meets a disabled plus and the count stays at
  // 2. The press on the lift then removes its entry instead of storing false.
  for (let more = 0; more < 3; more += 1) press('amenity_bed_+');
  press('amenity_lift');
  expect(read(getSelectedAmenities)).toEqual({ bed: 2 });
  // The count goes from 2 to 1 to 0, and at zero the key itself disappears, so the result is an
  // empty object and not a bed of 0.
  press('amenity_bed_-');
  press('amenity_bed_-');
  expect(read(getSelectedAmenities)).toEqual({});
});

// Months count from zero in Date, so 2 is March. Day 5 and month 3 must both be padded, giving
// 05-03-2025. Pressing OK at once confirms the day the dialog opened on.
test('a picked day comes with all its digits', () => {
  const onDateChange = jest.fn();
  renderWith(
    undefined,
    <DateField onDateChange={onDateChange} selectedDate={new Date(2025, 2, 5)} testID="date" />,
  );
  press('date');
  fireEvent.press(screen.getByText('OK'));
  expect(onDateChange).toHaveBeenCalledWith('05-03-2025');
});

// Each press must add one entry only. If a press on a side view also reached the field around it,
// an extra value would appear in the list. The right view is given a function as its child and the
// left one an element, so both forms are covered.
test('what stands beside a value takes its own presses', () => {
  const pressed: string[] = [];
  const { LeftView, RightView } = PressableFloatingField;
  renderWith(
    undefined,
    <PressableFloatingField onPress={() => pressed.push('value')} placeholder="City">
      <RightView>{() => <PressArea onPress={() => pressed.push('right')} testID="right" />}</RightView>
      <LeftView>
        <PressArea onPress={() => pressed.push('left')} testID="left" />
      </LeftView>
    </PressableFloatingField>,
  );
  press('right');
  press('left');
  fireEvent.press(screen.getByLabelText('City'));
  expect(pressed).toEqual(['right', 'left', 'value']);
});
