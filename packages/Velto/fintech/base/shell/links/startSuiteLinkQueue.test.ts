/*
 * Drives the link queue through a payment with fake timers and a hand-made navigator. Each row
 * puts a page in front, adds a link while the payment runs, ends the payment and then replaces the
 * routes, as a payer who leaves would. An outcome page must hold the link back until that moment;
 * any other page lets it open by itself.
 */
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { PaymentRunActions } from '../../payrent/payment/paymentRun';
import { setStoreInstance } from '../../shared/storeHolder';
import { veltoRootReducers } from '../../slices';
import { startSuiteLinkQueue } from './startSuiteLinkQueue';

const FRONT = 'VELTO_LANDING_SCREEN';

test.each([
  ['TRANSACTION_SUCCESS_SCREEN', true],
  // A paid bill is told of on the page on which it was chosen.
  ['SETU_LANDING_SCREEN', true],
  ['EDIT_FLOW', false],
])(
  'a link that comes during a payment finds its payer on %s, and waits until they leave: %p',
  (page, waits) => {
    jest.useFakeTimers();
    const store = createBundleStore({ slices: veltoRootReducers, epics: [] });
    setStoreInstance(store);
    let routes = [{ name: FRONT }, { name: page }];
    const navigator = {
      isReady: () => true,
      getRootState: () => ({ routes }),
      getCurrentRoute: () => routes.at(-1),
      addListener: () => () => {},
      resetRoot: (state: { routes: typeof routes }) => {
        routes = state.routes;
      },
    };
    setNavigationRef('VELTO', { current: navigator } as never);
    const isOpen = () => routes.at(-1)?.name === 'FRAUD_REPORT_SCREEN';

    store.dispatch(PaymentRunActions.begin());
    const queue = startSuiteLinkQueue(store as never);
    queue.add('tavreno://report-fraud');
    jest.advanceTimersByTime(5000);
    expect(isOpen()).toBe(false);
    store.dispatch(PaymentRunActions.end());
    // Five seconds outlast the 1200 ms in which an outcome may show, so on EDIT_FLOW the link has
    // opened by now, while an outcome page still holds it.
    jest.advanceTimersByTime(5000);
    expect(isOpen()).toBe(!waits);
    routes = [{ name: FRONT }];
    jest.advanceTimersByTime(500);
    expect(isOpen()).toBe(waits);
    queue.stop();
  },
);
