/*
 * Builds the shipped bundles for Android and then for iOS, each platform into its own folder under
 * build, and compiles them for Hermes. buildPlatform writes each bundle's text, source map and
 * assets, completes common with the line for the early modules and answers with the paths. Only
 * then does compile turn each text into a .hbc file beside it.
 */
import { execFile } from 'node:child_process';
import { appendFile, copyFile, mkdir, rm, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import path from 'node:path';
import { promisify } from 'node:util';
import type { AssetData } from 'metro/private/Assets';
import { earlyModulesLine } from '../native/earlyModulesLine';
import { startBundler } from './bundler';
import { shippedBundleNames, type BundleName } from './bundles';
import { projectRoot } from './metroConfig';

/**
 * An ES module has no require of its own. This one finds installed packages by their package.json.
 */
const require = createRequire(import.meta.url);
const run = promisify(execFile);

/** React Native's own rules for where a native app looks a packaged picture up. */
const assetPlace = (platform: 'Android' | 'IOS'): ((asset: AssetData, scale: number) => string) => {
  const plugin = path.dirname(require.resolve('@react-native/community-cli-plugin/package.json'));
  return require(path.join(plugin, `dist/commands/bundle/getAssetDestPath${platform}.js`)).default;
};

const hermesc = (): string => {
  const folder = path.join(path.dirname(require.resolve('hermes-compiler/package.json')), 'hermesc');
  // Any system other than macOS and Windows gets the Linux compiler.
  const system = { darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' } as Record<string, string>;
  return path.join(folder, system[process.platform] ?? 'linux64-bin/hermesc');
};

const composeMaps = require.resolve('react-native/scripts/compose-source-maps.js');

/**
 * Both phones run Hermes. It starts from its own code at once, but slowly from a text that isn't minified for it. Its
 * reports name places in that code, so it gets a source map of its own.
 */
const compile = async (file: string): Promise<void> => {
  const compiled = file.replace('.jsbundle', '.hbc');
  // Turns common.jsbundle into common.hbc. The map written along with it leads from the compiled
  // code only to the bundle's text.
  await run(hermesc(), ['-emit-binary', '-O', '-w', '-output-source-map', '-out', compiled, file]);
  // Joins the bundler's map with that one, so that a place in the compiled code leads to the
  // source files. The result replaces the compiler's map, so this has to come second.
  await run(process.execPath, [composeMaps, `${file}.map`, `${compiled}.map`, '-o', `${compiled}.map`]);
};

/** Answers with the bundles' files. */
const buildPlatform = async (platform: 'android' | 'ios'): Promise<string[]> => {
  const out = path.join(projectRoot, 'build', platform);
  const place = assetPlace(platform === 'android' ? 'Android' : 'IOS');
  // Nothing of an earlier build stays behind. With force, a folder that isn't there yet is no
  // error.
  await rm(out, { recursive: true, force: true });
  await mkdir(out, { recursive: true });
  const bundler = await startBundler(platform, { dev: false, watch: false });
  const codes = new Map<BundleName, string>();
  const fileOf = (name: BundleName): string => path.join(out, `${name}.jsbundle`);
  try {
    for (const name of shippedBundleNames) {
      const { code, map, assets } = await bundler.build(name);
      await writeFile(fileOf(name), code);
      await writeFile(`${fileOf(name)}.map`, map);
      codes.set(name, code);
      for (const asset of assets) {
        // Scales and files run in parallel: with the scales 1, 2 and 3, index 1 is the picture for
        // 2x.
        for (const [index, scale] of asset.scales.entries()) {
          const from = asset.files[index];
          if (!from) continue;
          const to = path.join(out, place(asset, scale));
          await mkdir(path.dirname(to), { recursive: true });
          await copyFile(from, to);
        }
      }
      // The length counts characters, not bytes, so the size is approximate.
      console.log(`${platform}/${name}: ${Math.round(code.length / 1024)} KB, ${assets.length} assets`);
    }
    // The line needs the code of all bundles, so it can't be written along with common. At the end
    // of the file it moves no line that the source map refers to, and it is there before compile
    // reads the file.
    await appendFile(fileOf('common'), await earlyModulesLine(platform, codes));
    return [...codes.keys()].map(fileOf);
  } finally {
    // The bundler is closed even if a build fails.
    await bundler.close();
  }
};

const main = async (): Promise<void> => {
  // One platform after the other: the second bundler starts when the first has been closed.
  const files = [...(await buildPlatform('android')), ...(await buildPlatform('ios'))];
  await Promise.all(files.map(compile));
  console.log(`The native bundles are in ${path.join(projectRoot, 'build')}`);
};

main().catch((error: unknown) => {
  // The exit code 1 lets a script that calls this one notice the failure.
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
