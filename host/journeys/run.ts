import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { chromium, type Browser } from 'playwright-core';
import { startDevBundler, type DevBundler } from '../../tools/bundle/devBundler';
import { startServer } from '../server';
import { Phone, type Journey, type Open } from './journey';
import { journeys as calculators } from './calculators.journey';
import { journeys as news } from './news.journey';
import { journeys as start } from './start.journey';
import { journeys as suite } from './suite.journey';

const ALL: readonly Journey[] = [...start, ...calculators, ...news, ...suite];
const AT_ONCE = 4;
const LIMIT = 60_000;
const PICTURES = path.resolve(import.meta.dirname, '../../build/journeys');

const walk = async (
  browser: Browser,
  bundler: DevBundler,
  { name, walk: steps }: Journey,
): Promise<boolean> => {
  // A back end of its own: what one journey orders or changes there is nobody else's trouble.
  const server = await startServer({ port: 0, bundler });
  const context = await browser.newContext({ viewport: { width: 1280, height: 800 } });
  context.setDefaultTimeout(15_000);
  const faults: string[] = [];
  let phone: Phone | undefined;
  const open: Open = async (choices) => {
    const page = phone?.page ?? (await context.newPage());
    if (!phone) page.on('pageerror', (error) => faults.push(error.stack ?? error.message));
    await page.goto(`${server.url}/?${new URLSearchParams(choices)}`);
    phone = new Phone(page, page.frameLocator('iframe'));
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
  await mkdir(PICTURES, { recursive: true });
  const bundler = await startDevBundler({ dev: false, watch: false });
  await bundler.code('common');
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || '/usr/bin/chromium' });
  const wanted = process.argv[3] ?? '';
  const left = ALL.filter(({ name }) => name.includes(wanted));
  const results: boolean[] = [];
  const worker = async (): Promise<void> => {
    for (let next = left.shift(); next; next = left.shift()) results.push(await walk(browser, bundler, next));
  };
  await Promise.all(Array.from({ length: AT_ONCE }, worker));
  await browser.close();
  await bundler.close();
  const numFailedTests = results.filter((passed) => !passed).length;
  const counts = { numPassedTests: results.length - numFailedTests, numFailedTests };
  if (process.argv[2]) await writeFile(process.argv[2], JSON.stringify(counts));
  process.exit(numFailedTests ? 1 : 0);
};

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
