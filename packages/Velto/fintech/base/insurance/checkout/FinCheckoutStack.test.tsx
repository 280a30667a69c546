/*
 * Plays whole checkouts through the drawn pages, with a real store, answered requests and a mocked
 * gateway. Each test starts a fresh store and tree, opens a payment as a caller would, and then
 * presses and types as a user does. What is checked is the text on screen, the options handed to
 * the gateway and how the caller's promise ends.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { pressBack } from '@tavreno/common/platform/backButton.web';
import { RazorpaySdk } from '@tavreno/common/platform/payments/RazorpaySdk';
import { answerRequests, renderWith, settle } from 'test-kit';
import { setStoreInstance } from '../../shared/storeHolder';
import { veltoRootReducers } from '../../slices';
import { CustomCheckoutPayment, saveSubscriptionInfo } from './finCheckout';
import { finCheckoutEpics } from './finCheckoutEpics';
import { finCheckoutSlices } from './finCheckoutSlices';
import { RazorPayModalNavigationStack } from './FinCheckoutStack';

// Puts the web module in place of the general one, so that pressBack, imported from the web
// module, reaches the same back handling as the pages use.
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);
jest.mock('@tavreno/common/platform/payments/RazorpaySdk');
const gateway = jest.mocked(RazorpaySdk.open);

/**
 * The disabled wallet is there to prove that it isn't listed.
 */
const WALLETS = [
  { code: 'kite', name: 'Kite Money', enabled: true },
  { code: 'bolt', name: 'Bolt Wallet', enabled: true },
  { code: 'old', name: 'Closed Wallet', enabled: false },
];
/**
 * The last mode has a code without a page, so pressing it has to leave the options where they are.
 */
const MODES = [
  { code: 'card', name: 'Card', description: 'Credit and debit cards' },
  { code: 'wallet', name: 'Wallets', subPaymentModes: WALLETS },
  { code: 'barter', name: 'Something newer than this app' },
];

/**
 * In rupees: the pages show ₹289.10, and the gateway is to get 28910 paise.
 */
const ORDER = { order_id: 'order_1', amount: 289.1, orderType: 'CYBER_INSURANCE' };

/**
 * Begins offline, so the first fetch of the payment modes fails. Both flags are read at each
 * request, which lets a test change the answers while the checkout is open.
 */
const start = () => {
  let isOnline = false;
  let knowsCards = true;
  const sent = answerRequests(({ url }) => {
    if (!isOnline) return { status: 500 };
    if (url.includes('payment-modes')) return { body: { data: { apiKey: 'key_1', paymentModes: MODES } } };
    if (!knowsCards) return { status: 500 };
    return { body: { statusCode: '2XX', data: { network: 'visa', recurring: { available: true } } } };
  });
  const store = createBundleStore({
    slices: { ...veltoRootReducers, ...finCheckoutSlices },
    epics: finCheckoutEpics,
  });
  store.dispatch(storeUserRecord({ id: 'priya', name: 'Priya Nair' } as never));
  setStoreInstance(store as never);
  const { unmount } = renderWith(store, <RazorPayModalNavigationStack />);
  return {
    ...store,
    sent,
    unmount,
    reconnect: () => void (isOnline = true),
    setCardService: (isThere: boolean) => void (knowsCards = isThere),
  };
};

/** Long enough for every pause and slide. */
const rest = async (): Promise<void> => {
  // Pending promises are settled before and after the clock moves by a second, since a timer may
  // start new work. It needs fake timers, which is why the tests switch them on first.
  await settle();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await settle();
};
const press = async (text: string): Promise<void> => {
  fireEvent.press(screen.getByText(text));
  await rest();
};
const field = (name: string) => screen.getByLabelText(name);
const typeCard = async (): Promise<void> => {
  fireEvent.changeText(field('Card Number'), '4111111111111111');
  fireEvent.changeText(field('Expiry'), '1239');
  fireEvent.changeText(field('CVV'), '123');
  await rest();
};
/**
 * Not awaited, as the promise stays open as long as the checkout does. The mock receives the
 * gateway's answer on success and 'rejected' on failure.
 */
const pay = async () => {
  const outcome = jest.fn();
  act(() => void new CustomCheckoutPayment().startPayment(ORDER).then(outcome, () => outcome('rejected')));
  await rest();
  return outcome;
};

