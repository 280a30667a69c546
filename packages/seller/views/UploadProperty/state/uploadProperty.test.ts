/*
 * Runs the seller slices in a real store and looks at them through the selectors that the pages
 * use. Each test sends actions in the order in which an owner would tap, then reads the score, the
 * errors, the payload or the step to come back to. Most of them begin with a rented flat whose
 * first two steps are filled in. What they guard is mainly what one answer does to others: which
 * later ones it empties, and which it has to leave alone.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { sellerSlices } from '../../slices';
import { getStableFinalPayload } from '../payload/getStableFinalPayload';
import { BasicDetailsSelectors } from './BasicDetailsSelectors';
import { checkUploadStep } from './checkUploadStep';
import { PriceDetailsSelectors } from './PriceDetailsSelectors';
import { PropertyDetailsSelectors } from './PropertyDetailsSelectors';
import { getResumeState } from './resume';
import {
  ALL_ACTIONS,
  BasicDetailsActions as Basic,
  PriceDetailsActions as Price,
  PropertyDetailsActions as Details,
  saveSearchCityInfo,
} from './uploadPropertyActions';
import { getSelectedLandmark, getTotalScore } from './uploadPropertySelectors';

const PUNE = { uuid: 'pune', name: 'Pune' };
/**
 * The key is the number that setBHK sends as its id in startWithFlat.
 */
const bhks = [{ key: 3, label: '2 BHK', validationKey: 'two' }];

/**
 * Without epics the actions only pass through the reducers, so a test has to send by itself what a
 * request would have brought.
 */
const start = () => {
  const store = createBundleStore({ slices: sellerSlices, epics: [] });
  const send = (...actions: { type: string }[]): void => actions.forEach((action) => store.dispatch(action));
  // Takes the state anew at each call, so that a read after a send sees its outcome.
  const read = <Value>(select: (state: ReturnType<typeof store.getState>) => Value) =>
    select(store.getState());
  return { ...store, send, read };
};

/**
 * The basic answers go first, because a change of service empties the later steps. The building is
 * only a typed name without a uuid, and the price is left open.
 */
const startWithFlat = () => {
  const store = start();
  store.send(
    ALL_ACTIONS.setBuildUpAreaData({ bhksValidationConfig: {}, bhks }),
    Basic.setPropertyCategory('residential'),
    Basic.setLookingTo('rent'),
    Basic.setSearchedCity(PUNE),
    Details.setPropertyTypePD({ id: 1 }),
    Details.setBuildingInfo({ building: {}, building_name: 'My Nest' }),
    Details.setLocalityInfo({ locality: { uuid: 'baner', name: 'Baner' } }),
    Details.setBHK({ id: 3 }),
    Details.setBuiltUpAreaPD('900'),
    Details.setFurnishedType(2),
  );
  return store;
};

test('a form is a hundred per cent once all is told, and another service empties the later steps', () => {
  const { send, read } = startWithFlat();
  // The first two steps together; the price brings the other 30.
  expect(read(getTotalScore)).toBe(70);
  send(
    Price.setMonthlyRentInput('25000'),
    Price.setSecurityDepositSelect(2),
    Price.setAvailableFromPD('2027-01-31'),
  );
  expect(read(getTotalScore)).toBe(100);
  // With no step left to validate, getLastScreenName falls back to the price.
  expect(read(getResumeState)).toMatchObject({ leftOffScreen: true, lastScreenName: 'PRICE_DETAILS' });

  // The same service and the same city, though in a new object, are no change and must not empty
  // anything. The latitude is merged in because its uuid is that of the chosen city.
  send(
    Basic.setLookingTo('rent'),
    Basic.setSearchedCity({ ...PUNE }),
    saveSearchCityInfo({ ...PUNE, latitude: 18 }),
  );
  expect(read(getTotalScore)).toBe(100);
  expect(read(BasicDetailsSelectors.getSearchCityBD)).toMatchObject({ latitude: 18 });

  send(Basic.setLookingTo('buy'));
  // 20 points stay for the first step; the 50 of the details and the 30 of the price are gone.
  expect(read(getTotalScore)).toBe(20);
  expect(read(PropertyDetailsSelectors.getLocalityNamePD)).toBe('');
  expect(read(getResumeState).lastScreenName).toBe('PROPERTY_DETAILS');
});

test('what an office can’t be goes with its category, and is asked for when one goes on', () => {
  const { dispatch, send, read } = start();
  send(
    Basic.setPropertyCategory('residential'),
    Basic.setLookingTo('pg'),
    Basic.setPropertyCategory('commercial'),
  );
  // The service is emptied without an error, since nobody has tried to go on yet. Only the check
  // of the whole step marks it as missing.
  expect(read(BasicDetailsSelectors.getLookingToBD)).toBe('');
  expect(read(BasicDetailsSelectors.getLookingToErrorBD)).toBe('');
  expect(dispatch(checkUploadStep('BASIC_DETAILS'))).toBe(false);
  expect(read(BasicDetailsSelectors.getLookingToErrorBD)).not.toBe('');
});

