/*
 * Checks where an owner is led once the listing counts are known. Each row names just what differs
 * from an unpaid owner without listings on the home tab. The test then builds a store in that
 * situation, calls the function and compares the route it opened, with undefined standing for no
 * navigation.
 */
import { beginPayment } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { startStore } from 'test-kit';
import { openPackageOf } from '../../packages/order/ownerPayment';
import { setNavFromDeeplink } from '../../shared/navFromDeeplink';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { navigateToDashboardOrUploadForm } from './navigateToDashboardOrUploadForm';

/**
 * NONE has a service but no listing in any status; SOME adds a single active one for rent.
 */
const NONE = { buy: { status: {} } };
const SOME = { buy: { status: {} }, rent: { status: { ACTIVE: 1 } } };

interface Opened {
  isPaid?: boolean;
  counts?: object;
  onScreen?: string;
  isFromLink?: boolean;
  isPaymentOpen?: boolean;
}

test.each<[string | undefined, Opened]>([
  ['OWNER_PACKAGE_INFO', { counts: SOME }],
  ['UPLOAD_PROPERTY_STACK', { isPaid: true, counts: NONE }],
  [undefined, { isPaid: true, counts: SOME }],
  [undefined, { isFromLink: true }],
  // The home tells how their payment stands.
  [undefined, { isPaymentOpen: true }],
  // They have gone on meanwhile.
  [undefined, { onScreen: 'leadsTab' }],
])('an owner is led to %s with %j', async (expected, opened) => {
  const {
    isPaid = false,
    counts = NONE,
    onScreen = 'homeTab',
    isFromLink = false,
    isPaymentOpen = false,
  } = opened;
  // Whether the owner has paid comes from the chosen test person, not from a value set in the
  // store afterwards.
  const store = await startStore({
    slices: sellerSlices,
    epics: [],
    person: isPaid ? 'arjun-mehta' : 'kiran-dutta',
  });
  store.dispatch(setTypeOfUser({ userType: 'Owner' }));
  if (isPaymentOpen)
    await beginPayment(store as never, {
      ...openPackageOf({ plan: {}, service: 'sell' } as never),
      id: 'order_1',
      total: 3538,
    });
  // The function is called with the counts alone, so the store, the link flag and the navigation
  // must be set in their shared holders first.
  setStoreInstance(store as never);
  setNavFromDeeplink(isFromLink);
  const navigate = jest.fn();
  setNavigationRef('SELLER', { current: { navigate, getCurrentRoute: () => ({ name: onScreen }) } } as never);
  navigateToDashboardOrUploadForm(counts);
  // The flag lives outside the store; without this reset the row from a link would affect those
  // after it.
  setNavFromDeeplink(false);
  // With no call to navigate, lastCall is undefined, which matches the rows that expect the owner
  // to stay.
  expect(navigate.mock.lastCall?.[0]).toBe(expected);
});
