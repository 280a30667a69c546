/*
 * Drives the saved-cards checkout as a payer would, on a store with the payment, checkout and
 * coupon epics and with the Razorpay SDK mocked. open() fills in the payment form, loads methods,
 * coupons and cards, and draws the screen. The tests then press buttons and look at the screen,
 * the state, the toasts, the requests or the call to the SDK. The clock is faked, so what follows
 * a pause shows only after rest().
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import { renderWith, settle, type Answer } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { RazorpaySdk } from '@tavreno/common/platform/payments/RazorpaySdk';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { SHOW_NEW_TOAST } from '@tavreno/common/ui/toasts/toastActions';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { couponEpics } from '../../rewards/coupons/couponEpics';
import { setPocModalRef } from '../../shared/modalRefs';
import type { SuiteState } from '../../shared/state/SuiteState';
import { paymentEpics } from '../payment/paymentEpics';
import { PaymentRunActions } from '../payment/paymentRun';
import { POCActions } from '../state/POCActions';
import { startPayRent } from '../testKit/startPayRent';
import { CheckoutActions } from './CheckoutActions';
import { checkoutEpics } from './checkoutEpics';
import { CheckoutSelectors } from './CheckoutSelectors';
import { DeleteCardSheet } from './DeleteCardSheet';
import { EmiPlansScreen } from './EmiPlansScreen';
import { refreshFee } from './refreshFee';
import { SavedCardsCheckoutScreen } from './SavedCardsCheckoutScreen';

jest.mock('@tavreno/common/platform/payments/RazorpaySdk');
jest.mock('@tavreno/common/ui/webPage/WebPage', () => ({ WebPage: () => null }));
const sdk = jest.mocked(RazorpaySdk);

beforeEach(() => {
  jest.useFakeTimers();
  // Resetting also drops a return value that a test has set, so the promise that never settles in
  // one test doesn't reach the next.
  sdk.open.mockReset();
  sdk.initRazorpay.mockResolvedValue(undefined);
  // Interest is left out, which keeps the figures easy to follow: 25,250 over 12 months gives
  // 2,104.
  sdk.calculateEmi.mockImplementation(async (amount, months) => ({ data: Math.round(amount / months) }));
  setNavigationRef('VELTO', { current: { getCurrentRoute: () => undefined, resetRoot: () => {} } } as never);
});

/** Longer than the pause before a fee is asked for. */
const rest = async (): Promise<void> => {
  await settle();
  // Answers that land in the first settling may start the pause, so the clock moves only after it.
  // The last settling takes in what the fee question brings.
  await act(() => jest.advanceTimersByTimeAsync(1500));
  await settle();
};

const HOUSE_RENT = { id: 1, rentType: 'House Rent', minAmount: 3000, maxAmount: 300_000 };

const open = async () => {
  // Looked at anew for each request, so answer() can change the back end in the middle of a test.
  // There is room for one such answer: a second call replaces the first.
  const other: { part?: string; answer?: Answer } = {};
  const toasts: unknown[] = [];
  // Notes the messages and emits nothing. An epic that gave the actions back would have them
  // dispatched again without end.
  const listen: AppEpic<SuiteState> = (actions) =>
    actions.pipe(
      filter(({ type }) => type === SHOW_NEW_TOAST),
      tap(({ payload }) => toasts.push(fieldsOf(payload).message)),
      ignoreElements(),
    );
  const app = await startPayRent({
    epics: [callbackEpics, ...paymentEpics, ...checkoutEpics, ...couponEpics, listen],
    instead: ({ url }) => (other.part && url.includes(other.part) ? other.answer : undefined),
  });
  await app.decide('wallets', 'offered');
  const texts = { amount: '25,000', landlordName: 'Ravi Teja', tenantName: 'Priya Nair' } as const;
  for (const component of ['amount', 'landlordName', 'tenantName'] as const)
    app.dispatch(POCActions.updateInputValue({ component, value: texts[component], isValid: true }));
  await app.send(
    POCActions.saveFendlowOptions([HOUSE_RENT]),
    CheckoutActions.setCurrentFlow({ paymentFlow: 'PAYMENT_FORM' }),
    CheckoutActions.setConsentCheckbox(),
    CheckoutActions.fetchPaymentMethods({}),
    CouponActions.fetchAvaialableCoupon(),
  );
  // The promise is awaited only after rest(), since the faked clock stands still while a test
  // waits. The cards must be in the state before the screen is drawn.
  const cards = createPromiseDispatch(CheckoutActions.fetchSavedCards, app.dispatch, {});
  await rest();
  app.dispatch(CheckoutActions.setPaymentData(await cards));
  const drawn = renderWith(app, SavedCardsCheckoutScreen);
  await rest();
  const { getState } = app;
  return {
    ...app,
    ...drawn,
    toasts,
    // A function, as is token, so that a test reads the state of the moment and not the one open()
    // ended with.
    plan: () => CheckoutSelectors.getSelectedEmiPlan(getState())?.duration,
    token: () => CheckoutSelectors.selectedTokenId(getState()),
    /** What such addresses answer from now on. */
    answer: (part: string, answer: typeof other.answer) => void Object.assign(other, { part, answer }),
  };
};

