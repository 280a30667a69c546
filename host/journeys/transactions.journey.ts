/*
 * Follows money after it has been paid: a new payment with its receipt, a payout that has to go to
 * another account, and a cancelled policy with its refund. The first journey makes its own
 * payment, while the others open the history directly and rely on the choices or the index they
 * hand over. The helpers deal with papers that open in a new page and with the form for a new
 * account.
 */
import assert from 'node:assert/strict';
import type { FrameLocator, Page } from 'playwright-core';
import { journey, type Open } from './journey';

/**
 * The choices are spread last, so they can also replace the root, the props or the user given
 * here. The index goes to the screen as a prop.
 */
const openHistory = (open: Open, choices: Record<string, string> = {}, index = 0) =>
  open({
    root: 'veltoRegistry',
    props: JSON.stringify({ initialRouteName: 'MTP_SCREEN', index }),
    user: 'priya-nair',
    ...choices,
  });

/** What a press opens outside of the app. */
const opened = async (page: Page, press: () => Promise<void>): Promise<string> => {
  // Listening has to begin before the press. If the press were awaited first, the new page could
  // open unnoticed and the wait would run out.
  const [paper] = await Promise.all([page.context().waitForEvent('page'), press()]);
  await paper.waitForLoadState();
  const text = await paper.locator('body').innerText();
  // The page is closed once its text is read, so that the next paper opened is the only one.
  await paper.close();
  return text;
};

/**
 * Returns while the account is still being checked. The caller has to wait for the verdict, which
 * may be either way.
 */
const giveAccount = async (screen: FrameLocator, number: string): Promise<void> => {
  await screen.getByText('Add New Account').click();
  await screen.getByTestId('newAccountNumber_input').fill(number);
  await screen.getByTestId('newAccountRepeated_input').fill(number);
  await screen.getByTestId('newAccountIfsc_input').fill('HDFC0000123');
  await screen.getByTestId('newAccountSubmit').click();
  await screen.getByText('Verifying').waitFor();
};

export const journeys = [
  journey('transactions: a payment is in the history at once, with its receipt', async (open) => {
    const { page, screen } = await open({
      root: 'veltoRegistry',
      props: JSON.stringify({ initialRouteName: 'PAY_ON_CREDIT' }),
      user: 'priya-nair',
      wallets: 'offered',
    });
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    await at('payAgainEdit_0').click();
    await screen.getByRole('radio', { name: /Green Acres/ }).click();
    // Typed without a separator, the amount later shows up as ₹12,345, which is how the card and
    // the receipt are recognised.
    await at('rp_amount_input_input').fill('12345');
    await at('checkout_under_taking_checkbox').click();
    await screen.getByRole('button', { name: /^Pay ₹/ }).click();
    await screen.getByRole('radio', { name: /HDFC Wallet/ }).click();
    await at('poc_common_pay_button')
      .filter({ hasText: /^Pay ₹/ })
      .click();
    await screen.getByRole('button', { name: 'Pay', exact: true }).click();

    await at('tss_go_to_mtp_button').click();
    // The card is found by its amount, so the payment just made is opened even when others are in
    // the list.
    await screen
      .getByTestId('transactionCard')
      .filter({ hasText: '₹12,345' })
      .getByText('More Details')
      .click();
    await at('downloadReceipts').click();
    assert.match(await opened(page, () => at('PAYMENT_RECEIPT').click()), /₹12,345/);
  }),

  journey(
    'transactions: a payout that came back goes to another account, the second that is given',
    async (open) => {
      const { screen } = await openHistory(open, { returned: 'bank' });
      // This first number is turned down by the bank. The next one differs only in its last digit,
      // 2 for 1, and is accepted.
      await giveAccount(screen, '12345678901');
      await screen.getByText('The bank didn’t accept this account', { exact: false }).waitFor();
      await giveAccount(screen, '12345678902');
      await screen.getByText('12345678902').waitFor();
      // The count is taken at once, which is right only because the new account is already on the
      // screen.
      assert.equal(await screen.getByText('Add New Account').count(), 0);
    },
  ),

  journey(
    'transactions: a policy that hasn’t begun is cancelled, and its refund is on its way',
    async (open) => {
      // No choices are needed here, but the empty object has to be given to reach the index.
      const { screen } = await openHistory(open, {}, 2);
      await screen.getByText('More Details').first().click();
      await screen.getByTestId('transactionDetails').getByText('Cancel Policy').click();
      await screen.getByText('Cancel & get refund').click();
      // A press before anybody can have read the question is no answer.
      const confirm = screen.getByTestId('cancelPolicyConfirm');
      // The pause of 600 ms must start when the question is there. Counted from the press before,
      // it could be over too early.
      await confirm.waitFor();
      await confirm.page().waitForTimeout(600);
      await confirm.click();
      await screen.getByText('Refund in process').waitFor();
    },
  ),
];
