// Everything that must hold before a change lands: types, style, tests, native bundles, journeys.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { findBrowser, installPackages } from './setup.mjs';
import { quickSteps, root, step } from './steps.mjs';

installPackages();
const CHROMIUM = findBrowser();
mkdirSync(path.join(root, 'build'), { recursive: true });
const COUNTS = ['build/tests.json', 'build/journeys.json'];
// A runner that breaks down writes none: the last run's must not speak for it.
for (const file of COUNTS) rmSync(path.join(root, file), { force: true });

const results = [
  ...(await Promise.all([
    ...quickSteps(),
    step('format', 'prettier --check .'),
    step('tests', 'jest --silent --json --outputFile=build/tests.json'),
  ])),
  ...(await Promise.all([
    step('native bundles', 'tsx tools/bundle/build.ts && tsx tools/native/firstScreens.ts'),
    step('journeys', 'tsx host/journeys/run.ts build/journeys.json', { CHROMIUM }),
  ])),
];

const count = (file) => {
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(path.join(root, file), 'utf8'));
    return { passed: numPassedTests, failed: numFailedTests };
  } catch {
    return { passed: 0, failed: 1 };
  }
};
const [tests, journeys] = COUNTS.map(count);
console.log(`${tests.passed + journeys.passed} passed, ${tests.failed + journeys.failed} failed`);
process.exit(results.every(Boolean) ? 0 : 1);
