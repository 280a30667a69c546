/*
 * Checks which screen a new posting leads to, by the user's type, the remote switch and the
 * posting itself. Each row fills a real store, calls `uploadListing` and reads the one call that
 * reached the faked navigator.
 */
import { setNavigationRef, type NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { settle } from 'test-kit';
import { sellerSlices } from '../slices';
import { setStoreInstance } from './storeHolder';
import { uploadListing } from './uploadListing';

jest.mock('@tavreno/common/platform/FBSdk', () => ({ FBSdk: { logEvent: jest.fn() } }));

const navigate = jest.fn();
/**
 * Shared by all rows, so each row sets both the user type and the switch again.
 */
const store = createBundleStore({ slices: sellerSlices, epics: [] });

beforeEach(() => {
  jest.useFakeTimers();
  navigate.mockClear();
  setStoreInstance(store);
  setNavigationRef('SELLER', {
    current: { navigate, getCurrentRoute: jest.fn() },
  } as unknown as NavigationHolder);
});

// Only an owner with the switch on and a plain posting gets the app's own form. Each other row
// breaks one of these conditions.
test.each([
  ['Owner', true, {}, 'UPLOAD_PROPERTY_STACK', ''],
  ['Owner', false, {}, 'SELLER_WEBVIEW_SCREEN', 'category=residential'],
  ['Owner', true, { isCommercial: true }, 'SELLER_WEBVIEW_SCREEN', 'category=commercial'],
  ['Owner', true, { isRPFlow: true }, 'SELLER_WEBVIEW_SCREEN', '&referer=packageRecommendation'],
  ['Broker', true, {}, 'SELLER_WEBVIEW_SCREEN', 'category=residential'],
])('%s, with the app’s own form %p, posts %p on %s', async (userType, selfUploadRn, posting, screen, end) => {
  store.dispatch(setTypeOfUser({ userType }));
  store.dispatch(saveRemoteConfig({ selfUploadRn }));
  uploadListing(posting);
  // The web page opens by way of a permission request that returns a promise, so `navigate` may
  // not have been called yet.
  await settle();
  expect(navigate).toHaveBeenCalledTimes(1);
  const [name, params] = navigate.mock.calls[0] as [string, { url: string } | undefined];
  expect(name).toBe(screen);
  expect(params?.url ?? '').toContain(end);
});
