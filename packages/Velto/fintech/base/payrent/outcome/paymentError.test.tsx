/*
 * Checks the message about a failed or pending payment in both of its forms, as a route and as a
 * modal opened by reference, along with the support form it leads to. A fake root navigator and a
 * mocked `trackEvent` record what leaves the page: `resetRoot` stands for going home, and the
 * tracked calls are read back as short strings. For the route, closing is seen by the current
 * route going from 'shown' back to 'before'.
 */
import { createRef } from 'react';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, type Answer } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setPocModalRef } from '../../shared/modalRefs';
import { trackEvent } from '../../shared/analytics';
import type { PocModalOptions } from '../modal/POC_DEFAULT_VALUES';
import type { PaymentErrorParams } from '../payrentRoutes';
import { setIsRentPaid } from '../state/POCActions';
import { supportEpics } from '../support/supportEpics';
import { startPayRent } from '../testKit/startPayRent';
import { PaymentErrorModal, type PaymentErrorModalHandle } from './PaymentErrorModal';
import { PaymentErrorRouteModal } from './PaymentErrorRouteModal';
import { SupportFormSheet } from './SupportFormSheet';

// Only `trackEvent` is replaced; the rest of the analytics module stays real, so code that imports
// its other members keeps working.
jest.mock('../../shared/analytics', () => ({
  ...jest.requireActual<object>('../../shared/analytics'),
  trackEvent: jest.fn(),
}));

const resetRoot = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.mocked(trackEvent).mockClear();
  resetRoot.mockClear();
  // Has just the three methods given here, with no routes and no current route, hence the cast to
  // `never` below.
  const navigator = { getRootState: () => ({ routes: [] }), getCurrentRoute: () => undefined, resetRoot };
  setNavigationRef('VELTO', { current: navigator } as never);
});

/**
 * Keeps category and action and drops the label, so expectations read like 'failure_screen
 * opened'.
 */
const events = () => jest.mocked(trackEvent).mock.calls.map(([category, action]) => `${category} ${action}`);

/**
 * Settles after the press, because closing and requests finish later than the press itself.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

/**
 * `route` reads the name at the time of the call, so a test can ask again after each press.
 */
const openRoute = async (params: PaymentErrorParams) => {
  const app = await startPayRent({ epics: supportEpics });
  const page = renderWith(app, PaymentErrorRouteModal, params);
  await settle();
  return { ...app, ...page, route: () => page.navigation.getCurrentRoute()?.name };
};

// With no `onRetry` given, the main button just takes the message away, and the root isn't reset.
test('without anything to try again the button only closes the message', async () => {
  const { route } = await openRoute({ type: 'ACCOUNT_ERROR', subtitle: 'Wrong account', sendEvents: false });
  expect(screen.getByText('Wrong account')).toBeOnTheScreen();
  expect(events()).toEqual(['pay_rent_custom_message opened']);
  await press('paymentErrorRetry');
  expect(route()).toBe('before');
  expect(resetRoot).not.toHaveBeenCalled();
});

