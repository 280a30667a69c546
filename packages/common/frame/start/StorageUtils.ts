import { Storage } from '../../platform/storage';
import type { BundleKey } from './BundleInfo';

const flagOf = (bundleKey: BundleKey): string => `resetAllReducers:${bundleKey}`;

/** A stored flag that makes a bundle start from scratch the next time it opens. */
export const StorageUtils = {
  setIsResetAllReducers: (bundleKey: BundleKey): Promise<void> => Storage.setItem(flagOf(bundleKey), 'true'),
  isResetAllReducers: async (bundleKey?: BundleKey): Promise<boolean> =>
    bundleKey !== undefined && (await Storage.getItem(flagOf(bundleKey))) === 'true',
  deleteIsResetAllReducersKey: (bundleKey: BundleKey): Promise<void> => Storage.removeItem(flagOf(bundleKey)),
};
