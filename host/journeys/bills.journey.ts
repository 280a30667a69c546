/*
 * Pays a gas bill that is chosen on Setu's page, inside an iframe, and confirmed in the app around
 * it.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

export const journeys = [
  journey('pay rent: a payer pays a bill through Setu', async (open) => {
    const { screen, page } = await open({
      root: 'veltoRegistry',
      user: 'priya-nair',
      props: '{"initialRouteName":"PAY_ON_CREDIT"}',
    });
    await screen.getByTestId('newPayment').click();
    await screen.getByText('Bills', { exact: true }).click();
    await screen.getByRole('button', { name: 'Choose a bill' }).click();
    const setu = screen.frameLocator('iframe');
    await setu.getByRole('link', { name: /Piped Gas/ }).click();
    await screen.getByText(/small extra fee/).waitFor();
    await screen.getByRole('button', { name: 'Pay', exact: true }).click();
    await setu.getByText('Piped Gas has your money.').waitFor();

    // The ledger is asked as well as the screen. It must hold exactly one charge, of 830, so a
    // bill charged twice would fail here even though the screen looks right.
    const ledger = await page.request.get('/api/_control/ledger');
    const charges = (await ledger.json()) as { amount: number }[];
    assert.deepEqual(
      charges.map(({ amount }) => amount),
      [830],
    );
  }),
];
