/*
 * Covers two tasks of an owner: finding a package by answering questions and paying for it, and
 * moving a photoshoot to another day. The finder must be answered in the order of its questions,
 * because each answer is confirmed before the next question is shown. The second journey compares
 * the text of the booking before and after the move.
 */
import assert from 'node:assert/strict';
import { journey, type Phone } from './journey';

const ROOT = 'SellerApp';

/**
 * Given a phone, returns a finder for it that takes the last visible element with an id.
 */
const on = (phone: Phone) => (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();

export const journeys = [
  journey('package finder: an owner answers the questions, and buys what suits their flat', async (open) => {
    const phone = await open({ root: ROOT, user: 'kiran-dutta', recommendation: 'late' });
    const at = on(phone);
    // Who has bought nothing yet begins with the packages.
    await at('ownerPackages').waitFor();
    await phone.pressBack();
    await phone.pressBack();
    await at('recommendationBanner').click();
    await phone.screen.getByRole('checkbox').filter({ visible: true }).click();
    await at('finderNext').click();
    // One answer for each question, in the order asked. An answer that doesn't belong to the
    // current question isn't found, and the journey stops there.
    for (const answer of [
      'Next month',
      'A family',
      'Yes, by myself',
      'Large',
      'I do',
      'Everybody who is interested',
    ]) {
      await at('packageFinder').getByText(answer, { exact: true }).click();
      await at('finderNext').click();
    }
    // This question also takes an answer in one's own words, for which the choice opens a text
    // field.
    await at('packageFinder').getByText('Something else').click();
    await at('finderOther').fill('Somebody who paints the walls');
    await at('finderNext').click();

    // These answers have to lead to this package; other answers may need another name here.
    await at('recommendedPackage').getByText('Premium +').waitFor();
    await at('buyPackage').click();
    await at('reviewedListing').waitFor();
    await at('confirmPay').click();
    await at('checkout_mode_wallet').click();
    await phone.screen.getByText('Kite Money').click();
    await at('checkout_pay').click();
    await phone.screen.getByRole('button', { name: 'Pay', exact: true }).click();
    await at('goToListing').waitFor();
  }),

  journey('photoshoots: an owner moves one to another day', async (open) => {
    const phone = await open({ root: ROOT, user: 'arjun-mehta' });
    const at = on(phone);
    // Searches anew at each use, so the same name reads the old booking here and the moved one at
    // the end.
    const booked = at('photoshoot_scheduled');
    const before = await booked.innerText();
    await at('reschedulePhotoshoot').click();
    // Counting starts at zero, so this is the fifth day on offer.
    await phone.screen
      .getByTestId(/^photoshootDay_/)
      .nth(4)
      .click();
    await phone.screen
      .getByTestId(/^photoshootSlot_/)
      .last()
      .click();
    await at('movePhotoshoot').click();
    await at('photoshootMovedGoOn').click();
    await booked.waitFor();
    // Compares the whole text, so it needn't know which day or time was on offer, just that the
    // booking reads differently.
    assert.notEqual(await booked.innerText(), before);
  }),
];
