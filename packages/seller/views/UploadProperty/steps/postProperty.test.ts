/*
 * Tests the last press of the form and what follows: the login, becoming a seller, posting, and
 * the way to the photos. The thunks run against a store built from the seller slices, whose one
 * epic merely records the actions, so requests show up as actions and aren't carried out. A test
 * then looks at which requests were asked for, or takes a callback out of a recorded payload and
 * calls it as the answer would. The navigator and the step to the photos are mocks.
 */
import { setNavigationRef, type NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { ProfileEdit } from '@tavreno/common/domain/accounts/accountActions';
import { ignoreElements, tap } from 'rxjs';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { navigateToPhotosAfterPost } from '../ways/navigateToPhotosAfterPost';
import { BasicDetailsActions } from '../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import { finishPosting, goOnAfterLogin, postProperty } from './postProperty';

jest.mock('../ways/navigateToPhotosAfterPost', () => ({ navigateToPhotosAfterPost: jest.fn() }));

const { PROPERTY_MAYBE_POSTED } = uploadPropertyConstants;
/**
 * Shared by all tests, so start() has to clear its calls. The form lies between two other routes,
 * which lets a test see that it is kept while both of them are dropped.
 */
const navigator = {
  navigate: jest.fn(),
  resetRoot: jest.fn<void, [{ index: number; routes: { name: string }[] }]>(),
  getCurrentRoute: jest.fn(),
  getRootState: () => ({
    index: 2,
    routes: [
      { name: 'ONBOARDING' },
      { name: 'UPLOAD_PROPERTY_STACK', key: 'form' },
      { name: 'OWNER_LOGIN_SCREEN' },
    ],
  }),
};

/**
 * Together with a name this makes an owner ready to post. Without it the thunk edits the profile
 * first.
 */
const CITY = { profile: { profile_details: { operating_cities: [{ uuid: 'pune' }] } } };

/**
 * Gives each test a new store, and a searched city, whose uuid the profile edit is expected to
 * send.
 */
const start = () => {
  jest.clearAllMocks();
  const sent: { type: string; payload?: unknown }[] = [];
  // An epic's output is dispatched again. Without ignoreElements each recorded action would come
  // back to this epic and go round without end.
  const note: AppEpic = (actions) =>
    actions.pipe(
      tap((action) => sent.push(action)),
      ignoreElements(),
    );
  const store = createBundleStore({ slices: sellerSlices, epics: [note] });
  setStoreInstance(store);
  setNavigationRef('SELLER', { current: navigator } as unknown as NavigationHolder);
  store.dispatch(BasicDetailsActions.setSearchedCity({ uuid: 'pune', name: 'Pune' }));
  // The payload is cast to the type the test names and not checked. It is undefined if no such
  // action was sent.
  const last = <Payload>(type: string) => sent.findLast((one) => one.type === type)?.payload as Payload;
  // Keeps only the two requests that matter here, in the order they were sent; loader and toast
  // actions drop out.
  const asked = () => sent.map(({ type }) => type).filter((type) => /UPLOAD_CHECK|EDIT_PROFILE/.test(type));
  return { ...store, asked, last };
};

test('a guest logs in first, with the number that they have told', () => {
  const { dispatch, asked } = start();
  dispatch(BasicDetailsActions.setUserPhoneNumber('9812345670'));
  dispatch(postProperty());
  expect(asked()).toEqual([]);
  expect(navigator.navigate).toHaveBeenCalledWith(
    'OWNER_LOGIN_SCREEN',
    expect.objectContaining({ phoneNumber: '9812345670' }),
  );
});

// The owner is passed in directly, as the login would do it, so the store needn't hold a user. For
// the broker neither request may appear.
test.each([
  ['an owner who is known posts at once', 'Owner', { name: 'Asha', ...CITY }, ['PRE_PROPERTY_UPLOAD_CHECK']],
  ['one without a city becomes a seller first', 'Owner', { name: 'Asha' }, ['EDIT_PROFILE_INFO_INIT']],
  ['a seeker too', 'User', {}, ['EDIT_PROFILE_INFO_INIT']],
  ['a broker posts elsewhere', 'Broker', { name: 'Asha', ...CITY }, []],
])('%s', (_title, userType, data, expected) => {
  const { dispatch, asked } = start();
  dispatch(goOnAfterLogin({ userType, login_auth_token: 'token', data }));
  expect(asked()).toEqual(expected);
});

// The stored user has no city, so the press takes the same way as a fresh login that has yet to
// make a seller.
test('who is logged in, but no seller yet, becomes one before they post', () => {
  const { dispatch, asked } = start();
  dispatch(storeUserRecord({ login_auth_token: 'token', name: 'Asha' }));
  dispatch(postProperty());
  expect(asked()).toEqual(['EDIT_PROFILE_INFO_INIT']);
});

test('a seller to be keeps their name, and posts once they are one', () => {
  const { dispatch, asked, last } = start();
  dispatch(goOnAfterLogin({ userType: 'User', login_auth_token: 'token', data: { name: 'Asha' } }));
  const edit = last<ProfileEdit>('EDIT_PROFILE_INFO_INIT');
  expect(edit.userdata).toMatchObject({
    name: 'Asha',
    profiles_attributes: { is_owner: true, city_bounding_box_uuids: ['pune'] },
  });
  // Posting waits for a timeout after this callback. Unless the timers are run, only the edit
  // would have been asked for.
  edit.onEmailUpdate?.();
  jest.runAllTimers();
  expect(asked()).toEqual(['EDIT_PROFILE_INFO_INIT', 'PRE_PROPERTY_UPLOAD_CHECK']);

  // What can’t be posted can be mended: the form stays.
  last<{ onError: () => void }>('PRE_PROPERTY_UPLOAD_CHECK').onError();
  // Index 1 is the form, and the seller's home lies beneath it.
  const { index, routes } = navigator.resetRoot.mock.calls[0]?.[0] ?? {};
  expect([index, routes?.map(({ name }) => name)]).toEqual([1, ['sellerHome', 'UPLOAD_PROPERTY_STACK']]);
});

// The number is both the expected count of calls and the switch for the toast: flat_id 7 gives one
// call and no toast, an answer without an id gives none and a toast.
test.each([
  [{ data: { response: { flat_id: 7 } } }, 1],
  [{ data: {} }, 0],
])('a listing %j goes on to its photos %d times, and the loader comes down', (response, times) => {
  const { dispatch, getState, last } = start();
  dispatch(storeUserRecord({ login_auth_token: 'token' }));
  // This user has no city either, so the press goes through goOnAfterLogin, which raises the
  // loader as well.
  dispatch(postProperty());
  expect(getState().common.loader.showing).toBe(true);
  dispatch(
    finishPosting({ response, isListingNotPayable: true, listingCapStatusResponse: {}, extraEnquiry: false }),
  );
  expect(getState().common.loader.showing).toBe(false);
  expect(navigateToPhotosAfterPost).toHaveBeenCalledTimes(times);
  // Whoever isn’t told would take it for posted, or post it twice.
  expect(last<{ message: string } | undefined>('SHOW_NEW_TOAST')?.message).toBe(
    times ? undefined : PROPERTY_MAYBE_POSTED,
  );
  if (times)
    expect(navigateToPhotosAfterPost).toHaveBeenCalledWith(
      expect.objectContaining({ listingId: 7, isListingPayable: true }),
    );
});
