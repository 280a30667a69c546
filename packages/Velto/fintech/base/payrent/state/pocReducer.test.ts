/*
 * Drives the working state of paying rent through a real store, with actions going in and
 * selectors reading the result, so that reducer and selectors are checked together. The storage is
 * emptied before each test, so only what a test has written itself can come back. No epics run: a
 * check stays pending until the test dispatches its answer.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { Storage } from '@tavreno/common/platform/storage';
import { configData } from '../../shell/state/configData';
import { payrentSlices } from './payrentSlices';
import { POCActions } from './POCActions';
import { POCSelectors } from './POCSelectors';
import { initialIfscData } from './pocReducer';
import type { CategoryOption, PocOrderDetail, PocUserProfile } from './pocTypes';

/**
 * Hands the store out only after its stored part has loaded. A second call within one test plays
 * the restart of the app.
 */
const start = async () => {
  const store = createBundleStore({ slices: { ...payrentSlices, configData }, epics: [] });
  await store.load();
  // Takes the state at the moment of the call, so each read sees what the last dispatch left.
  const read = <Value>(selector: (state: ReturnType<typeof store.getState>) => Value): Value =>
    selector(store.getState());
  return { ...store, read };
};

beforeEach(() => Storage.removeAll());

const HDFC = { code: 'HDFC0000001', address: 'HDFC Bank, Baner', status: 'success' } as const;
const category = (id: number, more?: Partial<CategoryOption>): CategoryOption => ({
  id,
  rentType: `Category ${id}`,
  ...more,
});
const card = (orderId: number): PocOrderDetail => ({
  orderId,
  landlordName: 'Meera Shah',
  amount: 20000,
  rentTypeId: 1,
  landLordbankAccounts: {},
});
const profile = (more?: Partial<PocUserProfile>): PocUserProfile => ({
  isReturningUser: true,
  payAgainCards: [],
  isAnyOrderInPayoutSuccessState: false,
  userOrderLimits: [],
  experimentDetails: {},
  ...more,
});
/**
 * The request holds the rent as text, the answer the total as a number, 249.5 above it.
 */
const order = {
  reqBody: { rentInformation: { amount: '25000' } },
  response: { amount: 25249.5 },
};

test('after a restart payee, category and step are back; fee, profile and card aren’t', async () => {
  const before = await start();
  for (const action of [
    POCActions.updateInputValue({
      component: 'landlordName',
      key: 'name',
      value: 'Meera Shah',
      isValid: true,
    }),
    POCActions.updateAccountNos('123456789'),
    POCActions.verfiyIfscSuccess(HDFC),
    POCActions.verifyUpiReq({ upiId: 'meera@okbank' }),
    POCActions.saveFendlowOptions([category(1), category(2)]),
    POCActions.setSelectedPaymentOption(category(2)),
    POCActions.updateOnboardingIndex(3),
    POCActions.setDarkPatternCount(),
    POCActions.fetchConvFeeSuccessNewPaymentFlow({ pocFee: { chargeInRupees: 99 } }),
    POCActions.fetchPOCUserProfileSuccess(profile()),
    POCActions.fetchKYCSuccess({ kycRequestId: 5 }),
    POCActions.saveCashbackCardDetails({ last4: '4242', cardIssuer: 'HDFC' }),
  ])
    before.dispatch(action);
  // The second store reads from the storage, so the writes of the first must be finished before it
  // starts.
  await before.persistor.flush();

  const { read } = await start();
  expect(read(POCSelectors.getLandlordName)).toBe('Meera Shah');
  expect(read(POCSelectors.getAcctNumber)).toBe('123456789');
  // An account number isn't checked here: the verdict on the bank's code is stored with its record
  // and stays valid.
  expect(read(POCSelectors.getIsIfscValidated)).toBe(true);
  // Its check ended with the app: it must not wait for good.
  expect(read(POCSelectors.getUpiData)).toMatchObject({ upiId: 'meera@okbank', status: 'init' });
  // Category 2 shows that the choice itself was stored: without one, the first of the list, 1,
  // would be taken.
  expect(read(POCSelectors.getRentTypeId)).toBe(2);
  expect(read(POCSelectors.getPocOnboardingIndex)).toBe(3);
  expect(read(POCSelectors.getDarkPatternCount)).toBe(1);
  // The profile is gone by now, so the answer has to rest on the flag that its arrival set and
  // that is stored by itself.
  expect(read(POCSelectors.getIsReturningUser)).toBe(true);
  // None of these four has its key in the stored list, so each is back at its empty value.
  expect([
    read(POCSelectors.getNewPaymentConvChargeData),
    read(POCSelectors.getProfile),
    read(POCSelectors.getKycRequestId),
    read(POCSelectors.getPayCardIssuer),
  ]).toEqual([undefined, null, undefined, undefined]);
});

