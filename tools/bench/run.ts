// Prints how long the bundles take to open, beside an empty screen in a stack navigator:
//   npm run bench [rounds]
import { chromium, type Browser } from 'playwright-core';
import { createBackend } from '../../host/backend/createBackend';
import { startServer } from '../../host/server';
import { BUNDLES } from '../bundle/bundles';
import { startDevBundler } from '../bundle/devBundler';

interface Opening {
  name: string;
  root: string;
  /** Of the first screen. */
  testID: string;
}

const EMPTY: Opening = { name: 'empty screen', root: 'KitGallery', testID: 'empty' };
const OPENINGS: readonly Opening[] = [
  EMPTY,
  { name: 'calculators', root: 'CalculatorRegistry', testID: 'calculate' },
  { name: 'news', root: 'NewsRegistry', testID: 'newsHome' },
  { name: 'suite', root: 'veltoRegistry', testID: 'veltoLanding' },
];
const ROUNDS = Number(process.argv[2]) || 15;

/** From the bundle's arrival in the phone until its first screen is drawn, in milliseconds. */
const measure = async (browser: Browser, url: string, { root, testID }: Opening): Promise<number> => {
  const context = await browser.newContext({ baseURL: url, viewport: { width: 1280, height: 800 } });
  try {
    const page = await context.newPage();
    await page.goto('/');
    const phone = page.frameLocator('iframe').locator('body');
    // The native app has loaded the shared code before anybody opens a bundle.
    await page.waitForFunction(() => window.frames[0]?.tavrenoApp);
    await page.waitForLoadState('networkidle');
    return await phone.evaluate(
      async (_body, [name, id]) => {
        window.parent.tavrenoDesk?.choose(name);
        for (let isDrawn = false; !isDrawn;) {
          isDrawn = document.querySelector(`[data-testid="${id}"]`) !== null;
          await new Promise((resolve) => requestAnimationFrame(resolve));
        }
        const scripts = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
        const bundle = scripts.findLast(({ name: address }) => address.includes('/bundles/'));
        return performance.now() - (bundle?.responseEnd ?? 0);
      },
      [root, testID] as const,
    );
  } finally {
    await context.close();
  }
};

const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const main = async (): Promise<void> => {
  // The bench has no use for the gallery: an empty screen takes its place.
  BUNDLES.gallery = { entry: 'tools/bench/EmptyScreen.tsx', roots: [EMPTY.root], browserOnly: true };
  const bundler = await startDevBundler({ dev: false, watch: false });
  const backend = createBackend();
  const server = await startServer({ port: 0, bundler, backend: () => backend });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || '/usr/bin/chromium' });
  const times = new Map(OPENINGS.map((opening) => [opening, [] as number[]]));
  // In turns, so that what else the computer does slows all of them.
  for (let round = -1; round < ROUNDS; round += 1) {
    for (const [opening, taken] of times) {
      const time = await measure(browser, server.url, opening);
      // The first round fills the caches.
      if (round >= 0) taken.push(time);
    }
  }
  const empty = median(times.get(EMPTY) ?? []);
  for (const [{ name }, taken] of times)
    console.log(
      `${name.padEnd(13)}${median(taken).toFixed(0).padStart(5)} ms${(median(taken) / empty).toFixed(2).padStart(7)}`,
    );
  await browser.close();
  await server.close();
  await bundler.close();
  process.exit(0);
};

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
