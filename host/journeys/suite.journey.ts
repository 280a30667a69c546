/*
 * Goes through the front page of the veltoRegistry root: into a calculator and out again, after a
 * logout by the host, where the suite isn't offered, and while its back end fails. Most checks
 * wait for the landing page on the uncovered screen and then compare what the host, the network or
 * the storage has recorded. The logout journey runs twice, since its outcome may not depend on
 * whether the sign-out request succeeds.
 */
import assert from 'node:assert/strict';
import { eventually, journey, type Phone } from './journey';

const ROOT = 'veltoRegistry';

/**
 * The empty entry leaves the service alone, the other makes sign-out requests fail. Both are
 * spread into the options for opening the phone.
 */
const SIGN_OUTS: readonly Record<string, string>[] = [{}, { trouble: 'failing', path: 'sign-out' }];

/**
 * A covered screen keeps its landing page, so the one beneath has to be left out or the wait would
 * end too early.
 */
const untilLanding = ({ screen }: Phone): Promise<void> =>
  screen.locator('.screen:not(.beneath)').getByTestId('veltoLanding').waitFor();

export const journeys = [
  journey('suite: from its front page to a calculator, back, and out', async (open) => {
    const phone = await open({ root: ROOT });
    await untilLanding(phone);
    const calculator = phone.screen.getByTestId('emiCalculator');
    // The wheel turns where the mouse is, so the pointer is first put over the page's content.
    await phone.screen.getByTestId('landing-services').first().hover();
    // Visibility is read at once, without waiting. Each try scrolls another 100 pixels until the
    // calculator is there.
    await eventually(async () => {
      await phone.page.mouse.wheel(0, 100);
      assert.ok(await calculator.isVisible());
    });
    await calculator.click();
    await phone.screen.getByTestId('calculators').waitFor();
    await phone.pressBack();
    await untilLanding(phone);
    await phone.screen.getByRole('button', { name: 'Back' }).click();
    await phone.untilHome();
    // The first back comes from the calculator, the second from the landing page's own button.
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
          // The first element is the whole match, "login-device" or "login-guest-device". For
          // other requests there is no match, and the empty array leaves the name undefined.
          const [device] = /login-(guest-)?device/.exec(request.url()) ?? [];
          if (device) registered.push(device);
        });
        await untilLanding(phone);
        // The whole list is compared, so a repeated registration fails as well as a missing one.
        const untilRegistered = (...devices: string[]) =>
          eventually(async () => assert.deepEqual(registered, devices));
        await untilRegistered('login-device');
        await phone.user.selectOption('nobody');
        await phone.openRoot(ROOT);
        await untilLanding(phone);
        await untilRegistered('login-device', 'login-guest-device');
        // Any late write of the former user has to happen before the two checks below, or they
        // would pass too soon.
        await phone.letStoresWrite();
        assert.equal(await phone.user.inputValue(), 'nobody');
        assert.deepEqual(await phone.storedWith('priya'), []);
      },
    ),
  ),

  journey('suite: where it isn’t offered, it says so and lets the user leave', async (open) => {
    const phone = await open({ root: ROOT, offered: 'nowhere' });
    await phone.screen.getByRole('button', { name: 'Return' }).click();
    await phone.untilHome();
  }),

  journey('suite: a front page without a back end says so once, and recovers', async (open) => {
    const phone = await open({ root: ROOT, trouble: 'failing', path: 'rentpay' });
    const { screen } = phone;
    const tryAgain = screen.getByRole('button', { name: 'Try Again' });
    await screen.getByText('This page didn’t load').waitFor();
    // Several parts of the page depend on the failing service, yet one button has to stand for
    // them all.
    assert.equal(await tryAgain.count(), 1);
    await phone.endTrouble('rentpay');
    await tryAgain.click();
    // A single press has to bring back both the spotlight and the service list.
    await screen.getByTestId('spotlight-PACKERS_AND_MOVERS').waitFor();
    await screen.getByTestId('service-PACKERS_AND_MOVERS').waitFor();
    assert.equal(await tryAgain.count(), 0);
  }),
];
