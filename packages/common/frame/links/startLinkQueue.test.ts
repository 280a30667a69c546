/*
 * Runs a queue for SELLER on fake timers and changes what it waits for step by step: the bundle's
 * navigator, the payment, and finally stop. The dispatch mock tells what was opened.
 */
import { setNavigationRef } from '../navigation/navigationRefs';
import { startLinkQueue } from './startLinkQueue';

test('the newest link opens, once its bundle is there and nothing keeps it waiting', () => {
  jest.useFakeTimers();
  const dispatch = jest.fn();
  const ready = { seller: false, velto: true };
  // These listeners never fire, so a waiting link can only be opened by the queue's timer.
  const navigator = (name: keyof typeof ready) => ({
    current: { isReady: () => ready[name], addListener: () => () => {} },
  });
  setNavigationRef('SELLER', navigator('seller') as never);
  setNavigationRef('VELTO', navigator('velto') as never);
  let isPaying = true;
  const queue = startLinkQueue(
    { dispatch },
    { module: 'SELLER', open: (link) => ({ type: link }), mayOpen: () => !isPaying },
  );
  queue.add('leads');
  queue.add('listings');
  isPaying = false;
  // VELTO is ready all along, yet a link for SELLER stays: only its own navigator counts.
  jest.advanceTimersByTime(1000);
  expect(dispatch).not.toHaveBeenCalled();
  ready.seller = true;
  isPaying = true;
  jest.advanceTimersByTime(1000);
  expect(dispatch).not.toHaveBeenCalled();
  isPaying = false;
  jest.advanceTimersByTime(1000);
  expect(dispatch.mock.calls).toEqual([[{ type: 'listings' }]]);

  ready.seller = false;
  queue.add('packages');
  queue.stop();
  ready.seller = true;
  jest.advanceTimersByTime(1000);
  expect(dispatch).toHaveBeenCalledTimes(1);
});