test('a sign-out takes the payee along', async () => {
  const { dispatch, read } = await start();
  dispatch(POCActions.updateAccountNos('123456789'));
  // This type stands for the sign-out, at which the slice is cleared.
  dispatch({ type: 'RESET_REDUCER' });
  expect(read(POCSelectors.getAcctNumber)).toBe('');
});

describe('a bank’s code', () => {
  // Claims 'success' for whatever code is typed; the reducer has to ignore the claim and go by
  // whether the code has changed.
  const edit = (code: string) => POCActions.updateIfscData({ code, status: 'success' });
  const ask = POCActions.verfiyIfscReq({ ifscCode: HDFC.code });
  const verified = POCActions.verfiyIfscSuccess(HDFC);
  const refused = POCActions.verfiyIfscFailure('Unknown');

  // Each row gives the actions in order and the record that they must leave. In the edit during a
  // check, the refusal comes after the code has changed and finds the status 'init', so it must
  // not mark 'HDFC000' as wrong. Typing the same code again keeps the verdict and the address.
  test.each([
    ['is checked', [ask], { code: HDFC.code, status: 'pending' }],
    ['is verified', [ask, verified], HDFC],
    ['is refused', [ask, refused], { code: HDFC.code, status: 'error' }],
    ['is edited once verified', [verified, edit('HDFC0000002')], initialIfscData('init', 'HDFC0000002')],
    ['is edited during its check', [ask, edit('HDFC000'), refused], initialIfscData('init', 'HDFC000')],
    [
      'loses a letter',
      [verified, POCActions.updateIfscData(initialIfscData('error', 'HDFC'))],
      initialIfscData('error', 'HDFC'),
    ],
    ['is typed again as it was', [verified, edit(HDFC.code)], HDFC],
    ['is cleared', [verified, POCActions.updateIfscData({})], initialIfscData()],
  ])('%s', async (_what, actions, expected) => {
    const { dispatch, read } = await start();
    actions.forEach((action) => dispatch(action));
    expect(read(POCSelectors.getIfscData)).toMatchObject(expected);
  });

  test('that was emptied isn’t waited for any more', async () => {
    const { dispatch, read } = await start();
    dispatch(ask);
    expect(read((state) => POCSelectors.getIsIfscAwaited(state, HDFC.code))).toBe(true);
    // An empty code differs from the one under check, so the record goes back to 'init' and a late
    // answer has no one waiting.
    dispatch(edit(''));
    expect(read((state) => POCSelectors.getIsIfscAwaited(state, HDFC.code))).toBe(false);
  });
});

test.each([
  ['a verified id', { status: 'success' }, true],
  ['one that was let through', { status: 'timeout', isBypass: true }, true],
  ['one that nobody answered for', { status: 'timeout' }, false],
] as const)('%s', async (_what, answer, isValidated) => {
  const { dispatch, read } = await start();
  dispatch(POCActions.verifyUpiReq({ upiId: 'meera@okbank' }));
  // The answer is laid over an empty record, so the last row has isBypass false; a timeout then
  // counts as no verdict.
  dispatch(POCActions.verifyUpiSuccess({ upiId: 'meera@okbank', upiName: '', ...answer }));
  expect(read(POCSelectors.getIsUpiIdValidated)).toBe(isValidated);
  // A shorter text is another id, so the verdict goes at once, before a new check is asked for.
  dispatch(POCActions.updateUpiInputValue('meera@ok'));
  expect(read(POCSelectors.getIsUpiIdValidated)).toBe(false);
  expect(read((state) => POCSelectors.getIsUpiAwaited(state, 'meera@okbank'))).toBe(false);
});

