/** The feature bundles' keys: they name the stored reset flag and the remote configuration. */
export const BUNDLE_KEYS = {
  VELTO: 'velto',
  SELLER: 'seller',
  NEWS: 'news',
  CALCULATOR: 'calculator',
} as const;

export type BundleKey = (typeof BUNDLE_KEYS)[keyof typeof BUNDLE_KEYS];

export const createBundleInfo = () => {
  const info: { bundleName: string | undefined; fromDeeplink: boolean } = Object.seal({
    bundleName: undefined,
    fromDeeplink: false,
  });
  return Object.freeze({
    setBundleName: (name: string): void => {
      info.bundleName = name;
    },
    getBundleName: (): string | undefined => info.bundleName,
    setFromDeeplink: (flag: boolean): void => {
      info.fromDeeplink = flag;
    },
    getFromDeeplink: (): boolean => info.fromDeeplink,
  });
};

export type BundleRecord = ReturnType<typeof createBundleInfo>;

/** Which bundle is on screen, and whether a link opened it. */
export const BundleInfo = createBundleInfo();
