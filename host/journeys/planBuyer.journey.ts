/*
 * Walks two buyers through the page of the plan they own. One asks for another manager and rates
 * the plan in two places; the other declines an offer, comes back to it and upgrades. Sheets lie
 * over the page at the start of both journeys, so these have to be closed or answered before the
 * page itself is used.
 */
import assert from 'node:assert/strict';
import { eventually, journey, type Phone } from './journey';

/**
 * The props travel as a JSON string. The journeys spread this and add their own user.
 */
const ROOT = { root: 'veltoRegistry', props: JSON.stringify({ initialRouteName: 'TAVRENO_PREMIUM' }) };

/** The cross of the sheet that is open. */
const closeSheet = (phone: Phone, id: string): Promise<void> =>
  phone.screen.getByTestId(id).getByTestId('planSheetClose').click();

export const journeys = [
  journey('plan buyer: gets another manager, rates the plan, and says what could be better', async (open) => {
    const phone = await open({ ...ROOT, user: 'ananya-rao' });
    const { screen } = phone;
    await closeSheet(phone, 'ContentModal');
    await screen.getByTestId('npsRating').getByTestId('rating9').click();
    await screen.getByText('A helpful manager', { exact: true }).click();
    await screen.getByTestId('npsSubmit').click();
    await screen.getByText('Thanks for submitting your feedback').waitFor();

    await screen.getByTestId('rmMenu').click();
    await screen.getByTestId('changeRm').click();
    // The later rating uses the same test id for its comment. A locator that finds two fields
    // fails, so this sheet must be gone by then.
    await screen.getByTestId('comment-box-input').fill('Nobody calls me back');
    await screen.getByTestId('rmSubmit').click();
    await screen.getByText('New RM will be allotted shortly.').waitFor();
    await screen.getByTestId('modalContinue').click();
    await screen.getByText('We are looking for the right person for you...').waitFor();

    await screen.getByTestId('tpRateUs').click();
    // Looked up inside its own sheet, because the earlier rating names its buttons in the same
    // way.
    await screen.getByTestId('RateUsModal').getByTestId('rating8').click();
    await screen.getByTestId('comment-box-input').fill('More homes near the metro');
    await screen.getByTestId('ratingSubmit').click();
    await screen.getByText('Your feedback has been submitted successfully').waitFor();
  }),

  journey('plan buyer: turns an offer down, looks at the better plan again, and buys it', async (open) => {
    const phone = await open({ ...ROOT, user: 'ananya-gupta' });
    const { page, screen } = phone;
    await screen.getByTestId('ContentModal').getByText('You current plan is Premium').waitFor();
    await closeSheet(phone, 'ContentModal');
    await screen.getByTestId('npsRating').waitFor();
    // Leaves the rating unanswered; waiting for it above makes sure that Back meets it and not the
    // page below.
    await phone.pressBack();

    await screen.getByTestId('upgradeGst').click();
    // The price with tax must stay the same from here to the pay button and the ledger, where
    // ₹5,899 is the number 5899.
    await screen.getByTestId('PriceGSTModal').getByText('₹5,899').waitFor();
    await closeSheet(phone, 'PriceGSTModal');
    await screen.getByTestId('upgradeBuy').click();
    // Takes the first saved card, whatever its last four digits are.
    await screen
      .getByText(/^•••• \d{4}$/)
      .first()
      .click();
    await screen.getByRole('textbox', { name: 'CVV' }).fill('123');
    await screen.getByTestId('checkout_pay').filter({ hasText: 'Pay ₹5,899' }).click();
    await screen.getByRole('button', { name: 'Pay', exact: true }).click();
    await screen.getByText('Go to my plan').click();
    await screen.getByTestId('TPPlanDetails').getByText('Assisted').waitFor();
    // What is better than the new one.
    await screen.getByTestId('upgradePlans').getByText('₹ 7999').waitFor();
    // The request sits inside the callback, so a repeated try reads the ledger afresh instead of
    // comparing an old answer again.
    await eventually(async () => {
      const ledger = (await (await page.request.get('/api/_control/ledger')).json()) as { amount: number }[];
      assert.deepEqual(
        ledger.map(({ amount }) => amount),
        [5899],
      );
    });
  }),
];
