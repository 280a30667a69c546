/*
 * Runs shell commands side by side and turns each into a promise of true or false, so that a
 * caller can await a batch and still see every result. A command starts as soon as its step is
 * called, not when it is awaited.
 */
import { spawn } from 'node:child_process';
import path from 'node:path';

export const root = path.resolve(import.meta.dirname, '..');

/** Runs a command, and shows what it said only when it failed. */
export const step = (name, command, env = {}) =>
  new Promise((resolve) => {
    const started = Date.now();
    const child = spawn(command, {
      cwd: root,
      shell: true,
      env: { ...process.env, ...env, PATH: `${path.join(root, 'node_modules/.bin')}:${process.env.PATH}` },
    });
    const output = [];
    child.stdout.on('data', (chunk) => output.push(chunk));
    child.stderr.on('data', (chunk) => output.push(chunk));
    // Unlike `exit`, `close` waits until both pipes have ended, so the output is whole.
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
      if (code !== 0) console.log(Buffer.concat(output).toString());
      resolve(code === 0);
    });
  });

/** What takes seconds. */
export const quickSteps = () => [
  step('types, as on a phone', 'tsc -p tsconfig.json'),
  step('types, as in a browser', 'tsc -p tsconfig.web.json'),
  step('lint', 'oxlint'),
];
