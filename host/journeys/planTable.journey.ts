/*
 * Opens the table of plans as a link with a coupon would, checks that its head stays in place
 * while scrolling, and buys the longer plan. The price on the buy button must be the one at the
 * checkout and in the ledger: 2,124 at first, and 3,186 once 90 days are chosen.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

export const journeys = [
  journey(
    'plan table: a link opens it, its reader takes the longer plan, and pays what they saw',
    async (open) => {
      const { page, screen } = await open({
        root: 'veltoRegistry',
        props: JSON.stringify({ initialRouteName: 'TP_TELESALES_PAGE', coupon: 'HOME40', isDeeplink: true }),
        user: 'priya-nair',
      });
      const buy = screen.getByTestId('tpBuy');
      await buy.filter({ hasText: '₹2,124' }).waitFor();

      const head = screen.getByTestId('tpTableHead');
      const placeOfHead = async (): Promise<number | undefined> => (await head.boundingBox())?.y;
      // The wheel turns whatever lies under the pointer, so the pointer goes to the table first.
      await head.hover();
      await page.mouse.wheel(0, 300);
      await screen.getByText('Arranged visits').waitFor();
      // Measured after the first 300 pixels, when the head has reached its place; another 100 must
      // not move it.
      const pinned = await placeOfHead();
      await page.mouse.wheel(0, 100);
      assert.equal(await placeOfHead(), pinned);

      await screen.getByText('90 days').click();
      await buy.filter({ hasText: '₹3,186' }).click();
      await screen.getByText('•••• 4514').click();
      await screen.getByRole('textbox', { name: 'CVV' }).fill('123');
      await screen.getByTestId('checkout_pay').filter({ hasText: 'Pay ₹3,186' }).click();
      await screen.getByRole('button', { name: 'Pay', exact: true }).click();
      await screen.getByText('Congratulations Priya! Your Premium plan has been activated').waitFor();
      await screen.getByText('Go to my plan').click();
      await screen.getByTestId('tavrenoPremium').getByText('Contacts left').waitFor();
      const ledger = (await (await page.request.get('/api/_control/ledger')).json()) as { amount: number }[];
      assert.deepEqual(
        ledger.map(({ amount }) => amount),
        [3186],
      );
    },
  ),
];
