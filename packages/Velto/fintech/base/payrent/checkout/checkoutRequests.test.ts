/*
 * Checks the fee request, the instalment request and the analytics labels of the checkout without
 * a store or a network. The first two get a fake dispatch, which settles the awaited request with
 * a chosen outcome and records the other actions, so a test can compare both the result and what
 * was written. The labels are read from a state that the real reducer has built.
 */
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { blankOrderDetail } from '../payment/payAgainCards';
import type { Waits } from '../state/createWaitingAction';
import {
  fetchConvFee,
  fetchEMIPlans,
  togglePOCFullScreenLoader,
  updateLastTransactions,
} from '../state/POCActions';
import type { PocPaymentFlow } from '../state/pocPaymentFlows';
import { initialPocState } from '../state/pocReducer';
import { CheckoutActions } from './CheckoutActions';
import { checkoutReducer } from './checkoutReducer';
import { fetchConvFeeForCustomCheckoutV2 } from './fetchConvFeeForCustomCheckoutV2';
import { fetchEmiPlans } from './fetchEmiPlans';
import { getCheckoutLabelData } from './getCheckoutLabelData';

type Sent = { type: string; payload?: unknown };

/** Answers the one request that somebody waits for, and keeps what else is sent. */
const answering = (type: string, outcome: unknown) => {
  const sent: Sent[] = [];
  const dispatch = (action: Sent): void => {
    // The awaited request itself is not recorded, so the expected lists hold only what the code
    // sends around it.
    if (action.type !== type) return void sent.push(action);
    const { resolve, reject } = action.payload as Waits<unknown>;
    // An Error as the outcome makes the request fail; anything else is its answer.
    if (outcome instanceof Error) reject(outcome);
    else resolve(outcome);
  };
  return { sent, dispatch };
};

/**
 * The old fee of 300 differs from the new one of 250, so a fee that was left unchanged would show.
 */
const order = { ...blankOrderDetail(1), orderId: 7, recentConvFees: { chargeInRupees: 300 } };
const answer = { pocFee: { chargeInRupees: 250 }, rpFee: { amount: 199 } };

test('a repeated payment gets its new fee, with the add-on that was just chosen', async () => {
  const { sent, dispatch } = answering(fetchConvFee.type, answer);
  const addOn = { isRentProtectApplied: true };
  const { order: priced, response } = await fetchConvFeeForCustomCheckoutV2(
    { fromCheckoutScreen: true },
    dispatch,
    'PAY_AGAIN_CARD',
    order,
    addOn,
  );
  expect(response).toBe(answer);
  expect(priced).toMatchObject({ recentConvFees: answer.pocFee, rentProtectFee: answer.rpFee, ...addOn });
  // The order counts: first the payment at the checkout is updated, then its card among the last
  // transactions.
  expect(sent).toEqual([
    CheckoutActions.updateCurrentPaymentData(priced ?? order),
    updateLastTransactions(
      expect.objectContaining({ orderToBeModified: 7, convFees: answer.pocFee, ...addOn }) as object,
    ),
  ]);
});

// Both cases pay by the form, so the order comes back untouched and nothing is written. They
// differ in the response: the answer itself, or null after a failure.
test.each([
  ['of the form', answer, { order, response: answer }],
  ['that has no fee', new Error('no connection'), { order, response: null }],
])('a payment %s stays as it is', async (_what, outcome, expected) => {
  const { sent, dispatch } = answering(fetchConvFee.type, outcome);
  await expect(fetchConvFeeForCustomCheckoutV2({}, dispatch, 'PAYMENT_FORM', order)).resolves.toEqual(
    expected,
  );
  expect(sent).toEqual([]);
});

// This error has to reach the caller. Turned into a null response, it would look like a fee that
// couldn't be had.
test('a question that a newer one has replaced is told so, and writes nothing', async () => {
  const { sent, dispatch } = answering(fetchConvFee.type, new RequestDropped('given up'));
  await expect(fetchConvFeeForCustomCheckoutV2({}, dispatch, 'PAY_AGAIN_CARD', order)).rejects.toThrow(
    RequestDropped,
  );
  expect(sent).toEqual([]);
});

const plan = { duration: 6, interestRate: 14 };
/**
 * The null in the asked bank's list has neither duration nor rate, so it must be left out; the
 * other bank's list must not be used.
 */
const plans = { plansData: { HDFC: [plan, null], ICIC: [] }, bankName: 'HDFC Bank', enabled: true };

test("the instalments of the card's bank are kept, and open only to a card that has them", async () => {
  const { sent, dispatch } = answering(fetchEMIPlans.type, plans);
  // The bank offers instalments but this card isn't eligible: the result is true, while
  // setIsEmiEligible gets false.
  const request = { bankCode: 'HDFC', isEmiEligible: false };
  await expect(fetchEmiPlans(request, dispatch, true)).resolves.toBe(true);
  // The loader is still up at the end, since only a failure takes it down here.
  expect(sent).toEqual([
    togglePOCFullScreenLoader(true),
    CheckoutActions.setParsedEmiPlansData({ emiPlans: [plan], bankName: 'HDFC Bank' }),
    CheckoutActions.setIsEmiEligible(false),
  ]);
});

test('without an answer no list of instalments opens, and the loader goes', async () => {
  const { sent, dispatch } = answering(fetchEMIPlans.type, new Error('no connection'));
  await expect(fetchEmiPlans({ bankCode: 'HDFC' }, dispatch, false)).resolves.toBe(false);
  // No list was to be opened, so the loader was never put up; the failure sends false all the
  // same, and the toast comes second.
  expect(sent).toEqual([togglePOCFullScreenLoader(false), expect.anything()]);
  expect(sent[1]?.payload).toMatchObject({ message: expect.stringMatching(/wrong/) as string });
});

// The flow matters only for a returning payer: EDIT_CARD gives RU_EDIT for one and NU for a new
// payer. A returning payer without a flow counts as RU_NEW.
test.each<[boolean, PocPaymentFlow | undefined, string]>([
  [true, 'EDIT_CARD', 'RU_EDIT'],
  [true, 'PAY_AGAIN_CARD', 'RU_1STEP'],
  [true, undefined, 'RU_NEW'],
  [false, 'EDIT_CARD', 'NU'],
])(
  'the events of the card pages name the road: returning %p, %p',
  (isRentPaidPreviously, paymentFlow, flow) => {
    // Starting from undefined gives the reducer's initial state, with no saved or chosen card in
    // it; the ticked save field is what makes new_card_saved '1'.
    const { reducer } = checkoutReducer;
    const opened = reducer(undefined, CheckoutActions.setCurrentFlow({ paymentFlow }));
    const state = {
      pocReducer: { ...initialPocState, isRentPaidPreviously },
      checkoutReducer: reducer(opened, CheckoutActions.setFormData({ key: 'save', value: true })),
    } as Parameters<typeof getCheckoutLabelData>[0];
    expect(getCheckoutLabelData(state)).toMatchObject({
      flow,
      saved_card_available: '0',
      new_card_saved: '1',
    });
  },
);
