/*
 * Buys from orders that the native app begins, and checks both the rupees charged and what the app
 * is told. beginOrder opens a phone on such an order and returns the steps of the checkout, along
 * with charges and heard for the checks afterwards. One journey is declined before it succeeds;
 * the other leaves, returns through a cheaper offer, and then buys the details of a home.
 */
import assert from 'node:assert/strict';
import { PLAN_ORDER, PROPERTY_ORDER } from '../app/hostOrders';
import { journey, type Open } from './journey';

/** The native app begins an order on a screen of its own. */
const beginOrder = async (open: Open, order: object) => {
  const phone = await open({
    root: 'veltoRegistry',
    props: JSON.stringify({ initialRouteName: 'TP_NATIVE_ORDER', tpOrderData: JSON.stringify(order) }),
    user: 'priya-nair',
  });
  const { page, screen } = phone;
  const payButton = screen.getByTestId('checkout_pay');
  // Finding the button by its total makes the press wait for that price. The text may be part of a
  // longer one, so the exact sum is left to charges.
  const payTotal = async (total: string): Promise<void> => {
    await payButton.filter({ hasText: `Pay ₹${total}` }).click();
  };
  return {
    phone,
    screen,
    payTotal,
    chooseCard: async (): Promise<void> => {
      await screen.getByText('•••• 4514').click();
      await screen.getByRole('textbox', { name: 'CVV' }).fill('123');
    },
    /** On the gateway's sheet. */
    answer: (name: string) => screen.getByRole('button', { name, exact: true }).click(),
    // Back is pressed once the checkout is there, since an earlier press would leave some other
    // screen.
    leaveCheckout: async (): Promise<void> => {
      await payButton.waitFor();
      await phone.pressBack();
    },
    /** The rupees of each charge. */
    charges: async (): Promise<number[]> => {
      const ledger = (await (await page.request.get('/api/_control/ledger')).json()) as { amount: number }[];
      return ledger.map(({ amount }) => amount);
    },
    heard: () => phone.calls('processTpOrderStates'),
  };
};

export const journeys = [
  journey('premium: a buyer adds something, is declined once, and finds their plan', async (open) => {
    const { screen, chooseCard, payTotal, answer, charges, heard } = await beginOrder(open, PLAN_ORDER);
    await screen.getByText('20 homes picked').click();
    await chooseCard();
    await payTotal('3,833');
    await answer('Decline');
    await screen.getByText('Close and Try Again').click();
    // The card is still chosen after the decline, so it isn't picked again.
    await payTotal('3,833');
    await answer('Pay');
    await screen.getByText('Congratulations Priya! Your Premium plan has been activated').waitFor();
    // One entry for two attempts: the declined one must not be reported as a success.
    assert.deepEqual(await heard(), [['success', 'tavrenoPremium']]);
    await screen.getByText('Go to my plan').click();
    await screen.getByTestId('tavrenoPremium').getByText('Contacts left').waitFor();
    assert.deepEqual(await charges(), [3833]);
  }),

  journey('premium: a buyer leaves, takes the offer, and then buys the details of a home', async (open) => {
    const plan = await beginOrder(open, PLAN_ORDER);
    await plan.leaveCheckout();
    await plan.screen.getByText('Wait! Take 25% off').waitFor();
    await plan.screen.getByTestId('tpDropOffBuy').click();
    await plan.chooseCard();
    await plan.payTotal('2,655');
    await plan.answer('Pay');
    await plan.screen.getByTestId('tpAckRequirement').waitFor();
    assert.deepEqual(await plan.heard(), [['success', 'tavrenoPremium']]);

    // A second phone in the same journey. Its calls are counted from the start again, while the
    // ledger runs on and holds 2655 from the plan before the 99.
    const home = await beginOrder(open, PROPERTY_ORDER);
    await home.chooseCard();
    await home.payTotal('99');
    await home.answer('Pay');
    await home.phone.untilHome();
    assert.deepEqual(await home.heard(), [['success', 'payPerProperty']]);
    assert.deepEqual(await home.charges(), [2655, 99]);
  }),
];
