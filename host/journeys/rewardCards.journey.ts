/*
 * Pays rent for the first time and then opens the reward card that the payment earns. payRent goes
 * from the home through the card form and the identity check to the outcome, where the coin splash
 * begins. The card is then pulled twice: the first claim fails on purpose, and the second must
 * reveal the sum and leave it on the opened card.
 */
import { journey, type Phone } from './journey';

const PAYEE = '12345678901';
/**
 * The keys are parts of the field ids, as in 'cc_new_card_expiry_input', and the name is used
 * again for the identity check.
 */
const CARD = { number: '4111111111111111', expiry: '1230', name: 'Ananya Iyer', cvv: '123' };
/** What the closed card of such a payment holds. */
const HELD = '₹63';

const PAYER = {
  root: 'veltoRegistry',
  props: JSON.stringify({ initialRouteName: 'PAY_ON_CREDIT' }),
  user: 'ananya-iyer',
  past: 'none',
};

const toolsOf = ({ screen }: Phone) => {
  const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
  return {
    at,
    press: (id: string) => at(id).click(),
    write: (id: string, text: string) => at(id).fill(text),
  };
};

/**
 * Expects a payer without earlier payments on the payment home, as PAYER sets up, and returns once
 * the outcome shows.
 */
const payRent = async (phone: Phone): Promise<void> => {
  const { at, press, write } = toolsOf(phone);
  await phone.screen.getByRole('button', { name: 'Pay House Rent' }).click();
  await write('rp_amount_input_input', '25000');
  await press('checkout_under_taking_checkbox');
  await press('nu_payment_options_screen_nu_payment_continue_button');
  await write('rp_main_input_input', PAYEE);
  await write('rp_reaccount_input_input', PAYEE);
  await write('rp_ifsc_input_input', 'HDFC0000123');
  await write('ru_payment_from_beneficiary_name_text_input_input', 'Ravi Teja');
  await press('nu_payment_options_screen_nu_payment_continue_button');
  await press('cta');
  for (const [part, text] of Object.entries(CARD)) {
    const field = at(`cc_new_card_${part}_input`).locator('input');
    // Not before it takes letters.
    await field.fill('');
    await field.pressSequentially(text);
  }
  await press('poc_common_pay_button');
  await press('kyc_pan');
  await write('kyc_number_input', 'ABCPE1234F');
  await write('kyc_name_input', CARD.name);
  await press('kyc_submit');
  await phone.screen.getByRole('button', { name: 'Pay', exact: true }).click();
  await at('tss_safe_area_view').waitFor();
};

/**
 * Looks the coin up anew for each pull, so it can be used again after a failed claim.
 */
const pullCoin = (phone: Phone): Promise<void> => phone.pullDown(toolsOf(phone).at('pull_coin'), 120);

export const journeys = [
  journey(
    'rewards: a payer opens the cards of a payment, on a phone that plays no animation',
    async (open) => {
      const phone = await open({ ...PAYER, animations: 'silent' });
      const { at, press } = toolsOf(phone);
      await payRent(phone);
      await at('coin_splash').waitFor();
      await at('coinCard').getByText('₹50').first().waitFor();

      // The first claim is lost: the card stays closed, and holds the same afterwards.
      await phone.page.request.post('/api/_control', { data: { path: '/claim', trouble: 'failing' } });
      // The ids of the cards go on after this beginning, so they are matched by it. The click
      // needs one closed card, as two matches would fail it.
      await phone.screen.locator('[data-testid^="closed_card_"]').click();
      await pullCoin(phone);
      await phone.screen.getByText('Something went wrong.Please try again.').waitFor();
      // Must come before the second pull, or that claim would fail like the first.
      await phone.endTrouble('/claim');
      await pullCoin(phone);
      await at('revealed').getByText(HELD).waitFor();
      await press('gift_card_stage_done');
      // The stage has to be gone before the list is checked, so that the sum is read from the
      // opened card.
      await at('gift_card_stage').waitFor({ state: 'detached' });
      await phone.screen.locator('[data-testid^="opened_card_"]').getByText(HELD).waitFor();
    },
  ),
];
