/*
 * Checks the checkout's store logic without drawing a page: subscription details survive the start
 * of their payment and are gone after the reset.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { setStoreInstance } from '../../shared/storeHolder';
import { CustomCheckoutPayment, finCheckout, saveSubscriptionInfo } from './finCheckout';
import { finCheckoutSlices } from './finCheckoutSlices';

test('what the caller tells of a subscription counts for its checkout alone', async () => {
  const store = createBundleStore({ slices: finCheckoutSlices, epics: [] });
  const info = () => finCheckout.selectors.getSubcriptionData(store.getState());
  const { startPayment } = new CustomCheckoutPayment();
  // Has to come before the store is set, because the holder keeps it for the rest of the file.
  // Taken off its object, startPayment must also work without this.
  await expect(startPayment()).rejects.toThrow('no store');

  setStoreInstance(store as unknown as Parameters<typeof setStoreInstance>[0]);
  store.dispatch(saveSubscriptionInfo({ subScriptionId: 'sub_1', amount: 289.1 }));
  void startPayment({ order_id: 'order_1' });
  expect(info()).toEqual({ subScriptionId: 'sub_1', amount: 289.1 });
  store.dispatch(finCheckout.actions.resetNonPocCustomCheckoutStore());
  expect(info()).toEqual({});
});