const press = async (element: Parameters<typeof fireEvent.press>[0]): Promise<void> => {
  fireEvent.press(element);
  await rest();
};
const choose = (bank: string) => press(screen.getByRole('radio', { name: new RegExp(`^${bank}`) }));
const payButton = () => screen.getByTestId('poc_common_pay_button');

// The wallet is chosen first so that something could be left over from it when the card takes its
// place.
test('a wallet, then a saved card in twelve instalments: the card pays, and so', async () => {
  const app = await open();
  await choose('HDFC Wallet');
  // The rent of ₹25,000 and a fee of ₹375. With the ICICI card the fee is ₹250, hence the 25,250
  // further down.
  expect(screen.getByText('Pay ₹25,375')).toBeTruthy();
  await choose('ICICI Bank card');
  fireEvent.changeText(screen.getByLabelText('CVV'), '123');
  await press(screen.getByText(/^Pay in instalments of ₹2,104/));
  const page = { fromSavedCard: true, totalAmount: 25_250 };
  expect(app.opened).toEqual([{ name: 'EMI_PLANS_SCREEN', params: page }]);

  const { unmount } = renderWith(app, EmiPlansScreen, page);
  // Two plans are pressed one after the other to show that the second replaces the first instead
  // of joining it.
  for (const months of [6, 12])
    await press(screen.getByRole('checkbox', { name: new RegExp(`${months} months`) }));
  expect(app.plan()).toBe(12);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
  unmount();

  // The CVV isn't typed again, so the one in the call below has to come from outside this newly
  // drawn screen.
  renderWith(app, SavedCardsCheckoutScreen);
  await rest();
  // A gateway that never answers keeps the payment open, so no outcome is handled while the call
  // is looked at.
  sdk.open.mockReturnValue(new Promise(() => {}));
  await press(payButton());
  await rest();
  await rest();
  expect(sdk.open).toHaveBeenCalledTimes(1);
  // The amount is in paise: ₹25,250 and ₹199 for the instalments make ₹25,449.
  expect(sdk.open).toHaveBeenCalledWith(
    expect.objectContaining({
      method: 'emi',
      emi_duration: 12,
      token: app.token(),
      card: { cvv: '123' },
      // With what the bank takes for the instalments.
      amount: 2_544_900,
    }),
  );
  // objectContaining passes over keys that it isn't told of, so the missing wallet needs a check
  // of its own.
  expect(sdk.open.mock.calls[0]?.[0]).not.toHaveProperty('wallet');
});

test('chosen instalments outlast a failure; when their bank drops them, they go with their fee', async () => {
  const { answer, dispatch, getState, plan, redux, toasts } = await open();
  await choose('ICICI Bank card');
  answer('emi-plans', { status: 500 });
  act(() => {
    // The first plan is the one of three months. The fee is asked for again right after it, so
    // that the price takes in the ₹199 for instalments.
    dispatch(CheckoutActions.setSelectedEmiPlan(CheckoutSelectors.getParsedEmiPlans(getState())[0] ?? null));
    void refreshFee(redux, CheckoutSelectors.getCard(getState()));
  });
  await rest();
  // The failed request for plans is told once, and takes away neither the plan nor its fee.
  expect(toasts).toEqual([expect.stringMatching(/wrong/)]);
  expect(plan()).toBe(3);
  expect(screen.getByText('Pay ₹25,449')).toBeTruthy();

  answer('emi-plans', { body: { data: { enabled: true, plansData: { ICIC: [] } } } });
  // The button that was pressed meanwhile has said what is paid, and how.
  fireEvent.press(screen.getByText(/^Pay in instalments of/));
  // The run begins before the press above can get its answer. The plan therefore stays at 3
  // although the bank's list is empty by now; after end(), the same press lets it go.
  act(() => void dispatch(PaymentRunActions.begin()));
  await rest();
  expect(plan()).toBe(3);
  act(() => void dispatch(PaymentRunActions.end()));

  await press(screen.getByText(/^Pay in instalments of/));
  // The first toast was that of the failed request. With the plan its ₹199 goes too, and the price
  // falls from ₹25,449 to ₹25,250.
  expect(toasts[1]).toMatch(/no longer offers 3 instalments/);
  expect(plan()).toBeUndefined();
  expect(screen.getByText('Pay ₹25,250')).toBeTruthy();
});

