// Brings a fresh clone to where it can run. Needs nothing but Node and npm.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import path from 'node:path';

const [major, minor] = process.versions.node.split('.').map(Number);
// 20.18 is refused, 20.19 and 22.0 pass. This comes before `root`, since import.meta.dirname is
// undefined in older Nodes and path.resolve would throw on it.
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Tavreno needs Node 20.19 or newer. This is ${process.versions.node}.`);
  process.exit(1);
}

const root = path.resolve(import.meta.dirname, '..');
const at = (...parts) => path.join(root, ...parts);

const run = (command, args) => {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit' });
  // A command that cannot start, or that a signal kills, has the status null, which counts as a
  // failure here too.
  if (status !== 0)
    throw new Error(`${command} ${args.join(' ')} failed${error ? `: ${error.message}` : ''}`);
};

export const installPackages = () => {
  const installed = at('node_modules/.package-lock.json');
  // npm writes this hidden lockfile when it installs. Once package-lock.json is newer, as after a
  // pull that changes it, npm ci runs again.
  const isFresh =
    existsSync(installed) && statSync(installed).mtimeMs >= statSync(at('package-lock.json')).mtimeMs;
  if (!isFresh) run('npm', ['ci', '--no-audit', '--no-fund']);
};

/** A Chromium for the journeys: the setting CHROMIUM, one on the PATH, or Debian's package. */
export const findBrowser = () => {
  const known = [process.env.CHROMIUM, 'chromium', 'chromium-browser', 'google-chrome'].filter(Boolean);
  const search = () => {
    for (const name of known) {
      // The name goes in as $0, not in the script's text, so a CHROMIUM path with spaces stays one
      // word.
      const { status, stdout } = spawnSync('sh', ['-c', 'command -v "$0"', name], { encoding: 'utf8' });
      if (status === 0) return stdout.trim();
    }
    return undefined;
  };
  const found = search();
  if (found) return found;
  // Windows has no getuid: the optional call then gives undefined, and the install is skipped.
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', ['update']);
    run('apt-get', ['install', '-y', 'chromium']);
  }
  const installed = search();
  if (!installed) throw new Error('The journeys need Chromium: install it, or name it in CHROMIUM.');
  return installed;
};

if (process.argv[1] === import.meta.filename) installPackages();
