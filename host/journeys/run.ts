// Walks the journeys in a real browser:
//   npx tsx host/journeys/run.ts [part of a name] [file.json for the counts]
import { mkdir, readdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { chromium, type Browser } from 'playwright-core';
import { shippedBundleNames } from '../../tools/bundle/bundles';
import { startDevBundler, type DevBundler } from '../../tools/bundle/devBundler';
import { createBackend } from '../backend/createBackend';
import { startServer } from '../server';
import { Phone, type Journey, type Open } from './journey';

const AT_ONCE = 7;
/** Native bundles are built beside them, and the first opening of a root is the dearest. */
const PATIENCE = 60_000;
const LIMIT = 180_000;
const PICTURES = path.resolve(import.meta.dirname, '../../build/journeys');

/** Those of every file here that is named after them. */
const findJourneys = async (): Promise<Journey[]> => {
  const files = (await readdir(import.meta.dirname)).filter((file) => file.endsWith('.journey.ts'));
  const found = await Promise.all(
    files.map((file) => import(path.join(import.meta.dirname, file)) as Promise<{ journeys: Journey[] }>),
  );
  return found.flatMap(({ journeys }) => journeys);
};

const walk = async (
  browser: Browser,
  bundler: DevBundler,
  { name, walk: steps }: Journey,
): Promise<boolean> => {
  // A back end of its own: what one journey orders or changes there is nobody else's trouble.
  const backend = createBackend();
  const listeners = new Set<() => void>();
  const onChange: DevBundler['onChange'] = (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  const server = await startServer({ port: 0, bundler: { ...bundler, onChange }, backend: () => backend });
  const context = await browser.newContext({
    baseURL: server.url,
    viewport: { width: 1280, height: 800 },
  });
  context.setDefaultTimeout(PATIENCE);
  const faults: string[] = [];
  let phone: Phone | undefined;
  const open: Open = async (choices) => {
    const page = phone?.page ?? (await context.newPage());
    if (!phone) page.on('pageerror', (error) => faults.push(error.stack ?? error.message));
    await page.goto(`/?${new URLSearchParams(choices)}`);
    phone = new Phone(page, page.frameLocator('iframe'), () => listeners.forEach((listener) => listener()));
    return phone;
  };
  let limit: NodeJS.Timeout | undefined;
  try {
    const tooLong = new Promise<never>((_resolve, reject) => {
      limit = setTimeout(() => reject(new Error(`Not done after ${LIMIT / 1000} s`)), LIMIT);
    });
    await Promise.race([steps(open), tooLong]);
    if (faults.length) throw new Error(`The page threw:\n${faults.join('\n')}`);
    console.log(`ok     ${name}`);
    return true;
  } catch (error) {
    console.log(`FAILED ${name}\n${error instanceof Error ? error.stack : String(error)}`);
    const picture = path.join(PICTURES, `${name.replaceAll(/\W+/g, '-')}.png`);
    await phone?.page.screenshot({ path: picture }).catch(() => {});
    console.log(`       ${picture}`);
    return false;
  } finally {
    clearTimeout(limit);
    await context.close();
    await server.close();
  }
};

const main = async (): Promise<void> => {
  const given = process.argv.slice(2);
  const countsFile = given.find((text) => text.endsWith('.json'));
  const wanted = given.find((text) => text !== countsFile) ?? '';
  const left = (await findJourneys()).filter(({ name }) => name.includes(wanted));
  if (!left.length) throw new Error(`No journey has "${wanted}" in its name`);

  await mkdir(PICTURES, { recursive: true });
  const bundler = await startDevBundler({ dev: false, watch: false });
  // Building them isn't the journeys' time.
  for (const name of shippedBundleNames) await bundler.code(name);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || '/usr/bin/chromium' });
  const unsteady: Journey[] = [];
  const count = left.length;
  const worker = async (): Promise<void> => {
    for (let next = left.shift(); next; next = left.shift())
      if (!(await walk(browser, bundler, next))) unsteady.push(next);
  };
  await Promise.all(Array.from({ length: AT_ONCE }, worker));
  // Fingers that drag, and screens that wait for each other, get out of step on a busy machine: alone, they count.
  let numFailedTests = 0;
  for (const journey of unsteady) if (!(await walk(browser, bundler, journey))) numFailedTests += 1;
  await browser.close();
  await bundler.close();
  const counts = { numPassedTests: count - numFailedTests, numFailedTests };
  if (countsFile) await writeFile(countsFile, JSON.stringify(counts));
  process.exit(numFailedTests ? 1 : 0);
};

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
