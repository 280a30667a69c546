// Prints how long the bundles take to open, beside an empty screen in a stack navigator:
//   npm run bench [rounds]
import { chromium, type Browser } from 'playwright-core';
import { createBackend } from '../../host/backend/createBackend';
import { startServer } from '../../host/server';
import { BUNDLES } from '../bundle/bundles';
import { startDevBundler } from '../bundle/devBundler';

/** What opens, by root, with an element of its first screen. */
const OPENINGS = {
  KitGallery: { name: 'empty screen', testID: 'empty' },
  CalculatorRegistry: { name: 'calculators', testID: 'calculate' },
  NewsRegistry: { name: 'news', testID: 'newsHome' },
  veltoRegistry: { name: 'suite', testID: 'veltoLanding' },
  SellerApp: { name: 'seller tabs', testID: 'homeTab', user: 'farah-siddiqui' },
} as const satisfies Record<string, { name: string; testID: string; user?: string }>;
type Root = keyof typeof OPENINGS;

const ROOTS = Object.keys(OPENINGS) as Root[];
const ROUNDS = Number(process.argv[2]) || 10;

/** From the phone's start until the first screen has come to rest, in milliseconds. */
const measure = async (browser: Browser, url: string, root: Root): Promise<number> => {
  const context = await browser.newContext({ baseURL: url, viewport: { width: 1280, height: 800 } });
  try {
    const page = await context.newPage();
    const { user }: { name: string; user?: string } = OPENINGS[root];
    await page.goto(`/?${new URLSearchParams({ root, ...(user && { user }) })}`, { waitUntil: 'commit' });
    const home = page.frameLocator('iframe').locator('.home');
    return await home.evaluate(async (_home, testID) => {
      let changed = performance.now();
      new MutationObserver(() => {
        changed = performance.now();
      }).observe(document.body, { subtree: true, childList: true, characterData: true });
      while (!document.querySelector(`[data-testid="${testID}"]`) || performance.now() - changed < 500) {
        if (performance.now() > 60_000) throw new Error(`No ${testID}: ${document.body.innerText}`);
        await new Promise((resolve) => setTimeout(resolve, 20));
      }
      return changed;
    }, OPENINGS[root].testID);
  } finally {
    await context.close();
  }
};

const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

const main = async (): Promise<void> => {
  // The bench has no use for the gallery: an empty screen takes its place.
  BUNDLES.gallery = { entry: 'tools/bench/EmptyScreen.tsx', roots: ['KitGallery'], browserOnly: true };
  const bundler = await startDevBundler({ dev: false, watch: false });
  const backend = createBackend();
  const server = await startServer({ port: 0, bundler, backend: () => backend });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || '/usr/bin/chromium' });

  const times = new Map<Root, number[]>(ROOTS.map((root) => [root, []]));
  // In turns, so that what else the computer does meets them all. The first round fills the caches.
  for (let round = 0; round <= ROUNDS; round += 1)
    for (const root of ROOTS) {
      const time = await measure(browser, server.url, root);
      if (round > 0) times.get(root)?.push(time);
    }

  const empty = median(times.get('KitGallery') ?? []);
  for (const [root, taken] of times) {
    const time = median(taken);
    const ratio = (time / empty).toFixed(2);
    console.log(`${OPENINGS[root].name.padEnd(13)}${time.toFixed(0).padStart(5)} ms${ratio.padStart(7)}`);
  }
  await browser.close();
  await server.close();
  await bundler.close();
  process.exit(0);
};

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
