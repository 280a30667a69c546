/*
 * Tries both ways out of the form on a real store without epics, with the navigator and the
 * permission prompt faked. `start` puts store and navigator into the shared holders that the code
 * reads, then tells a residential home with the given service, so it has to run before either way
 * out is called.
 */
import { settle } from 'test-kit';
import { setNavigationRef, type NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { askForPermissions } from '@tavreno/common/platform/permissions';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { ALL_ACTIONS, BasicDetailsActions as Basic } from '../state/uploadPropertyActions';
import { navigateToPhotosAfterPost } from './navigateToPhotosAfterPost';
import { uploadContinueToWeBView } from './uploadContinueToWeBView';

jest.mock('@tavreno/common/platform/permissions', () => ({ askForPermissions: jest.fn() }));

const navigator = {
  navigate: jest.fn(),
  resetRoot: jest.fn<void, [{ routes: { name: string; params?: { url?: string } }[] }]>(),
  // The form lies on top of the home page, so a reset that kept it would show in the routes.
  getRootState: () => ({ routes: [{ name: 'sellerHome' }, { name: 'UPLOAD_PROPERTY_STACK' }] }),
};

const start = (service: string) => {
  const store = createBundleStore({ slices: sellerSlices, epics: [] });
  setStoreInstance(store);
  setNavigationRef('SELLER', { current: navigator } as unknown as NavigationHolder);
  store.dispatch(Basic.setPropertyCategory('residential'));
  store.dispatch(Basic.setLookingTo(service));
  return store;
};

// The navigator is shared by all cases; without this its calls would add up from one to the next.
beforeEach(() => {
  jest.clearAllMocks();
});

test.each([
  [true, 'SELLER_WEBVIEW_SCREEN', 0],
  // The owner doesn’t come back to a form that would post the home again.
  [false, 'sellerHome', 1],
])('a posted home leaves the form, with its permissions %p for %p', async (isGranted, top, reloads) => {
  jest.mocked(askForPermissions).mockResolvedValue(isGranted);
  const { dispatch, getState } = start('buy');
  // The owner has to be logged in, or the way out ends at the alert and no reset comes.
  dispatch(storeUserRecord({ login_auth_token: 'token' }));
  const reloadListings = jest.fn();
  // Really empties the form. The service is therefore '' afterwards, while the photo URL must
  // still say buy.
  const clearForm = () => {
    dispatch(ALL_ACTIONS.setFlowStartState({ isFlowStarted: false, clearTheStore: true }));
  };
  navigateToPhotosAfterPost({ listingId: 7, clearForm, reloadListings });
  await settle();
  expect(BasicDetailsSelectors.getLookingToBD(getState())).toBe('');
  expect(reloadListings).toHaveBeenCalledTimes(reloads);
  // If no reset came, the empty list makes the check of the top route fail plainly instead of
  // throwing here.
  const { routes } = navigator.resetRoot.mock.calls[0]?.[0] ?? { routes: [] };
  expect(routes.map(({ name }) => name)).not.toContain('UPLOAD_PROPERTY_STACK');
  expect(routes.at(-1)?.name).toBe(top);
  if (isGranted)
    expect(routes.at(-1)?.params?.url).toContain('/7/edit/photos?service=buy&category=residential');
});

// Each row names a service and the expected calls of `openNextStep` and `navigate`. The store is
// new and gets no user record, so pg takes the guest’s way.
test.each([
  ['rent', 1, 0],
  ['pg', 0, 1],
])('a home to %s goes on in the app or on the web', (service, inApp, onWeb) => {
  start(service);
  const openNextStep = jest.fn();
  uploadContinueToWeBView(openNextStep);
  expect(openNextStep).toHaveBeenCalledTimes(inApp);
  expect(navigator.navigate).toHaveBeenCalledTimes(onWeb);
});
