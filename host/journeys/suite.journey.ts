import assert from 'node:assert/strict';
import { journey, type Phone } from './journey';

const ROOT = 'veltoRegistry';

/** Longer than a store takes to write what changed. */
const WRITTEN = 500;

const SIGN_OUTS: readonly Record<string, string>[] = [{}, { trouble: 'failing', path: 'sign-out' }];

const untilLanding = ({ screen }: Phone): Promise<void> =>
  screen.locator('.screen:not(.beneath)').getByTestId('veltoLanding').waitFor();

const tell = ({ page }: Phone, method: string, path: string, body: object): Promise<void> =>
  page.evaluate(
    async ([address, request]) => {
      await fetch(address, request);
    },
    [`/api/${path}`, { method, body: JSON.stringify(body) }] as const,
  );

export const journeys = [
  journey('suite: from its front page to a calculator, back, and out', async (open) => {
    const phone = await open({ root: ROOT });
    await untilLanding(phone);
    await phone.screen.getByTestId('emiCalculator').click();
    await phone.screen.getByTestId('calculators').waitFor();
    await phone.pressBack();
    await untilLanding(phone);
    await phone.screen.getByRole('button', { name: 'Back' }).click();
    await phone.untilHome();
    assert.deepEqual(await phone.calls('sendNavigationEvent'), [
      [{ action: 'navigateToCalculator', params: { calculatorType: 'emiCalculator' } }],
      [{ action: 'navigateBack' }],
      [{ action: 'navigateBack' }],
    ]);
  }),

  ...SIGN_OUTS.map((trouble) =>
    journey(
      `suite: who was logged out by the host is gone (sign-out ${trouble.trouble ?? 'answers'})`,
      async (open) => {
        const phone = await open({ root: ROOT, user: 'priya-nair', ...trouble });
        const registered: string[] = [];
        phone.page.on('request', (request) => {
          const [device] = /login-(guest-)?device/.exec(request.url()) ?? [];
          if (device) registered.push(device);
        });
        await untilLanding(phone);
        await phone.page.waitForTimeout(WRITTEN);
        await phone.user.selectOption('nobody');
        await phone.openRoot(ROOT);
        await untilLanding(phone);
        await phone.page.waitForTimeout(WRITTEN);
        assert.equal(await phone.user.inputValue(), 'nobody');
        assert.deepEqual(registered, ['login-device', 'login-guest-device']);
        const stored = await phone.page.evaluate(() => Object.entries(localStorage));
        assert.deepEqual(
          stored.filter(([, text]) => /priya/i.test(text)),
          [],
        );
      },
    ),
  ),

  journey('suite: where it isn’t offered, it says so and lets the user leave', async (open) => {
    const phone = await open({});
    await tell(phone, 'PUT', 'rentpay/castrel/v1/services-offered', { data: false });
    await phone.openRoot(ROOT);
    await phone.screen.getByRole('button', { name: 'Return' }).click();
    await phone.untilHome();
  }),

  journey('suite: a front page without a back end recovers part by part', async (open) => {
    const phone = await open({ root: ROOT, trouble: 'failing', path: 'rentpay' });
    const { screen } = phone;
    const tryAgain = screen.getByRole('button', { name: 'Try Again' });
    await screen.getByTestId('emiCalculator').waitFor();
    // The spotlights give up last: they leave the start’s own request some time.
    await tryAgain.nth(5).waitFor();
    await tell(phone, 'POST', '_control', { path: 'rentpay', trouble: 'none' });
    for (const part of ['testimonials', 'stats', 'articles', 'faq', 'services'])
      await screen.getByTestId(`landing-${part}`).first().getByRole('button', { name: 'Try Again' }).click();
    await tryAgain.first().click();
    await screen.getByTestId('spotlight-PACKERS_AND_MOVERS').waitFor();
    await screen.getByTestId('service-PACKERS_AND_MOVERS').waitFor();
    assert.equal(await tryAgain.count(), 0);
  }),
];
