/*
 * Pays again from the home of a payer with a history, once by a saved card in instalments and once
 * from a wallet after editing the payee and the amount. Both journeys open the phone through
 * openHome, choose their own way to the checkout and end in the shared pay. That step compares the
 * sum on the button with the whole ledger, so it fits a journey that makes one payment.
 */
import assert from 'node:assert/strict';
import { journey, type Open } from './journey';

/** On the home of somebody who has paid before. */
const openHome = async (open: Open) => {
  const { page, screen } = await open({
    root: 'veltoRegistry',
    props: JSON.stringify({ initialRouteName: 'PAY_ON_CREDIT' }),
    user: 'priya-nair',
    wallets: 'offered',
  });
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();

  /** Pays what the button names, and tells the rupees that the gateway took. */
  const pay = async (how: string | RegExp): Promise<void> => {
    // The filter makes the reading below wait until the button shows an amount.
    const button = at('poc_common_pay_button').filter({ hasText: /^Pay ₹/ });
    // Keeps digits and the decimal point, so "Pay ₹12,345.50" would give 12345.5. It is read
    // before the press, while the button is still there.
    const total = Number((await button.innerText()).replace(/[^\d.]/g, ''));
    await button.click();
    // A string must match the whole text, while a pattern ignores exact. So 'By emi' is the full
    // label, and /^By wallet/ allows more words after it.
    await screen.getByRole('dialog').getByText(how, { exact: true }).waitFor();
    await screen.getByRole('button', { name: 'Pay', exact: true }).click();
    // The ledger is read once, without a retry, so the outcome has to be on screen first.
    await at('tss_safe_area_view').waitFor();
    const ledger = (await (await page.request.get('/api/_control/ledger')).json()) as { amount: number }[];
    assert.deepEqual(
      ledger.map(({ amount }) => amount),
      [total],
    );
  };
  return { screen, at, pay };
};

export const journeys = [
  journey('payrent: a payer repeats a payment with a saved card in instalments', async (open) => {
    const { screen, at, pay } = await openHome(open);
    await at('promotion_card_pay_button_0').click();
    await at('remind_later').click();
    await screen.getByRole('radio', { name: /HDFC Bank/ }).click();
    await screen.getByText(/^Pay in instalments/).click();
    await screen.getByText(/^6 months/).click();
    await screen.getByRole('button', { name: 'Continue with 6 instalments' }).click();
    await screen.getByText('You pay in 6 instalments').waitFor();
    await screen.getByPlaceholder('CVV').fill('123');
    await at('checkout_under_taking_checkbox').click();
    await pay('By emi');
  }),

  journey('payrent: a payer edits a payment to another payee and pays from a wallet', async (open) => {
    const { screen, at, pay } = await openHome(open);
    await at('payAgainEdit_0').click();
    await screen.getByRole('radio', { name: /Green Acres/ }).click();
    await at('rp_amount_input_input').fill('12000');
    await at('checkout_under_taking_checkbox').click();
    await at('ru_payment_edit_flow_total_pay_cta').click();
    await screen.getByRole('radio', { name: /HDFC Wallet/ }).click();
    await pay(/^By wallet/);
    await screen.getByText(/Green Acres/).waitFor();
  }),
];
