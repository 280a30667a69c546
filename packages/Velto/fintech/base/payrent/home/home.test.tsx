/*
 * Renders the home of paying rent, or its new-payment modal, against a started store and checks
 * what a press leads to: a payment, a page, the bills sheet or nothing. Most tests go through
 * open, which runs the setup and pay-again epics for a named person and waits until the page has
 * settled. The start of a payment, the list of tabs and the shared modal ref are replaced, so the
 * tests look at the calls they get. The tab list is state shared by all tests, so a test fills it
 * before it renders.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeModules, Platform, Text } from 'react-native';
import { renderWith, settle } from 'test-kit';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { setPocModalRef } from '../../shared/modalRefs';
import { MTPActions } from '../../transactions/MTPActions';
import { readTransactions } from '../../transactions/transactionRecord';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { PayRentHomeScreen } from '../navigator/PayRentHomeScreen';
import { payrentTabs } from '../payrentTabs';
import { setupEpics } from '../setup/setupEpics';
import { fetchOrderLimitsSuccess, fetchPocUserProfile, POCActions } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import { startPayRent } from '../testKit/startPayRent';
import { NewPaymentModal } from './NewPaymentModal';
import { payAgainEpics } from './payAgainEpics';
import type { PocTabRow } from './PocTabRow';

// The factory makes one array that the screen's code and the tests both hold. Tests must therefore
// change it in place; a new array would never reach the screen.
jest.mock('../payrentTabs', () => ({ payrentTabs: [] }));
const tabs = payrentTabs as PocTabRow[];

/**
 * Jest lifts jest.mock above the imports and lets its factory name an outer variable only when
 * that name begins with "mock". The arrow inside the factory reads mockStart when it is called,
 * not when the module loads, at which point this const would not be set yet.
 */
const mockStart = jest.fn();
jest.mock('../payment/startPaymentFlow', () => ({
  startPaymentFlow: (...given: unknown[]) => mockStart(...given) as unknown,
}));

const openModal = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Forgets calls but keeps implementations, so console.log stays silent and openModal can be
  // counted from zero in each test.
  jest.clearAllMocks();
  tabs.length = 0;
  setPocModalRef({ openModal });
});

const open = async (person: string, params?: object) => {
  const store = await startPayRent({ epics: [...setupEpics, ...payAgainEpics], person });
  const shown = renderWith(store, PayRentHomeScreen as never, params);
  await settle();
  // What rendering returns is spread last, so it wins where both objects have the same name.
  return { ...store, ...shown };
};

