import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { earlyModulesLine } from '../native/earlyModulesLine';
import { startBundler } from './bundler';
import { shippedBundleNames, type BundleName } from './bundles';
import { projectRoot } from './metroConfig';

/** What the stand-in host serves: the bundles for a browser, made anew after an edit. */
export interface DevBundler {
  code(name: BundleName): Promise<string>;
  asset(address: string): Promise<{ body: Uint8Array; type: string } | undefined>;
  onChange(listener: () => void): () => void;
  close(): Promise<void>;
}

const TYPES: Record<string, string> = {
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.lottie': 'application/zip',
  '.ttf': 'font/ttf',
};

/** The file behind an address like "/assets/packages/common/assets/icons/x.webp", or nothing. */
const assetFile = (address: string): { file: string; type: string } | undefined => {
  const file = path.join(projectRoot, decodeURIComponent(address.replace(/^\/?assets\//, '')));
  const type = TYPES[path.extname(file)];
  const inside = ['packages', 'node_modules'].some((folder) =>
    file.startsWith(path.join(projectRoot, folder) + path.sep),
  );
  return type && inside ? { file, type } : undefined;
};

export const startDevBundler = async ({ dev = true, watch = true } = {}): Promise<DevBundler> => {
  const bundler = await startBundler('web', { dev, watch });
  const built = new Map<BundleName, Promise<string>>();
  bundler.onChange(() => built.clear());
  const build = async (name: BundleName): Promise<string> => {
    const { code: own } = await bundler.build(name);
    // To find what may run early takes all bundles, each time: too long after an edit.
    if (name !== 'common' || dev) return own;
    const codes = new Map([['common' as BundleName, own]]);
    for (const feature of shippedBundleNames)
      if (feature !== 'common') codes.set(feature, await code(feature));
    return own + (await earlyModulesLine('web', codes));
  };
  const code = (name: BundleName): Promise<string> => {
    const known = built.get(name);
    if (known) return known;
    const fresh = build(name);
    built.set(name, fresh);
    fresh.catch(() => built.delete(name));
    return fresh;
  };
  // The first build takes seconds: it starts before a page asks.
  void code('common').catch(() => {});
  return {
    code,
    asset: async (address) => {
      const found = assetFile(address);
      if (!found) return undefined;
      try {
        return { body: await readFile(found.file), type: found.type };
      } catch {
        return undefined;
      }
    },
    onChange: bundler.onChange,
    close: bundler.close,
  };
};