test('there is one kind of payee, whoever sets it', async () => {
  const { dispatch, read } = await start();
  // Four different actions write the same flag. Both selectors are read after each step, which
  // would show if one of them followed a value of its own.
  const kinds = [
    POCActions.changeAccountType(true),
    POCActions.onboardingSwitchToBankAccount(),
    POCActions.setSelectedAccountType('UPI'),
    POCActions.changeAccountType(false),
    POCActions.onboardingSwitchToUpi(),
  ].map((action) => {
    dispatch(action);
    return [read(POCSelectors.getIsUpiValid), read(POCSelectors.getSelectedAccountType)];
  });
  // The pairs alternate, so each action has to change the kind that the one before it left.
  const upi = [true, 'UPI'];
  const bank = [false, 'BANK_TRANSFER'];
  expect(kinds).toEqual([upi, bank, upi, bank, upi]);
});

test.each([
  ['123456789', '123456789', true],
  ['123456789', '123456780', false],
  ['1234', '1234', false],
  ['', '', false],
])('account numbers %s and %s', async (first, second, areSame) => {
  // The third row has equal numbers and still fails, as do two empty fields: being the same isn't
  // enough.
  const { dispatch, read } = await start();
  dispatch(POCActions.updateAccountNos(first));
  dispatch(POCActions.updateReEnterAccountNos(second));
  expect(read(POCSelectors.getAreBothAcctNosSame)).toBe(areSame);
});

test('the payee’s details are new only when the payee is', async () => {
  const { dispatch, read } = await start();
  // The form keeps all 60 letters; they are cut to 50 only where the payee's details are built.
  dispatch(POCActions.updateInputValue({ component: 'landlordName', value: 'M'.repeat(60), isValid: true }));
  dispatch(POCActions.verfiyIfscSuccess(HDFC));
  const bank = read(POCSelectors.getBeneficiaryDetails);
  expect(bank.landlordInformation).toEqual({
    name: 'M'.repeat(50),
    ifscCode: HDFC.code,
    accountNumber: '',
    accountType: 'BANK_TRANSFER',
  });
  dispatch(POCActions.updateInputValue({ component: 'amount', value: '25,000', isValid: true }));
  // Compares identity, not content: a change of the amount must hand back the very same object, or
  // whoever watches the payee would take it for a new one.
  expect(read(POCSelectors.getBeneficiaryDetails)).toBe(bank);
  dispatch(POCActions.changeAccountType(true));
  // The code of the bank is still in the state, but the details of a UPI payee leave it out.
  expect(read(POCSelectors.getBeneficiaryDetails).landlordInformation).toEqual({
    name: 'M'.repeat(50),
    upi: '',
    accountType: 'UPI',
  });
});

test('there is always a category: the chosen one, else the first popular one, else the first', async () => {
  const { dispatch, read } = await start();
  dispatch(POCActions.saveFendlowOptions([category(4), category(1)]));
  // Nothing was chosen and none is popular, so the first of the list counts, not the lowest id.
  expect(read(POCSelectors.getRentTypeId)).toBe(4);
  dispatch(POCActions.setSelectedPaymentOption(category(1, { maxAmount: '300000' })));
  dispatch(
    POCActions.saveFendlowOptions([
      category(3),
      category(2, { popular: true }),
      category(1, { maxAmount: '5000' }),
    ]),
  );
  // The choice of 1 holds against the popular 2, but its record is the new catalogue's: 5000
  // replaces the 300000 that it was chosen with.
  expect(read(POCSelectors.getRentTypeSelectedItem)).toMatchObject({ id: 1, maxAmount: '5000' });
  dispatch(POCActions.resetPocFormData());
  // The reset drops the choice, and the popular 2 goes before 3, which stands first.
  expect(read(POCSelectors.getRentTypeId)).toBe(2);
});

test('used-up categories come with the profile and with the order limits', async () => {
  const { dispatch, read } = await start();
  dispatch(POCActions.saveFendlowOptions([category(1, { type: 'House Rent' }), category(2)]));
  // The second limit has no flag, which counts as not used up.
  const limits = [{ rentTypeId: 1, isLimitExhausted: true }, { rentTypeId: 2 }];
  dispatch(POCActions.fetchPOCUserProfileSuccess(profile({ userOrderLimits: limits })));
  expect(read(POCSelectors.getExhaustedCategoryList)).toEqual([{ id: 1, type: 'House Rent' }]);
  expect(read(POCSelectors.isSelectedCategoryExhausted)).toBe(true);
  // The new limits replace those of the profile as a whole, so category 1, still selected, is free
  // again.
  dispatch(POCActions.fetchOrderLimitsSuccess([{ rentTypeId: 2, isLimitExhausted: true }]));
  expect([...read(POCSelectors.getExhaustedCategory)]).toEqual([2]);
  expect(read(POCSelectors.isSelectedCategoryExhausted)).toBe(false);
});

