/*
 * Follows one rent payment through the checks that can stand in its way. The payer adds a
 * protection, gives a PAN in a sheet, uploads a rent agreement with the landlord's PAN, fills in a
 * card and proves their identity, and then pays. The order matters, as each stage opens from the
 * button pressed at the end of the one before.
 */
import { journey } from './journey';

const PAYEE = '12345678901';
const PAN = 'ABCPE1234F';

export const journeys = [
  journey('payrent: a payment with a protection goes on after PAN, document and identity', async (open) => {
    const { page, screen } = await open({
      root: 'veltoRegistry',
      props: JSON.stringify({ initialRouteName: 'PAY_ON_CREDIT' }),
      user: 'ananya-iyer',
      past: 'none',
      pan: 'asked',
      document: 'needed',
    });
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    const press = (id: string) => at(id).click();
    // Takes the id as it stands, so callers spell out the full ending, as in
    // 'rp_amount_input_input'.
    const write = (id: string, text: string) => at(id).fill(text);

    await screen.getByRole('button', { name: 'Pay House Rent' }).click();
    await write('rp_amount_input_input', '25000');
    await press('checkout_under_taking_checkbox');
    await press('nu_payment_options_screen_nu_payment_continue_button');
    await write('rp_main_input_input', PAYEE);
    await write('rp_reaccount_input_input', PAYEE);
    await write('rp_ifsc_input_input', 'HDFC0000123');
    await write('ru_payment_from_beneficiary_name_text_input_input', 'Ravi Teja');
    await press('nu_payment_options_screen_nu_payment_continue_button');

    // What was taken, left and taken again is bought.
    await press('protectionAddOn');
    await screen.getByText(/₹499 protection/).waitFor();
    await press('protectionAddOn');
    // Taking the protection off asks for a confirmation first; its price leaves the screen after
    // that.
    await screen.getByText('Yes, Skip').click();
    await screen.getByText(/₹499 protection/).waitFor({ state: 'detached' });
    await press('protectionAddOn');
    await screen.getByText(/₹499 protection/).waitFor();
    await press('cta');

    // Who closes the sheet has paid nothing, and can press again.
    await at('pan_card_verify_modal').waitFor();
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    // The sheet must be gone before the second press, or the PAN could be typed into the one that
    // is closing.
    await at('pan_card_verify_modal').waitFor({ state: 'detached' });
    await press('cta');
    await write('pan_input_field_input', PAN);
    await press('pan_card_cta_verify');
    await press('pan_card_cta_success');

    await press('documentUploadStart');
    await press('documentUploadChoose');
    await screen.getByRole('button', { name: 'rent-agreement.pdf' }).click();
    await write('landlordPan_input', PAN);
    await press('documentUploadSend');
    await press('documentUploadContinue');

    const card = { number: '4111111111111111', expiry: '1230', name: 'Ananya Iyer', cvv: '123' };
    // The keys become part of the test id: number leads to 'cc_new_card_number_input'.
    for (const [part, text] of Object.entries(card)) {
      const field = at(`cc_new_card_${part}_input`).locator('input');
      // Not before it takes letters.
      await field.fill('');
      // Sends the text key by key, where fill would set it in one go.
      await field.pressSequentially(text);
    }
    await press('poc_common_pay_button');

    await press('kyc_pan');
    await write('kyc_number_input', PAN);
    // The same name as on the card.
    await write('kyc_name_input', card.name);
    await press('kyc_submit');
    await screen.getByRole('button', { name: 'Pay', exact: true }).click();
    await at('tss_safe_area_view').waitFor();
  }),
];