test('another card has its own CVV, no coupon of the last one, and no plan', async () => {
  const { dispatch, plan } = await open();
  await choose('HDFC Bank card');
  fireEvent.changeText(screen.getByLabelText('CVV'), '123');
  // Both are set while the HDFC card is chosen, so that the change of card has a plan and a coupon
  // to clear. ₹25,250 is then the plain price of the ICICI card.
  act(() => {
    dispatch(CheckoutActions.setSelectedEmiPlan({ duration: 6, interestRate: 14 }));
    dispatch(CouponActions.applyCouponFromConv([{ couponCode: 'RENT50' }]));
  });
  await choose('ICICI Bank card');
  expect(screen.getByLabelText('CVV').props.value).toBe('');
  expect(plan()).toBeUndefined();
  expect(screen.getByText('Pay ₹25,250')).toBeTruthy();
  expect(screen.queryByText('RENT50 applied')).toBeNull();
});

test('a card that needs no CVV pays at once, but not through Cashfree', async () => {
  const { dispatch, getState } = await open();
  const profile = { experimentDetails: { cvvLessExp: { rupay: true } } };
  // The profile is spread first and keeps its other fields; experimentDetails is replaced as a
  // whole.
  dispatch(POCActions.fetchPOCUserProfileSuccess({ ...getState().pocReducer.profile, ...profile } as never));
  await choose('Kotak Mahindra Bank card');
  expect(screen.queryByLabelText('CVV')).toBeNull();
  expect(payButton()).toBeEnabled();
  // The gateway changes while the card stays chosen. The CVV field has to come back, the button
  // has to wait for it, and the wallet is no longer offered.
  act(() => {
    dispatch(POCActions.setPaymentGateway('CASHFREE_SPLIT'));
  });
  expect(screen.getByLabelText('CVV')).toBeTruthy();
  expect(payButton()).toBeDisabled();
  expect(screen.queryByText('HDFC Wallet')).toBeNull();
});

test('a deletion that ends late closes no other sheet', async () => {
  const { getState, redux } = await open();
  const closeModal = jest.fn();
  setPocModalRef({ closeModal });
  const [card] = CheckoutSelectors.savedCards(getState());
  const onDeleted = jest.fn();
  // Without a card nothing would be deleted, and the check of onDeleted below would fail, so an
  // empty list can't pass unnoticed.
  if (card) {
    const { unmount } = renderWith({ redux }, <DeleteCardSheet item={card} onDeleted={onDeleted} />);
    fireEvent.press(screen.getByText('Delete'));
    // The sheet goes before the answer comes. The modal ref is shared, so closing it now would hit
    // whatever sheet stands there by then, while the caller still has to hear of the deletion.
    unmount();
    await settle();
  }
  expect(onDeleted).toHaveBeenCalledWith(true);
  expect(closeModal).not.toHaveBeenCalled();
});

test('a deleted card is no longer chosen; one that couldn’t be deleted stays', async () => {
  const { answer, getState, redux, sent, token } = await open();
  // Runs whenGone at once, because no real modal is here to close and report back.
  const closeModal = jest.fn((whenGone?: () => void) => whenGone?.());
  setPocModalRef({ closeModal });
  await choose('HDFC Bank card');
  // Read once, before any deletion, so cards[1] still means the second card of the full list later
  // on.
  const cards = CheckoutSelectors.savedCards(getState());
  const deleteCard = async (item = cards[0]): Promise<jest.Mock> => {
    const onDeleted = jest.fn();
    if (item) renderWith({ redux }, <DeleteCardSheet item={item} onDeleted={onDeleted} />);
    await press(screen.getByText('Delete'));
    return onDeleted;
  };
  expect(await deleteCard()).toHaveBeenCalledWith(false);
  // The rent type is that of HOUSE_RENT, which open() saved.
  expect(sent.find(({ method }) => method === 'DELETE')?.url).toContain('rentTypeId=1');
  expect(token()).toBeUndefined();

  answer('saved-cards', { status: 500 });
  expect(await deleteCard(cards[1])).not.toHaveBeenCalled();
  expect(CheckoutSelectors.savedCards(getState())).toEqual(cards.slice(1));
  // One closing for each sheet: the failed deletion closes its own too, though it never calls
  // onDeleted and the card stays in the list.
  expect(closeModal).toHaveBeenCalledTimes(2);
});