test('one tap is nothing to come back to, and an office goes on from the first step', () => {
  const { send, read } = start();
  send(Basic.setPropertyCategory('commercial'));
  // A category alone may score, but without a city the first step isn't right, so there is nothing
  // to resume.
  expect(read(getResumeState)).toMatchObject({ leftOffScreen: false, lastScreenName: 'BASIC_DETAILS' });
  send(Basic.setLookingTo('rent'), Basic.setSearchedCity(PUNE), Basic.setCommPropertyCategory(40));
  // Now the first step is right, yet a commercial property goes on in the web form, and the way
  // there begins on the first step.
  expect(read(getResumeState)).toMatchObject({ leftOffScreen: true, lastScreenName: 'BASIC_DETAILS' });
});

test('a deposit is right or wrong by the rent, also when the rent changes', () => {
  const { send, read } = startWithFlat();
  const error = () => read(PriceDetailsSelectors.getPriceDetailSecurityDepositInputError);
  // No deposit has been typed yet, so none is marked as wrong, although depositError has a text
  // for an empty one.
  send(Price.setSecurityDepositSelect(-1), Price.setMonthlyRentInput('10000'));
  expect(error()).toBe('');
  // At a rent of 10000 a deposit may lie between 3333, a third rounded down, and 150000, which is
  // 15 months.
  send(Price.setSecurityDepositInput('60000'));
  expect(error()).toBe('');
  // The deposit of 60000 is untouched, but at a rent of 2000 the most is 30000, so its error has
  // to appear by the change of rent alone.
  send(Price.setMonthlyRentInput('2000'));
  expect(error()).not.toBe('');
  // The comma makes plainNumber answer NaN, which is in no range.
  send(Price.setMonthlyRentInput('25,000'));
  expect(read(PriceDetailsSelectors.getPriceDetailMonthlyRentInputError)).not.toBe('');
});

test('the locality goes with the building that it came with', () => {
  const { send, read } = startWithFlat();
  const locality = { uuid: 'aundh', name: 'Aundh' };
  // The boundingBox of the building equals the uuid of the locality: that is how
  // isLocalityOfBuilding knows that they belong together.
  send(
    Details.setBuildingInfo({ building: { uuid: 'b1', boundingBox: 'aundh' }, building_name: 'Sai' }),
    Details.setLocalityInfo({ locality }),
  );
  expect(read(PropertyDetailsSelectors.isLocalityInputDisabled)).toBe(true);
  // Without a uuid a building counts as new each time, so the locality of the old one is dropped
  // and can be typed again.
  send(Details.setBuildingInfo({ building: {}, building_name: 'My Nest' }));
  expect(read(PropertyDetailsSelectors.getLocality)).toBeUndefined();
  expect(read(PropertyDetailsSelectors.isLocalityInputDisabled)).toBe(false);
});

test('a known building stands elsewhere than the pin that was set before', () => {
  const { send, read } = startWithFlat();
  // The mark goes because the new building has a lon_lat; one without it would leave the landmark
  // in place.
  send(
    ALL_ACTIONS.saveSelectedLandmark({ name: 'City Park', latitude: 18.5, longitude: 73.8 }),
    Details.setBuildingInfo({ building: { uuid: 'b1', lon_lat: [73, 18] }, building_name: 'Sai' }),
  );
  expect(read(getSelectedLandmark)).toEqual({});
});

test('a plot has no balcony', () => {
  const { send, read } = startWithFlat();
  const balconies = () => read(getStableFinalPayload).flat_details;
  send(Details.setProjectConfig({ id: '3_2_900', balcony: 2 }));
  expect(balconies()).toMatchObject({ total_balcony_count: 2 });
  send(Details.setPropertyTypePD({ id: 37 }));
  // The key itself has to be missing from the payload, not just its number.
  expect(balconies()).not.toHaveProperty('total_balcony_count');
});

test('the size of a project’s plot goes with the project, and what somebody typed stays', () => {
  const { send, read } = startWithFlat();
  const area = () => read(PropertyDetailsSelectors.getPlotAreaPD);
  const move = (uuid: string) => send(Details.setBuildingInfo({ building: { uuid }, building_name: uuid }));
  send(Details.setPropertyTypePD({ id: 37 }), Details.setPlotAreaPD('2400'));
  // No plot of a project is selected yet, so withBuilding leaves the typed 2400 alone.
  move('p1');
  expect(area()).toBe('2400');
  const plot = { id: 'plot_1200', recommended_area: 1200 };
  // The chosen plot overwrites the typed area with its recommended_area. From here on the size
  // belongs to the project, and the move to p2 empties it.
  send(ALL_ACTIONS.setPlotConfig({ data: [plot], projectData: {}, selectedItem: plot }));
  expect(area()).toBe('1200');
  move('p2');
  expect(area()).toBe('');
});

test('a key press leaves all lists of options as they are', () => {
  const { send, read } = startWithFlat();
  const lists = (): unknown[] => [
    read(PropertyDetailsSelectors.getBhksPD),
    read(PropertyDetailsSelectors.getProjectConfigForSelectedBuilding),
    read(PropertyDetailsSelectors.getPropertyTypeForSelectedServicePD),
  ];
  const before = lists();
  send(Details.setBuiltUpAreaPD('9001'));
  // Compares by identity, not by content: a selector that builds an equal list at each read would
  // fail here, and would make the pages draw their options again at each key press.
  expect(lists().map((list, place) => list === before[place])).toEqual([true, true, true]);
});
