/*
 * Pays for packages from the order review in two journeys: one renews a listing after a declined
 * payment, the other takes the lower price offered on the way out. Both follow the price from the
 * review to the checkout, where the pay button has to show the same amount. The first also
 * compares it with the ledger of the back end, then puts a package to use on another listing.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const ROOT = 'SellerApp';

export const journeys = [
  journey(
    'order review: a renewal is declined, then paid, and another listing gets a package bought before',
    async (open) => {
      const { page, screen } = await open({ root: ROOT, user: 'arjun-mehta' });
      const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
      await at('tab_listingsTab').click();
      await screen.getByText('OK, got it').click();
      await at('topTab_rent').click();
      await screen.getByText('Renew', { exact: true }).filter({ visible: true }).click();
      await at('priceRows').getByText('Renewal discount').waitFor();
      // Keeps the price as written, with sign and commas, because the checkout button is matched
      // against this very text.
      const [total = ''] = /₹[\d,]+/.exec(await at('confirmPay').innerText()) ?? [];
      await at('confirmPay').click();
      await at('checkout_mode_wallet').click();
      await screen.getByText('Kite Money').click();
      await at('checkout_pay').filter({ hasText: total }).click();
      await screen.getByRole('button', { name: 'Decline', exact: true }).click();
      await screen.getByText('Close and Try Again').click();
      // The wallet is still chosen after the decline, so paying again takes one press.
      await at('checkout_pay').click();
      await screen.getByRole('button', { name: 'Pay', exact: true }).click();
      await at('goToListing').click();
      const ledger = (await (await page.request.get('/api/_control/ledger')).json()) as { amount: number }[];
      // The ledger must hold a single charge, which shows that the declined attempt left none. The
      // price loses all but its digits for this: "₹1,234" becomes 1234.
      assert.deepEqual(
        ledger.map(({ amount }) => amount),
        [Number(total.replaceAll(/\D/g, ''))],
      );

      // This package is already owned, so no checkout comes between the two presses and the
      // message.
      await at('card-assignPackage').click();
      await at('assignPackage').click();
      await screen.getByText('Your package is in use').waitFor();
    },
  ),

  journey('order review: whoever is about to leave pays less', async (open) => {
    const item = { id: 7, title: '3 BHK Apartment' };
    // Opens the app right on the review, with the listing and package that the earlier screens
    // would have passed on.
    const props = {
      initialRouteName: 'ORDER_REVIEW_SCREEN',
      service: 'sell',
      packageType: 'PREMIUM_PLUS',
      item,
    };
    const phone = await open({ root: ROOT, user: 'kiran-dutta', props: JSON.stringify(props) });
    const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
    await at('confirmPay').filter({ hasText: '₹3,538' }).waitFor();
    // Going back doesn't leave at once: it brings up an offer of ₹3,361 instead of ₹3,538, which
    // is ₹177 or about five percent less. The checkout must keep the lower price.
    await phone.pressBack();
    await at('dropOffPay').filter({ hasText: '₹3,361' }).click();
    await at('checkout_mode_wallet').click();
    await phone.screen.getByText('Kite Money').click();
    await at('checkout_pay').filter({ hasText: '₹3,361' }).click();
    await phone.screen.getByRole('button', { name: 'Pay', exact: true }).click();
    await at('goToListing').waitFor();
  }),
];
