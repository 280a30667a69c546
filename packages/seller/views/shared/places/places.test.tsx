import { act, fireEvent, screen } from '@testing-library/react-native';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { answerRequests, renderWith, settle, startStore } from 'test-kit';
import { sellerRootEpic } from '../../epics';
import { sellerSlices } from '../../slices';
import { LocalitySelectionScreen } from './LocalitySelectionScreen';
import { localitiesIn } from './searchLocalities';

jest.mock('@tavreno/common/platform/FBSdk', () => ({ FBSdk: { logEvent: jest.fn() } }));

const PUNE = 'pune';
const place = (name: string, more = {}) => ({
  uuid: name,
  name,
  full_name: `${name}, Pune, India, 411045`,
  type: 'locality',
  bounding_box_uuids: [PUNE],
  ...more,
});

test('only localities of the city are offered, without their country', () => {
  const answer = [
    place('Baner'),
    place('India Gate', { full_name: 'Rajpath, India Gate, Delhi' }),
    place('Andheri', { bounding_box_uuids: ['mumbai'] }),
    place('Pune', { type: 'city' }),
    null,
  ];
  expect(localitiesIn(answer, PUNE).map(({ full_name }) => full_name)).toEqual([
    'Baner, Pune',
    'Rajpath, India Gate, Delhi',
  ]);
  // That isn’t to say that there is no such place.
  expect(() => localitiesIn({ message: 'no' }, PUNE)).toThrow('no list');
});

const open = async (isCustomLocation: boolean) => {
  jest.useFakeTimers({ doNotFake: ['performance'] });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const store = await startStore({ slices: sellerSlices, epics: sellerRootEpic });
  const calls = { onSelect: jest.fn(), onUnMountScreen: jest.fn() };
  const params = { apiParams: { polygon_uuid: PUNE }, placeholder: 'Locality', isCustomLocation, ...calls };
  const { unmount, navigation } = renderWith(store, <LocalitySelectionScreen route={{ params }} />);
  const type = async (text: string): Promise<void> => {
    fireEvent.changeText(screen.getByTestId('placeSearch'), text);
    await act(() => jest.advanceTimersByTimeAsync(400));
    await settle();
  };
  return { ...calls, type, unmount, navigation, store };
};

test('what is typed on replaces what was found, and two presses choose once', async () => {
  const { onSelect, onUnMountScreen, type, navigation } = await open(false);
  answerRequests(({ url }) => ({ body: url.includes('input=wa') ? [place('Wakad')] : [place('Baner')] }));
  await type('ban');
  await type('wa');
  expect(screen.queryByText(/Baner/)).toBeNull();
  const row = screen.getByTestId('place-Wakad');
  act(() => {
    fireEvent.press(row);
    fireEvent.press(row);
  });
  expect(onSelect.mock.calls).toEqual([[expect.objectContaining({ uuid: 'Wakad' }), 'wa']]);
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe('before');
  expect(onUnMountScreen).toHaveBeenCalledWith(true);
});

test('what was typed offline is found when the connection returns', async () => {
  const { type, store } = await open(false);
  store.dispatch(netStatusChanged('offline', true));
  answerRequests(() => ({ status: 400, body: {} }));
  await type('ban');
  expect(screen.getByText('Try again')).toBeOnTheScreen();
  answerRequests(() => ({ body: [place('Baner')] }));
  act(() => store.dispatch(netStatusChanged('online', true)));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await settle();
  expect(screen.getByTestId('place-Baner')).toBeOnTheScreen();
});

test('a name that nothing has is kept only where that is allowed', async () => {
  const { onSelect, type, unmount } = await open(true);
  answerRequests(() => ({ body: [] }));
  await type('Our lane');
  fireEvent.press(screen.getByTestId('typedPlace'));
  expect(onSelect).toHaveBeenCalledWith({ name: 'Our lane' }, 'Our lane');
  unmount();
  const other = await open(false);
  answerRequests(() => ({ body: [] }));
  await other.type('Our lane');
  expect(screen.queryByTestId('typedPlace')).toBeNull();
  other.unmount();
  expect(other.onUnMountScreen).toHaveBeenCalledWith(false);
});
