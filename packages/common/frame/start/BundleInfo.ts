/** The feature bundles' keys: they name the stored reset flag and the remote configuration. */
export const BUNDLE_KEYS = {
  VELTO: 'velto',
  SELLER: 'seller',
  NEWS: 'news',
  CALCULATOR: 'calculator',
} as const;

export type BundleKey = (typeof BUNDLE_KEYS)[keyof typeof BUNDLE_KEYS];

interface Told {
  bundleName: string | undefined;
  fromDeeplink: boolean;
}

export const createBundleInfo = () => {
  const create = (): Told => Object.seal({ bundleName: undefined, fromDeeplink: false });
  const outside = create();
  const open: Told[] = [];
  const onScreen = (): Told => open.at(-1) ?? outside;
  return Object.freeze({
    setBundleName: (name: string): void => {
      onScreen().bundleName = name;
    },
    getBundleName: (): string | undefined => onScreen().bundleName,
    setFromDeeplink: (flag: boolean): void => {
      onScreen().fromDeeplink = flag;
    },
    getFromDeeplink: (): boolean => onScreen().fromDeeplink,
    /** A root opens over those that are open. The answer closes it: what was told of the one beneath holds again. */
    openRoot: (): (() => void) => {
      const told = create();
      open.push(told);
      return () => {
        open.splice(open.indexOf(told), 1);
        // What the last one left running is still its own.
        if (!open.length) Object.assign(outside, told);
      };
    },
  });
};

export type BundleRecord = ReturnType<typeof createBundleInfo>;

/** Which bundle is on screen, and whether a link opened it. */
export const BundleInfo = createBundleInfo();
