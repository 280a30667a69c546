/*
 * Pays for a subscription in the two ways that are open to somebody whose earlier one has run out:
 * alone, or together with a repeated payment. Each journey starts on the same home page, pays by
 * card on the gateway's sheet, and ends by comparing the ledger with what should have been
 * charged. Declining the offer is covered as well, and must leave the subscription out of the
 * total.
 */
import assert from 'node:assert/strict';
import { journey, type Open } from './journey';

const PRICE = 299;

/** On the home of somebody who has paid before, and whose subscription has run out. */
const openHome = async (open: Open) => {
  const { page, screen } = await open({
    root: 'veltoRegistry',
    props: JSON.stringify({ initialRouteName: 'PAY_ON_CREDIT' }),
    user: 'priya-nair',
  });
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
  return {
    screen,
    at,
    chooseCard: async (): Promise<void> => {
      await screen.getByRole('radio', { name: /HDFC Bank/ }).click();
      await screen.getByPlaceholder('CVV').fill('123');
    },
    /** On the gateway's sheet. */
    answer: (name: string) => screen.getByRole('button', { name, exact: true }).click(),
    /** The rupees of each charge. */
    charges: async (): Promise<number[]> => {
      // The ledger is read from the server, so it holds what was really charged, whatever the app
      // shows.
      const ledger = (await (await page.request.get('/api/_control/ledger')).json()) as { amount: number }[];
      return ledger.map(({ amount }) => amount);
    },
  };
};

/** Repeats the first payment, and answers the offer that comes before it. */
const repeat = async (open: Open, choice: 'subscribe' | 'remind_later'): Promise<void> => {
  const { screen, at, chooseCard, answer, charges } = await openHome(open);
  await at('promotion_card_pay_button_0')
    .filter({ hasText: /^Pay ₹/ })
    .click();
  await at(choice).click();
  await chooseCard();
  await at('checkout_under_taking_checkbox').click();
  // The button counts only once it bears an amount; until then the filter finds nothing and the
  // read below waits.
  const button = at('poc_common_pay_button').filter({ hasText: /^Pay ₹/ });
  // All but digits and the decimal point is dropped, so "Pay ₹1,299" becomes 1299.
  const total = Number((await button.innerText()).replace(/[^\d.]/g, ''));
  // This check doesn't wait. It may come here because the total on the button has been read by
  // then.
  const isInTotal = await screen.getByText(new RegExp(`₹${PRICE} plan`)).isVisible();
  assert.equal(isInTotal, choice === 'subscribe');
  await button.click();
  await answer('Pay');
  await at('tss_safe_area_view').waitFor();
  // Just one charge is allowed, of exactly the amount that the button promised.
  assert.deepEqual(await charges(), [total]);
};

export const journeys = [
  journey('subscription: a payer subscribes alone, after a card was declined', async (open) => {
    const { screen, at, chooseCard, answer, charges } = await openHome(open);
    await at('renew_subscription').click();
    await at('subscribe').click();
    await chooseCard();
    await at('checkout_cp_flow_pay_button').click();
    await answer('Decline');
    await at('paymentErrorRetry').click();

    // After the retry the card and its CVV have to be given again.
    await chooseCard();
    await at('checkout_cp_flow_pay_button').click();
    await answer('Pay');
    await screen.getByText('Your subscription is active').waitFor();
    // One entry only: the declined try must have left no charge behind.
    assert.deepEqual(await charges(), [PRICE]);
  }),

  journey('subscription: a payer subscribes with a payment that they repeat', (open) =>
    repeat(open, 'subscribe'),
  ),
  journey('subscription: a payer repeats a payment without it', (open) => repeat(open, 'remind_later')),
];