test('a declined card, then a wallet; and the next checkout knows nothing of either', async () => {
  jest.useFakeTimers();
  const { getState, sent, reconnect } = start();
  const outcome = await pay();
  expect(screen.getByText('₹289.10')).toBeTruthy();
  reconnect();
  await press('Try again');
  await press('Something newer than this app');

  await press('Card');
  expect(field('Card Holder’s name').props.value).toBe('Priya Nair');
  await press('Pay ₹289.10');
  expect(screen.getByText('Please enter a valid card number.')).toBeTruthy();
  await typeCard();
  // Takes the whole run of digits from the address, so anything beyond the first six would show.
  // It also proves that typing the card led to a single lookup.
  expect(sent.filter(({ url }) => url.includes('4111')).map(({ url }) => /\d{6,}/.exec(url)?.[0])).toEqual([
    '411111',
  ]);

  // The second press comes before the slide has ended and must not count: on the options page it
  // would close the checkout, and 'Card' couldn't be pressed below.
  act(() => void pressBack());
  act(() => void pressBack());
  await rest();
  await press('Card');
  expect(field('Card Number').props.value).toBe('');
  await typeCard();
  const decline = { error: { reason: 'payment_declined', description: 'The bank said no' } };
  // The gateway's error carries its details as JSON text within the description, and the page has
  // to dig out the bank's words.
  gateway.mockRejectedValueOnce({ description: JSON.stringify(decline) });
  await press('Pay ₹289.10');
  expect(gateway.mock.lastCall).toEqual([
    expect.objectContaining({
      key_id: 'key_1',
      order_id: 'order_1',
      amount: 28910,
      method: 'card',
      card: {
        number: '4111111111111111',
        name: 'Priya Nair',
        expiry_month: '12',
        expiry_year: '39',
        cvv: '123',
      },
    }),
  ]);
  expect(screen.getByText('The bank said no')).toBeTruthy();
  await press('Close and Try Again');
  expect(screen.queryByText('The bank said no')).toBeNull();
  // After a decline the typed card is still there, so the payer can try again without retyping.
  expect(field('Card Number').props.value).toBe('4111 1111 1111 1111');

  act(() => void pressBack());
  await rest();
  // Searches the entire state, with and without the space of the formatted number: leaving the
  // card page has to take the number out of the store.
  expect(JSON.stringify(getState())).not.toMatch(/4111 ?1111/);
  await press('Wallets');
  expect(screen.queryByText('Closed Wallet')).toBeNull();
  await press('Pay ₹289.10');
  expect(screen.getByText('Please select a wallet to proceed')).toBeTruthy();
  // Still the one call of the declined card; a missing wallet stops the payment before the
  // gateway.
  expect(gateway).toHaveBeenCalledTimes(1);
  await press('Kite Money');
  const signed = { razorpay_signature: 's', razorpay_order_id: 'o', razorpay_payment_id: 'p' };
  gateway.mockResolvedValueOnce(signed);
  await press('Pay ₹289.10');
  const [options] = gateway.mock.lastCall as [object];
  expect(options).toMatchObject({ order_id: 'order_1', amount: 28910, method: 'wallet', wallet: 'kite' });
  expect(options).not.toHaveProperty('card');
  // One call in all, so the earlier decline didn't settle the promise; the caller hears of the
  // final result alone.
  expect(outcome.mock.calls).toEqual([[signed]]);
  expect(screen.queryByText('Select Wallet')).toBeNull();

  // Going back from the card page returns to the options and leaves the promise open; going back
  // from the options gives up the checkout and rejects it.
  const second = await pay();
  await press('Card');
  expect(field('Card Number').props.value).toBe('');
  act(() => void pressBack());
  await rest();
  expect(second).not.toHaveBeenCalled();
  act(() => void pressBack());
  await rest();
  expect(second.mock.calls).toEqual([['rejected']]);
});

test('a card that couldn’t be looked up is looked up again by the press that pays', async () => {
  jest.useFakeTimers();
  const { dispatch, reconnect, setCardService } = start();
  reconnect();
  setCardService(false);
  // Told before the payment starts, which makes this checkout one of a subscription; the wallets
  // are then missing from its options.
  dispatch(saveSubscriptionInfo({ subScriptionId: 'sub_1', amount: 289.1, month: 1 }));
  await pay();
  expect(screen.queryByText('Wallets')).toBeNull();
  await press('Card');
  await typeCard();
  const refusal = 'Card does not support recurring payments.';
  expect(screen.getByText(refusal)).toBeTruthy();
  setCardService(true);
  // Clears the calls counted so far, so that the checks below start from zero.
  gateway.mockClear();
  // This press repeats the failed lookup and takes the refusal away without paying; the next one
  // pays.
  await press('Pay ₹289.10');
  expect(gateway).not.toHaveBeenCalled();
  expect(screen.queryByText(refusal)).toBeNull();
  await press('Pay ₹289.10');
  expect(gateway).toHaveBeenCalledTimes(1);
});

test('the host closes the app over an open checkout: opened again, it has none', async () => {
  jest.useFakeTimers();
  const { unmount } = start();
  const outcome = await pay();
  expect(outcome).not.toHaveBeenCalled();
  unmount();
  await rest();
  expect(outcome.mock.calls).toEqual([['rejected']]);
  // The store and tree are new but the modules are the same, so a checkout left over in a module
  // would show up here.
  start();
  await rest();
  expect(screen.queryByText('₹289.10')).toBeNull();
});
