// Everything that must hold before a change lands: types, style, tests, native bundles, journeys.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { findBrowser, installPackages } from './setup.mjs';

const root = path.resolve(import.meta.dirname, '..');
installPackages();
const CHROMIUM = findBrowser();
mkdirSync(path.join(root, 'build'), { recursive: true });
const COUNTS = ['build/tests.json', 'build/journeys.json'];
// A runner that breaks down writes none: the last run's must not speak for it.
for (const file of COUNTS) rmSync(path.join(root, file), { force: true });

const step = (name, command) =>
  new Promise((resolve) => {
    const started = Date.now();
    const child = spawn(command, {
      cwd: root,
      shell: true,
      env: { ...process.env, CHROMIUM, PATH: `${path.join(root, 'node_modules/.bin')}:${process.env.PATH}` },
    });
    const output = [];
    child.stdout.on('data', (chunk) => output.push(chunk));
    child.stderr.on('data', (chunk) => output.push(chunk));
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
      if (code !== 0) console.log(Buffer.concat(output).toString());
      resolve(code === 0);
    });
  });

const results = [
  ...(await Promise.all([
    step('types, as on a phone', 'tsc -p tsconfig.json'),
    step('types, as in a browser', 'tsc -p tsconfig.web.json'),
    step('lint', 'oxlint'),
    step('format', 'prettier --check .'),
    step('tests', 'jest --silent --json --outputFile=build/tests.json'),
  ])),
  await step('native bundles', 'tsx tools/bundle/build.ts'),
  await step('journeys', 'tsx host/journeys/run.ts build/journeys.json'),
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
