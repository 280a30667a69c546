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

interface OpenRoot {
  told: Told;
  onTurn?: (isOnTop: boolean) => void;
  /** Waits for its end. */
  after: (() => void)[];
}

export const createBundleInfo = () => {
  const create = (): Told => Object.seal({ bundleName: undefined, fromDeeplink: false });
  const outside = create();
  const open: OpenRoot[] = [];
  const onScreen = (): Told => open.at(-1)?.told ?? outside;
  return Object.freeze({
    setBundleName: (name: string): void => {
      onScreen().bundleName = name;
    },
    getBundleName: (): string | undefined => onScreen().bundleName,
    setFromDeeplink: (flag: boolean): void => {
      onScreen().fromDeeplink = flag;
    },
    getFromDeeplink: (): boolean => onScreen().fromDeeplink,
    /**
     * A root opens over those that are open. The answer closes it: what was told of the one beneath holds again.
     * `onTurn` hears when another one comes over it, and when that has gone.
     */
    openRoot: (onTurn?: (isOnTop: boolean) => void): (() => void) => {
      const root: OpenRoot = { told: create(), onTurn, after: [] };
      open.at(-1)?.onTurn?.(false);
      open.push(root);
      return () => {
        const wasOnTop = open.at(-1) === root;
        open.splice(open.indexOf(root), 1);
        // What the last one left running is still its own.
        if (!open.length) Object.assign(outside, root.told);
        else if (wasOnTop) open.at(-1)?.onTurn?.(true);
        for (const task of root.after) task();
      };
    },
    /** For what a bundle beneath has to say to the host, which would take it for the one on top. */
    afterTop: (task: () => void): void => {
      open.at(-1)?.after.push(task);
    },
  });
};

export type BundleRecord = ReturnType<typeof createBundleInfo>;

/** Which bundle is on screen, and whether a link opened it. */
export const BundleInfo = createBundleInfo();
