/*
 * Takes a guest from the loan calculator through a request for a home loan: the loan, a login by
 * code, the person, their work, and the offers of banks. It then opens the first card again to ask
 * for more money, sees fewer offers, sends the request to two banks and goes back to the
 * calculator.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from './journey';

export const journeys = [
  journey('home loans: from a calculator a guest gets offers, and asks two banks', async (open) => {
    const phone = await open({ root: 'CalculatorRegistry', user: 'nobody' });
    const { screen } = phone;
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    const write = (id: string, text: string): Promise<void> => at(`${id}_input`).fill(text);
    const loanAmount = screen.getByRole('textbox', { name: 'Loan amount' });
    await loanAmount.fill('7500000');
    await at('home_loans_pill').click();

    await write('home_loan_loanAmount', '5000000');
    await at('home_loan_city_Pune').click();
    await at('home_loan_identified_No').click();
    await at('loan_details_continue').click();
    await write('loginPhoneField', '9000000001');
    await at('loginPhoneButton').click();
    await eventually(async () => assert.match(await at('loginOtpField_input').inputValue(), /^\d{6}$/));
    await at('loginOtpButton').click();

    await write('home_loan_age', '31');
    await at('home_loan_gender_Female').click();
    await at('personal_details_continue').click();
    await at('home_loan_profession_Salaried').click();
    await write('home_loan_monthlyIncome', '90000');
    await write('home_loan_currentCompany', 'Nila Textiles');
    await at('professional_details_continue').click();
    const offers = screen.getByTestId('bank_offer');
    await offers.first().waitFor();
    const before = await offers.count();

    await eventually(async () => {
      // While the cards still move, a press counts for nothing. On a busy machine one may count late.
      const amount = at('home_loan_loanAmount_input');
      // The header is pressed only while the field is hidden, so a press that counts late isn't
      // followed by another. The short timeouts hand a failed try back to eventually, which starts
      // again.
      if (!(await amount.isVisible())) await at('card_header_0').click({ timeout: 1000 });
      await amount.waitFor({ timeout: 1000 });
    });
    await write('home_loan_loanAmount', '6500000');
    await at('loan_details_continue').click();
    await eventually(async () => {
      const now = await offers.count();
      // A loan of 65 lakh instead of 50 must rule out some of the banks, but two have to be left,
      // since the second is pressed next.
      assert.ok(now > 1 && now < before, `${now} of ${before} offers are left`);
    });

    // The first one is proposed.
    await offers.nth(1).click();
    await at('home_loan_send').filter({ hasText: '2 banks' }).click();
    await at('home_loan_success').waitFor();
    await phone.pressBack();
    // The calculator has kept its own 7500000, shown in Indian groups as 75,00,000, and not the 65
    // lakh asked for in the request.
    await eventually(async () => assert.equal(await loanAmount.inputValue(), '75,00,000'));
  }),
];
