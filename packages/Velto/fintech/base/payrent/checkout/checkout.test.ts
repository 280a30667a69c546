import { answerRequests, settle } from 'test-kit';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { veltoRootReducers } from '../../slices';
import { POCActions } from '../state/POCActions';
import { CheckoutActions } from './CheckoutActions';
import { checkoutEpics } from './checkoutEpics';
import { CheckoutSelectors } from './CheckoutSelectors';

interface Backend {
  request(url: string, options?: object): Promise<{ status: number; text(): Promise<string> }>;
}
/**
 * Loaded with require and typed by hand, so the interface above names only the one method used
 * here.
 */
const { createBackend } = require('../../../../../../host/backend/createBackend') as {
  createBackend(): Backend;
};

/**
 * Shared by the tests, while each call of start makes a new store. A change that the back end
 * keeps, such as a deleted card, would be met by later tests.
 */
const backend = createBackend();

/** The store of a tenant with a past, before the stand-in services. */
const start = async () => {
  // Passes the store's requests on to the back end and returns the record of them.
  const sent = answerRequests(async ({ method, url, headers, body }) => {
    const answer = await backend.request(url, { method, headers, body });
    return { status: answer.status, text: await answer.text() };
  });
  const store = createBundleStore({ slices: veltoRootReducers, epics: [...checkoutEpics, callbackEpics] });
  // Asked of the back end directly, so the login doesn't appear among the store's requests.
  const login = await backend.request('/api/_control/people/priya-nair/login', {
    method: 'POST',
    body: '{}',
  });
  const { data } = JSON.parse(await login.text()) as { data: Record<string, unknown> };
  store.dispatch(storeUserRecord(data));
  return { ...store, sent };
};

