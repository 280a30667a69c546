/*
 * Shows that leaving the plan shop leads to a game whose prize lowers the price. The journey notes
 * ₹2,772, goes back, plays, takes the 35% offer and expects ₹2,595 in the shop.
 */
import { journey } from './journey';

const ROOT = 'veltoRegistry';
const USER = 'priya-nair';

export const journeys = [
  journey('plan game: who leaves the shop wins a discount, and sees it in the price', async (open) => {
    const phone = await open({ root: ROOT, user: USER });
    const { page, screen } = phone;
    const priceOf = (total: string) =>
      screen.getByTestId('tpV2BarPrice').filter({ hasText: `₹${total} with GST` });

    // Starts listening before the click, so a quick answer isn't missed.
    await Promise.all([
      page.waitForResponse(/premium\/game$/),
      screen.getByTestId('spotlight-TENANT_MONETIZATION').click(),
    ]);
    await priceOf('2,772').waitFor();
    await phone.pressBack();
    await screen.getByTestId('gamePlay').click();
    await screen.getByRole('button', { name: 'Shake' }).click();
    // The negative distance turns the pull upwards.
    await phone.pullDown(screen.getByTestId('gameCard_4'), -160);
    await screen.getByTestId('gameWonCard').getByText('35% off').waitFor();
    await screen.getByTestId('gameTakeOffer').click();
    await priceOf('2,595').waitFor();
  }),
];
