/*
 * Takes payers from the front page of rent payment to the outcome: a newcomer who signs up on the
 * way, a payment to a UPI ID through another gateway, and a declined payment that is tried again.
 * payerWith wraps an open phone in the steps they share. Its pay answers the sum shown on the
 * button, and the journey hands that sum to untilPaidOnce, which expects one charge of that size
 * by the named gateway.
 */
import assert from 'node:assert/strict';
import { journey, journeyOnBoth, type Phone } from './journey';

interface Charge {
  gateway: string;
  amount: number;
}

/** Of somebody who has no account yet. */
const NEW_NUMBER = '9876543210';
/**
 * The keys are the labels by which fillInCard finds the text boxes, so they must follow the form.
 * The name also serves the sign-up of the newcomer.
 */
const CARD = {
  'Card number': '4111111111111111',
  'Expiry (MM/YY)': '1230',
  'Name on card': 'Joseph Patil',
  CVV: '123',
};

/** What a payer does on the way from the front page to the outcome. */
const payerWith = ({ page, screen }: Phone) => {
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
  const press = (id: string): Promise<void> => at(id).click();
  // Adds the ending itself: 'rp_amount_input' looks for 'rp_amount_input_input'.
  const write = (id: string, text: string): Promise<void> => at(`${id}_input`).fill(text);
  const goOn = (): Promise<void> => press('nu_payment_options_screen_nu_payment_continue_button');

  return {
    at,
    press,
    write,
    goOn,
    pressNamed: (name: string): Promise<void> => screen.getByRole('button', { name, exact: true }).click(),

    begin: async (amount: string): Promise<void> => {
      await screen.getByRole('button', { name: 'Pay Rent by Card' }).click();
      await screen.getByRole('button', { name: 'Pay House Rent' }).click();
      await write('rp_amount_input', amount);
      await press('checkout_under_taking_checkbox');
      await goOn();
    },

    // Both account fields get the same number, as the second one repeats the first.
    nameBankAccount: async (): Promise<void> => {
      await write('rp_main_input', '12345678901');
      await write('rp_reaccount_input', '12345678901');
      await write('rp_ifsc_input', 'HDFC0000123');
      await write('ru_payment_from_beneficiary_name_text_input', 'Ravi Teja');
      await goOn();
    },

    fillInCard: async (): Promise<void> => {
      for (const [name, text] of Object.entries(CARD)) await screen.getByRole('textbox', { name }).fill(text);
    },

    /** Answers the sum on the button, in rupees. */
    pay: async (): Promise<number> => {
      const button = at('poc_common_pay_button');
      // It waits for the total first.
      await button.click({ trial: true });
      // Drops whatever isn't a digit, so "₹25,250" gives 25250. This relies on a button that shows
      // whole rupees.
      const sum = Number((await button.innerText()).replace(/\D/g, ''));
      await button.click();
      return sum;
    },

    // Needs the answer on the gateway's sheet to be given before. Comparing the whole list catches
    // a second charge as well as a wrong sum or gateway; other fields of a charge are left out of
    // the comparison.
    untilPaidOnce: async (gateway: string, sum: number): Promise<void> => {
      await at('tss_safe_area_view').waitFor();
      const answer = await page.request.get('/api/_control/ledger');
      const charges = (await answer.json()) as Charge[];
      assert.deepEqual(
        charges.map(({ gateway: by, amount }) => ({ by, amount })),
        [{ by: gateway, amount: sum }],
      );
    },
  };
};

export const journeys = [
  journey('payrent: a newcomer signs up on the way, and pays to a bank account', async (open) => {
    const payer = payerWith(await open({ root: 'veltoRegistry', user: 'nobody' }));
    await payer.begin('25000');
    await payer.nameBankAccount();
    await payer.at('modal_phone_input').locator('input').fill(NEW_NUMBER);
    await payer.press('modal_cta');
    // The phone fills in the code from the message.
    await payer.at('mobile_heading').waitFor();
    // The same button id served for the phone number. Waiting for the heading in between keeps the
    // two presses apart.
    await payer.press('modal_cta');
    await payer.write('ru_payment_form_name_text_input', CARD['Name on card']);
    await payer.press('cta');
    await payer.fillInCard();
    const sum = await payer.pay();
    await payer.pressNamed('Pay');
    await payer.untilPaidOnce('RAZORPAY', sum);
  }),

  journey('payrent: to a UPI ID, through the other gateway', async (open) => {
    const phone = await open({
      root: 'veltoRegistry',
      user: 'joseph-patil',
      past: 'none',
      gateway: 'cashfree',
    });
    const payer = payerWith(phone);
    await payer.begin('12000');
    await phone.screen.getByRole('radio', { name: 'UPI ID' }).click();
    await payer.write('rp_upi_input', 'ravi.teja@okhdfc');
    // The bank tells the name.
    await payer.goOn();
    await payer.press('cta');
    await payer.fillInCard();
    const sum = await payer.pay();
    await payer.pressNamed('Pay');
    // The ledger has its own name for the gateway that open was given as 'cashfree'.
    await payer.untilPaidOnce('CASHFREE_SPLIT', sum);
  }),

  ...journeyOnBoth('payrent: who is declined tries again, and pays once', async (open) => {
    const phone = await open({ root: 'veltoRegistry', user: 'joseph-patil', past: 'none' });
    const payer = payerWith(phone);
    await payer.begin('25000');
    await payer.nameBankAccount();
    await payer.press('cta');
    await payer.fillInCard();
    // The sum of the declined attempt isn't kept, as it must not reach the ledger.
    await payer.pay();
    await payer.pressNamed('Decline');
    await payer.pressNamed('Retry Payment');
    // Read anew from the button, so the ledger is compared with what the second attempt showed.
    // The card isn't filled in again after the retry.
    const sum = await payer.pay();
    await payer.pressNamed('Pay');
    await payer.untilPaidOnce('RAZORPAY', sum);
  }),
];