test('who pressed "check again" decides alone what happens to the message', async () => {
  const onRetry = jest.fn();
  const onDismiss = jest.fn();
  // Given an `onRetry`, the button calls it and leaves the message open, since the caller may
  // still be checking. `onDismiss` belongs to the closing and so is counted once, after the cross.
  const { route } = await openRoute({ type: 'TRANSACTION_PENDING', onRetry, onDismiss });
  await press('paymentErrorRetry');
  expect(onRetry).toHaveBeenCalledTimes(1);
  expect(route()).toBe('shown');
  fireEvent.press(screen.getByLabelText('Close'));
  await settle();
  expect(route()).toBe('before');
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

// The columns are the type, whether rent was paid, and whether the button leads home. A pending
// payment leads home even with nothing paid; a network error does so only when rent was paid, and
// otherwise merely closes.
test.each<[PaymentErrorParams['type'], boolean, boolean]>([
  ['TRANSACTION_PENDING', false, true],
  ['NETWORK_ERROR', true, true],
  ['NETWORK_ERROR', false, false],
])('%s: the other button, with rent paid %p, leads home %p', async (type, isPaid, leadsHome) => {
  const { dispatch, route } = await openRoute({ type });
  // Dispatched while the message is already open, so the button has to go by the state at the
  // press and not by the one at the opening.
  act(() => void dispatch(setIsRentPaid(isPaid)));
  await press('paymentErrorSecondary');
  expect(route()).toBe('before');
  expect(resetRoot).toHaveBeenCalledTimes(leadsHome ? 1 : 0);
});

// One mounted modal is opened twice, and nothing of the first options may linger in the second.
test('each opening by reference tells its own', async () => {
  const app = await startPayRent({ epics: [] });
  const modal = createRef<PaymentErrorModalHandle>();
  renderWith(app, <PaymentErrorModal ref={modal} serviceName="TAVRENO_PREMIUM" />);
  const show = async (options: PaymentErrorParams): Promise<void> => {
    act(() => modal.current?.openModal(options));
    await settle();
  };
  await show({ type: 'TRANSACTION_FAILED_TM', subtitle: 'The bank said no', package_name: 'Gold' });
  expect(screen.getByText('The bank said no')).toBeOnTheScreen();
  // Without a subtitle the bank's words from the opening before must be gone, not kept as a
  // default.
  await show({ type: 'TRANSACTION_FAILED_TM' });
  expect(screen.queryByText('The bank said no')).toBeNull();
  expect(screen.queryByTestId('paymentErrorNeedHelp')).toBeNull();
  fireEvent.press(screen.getByLabelText('Close'));
  await settle();
  expect(screen.queryByText('Payment failed')).toBeNull();
  // The second opening came without a closing between, yet it is reported as its own; the cross
  // adds a single event.
  expect(events()).toEqual([
    'failure_screen opened',
    'failure_screen opened',
    'failure_screen cross_clicked',
  ]);
});

test('the link to the support opens its form once the message is gone', async () => {
  const openModal = jest.fn<void, [PocModalOptions]>();
  setPocModalRef({ openModal });
  // Opened as a route, so the message has to leave the stack as well as hand over to the shared
  // modal.
  const { route } = await openRoute({ type: 'TRANSACTION_FAILED' });
  await press('paymentErrorNeedHelp');
  expect(route()).toBe('before');
  expect(openModal).toHaveBeenCalledTimes(1);
});

test('what was written to the support stays until it has been sent', async () => {
  const closeModal = jest.fn();
  setPocModalRef({ closeModal });
  // Read anew at each request, so reassigning it below changes what the server says without a new
  // app. When undefined, the test kit gives its own answer.
  let answer: Answer | undefined = { status: 500 };
  const app = await startPayRent({
    epics: supportEpics,
    instead: ({ url }) => (url.includes('sendEmailToSupport') ? answer : undefined),
  });
  renderWith(app, <SupportFormSheet error="Payment failed" serviceName="TAVRENO_RENT" />);
  await settle();
  const mails = () => app.sent.filter(({ url }) => url.includes('sendEmailToSupport'));

  // Nothing has been written yet, and an empty message must not cost a request.
  await press('supportFormSubmit');
  expect(mails()).toHaveLength(0);
  fireEvent.changeText(screen.getByTestId('supportFormMessage'), 'Where is my money?');
  await press('supportFormSubmit');
  // After the failed request the form stays open with its text, so that the payer can send it
  // again without retyping.
  expect(closeModal).not.toHaveBeenCalled();
  expect(screen.getByDisplayValue('Where is my money?')).toBeOnTheScreen();

  answer = undefined;
  await press('supportFormSubmit');
  expect(closeModal).toHaveBeenCalledTimes(1);
  // The last mail is the one that succeeded. Its subject is the `error` prop, and the address is
  // filled in without the test typing one.
  expect(JSON.parse(mails().at(-1)?.body ?? '')).toEqual({
    message: 'Where is my money?',
    email_id: 'priya.nair@example.com',
    subject: 'Payment failed',
    orderTypeId: 1,
  });
});
