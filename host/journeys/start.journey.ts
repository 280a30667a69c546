/*
 * Checks how the separately bundled roots start, close and live beside each other on one phone.
 * Journeys open a root, leave it by the back button and compare the navigation events that the
 * host recorded. Others look at which bundles a page loads, what survives a reload, and whether
 * the stored state and the user stay right when several roots run in turn.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from './journey';

const ROOTS = ['CalculatorRegistry', 'NewsRegistry', 'veltoRegistry'];
const LINKED = JSON.stringify({ isDeeplink: true });
/**
 * Each constant is the argument list of one recorded call, hence the array around the object. A
 * log of one call therefore looks like [BACK].
 */
const [BACK, TO_SEARCH] = [[{ action: 'navigateBack' }], [{ action: 'navigateToHomeSearch' }]];

export const journeys = [
  ...(['android', 'ios'] as const).map((os) =>
    journey(`each root opens and leaves by the back button (${os})`, async (open) => {
      // Three roots with two kinds of opening make six openings for each system.
      for (const root of ROOTS) {
        for (const isDeeplink of [false, true]) {
          const phone = await open({ root, os, props: JSON.stringify({ isDeeplink }) });
          await phone.untilOpen();
          await phone.pressBack();
          await phone.untilHome();
          // The whole log is compared, so a second event would fail as much as a wrong one. A root
          // opened by a deep link leaves to the search, any other just goes back.
          assert.deepEqual(await phone.calls('sendNavigationEvent'), [isDeeplink ? TO_SEARCH : BACK]);
        }
      }
    }),
  ),

  journey('a page loads the common bundle and the opened one', async (open) => {
    const phone = await open({ root: 'CalculatorRegistry' });
    await phone.untilOpen();
    // This runs inside the app's own document, so the entries are those of its frame and not of
    // the page around it.
    const loaded = await phone.screen
      .locator('body')
      .evaluate(() => performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname));
    // Order counts as well: the common bundle has to come before the one that builds on it, and no
    // third may be loaded.
    assert.deepEqual(
      loaded.filter((path) => path.startsWith('/bundles/')),
      ['/bundles/common.js', '/bundles/calculators.js'],
    );
  }),

  journey('an edit leaves the open screen open', async (open) => {
    const phone = await open({ root: 'CalculatorRegistry' });
    await phone.screen.getByTestId('calculate').click();
    await phone.screen.getByTestId('emi').waitFor();
    // The class marks the present document. A reload brings a body without it, which is how the
    // wait below tells the new page from the old.
    await phone.screen.locator('body').evaluate((body) => body.classList.add('before'));
    phone.edit();
    await phone.screen.locator('body:not(.before)').waitFor();
    await phone.screen.getByTestId('emi').waitFor();
    // Beyond the result, the way back has to survive: the form must still lie under it.
    await phone.pressBack();
    await phone.screen.getByTestId('calculate').filter({ visible: true }).waitFor();
  }),

  journey('bundles opened one after the other keep to themselves', async (open) => {
    // The address serves as a marker that can be searched for in storage later.
    const config = JSON.stringify({ news: { news_base_url: 'https://news.example' } });
    const phone = await open({ root: 'NewsRegistry', props: LINKED, config, user: 'priya-nair' });
    // A request without the header adds undefined, so the set shows both a second id and a missing
    // one.
    const devices = new Set<string | undefined>();
    phone.page.on('request', (request) => {
      // Whether the services can be reached is asked without naming the phone.
      if (request.resourceType() === 'xhr' && !request.url().endsWith('/reachability'))
        devices.add(request.headers().client_id);
    });
    await phone.untilOpen();
    await phone.openRoot('CalculatorRegistry');
    await phone.pressBack();
    await phone.untilHome();
    // BACK shows that the deep link flag given to the news didn't carry over to the calculator.
    assert.deepEqual(await phone.calls('sendNavigationEvent'), [BACK]);
    await phone.openRoot('NewsRegistry');
    // Exactly one key may hold the address. A second would mean that another bundle had stored the
    // news configuration too.
    await eventually(async () =>
      assert.deepEqual(await phone.storedWith('https://news.example'), ['tavreno\\persist:root:news']),
    );
    assert.equal(await phone.user.inputValue(), 'priya-nair');
    assert.equal(devices.size, 1);
    assert.ok(!devices.has(undefined));
  }),

  journey('a bundle over another leaves it as it was', async (open) => {
    const phone = await open({ root: 'NewsRegistry', props: LINKED });
    await phone.untilOpen();
    await phone.ask('navigateToCalculator', { calculatorType: 'emiCalculator' });
    await phone.pressBack();
    // Counting starts at zero, so this waits until the third screen is gone. Before that, the next
    // back press could still reach the calculator.
    await phone.screen.locator('.screen').nth(2).waitFor({ state: 'detached' });
    await phone.untilOpen();
    await phone.pressBack();
    await phone.untilHome();
    // The first event, from opening the calculator, is left out. Then the calculator goes back,
    // and the news, opened by a link, leaves to the search.
    assert.deepEqual((await phone.calls('sendNavigationEvent')).slice(1), [BACK, TO_SEARCH]);
  }),

  journey('who logs in or out on the native side meanwhile is who the bundles find', async (open) => {
    const phone = await open({ root: 'CalculatorRegistry', user: 'priya-nair' });
    await phone.untilOpen();
    // The list ends with the user it began with, so coming back to a former user is covered too.
    // Three users and three roots make nine checks.
    for (const user of ['nobody', 'arjun-mehta', 'priya-nair']) {
      await phone.user.selectOption(user);
      for (const root of ROOTS) {
        await phone.openRoot(root);
        // A bundle that still remembered the former user gets time to write before the host's
        // field is read.
        await phone.letStoresWrite();
        assert.equal(await phone.user.inputValue(), user);
      }
    }
  }),
];
