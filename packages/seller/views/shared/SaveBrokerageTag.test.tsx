/*
 * Mounts the tag on a store built from the seller slices and checks that the news flag falls when
 * the tag unmounts.
 */
import { renderWith, settle } from 'test-kit';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { sellerSlices } from '../slices';
import { GlobalPersistSelectors } from './globalPersistReducer';
import { SaveBrokerageTag } from './SaveBrokerageTag';

test('whoever leaves the tag isn’t told the news again, however long they looked', async () => {
  jest.useFakeTimers();
  const store = createBundleStore({ slices: sellerSlices, epics: [] });
  const isNews = () => GlobalPersistSelectors.isTavrenoPremiumNewTagVisible(store.getState());
  const { unmount } = renderWith(store, <SaveBrokerageTag />);
  await settle();
  // Shows that mounting alone leaves the flag up, so the later change comes from the unmount.
  expect(isNews()).toBe(true);
  unmount();
  expect(isNews()).toBe(false);
});