test('each earlier payment has its own price, and its button pays that one', async () => {
  await open('priya-nair');
  expect(screen.getByText('Pay ₹98,980')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Pay ₹5,075'));
  await settle();
  expect(mockStart).toHaveBeenCalledTimes(1);
  // The second argument is what the payment starts with. The button says 5,075 while the order
  // holds 5,000, so the 75 on top is not part of its amount. The index counts from 0, and this is
  // the second card.
  expect(mockStart.mock.calls[0]?.[1]).toMatchObject({
    orderDetail: { landlordName: 'Green Acres Society', amount: 5000 },
    paymentFlow: pocPaymentFlows.PAY_AGAIN_CARD,
    paymentCardIndex: 1,
  });
});

test('an earlier payment keeps its price when the profile is read again', async () => {
  const { dispatch } = await open('priya-nair');
  // Instalments that were chosen for a payment, which then wasn’t made, cost this one nothing.
  act(() => {
    // The plan is in the store before the profile is asked for. The fee request for a card sends
    // no instalments, so both prices have to come out as they were.
    dispatch(CheckoutActions.setSelectedEmiPlan({ duration: 6, interestRate: 14 }));
    dispatch(fetchPocUserProfile());
  });
  await settle();
  expect(screen.getByText('Pay ₹98,980')).toBeOnTheScreen();
  expect(screen.getByText('Pay ₹5,075')).toBeOnTheScreen();
});

test('a payment that names nobody or no amount isn’t offered again', async () => {
  const { getState, dispatch } = await open('priya-nair');
  const profile = POCSelectors.getProfile(getState());
  const [card] = POCSelectors.getPayAgainCards(getState());
  if (!profile || !card) throw new Error('Nobody has paid');
  // Three copies of one card, two of them with a single field emptied. Only the whole one may show
  // its Edit button, so the count is 1 and not 3.
  const payAgainCards = [{ ...card, landlordName: '' }, { ...card, amount: '' }, card];
  act(() => void dispatch(POCActions.fetchPOCUserProfileSuccess({ ...profile, payAgainCards })));
  expect(screen.getAllByText('Edit')).toHaveLength(1);
});

test('a payment whose category is used up is repeated in the one that is pressed, without the form', async () => {
  const { getState, dispatch } = await open('priya-nair');
  const [orderDetail] = POCSelectors.getPayAgainCards(getState());
  // Marks the category of the first card as used up, so that a press on its price may not start a
  // payment straight away.
  act(() => void dispatch(fetchOrderLimitsSuccess([{ rentTypeId: 1, isLimitExhausted: true }])));
  fireEvent.press(screen.getByText('Pay ₹98,980'));
  await settle();
  expect(mockStart).not.toHaveBeenCalled();

  const flow = pocPaymentFlows.PAY_AGAIN_CARD;
  // The second half shows the modal by itself, with the flow and the order of that card. It has
  // its own store, which is why the used-up limit is dispatched once more below.
  screen.unmount();
  const store = await startPayRent({ epics: setupEpics });
  const { opened } = renderWith(store, NewPaymentModal as never, { flow, orderDetail });
  act(() => void store.dispatch(fetchOrderLimitsSuccess([{ rentTypeId: 1, isLimitExhausted: true }])));
  await settle();
  // House Rent is the category that is used up, so pressing it does nothing. Office Rent then
  // starts the payment with the old amount of 98,000 and the new rentTypeId 2, and the empty list
  // of opened pages shows that no form came between.
  fireEvent.press(screen.getByText('House Rent'));
  expect(mockStart).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Office Rent'));
  await settle();
  expect(mockStart.mock.calls[0]?.[1]).toMatchObject({ orderDetail: { amount: 98_000, rentTypeId: 2 } });
  expect(opened).toEqual([]);
});

// Each row holds the option chosen before, the one pressed, the pages that should open and how
// often the bills sheet should. Bills open the sheet through the modal ref and no page; House Rent
// opens the form and no sheet.
test.each([
  ['House Rent', 'Bills', [], 1],
  ['Bills', 'House Rent', ['FENDLOW_FORM_MODAL'], 0],
])('with %s chosen before, a press on %s counts', async (before, pressed, pages, bills) => {
  const store = await startPayRent({ epics: setupEpics });
  // The options have to be loaded first, as the one chosen before is looked up among them by its
  // name.
  await store.send({ type: 'PAY_ON_CREDIT/FETCH_RENT_OPTIONS_REQ' });
  const chosen = POCSelectors.getFendlowOptions(store.getState()).find(({ rentType }) => rentType === before);
  store.dispatch({ type: 'PAY_ON_CREDIT/SET_SELECTED_PAYMENT_OPTION', payload: chosen });
  const { opened } = renderWith(store, NewPaymentModal as never, { flow: pocPaymentFlows.PAYMENT_FORM });
  await settle();
  fireEvent.press(screen.getByText(pressed));
  // The second press comes before anything has settled and must not count: one page or one sheet
  // is expected, not two.
  fireEvent.press(screen.getByText(pressed));
  await settle();
  expect(opened.map(({ name }) => name)).toEqual(pages);
  expect(openModal).toHaveBeenCalledTimes(bills);
});

test('who has paid reads how long the payee still waits, until they close it', async () => {
  const now = Date.now();
  const { dispatch, opened } = await open('priya-nair');
  // Stores a successful order made an hour ago whose payout is due 7,200,000 ms after now, which
  // the banner words as 2 hrs. It passes through readTransactions, so the record has the shape the
  // app itself would read.
  const paid = (id: number) => {
    const order = {
      id,
      status: 'PAYMENT_SUCCESSFUL',
      createdAt: now - 3_600_000,
      payoutCreationTime: now + 7_200_000,
    };
    act(() => void dispatch(MTPActions.saveLastTransaction(readTransactions({ data: [{ order }] }).data[0])));
  };
  paid(7);
  fireEvent.press(screen.getByText(/^Your payee gets your last payment in 2 hrs$/));
  expect(opened).toEqual([{ name: 'MTP_SCREEN', params: { orderId: 7 } }]);
  fireEvent.press(screen.getByTestId('lastRentDismiss'));
  expect(screen.queryByTestId('lastRentBanner')).toBeNull();
  // Closing the banner holds for order 7 only; a payment with another id brings it back.
  paid(8);
  expect(screen.getByTestId('lastRentBanner')).toBeOnTheScreen();
});

test('tabs stand beside the payments, lead back to them, and out to the suite’s pages', async () => {
  const Rewards = () => {
    const navigation = useSuiteNavigation();
    return <Text onPress={() => navigation.push('FENDLOW_FORM_MODAL')}>All rewards</Text>;
  };
  // Of these two rows the second is hidden by isShown. With the tab of the payments, which is not
  // in this list, that makes the two tabs counted below.
  tabs.push(
    { route: 'rewardsTab', getComponent: () => Rewards },
    { route: 'supportTab', getComponent: () => Rewards, isShown: () => false },
  );
  const { navigation, opened } = await open('priya-nair', { tabName: 'rewardsTab' });
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  fireEvent.press(screen.getByText('All rewards'));
  expect(opened.at(-1)?.name).toBe('FENDLOW_FORM_MODAL');

  // Going back from a tab leads to the payments first, even when the home was opened at that tab.
  // Only the next step back leaves the home.
  act(() => navigation.goBack());
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Payments');
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});

test('on iOS the host’s tab bar gives way also to who begins beside the payments', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const hide = jest.mocked(NativeModules.NewBridgeModule.hideBottomTab as (hidden: boolean) => void);
  hide.mockClear();
  tabs.push({ route: 'rewardsTab', getComponent: () => () => <Text>All rewards</Text> });
  await open('priya-nair', { tabName: 'rewardsTab' });
  expect(screen.getByText('All rewards')).toBeOnTheScreen();
  screen.unmount();
  // One call hides the host's bar when the page comes and one shows it again when the page goes. A
  // third call, or another order, would fail here.
  expect(hide.mock.calls.flat()).toEqual([true, false]);
});

