/*
 * Leads a buyer through the dashboard of their plan: past two sheets that come up by themselves,
 * to the parts that its shortcuts scroll to, and through the purchase of an add-on. Where
 * something begins is measured only after the scrolling has ended.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { journey } from './journey';

const HEIGHT = 640;

/** How far below the top of the screen something begins, once it rests. */
const restingPlaceOf = async (thing: Locator): Promise<number> => {
  let last: number | undefined;
  for (;;) {
    const place = await thing.evaluate((element) => Math.round(element.getBoundingClientRect().top));
    // Two equal readings, 300 ms apart, count as rest: 900, 400, 12, 12 gives 12. The first
    // reading can't be enough, as last is still undefined. Rounding keeps a fraction of a pixel
    // from counting as movement.
    if (place === last) return place;
    last = place;
    await thing.page().waitForTimeout(300);
  }
};

export const journeys = [
  journey('dashboard: a buyer finds their way around it, and adds something to the plan', async (open) => {
    const props = JSON.stringify({ initialRouteName: 'TAVRENO_PREMIUM' });
    const phone = await open({ root: 'veltoRegistry', props, user: 'ananya-gupta' });
    const { screen } = phone;
    // First they are offered a better plan, then asked how they like theirs.
    await screen.getByTestId('contentBuy').waitFor();
    await screen.getByTestId('planSheetClose').click();
    await screen.getByText('Would you recommend').waitFor();
    await phone.pressBack();
    await screen.getByText('Your unlocked properties (5)').waitFor();

    await screen.getByText('Upgrade to unlock').click();
    const upgrades = await restingPlaceOf(screen.getByTestId('TPUpgradePlans'));
    assert.ok(Math.abs(upgrades) < 40, `The upgrades begin at ${upgrades}`);
    await screen.getByTestId('tpDashboardFaqs').click();
    const faqs = await restingPlaceOf(screen.getByTestId('TPFaqs'));
    // With a HEIGHT of 640 the questions may begin anywhere from 0 to 439, while the upgrades have
    // to be within 40 pixels of the top.
    assert.ok(faqs >= 0 && faqs < HEIGHT - 200, `The questions begin at ${faqs}`);

    await screen.getByText('Money back if you find no home').click();
    await screen.getByTestId('addonBuy').click();
    await screen.getByText('•••• 5347').click();
    await screen.getByRole('textbox', { name: 'CVV' }).fill('123');
    // The button is pressed only once it names ₹589, so a sum that isn't ready yet can't be paid.
    await screen.getByTestId('checkout_pay').filter({ hasText: 'Pay ₹589' }).click();
    await screen.getByRole('button', { name: 'Pay', exact: true }).click();
    await screen.getByText('Your add-on is ready').waitFor();
    await screen.getByText('With money-back guarantee').waitFor();
  }),
];
