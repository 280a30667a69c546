// Prints how long the bundles take to open, beside an empty screen in a stack navigator:
//   npm run bench [rounds]
import { chromium, type Browser } from 'playwright-core';
import { createBackend } from '../../host/backend/createBackend';
import { startServer } from '../../host/server';
import { BUNDLES, bundleNames, type BundleName } from '../bundle/bundles';
import { startDevBundler } from '../bundle/devBundler';

/**
 * A missing argument, 0 or a text that isn't a number gives 10.
 */
const ROUNDS = Number(process.argv[2]) || 10;
type Feature = Exclude<BundleName, 'common'>;
/**
 * The order matters: measure takes a feature's index here as the place of its tile on the home
 * page.
 */
const features = bundleNames.filter((name): name is Feature => name !== 'common');

interface Times {
  /** With the bundle asked for right away. */
  fromStart: number;
  /** With `common` loaded, from the tap on a tile. */
  fromTap: number;
}

/** Until the first screen has come to rest, in milliseconds. */
const measure = async (browser: Browser, url: string, name: Feature, from: keyof Times): Promise<number> => {
  // A context of its own keeps cookies and storage of one measurement out of the next.
  const context = await browser.newContext({ baseURL: url, viewport: { width: 1280, height: 800 } });
  const { roots = [], first } = BUNDLES[name] ?? {};
  const isTapped = from === 'fromTap';
  // With a root in the address the bundle is asked for at once. A tapped one leaves it out, so
  // that the home page with its tiles comes first.
  const choices = { ...(first?.user && { user: first.user }), ...(!isTapped && { root: roots[0] ?? '' }) };
  try {
    const page = await context.newPage();
    // Goes on as soon as the navigation is committed. Waiting for the load event could miss
    // changes that the observer has to see.
    await page.goto(`/?${new URLSearchParams(choices)}`, { waitUntil: 'commit' });
    const home = page.frameLocator('iframe').locator('.home');
    // This function runs inside the frame and can't see the variables around it, so the element
    // and the place are passed in.
    return await home.evaluate(
      async (screen, { element, place }) => {
        const tile = screen.querySelectorAll<HTMLElement>('.tile')[place];
        // Waits for the app and its early modules, so that their loading doesn't count towards the
        // tap. From the start the place is -1, there is no tile, and nothing is waited for.
        if (tile)
          while (!globalThis.tavrenoApp || globalThis.tavrenoEarlyModules?.length)
            await new Promise((resolve) => setTimeout(resolve, 20));
        // On the frame's own clock 0 is the beginning of its navigation.
        const start = tile ? performance.now() : 0;
        let changed = performance.now();
        new MutationObserver(() => {
          changed = performance.now();
        }).observe(document.body, { subtree: true, childList: true, characterData: true });
        tile?.click();
        // At rest means that the element is there and nothing has changed for 500 ms. The quiet
        // time isn't counted: with a tap at 2000 and the last change at 2350, the loop ends after
        // 2850 and the answer is 350.
        while (!document.querySelector(`[data-testid="${element}"]`) || performance.now() - changed < 500) {
          // The limit counts from the frame's beginning, not from the tap.
          if (performance.now() > 60_000) throw new Error(`No ${element}: ${document.body.innerText}`);
          await new Promise((resolve) => setTimeout(resolve, 20));
        }
        return changed - start;
      },
      { element: first?.element, place: isTapped ? features.indexOf(name) : -1 },
    );
  } finally {
    await context.close();
  }
};

/**
 * Of an even count it takes the upper of the two in the middle: of 10 values, the one at index 5.
 * No values give NaN.
 */
const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

const main = async (): Promise<void> => {
  // The bench has no use for the gallery: an empty screen takes its place.
  BUNDLES.gallery = {
    entry: 'tools/bench/EmptyScreen.tsx',
    roots: ['KitGallery'],
    first: { text: '', screens: [], element: 'empty' },
    browserOnly: true,
  };
  const bundler = await startDevBundler({ dev: false, watch: false });
  const backend = createBackend();
  // Port 0 lets the system choose a free one, so the address has to be read from server.url.
  const server = await startServer({ port: 0, bundler, backend: () => backend });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || '/usr/bin/chromium' });

  const times = new Map(features.map((name) => [name, [] as Times[]]));
  // In turns, so that what else the computer does meets them all. The first round fills the caches.
  for (let round = 0; round <= ROUNDS; round += 1)
    for (const [name, taken] of times) {
      const fromStart = await measure(browser, server.url, name, 'fromStart');
      const fromTap = await measure(browser, server.url, name, 'fromTap');
      if (round > 0) taken.push({ fromStart, fromTap });
    }

  const medianOf = (name: Feature, from: keyof Times): number =>
    median((times.get(name) ?? []).map((taken) => taken[from]));
  console.log('             from the phone’s start    from a tap');
  for (const name of features) {
    const time = medianOf(name, 'fromStart');
    // An empty screen at 400 ms and a bundle at 600 ms give 1.50. The gallery's own row is 1.00.
    const ratio = (time / medianOf('gallery', 'fromStart')).toFixed(2);
    const tap = medianOf(name, 'fromTap').toFixed(0);
    const title = name === 'gallery' ? 'empty screen' : name;
    console.log(
      `${title.padEnd(13)}${time.toFixed(0).padStart(5)} ms${ratio.padStart(7)}${tap.padStart(18)} ms`,
    );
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
