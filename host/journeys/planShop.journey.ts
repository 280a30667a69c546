/*
 * Checks the plan shop from two sides. A buyer comes from the front page, tries a coupon and the
 * add-on, and pays the total that the bar showed last. Somebody else leaves the shop when it was
 * opened as a blocker, and the native app must hear of the refusal before the step back.
 */
import assert from 'node:assert/strict';
import { journey, journeyOnBoth } from './journey';

const ROOT = 'veltoRegistry';
const USER = 'priya-nair';

export const journeys = [
  ...journeyOnBoth(
    'plan shop: from the front page to a plan of one’s own, with coupon and add-on',
    async (open) => {
      const { page, screen } = await open({ root: ROOT, user: USER });
      // Waits for the bar to show the new total, so the next step doesn't act on an old price.
      const untilTotal = (total: string): Promise<void> =>
        screen
          .getByTestId('tpV2BarPrice')
          .filter({ hasText: `₹${total} with GST` })
          .waitFor();

      await screen.getByTestId('spotlight-TENANT_MONETIZATION').click();
      await untilTotal('2,772');
      await screen.getByTestId('tpV2BarPrice').getByText('+ add-on').waitFor();
      await screen.getByTestId('tpV2Coupon').click();
      await screen.getByTestId('tpCouponInput').fill('HOME20');
      await screen.getByTestId('tpApplyCoupon').click();
      // The coupon replaces the larger discount instead of adding to it, so the total goes up from
      // 2,772 to 3,126.
      await screen.getByText('Your coupon gives 20% off, in place of 30%').waitFor();
      await untilTotal('3,126');
      // The add-on is in the price from the start. The first press takes it out, 3,126 less 294
      // being 2,832, and the second puts it back.
      await screen.getByTestId('tpV2AddOn').click();
      await untilTotal('2,832');
      await screen.getByTestId('tpV2AddOn').click();
      await untilTotal('3,126');

      await screen.getByTestId('tpV2Buy').click();
      await screen.getByText('•••• 4514').click();
      await screen.getByRole('textbox', { name: 'CVV' }).fill('123');
      await screen.getByTestId('checkout_pay').filter({ hasText: 'Pay ₹3,126' }).click();
      await screen.getByRole('button', { name: 'Pay', exact: true }).click();
      await screen.getByText('Go to my plan').click();
      await screen.getByTestId('tavrenoPremium').getByText('Contacts left').waitFor();
      const ledger = (await (await page.request.get('/api/_control/ledger')).json()) as { amount: number }[];
      assert.deepEqual(
        ledger.map(({ amount }) => amount),
        [3126],
      );
    },
  ),

  journey('plan shop: who leaves the blocker without a plan goes on without one', async (open) => {
    const props = JSON.stringify({ initialRouteName: 'TENANT_PREMIUM_BLOCKER_SCREEN' });
    // With the game off, Back has to lead home and not to a discount.
    const phone = await open({ root: ROOT, props, user: USER, planGame: 'off' });
    await phone.screen.getByTestId('tpV2BarPrice').waitFor();
    await phone.pressBack();
    await phone.untilHome();
    // Compares the full list of calls, so a further event or another order fails.
    assert.deepEqual(await phone.calls('sendNavigationEvent'), [
      [{ action: 'premiumPurchaseDenied' }],
      [{ action: 'navigateBack' }],
    ]);
  }),
];