test('the rewards draw the eye once, and then have their name, also where nothing can play', async () => {
  tabs.push({ route: 'rewardsTab', getComponent: () => () => null });
  await open('priya-nair');
  const has = (text: string) => screen.queryByText(text) !== null;
  expect([has('Payments'), has('Rewards')]).toEqual([true, false]);
  // While the name is not yet drawn as text, the tab already carries it for screen readers.
  expect(screen.getByRole('tab', { name: 'Rewards' })).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(7000));
  expect(has('Rewards')).toBe(true);
  expect(screen.queryByTestId('rewardsTabAnimation')).toBeNull();
});

test('who is known to have paid before only once the page stands gets the payer’s tabs in its place', async () => {
  tabs.push({ route: 'supportTab', getComponent: () => NewPaymentModal as never });
  // Read again at each request, so the test can switch the failure on and off. Undefined leaves
  // the usual answer in place.
  let isDown = false;
  const store = await startPayRent({
    epics: [...setupEpics, ...payAgainEpics],
    person: 'priya-nair',
    instead: () => (isDown ? { status: 500 } : undefined),
  });
  // The store starts with good answers, and only then do requests fail with 500. The page thus
  // stands without the payer's cards until a later profile brings them.
  isDown = true;
  renderWith(store, PayRentHomeScreen as never);
  await settle();
  expect(screen.queryByText('Pay ₹98,980')).toBeNull();
  isDown = false;
  act(() => void store.dispatch(fetchPocUserProfile()));
  await settle();
  expect(screen.getByText('Pay ₹98,980')).toBeOnTheScreen();
});

test('a single tab has no bar', async () => {
  // The asked tab is not in the list, which is empty here, so the page shows without a bar.
  await open('arjun-mehta', { tabName: 'profileTab' });
  expect(screen.getByText('Hello, Arjun')).toBeOnTheScreen();
  expect(screen.queryAllByRole('tab')).toEqual([]);
});