test('a card’s own fee goes with the card, and a fee that failed is paid by nobody', async () => {
  const { dispatch, read } = await start();
  const charge = () => read(POCSelectors.getNewPaymentConvChargeData)?.chargeInRupees;
  // Plays one request and its answer; for a card in the checkout it also marks the fee as the
  // checkout's.
  const quote = (chargeInRupees: number, fromCheckoutScreen = false) => {
    dispatch(POCActions.fetchConvFee({ fromCheckoutScreen }));
    expect(read(POCSelectors.getConvFeeLoader)).toBe(true);
    dispatch(POCActions.fetchConvFeeSuccessNewPaymentFlow({ pocFee: { chargeInRupees } }));
    if (fromCheckoutScreen) dispatch(POCActions.setCheckeoutConvFee());
  };
  quote(100);
  quote(150, true);
  // A second card must not push the form's 100 out of its place: were 150 remembered here, the
  // reset below would bring back 150.
  quote(180, true);
  expect(charge()).toBe(180);
  dispatch(POCActions.resetCheckeoutConvFee());
  expect(charge()).toBe(100);
  // The old 100 is still there while this request runs; only the failure takes it away.
  dispatch(POCActions.fetchConvFee({}));
  dispatch(POCActions.fetchConvFeeFailure('away'));
  expect(charge()).toBeUndefined();
  expect(read(POCSelectors.getConvFeeLoader)).toBe(false);
});

test('a new fee lands on its own card, until an order is made', async () => {
  const { dispatch, read } = await start();
  const fees = () => read(POCSelectors.getPayAgainCards).map((each) => each.recentConvFees?.chargeInRupees);
  dispatch(POCActions.fetchPOCUserProfileSuccess(profile({ payAgainCards: [card(1), card(2)] })));
  dispatch(POCActions.updateLastTransactions({ orderToBeModified: 2, convFees: { chargeInRupees: 120 } }));
  // Without a fee in the payload card 1 gets none, and the 120 of card 2 stays where it is.
  dispatch(POCActions.updateLastTransactions({ orderToBeModified: 1 }));
  expect(fees()).toEqual([undefined, 120]);
  dispatch(POCActions.resetAllCardRecentConvFee());
  expect(fees()).toEqual([undefined, undefined]);
});

test('a payment runs from its order until it is verified or given up, also after a decline', async () => {
  const { dispatch, read } = await start();
  // The decline leaves the payment running, since it may be tried again. The verification ends the
  // first payment; the form's reset gives up the second.
  const steps = [
    POCActions.fetchIntiatePaymentSuccess(order),
    POCActions.savePaymentSdkError({ error: 'declined' }),
    POCActions.fetchPaymentSignatureSuccess({}),
    POCActions.fetchIntiatePaymentSuccess(order),
    POCActions.resetPocFormData(),
  ];
  expect(
    steps.map((step) => {
      dispatch(step);
      return read(POCSelectors.getIsPaymentRunning);
    }),
  ).toEqual([true, true, false, true, false]);
  // The reset has just emptied the form, yet both amounts can still be read: 25249.5 less 25000.
  expect(read(POCSelectors.getTotalPaidAmount) - read(POCSelectors.getPayoutAmount)).toBe(249.5);
});

test('consent that was given before the login is sent once', async () => {
  const { dispatch, read } = await start();
  dispatch(POCActions.saveUserConsentForNonLogin({ accepted: true }));
  expect(read(POCSelectors.getUserConsentForNonLogin)).toEqual({ accepted: true });
  // Takes the remembered consent away, so a later look finds nothing left to send.
  dispatch(POCActions.setIsUserConsentNonLogin());
  expect(read(POCSelectors.getUserConsentForNonLogin)).toBeNull();
});
