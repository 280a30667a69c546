/*
 * Covers two ways of asking for help in the suite: a chat about an older payment, and a fraud
 * report shown as a modal over the host's screen. The first walks from search to chat answers, the
 * second fills in a form and then checks that the modal fits its content and goes away.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from './journey';

const SUITE = { root: 'veltoRegistry', user: 'priya-nair' };

export const journeys = [
  journey('support: a payer asks about a payment', async (open) => {
    const { screen } = await open({ ...SUITE, props: JSON.stringify({ initialRouteName: 'PAY_ON_CREDIT' }) });
    // Takes the first match, since a pattern such as the one for transactions can fit several
    // rows.
    const at = (id: string | RegExp) => screen.getByTestId(id).filter({ visible: true }).first();
    await at('poc_tab_supportTab').click();
    await at('supportSearch').fill('money');
    await at('faq_0_expanded').waitFor();
    await at('supportChat').click();
    await at('helpOlderTransactions').click();
    await at(/^helpTransaction_/).click();
    await at('chatOption_late').click();
    await at('chatOption_case').click();
    await screen.getByText('Then our team asks the bank.').waitFor();
  }),

  journey('support: a fraud is reported over the host’s own screen', async (open) => {
    const props = JSON.stringify({ initialRouteName: 'CREDIT_FRAUD', isModal: true });
    const phone = await open({ ...SUITE, os: 'ios', props });
    const at = (id: string) => phone.screen.getByTestId(id);
    // The keys are part of the field ids: "amount" fills "fraudReport_amount_input". A renamed key
    // would look for a field that isn't there.
    const report = {
      name: 'Priya Nair',
      phone: '9000000001',
      email: 'priya.nair@example.com',
      cardLastDigits: '1111',
      amount: '25000',
      transactionDate: '05/01/2024',
    };
    for (const [name, answer] of Object.entries(report)) await at(`fraudReport_${name}_input`).fill(answer);
    await at('fraudReport_details').fill('I noticed it today');
    await at('fraudReportSubmit').click();
    await at('fraudReportDone').waitFor();
    // The modal changes its height after the closing message appears, so it is measured until it
    // reaches 300.
    await eventually(async () => {
      const modal = await phone.screen.locator('.modal').boundingBox();
      assert.equal(modal?.height, 300);
    });
    await at('fraudReportDone').click();
    await phone.untilHome();
    await phone.screen.locator('.modal').waitFor({ state: 'detached' });
  }),
];
