/*
 * Draws the posting form on a test store with the seller slices and the upload epics, and checks
 * what owners meet who come back, have just begun, miss a list or pick a project. `open` sends the
 * first answers before it draws, then waits until things settle. The last test draws the sheet by
 * itself, on a store without epics.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { sellerSlices } from '../../slices';
import {
  BasicDetailsActions as Basic,
  PropertyDetailsActions as Details,
} from '../state/uploadPropertyActions';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { uploadPropertyEpics } from '../uploadPropertyEpics';
import { LeftOffSheet } from './LeftOffSheet';
import type { StepsRoutes } from './stepsRoutes';
import { UploadPropertyStack } from './UploadPropertyStack';

const PUNE = { uuid: 'eec306948307d1a640ac', name: 'Pune' };
/**
 * These answers are enough for BASIC_DETAILS to count as validated while PROPERTY_DETAILS doesn’t,
 * which the first test expects in `errorState`.
 */
const STARTED = [
  Basic.setPropertyCategory('residential'),
  Basic.setLookingTo('rent'),
  Basic.setSearchedCity(PUNE),
];

const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

const open = async (
  params?: StepsRoutes['UPLOAD_PROPERTY_STACK'],
  instead?: (url: string) => Answer | undefined,
) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: uploadPropertyEpics,
    person: 'new-owner',
    // A test can answer a request itself, chosen by its URL, and returns undefined for those it
    // doesn’t care about.
    instead: ({ url }) => instead?.(url),
  });
  await store.send(...STARTED);
  const drawn = renderWith(store, UploadPropertyStack, params);
  await settle();
  return { ...store, ...drawn };
};

test('an owner who comes back is asked, and goes on with the first step beneath', async () => {
  const { opened } = await open();
  expect(opened.map(({ name }) => name)).toEqual(['SELF_OWNER_LAST_LEFT_OFF']);
  const asked = opened[0]?.params as StepsRoutes['SELF_OWNER_LAST_LEFT_OFF'] | undefined;
  expect(asked?.errorState).toMatchObject({
    BASIC_DETAILS: { validated: true },
    PROPERTY_DETAILS: { validated: false },
  });
  // The answer is given through the callback in the route’s params, not by a press on the sheet.
  await act(async () => asked?.onContinue());
  await settle();
  expect(screen.getByTestId('uploadStep_PROPERTY_DETAILS')).toBeSelected();

  // Only what is right can be reached.
  await press('uploadStep_PRICE_DETAILS');
  expect(screen.getByTestId('uploadStep_PROPERTY_DETAILS')).toBeSelected();
  // The form went straight to the second step, yet the first must lie beneath it for this press to
  // land there.
  await press('uploadBack');
  expect(screen.getByTestId('uploadStep_BASIC_DETAILS')).toBeSelected();
  await press('uploadNext');
  expect(screen.getByTestId('uploadStep_PROPERTY_DETAILS')).toBeSelected();
});

test('whoever has just begun isn’t asked', async () => {
  const { opened } = await open({ isJustBegun: true });
  expect(opened).toEqual([]);
  expect(screen.getByTestId('upload_PROPERTY_DETAILS')).toBeOnTheScreen();
});

test.each(['a press', 'the connection'])('a form without its lists is tried again by %s', async (how) => {
  // Read anew at each request, so setting it to false later lets the retry through on the same
  // store.
  let isDown = true;
  const { dispatch, sent } = await open({ isJustBegun: true }, (url) =>
    isDown && url.includes('amenities') ? { status: 0 } : undefined,
  );
  const count = () => sent.filter(({ url }) => url.includes('amenities')).length;
  await waitFor(() => expect(screen.getByText('Try again')).toBeOnTheScreen(), { timeout: 4000 });
  // The failed load may have asked more than once, so only the difference counts: one retry sends
  // one request.
  const before = count();
  isDown = false;
  if (how === 'a press') fireEvent.press(screen.getByText('Try again'));
  else act(() => dispatch(netStatusChanged('online', true)));
  await settle();
  expect(count() - before).toBe(1);
  expect(screen.getByTestId('upload_PROPERTY_DETAILS')).toBeOnTheScreen();
});

test('a project tells its kinds of flat', async () => {
  const { send, urls } = await open({ isJustBegun: true });
  const building = { uuid: 'p1', name: 'Heights', type: 'project' };
  await act(() => send(Details.setBuildingInfo({ building, building_name: 'Heights' })));
  expect(urls().filter((url) => url.includes('project-config'))).toHaveLength(1);
});

test('whoever starts anew has told nothing', async () => {
  const { getState, ...store } = await startStore({ slices: sellerSlices, epics: [] });
  await store.send(...STARTED);
  // The service is read inside the callback, so the returned value shows the store at that very
  // moment: '' and no longer 'rent'. Read after the test, it wouldn’t prove the order.
  const onCancel = jest.fn(() => BasicDetailsSelectors.getLookingToBD(getState()));
  const validated = { validated: false };
  const errorState = { BASIC_DETAILS: validated, PROPERTY_DETAILS: validated, PRICE_DETAILS: validated };
  renderWith(store, LeftOffSheet, { errorState, onCancel });
  await settle();
  fireEvent.press(screen.getByTestId('leftOffCancel'));
  // Moves the fake clock on by a second, for whatever the sheet does by timer.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onCancel).toHaveReturnedWith('');
});