/** The outcome, once everything has come to rest. */
const rest = async <Value>(asked: Promise<Value>): Promise<Value> => {
  // Timers are faked, so pending work is driven on before the promise is awaited. Awaiting first
  // could wait forever.
  await settle();
  return asked;
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('the checkout opens with the ways to pay, the saved cards, and what is paid', async () => {
  const { dispatch, getState } = await start();
  dispatch(POCActions.updateInputValue({ component: 'amount', value: '25,000', isValid: true }));
  const payment = { paymentFlow: 'PAYMENT_FORM' } as const;
  const [methods, cards] = await rest(
    Promise.all([
      createPromiseDispatch(CheckoutActions.fetchPaymentMethods, dispatch, payment),
      createPromiseDispatch(CheckoutActions.fetchSavedCards, dispatch, payment),
    ]),
  );
  expect(methods).toMatchObject({ isWalletEnabled: false, isCardEnabled: true });
  expect(CheckoutSelectors.apiKeyId(getState())).toBe('stand_in_key');
  // The amount is the form's text, comma included, not a number.
  expect(CheckoutSelectors.orderDetails(getState()).rentInformation?.amount).toBe('25,000');

  dispatch(CheckoutActions.setPaymentData(cards));
  const [first, ...others] = CheckoutSelectors.savedCards(getState());
  if (!first) throw new Error('There are no saved cards');
  // Chosen before it is deleted, to show that the deletion clears the choice as well as the list
  // entry.
  dispatch(CheckoutActions.setSelectedToken(first));
  const deletion = createPromiseDispatch(CheckoutActions.postDeleteCard, dispatch, {
    rentTypeId: 1,
    tokenId: first.id,
  });
  await rest(deletion);
  expect(CheckoutSelectors.savedCards(getState())).toEqual(others);
  expect(CheckoutSelectors.selectedTokenId(getState())).toBeUndefined();
});

test('a typed card tells its bank, until it is erased', async () => {
  const { dispatch, getState, sent } = await start();
  const callback = jest.fn();
  // Plays the page's part: at exactly six digits it asks for the issuer, and then it stores the
  // number.
  const type = (value: string) => {
    if (value.length === 6) dispatch(CheckoutActions.getIinData({ number: value, callback }));
    dispatch(CheckoutActions.setFormData({ key: 'number', value }));
  };
  type('411111');
  await settle();
  const issuer = expect.objectContaining({ issuer_code: 'HDFC', network_code: 'visa' }) as object;
  expect(CheckoutSelectors.iinData(getState())).toEqual({ init6: '411111', status: 'success', data: issuer });
  expect(callback).toHaveBeenCalledWith(issuer, '411111');

  // Falling below six digits forgets the issuer, since the remaining five no longer identify it.
  type('41111');
  expect(CheckoutSelectors.iinData(getState())).toMatchObject({ status: 'init', data: null });

  // Erased before the answer.
  type('555555');
  // The lookup for 555555 is still under way here. Its late answer must neither fill in the issuer
  // nor call back, so the callback count stays at the one from 411111.
  type('55555');
  await settle();
  expect(CheckoutSelectors.iinData(getState()).data).toBeNull();
  expect(callback).toHaveBeenCalledTimes(1);

  // Nobody knows it by six digits.
  type('400000');
  await settle();
  expect(CheckoutSelectors.iinData(getState())).toMatchObject({ init6: '400000', status: 'error' });
  // The whole number is passed, yet the request ends in 400000123: after the failure with six
  // digits, the lookup uses nine.
  dispatch(CheckoutActions.getIinData({ number: '4000001234567890' }));
  await settle();
  expect(CheckoutSelectors.iinData(getState()).status).toBe('success');
  expect(sent.at(-1)?.url).toMatch(/\/400000123\?$/);
});

test('instalments belong to the card whose bank offers them', async () => {
  const { dispatch, getState } = await start();
  const plans = await rest(
    createPromiseDispatch(POCActions.fetchEMIPlans, dispatch, { bankCode: 'HDFC', amount: 25_000 }),
  );
  expect(plans).toMatchObject({ enabled: true, bankName: 'HDFC Bank' });

  // Out of order on purpose: with 12 in the middle, taking the first or last plan as the longest
  // would fail.
  const emiPlans = [3, 12, 6].map((duration) => ({ duration, interestRate: 14 }));
  // Repeated before each change below, because each of them wipes the chosen plan.
  const choose = () => {
    dispatch(CheckoutActions.setParsedEmiPlansData({ emiPlans, bankName: 'HDFC Bank' }));
    dispatch(CheckoutActions.setIsEmiEligible(true));
    dispatch(CheckoutActions.setSelectedEmiPlan({ duration: 6, interestRate: 14 }));
  };
  choose();
  expect(CheckoutSelectors.getMaxDuration(getState())?.duration).toBe(12);
  // The list is opened again.
  dispatch(CheckoutActions.setParsedEmiPlansData({ emiPlans, bankName: 'HDFC Bank' }));
  // Loading the same plans again keeps the choice of six months.
  expect(CheckoutSelectors.getSelectedEmiPlan(getState())?.duration).toBe(6);
  // Each of these alone must clear the plan: the card isn't eligible, a wallet or saved card is
  // chosen instead, or the plans are gone.
  for (const change of [
    CheckoutActions.setIsEmiEligible(false),
    CheckoutActions.setSelectedWallet({ code: 'hdfcwallet', walletId: 1 }),
    CheckoutActions.setSelectedToken({ id: 'token', card: {} }),
    CheckoutActions.setParsedEmiPlansData(null),
  ]) {
    choose();
    dispatch(change);
    expect(CheckoutSelectors.getSelectedEmiPlan(getState())).toBeNull();
  }
});

test('a payment is made with a saved card or a wallet, whichever was chosen last', async () => {
  const { dispatch, getState } = await start();
  // Both ids are read together, so a choice that fails to clear the other one shows up.
  const chosen = () => [
    CheckoutSelectors.selectedTokenId(getState()),
    CheckoutSelectors.selectedWalletId(getState()),
  ];
  dispatch(CheckoutActions.setSelectedWallet({ code: 'hdfcwallet', walletId: 1 }));
  dispatch(CheckoutActions.setSelectedToken({ id: 'token', card: {} }));
  expect(chosen()).toEqual(['token', undefined]);
  // The wallet is chosen again after the card, so the replacement is tested in both directions.
  dispatch(CheckoutActions.setSelectedWallet({ code: 'hdfcwallet', walletId: 1 }));
  expect(chosen()).toEqual([undefined, 1]);
});
