/*
 * Checks the pin on the map, the test for a rough place, and the banner with the number of
 * seekers. The first two run on a real store with the seller slices and the upload epics, with a
 * locality set beforehand by `start`. The pin test drives the screen through map events and
 * presses, then reads both the state and the current route.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { MapRegion } from '@tavreno/common/platform/mapTypes';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerSlices } from '../../slices';
import { ALL_ACTIONS, PropertyDetailsActions as Details } from '../state/uploadPropertyActions';
import {
  getIsPinMoved,
  getLocationVisibilityScale,
  getSelectedLandmark,
} from '../state/uploadPropertySelectors';
import { uploadPropertyEpics } from '../uploadPropertyEpics';
import { isPlaceRough } from './isPlaceRough';
import { LocalityBuyerCountBanner } from './LocalityBuyerCountBanner';
import { MapPinScreen } from './MapPinScreen';

const BANER = { uuid: 'baner', name: 'Baner' };
/**
 * Longitude comes first, here and in `outline`, as in `lon_lat`.
 */
const CENTRE = [73.7868, 18.559] as const;
/**
 * A square from 73.77 to 73.81 east and from 18.54 to 18.58 north.
 */
const outline = [
  [73.77, 18.54],
  [73.77, 18.58],
  [73.81, 18.58],
  [73.81, 18.54],
];

/**
 * The locality has a uuid, so it counts as a known one in `isPlaceRough`.
 */
const start = async () => {
  const store = await startStore({ slices: sellerSlices, epics: uploadPropertyEpics });
  await store.send(Details.setLocalityInfo({ locality: BANER }));
  return store;
};

test('a pin is kept within its locality only, with what lies there', async () => {
  const store = await start();
  const { getState, send } = store;
  await send(ALL_ACTIONS.savePolygon({ polygon: [{ coordinates: outline }], center: CENTRE }));
  const { navigation } = renderWith(store, MapPinScreen);
  await settle();
  // Only the latitude varies. The longitude, 73.79, lies within the outline, so the latitude alone
  // decides whether the pin is inside.
  const moveTo = (latitude: number): void => {
    const region: MapRegion = { latitude, longitude: 73.79, latitudeDelta: 0.02, longitudeDelta: 0.02 };
    fireEvent(screen.getByTestId('map'), 'regionRest', { nativeEvent: region });
  };
  // The timers are fake, so the time has to be moved on by hand before the answer and the
  // navigation can settle.
  const save = async (): Promise<void> => {
    fireEvent.press(screen.getByTestId('savePin'));
    await act(() => jest.advanceTimersByTimeAsync(1500));
    await settle();
  };
  // 19 is north of the outline's edge at 18.58: nothing is stored, and the screen stays open.
  moveTo(19);
  await save();
  expect(getSelectedLandmark(getState())).toEqual({});
  expect(navigation.getCurrentRoute()?.name).toBe('shown');

  // 18.56 lies between 18.54 and 18.58, so this point is kept, and the screen gives way to the one
  // before it.
  moveTo(18.56);
  fireEvent.press(screen.getByTestId('mapRough'));
  await save();
  expect(getSelectedLandmark(getState())).toMatchObject({ latitude: 18.56, isError: false });
  expect([getLocationVisibilityScale(getState()), getIsPinMoved(getState())]).toEqual([1, true]);
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});

test('a property is asked for its place when only the locality is known', async () => {
  const { getState, send } = await start();
  expect(isPlaceRough(getState())).toBe(true);
  // A landmark with a name and a point is enough to make the place no longer rough.
  await send(ALL_ACTIONS.saveSelectedLandmark({ name: 'Metro', latitude: 18.5, longitude: 73.8 }));
  expect(isPlaceRough(getState())).toBe(false);
  // Nobody could say where a landmark of an unknown place is.
  await send(Details.setLocalityInfo({ locality: { name: 'My village' } }));
  expect(isPlaceRough(getState())).toBe(false);
});

// Zero seekers still get a banner; only an unknown count, `null`, hides it.
test.each([
  [0, 'buy', '0 buyers'],
  [120, 'rent', '120 tenants'],
  [null, 'rent', undefined],
])('of %p seekers to %s the banner says %s', (count, service, text) => {
  renderWith(undefined, <LocalityBuyerCountBanner count={count} service={service} />);
  // The space after the text in the pattern makes sure that more words follow the count and its
  // noun.
  if (text) expect(screen.getByTestId('localityBuyerCount')).toHaveTextContent(new RegExp(`^${text} `));
  else expect(screen.queryByTestId('localityBuyerCount')).toBeNull();
});
