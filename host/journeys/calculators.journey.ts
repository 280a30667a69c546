/*
 * Feeds the calculators for instalments, affordability, eligibility and personal loans with fixed
 * input and compares the sums they show. The first journey opens them without a type, the others
 * name the one they want in the props. Fields that a journey leaves alone keep what the app puts
 * there, so the expected sums rest on those defaults as well as on what is typed.
 */
import assert from 'node:assert/strict';
import { eventually, journey, type Open, type Phone } from './journey';

const openCalculator = (open: Open, type: string, size = '360x640'): Promise<Phone> =>
  open({ root: 'CalculatorRegistry', props: JSON.stringify({ calculator_type: type }), size });

/**
 * It waits for one visible element with this id and text, and fails if several fit.
 */
const until = ({ screen }: Phone, testID: string, text = ''): Promise<void> =>
  screen.getByTestId(testID).filter({ hasText: text, visible: true }).waitFor();

export const journeys = [
  journey('calculators: an instalment with prepayments, its graph, and back to the host', async (open) => {
    const phone = await open({ root: 'CalculatorRegistry' });
    const { screen } = phone;
    const fill = (name: string, text: string) => screen.getByRole('textbox', { name }).fill(text);
    await screen.getByTestId('bank').click();
    await screen.getByRole('menuitem', { name: 'State Bank of India' }).click();
    await fill('Loan amount', '7500000');

    await fill('Loan tenure', '99');
    await screen.getByTestId('calculate').click();
    // Without exact, Playwright ignores case and is content with a part of the text, so this would
    // fit the longer message below as well, and waiting on two matches fails.
    await screen.getByText('Enter 1 to 30 years', { exact: true }).waitFor();
    await screen.getByText('Loan tenure: enter 1 to 30 years').waitFor();
    // count() doesn't wait, so it comes after both messages are there.
    assert.equal(await screen.getByTestId('emi').count(), 0);

    await fill('Loan tenure', '15');
    await screen.getByTestId('fee_type_Fixed').click();
    await fill('Processing fee', '10000');
    await screen.getByTestId('prepayment_add').click();
    await screen.getByTestId('calculate').click();
    // This equals the usual annuity on 75,00,000 over 180 months at 8.5% a year. The fee has its
    // own place in the legend and isn't part of the instalment.
    await until(phone, 'emi', '₹ 73,855');
    await until(phone, 'legend_fee', '₹ 10,000');
    for (const part of ['saved', 'loan_chart', 'repayment_table']) await until(phone, part);

    // The first back takes away just the result and leaves the form. The second leaves the
    // calculator, and the host is told so.
    await phone.pressBack();
    await screen.getByTestId('emi').waitFor({ state: 'detached' });
    await until(phone, 'calculate');
    await phone.pressBack();
    await phone.untilHome();
    assert.deepEqual((await phone.calls('sendNavigationEvent')).at(-1), [{ action: 'navigateBack' }]);
  }),

  journey('calculators: what a person can afford and borrow', async (open) => {
    let phone = await openCalculator(open, 'affordCalculator');
    await phone.screen.getByTestId('savings_input').fill('2000000');
    await phone.screen.getByTestId('calculate').click();
    await until(phone, 'result_amount', '₹ 77,61,541');

    phone = await openCalculator(open, 'eligibilityCalculator');
    await phone.screen.getByTestId('obligations_input').fill('6609');
    await phone.screen.getByTestId('calculate').click();
    await until(phone, 'result', '₹ 43,391');
    // The plan must open with the very sum that the result has shown, ₹ 43,391, as its instalment.
    await phone.screen.getByTestId('result_plan').click();
    await until(phone, 'emi', '₹ 43,391');

    phone = await openCalculator(open, 'plEligibilityCalculator');
    await phone.screen.getByTestId('monthlyIncome_input').fill('60000');
    await phone.screen.getByTestId('calculate').click();
    await until(phone, 'result_amount', '₹ 13,48,651');
    await phone.screen.getByTestId('apply_now').click();
    await phone.screen.getByText('Personal loans').waitFor();

    phone = await openCalculator(open, 'plEmiCalculator');
    await phone.screen.getByTestId('tenure_input').fill('2');
    await phone.screen.getByTestId('calculate').click();
    await until(phone, 'emi', '₹ 23,537');
  }),

  journey('calculators: a second press isn’t for what has come into the place of the first', async (open) => {
    // Narrow enough for a slider to lie beneath the list, and beneath the button on the next page.
    let phone = await openCalculator(open, 'emiCalculator', '320x568');
    await phone.screen.getByTestId('bank').click();
    await phone.screen.getByRole('menuitem', { name: 'HDFC Bank' }).dblclick();
    await phone.screen.getByTestId('calculate').dblclick();
    // Had the second press of either double click reached a slider, one of these three figures
    // would be different.
    await phone.screen.getByText('₹ 50,00,000 at 8.7% over 20 years').waitFor();

    phone = await openCalculator(open, 'eligibilityCalculator');
    await phone.screen.getByTestId('calculate').dblclick();
    await eventually(async () => {
      const [page, result] = await Promise.all(
        ['calculators', 'result'].map((id) => phone.screen.getByTestId(id).boundingBox()),
      );
      // The lower edge of the result may not lie beneath that of the page: a result from 300 to
      // 620 fits a page that ends at 640. boundingBox gives null for what isn't visible, which
      // fails here and makes eventually try again.
      assert.ok(page && result && result.y + result.height <= page.y + page.height);
    });
  }),
];
