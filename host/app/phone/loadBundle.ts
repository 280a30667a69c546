import type { BundleName } from '../../../tools/bundle/bundles';

const loaded = new Map<BundleName, Promise<void>>();

const load = async (name: BundleName): Promise<void> => {
  const address = `/bundles/${name}.js`;
  const script = document.createElement('script');
  script.src = address;
  // Bundles arrive side by side and run in the order in which they were asked for.
  script.async = false;
  let thrown: unknown;
  const keepError = ({ filename, error }: ErrorEvent): void => {
    if (filename.endsWith(address)) thrown = error;
  };
  window.addEventListener('error', keepError);
  const ran = await new Promise<boolean>((resolve) => {
    script.addEventListener('load', () => resolve(true));
    script.addEventListener('error', () => resolve(false));
    document.head.append(script);
  });
  window.removeEventListener('error', keepError);
  if (thrown) throw thrown;
  // A script element tells that it failed, not why.
  if (!ran) throw new Error(await (await fetch(address)).text());
};

/** Runs a bundle's code, once for as long as the phone runs. */
export const loadBundle = (name: BundleName): Promise<void> => {
  const known = loaded.get(name) ?? load(name);
  loaded.set(name, known);
  known.catch(() => loaded.delete(name));
  return known;
};
