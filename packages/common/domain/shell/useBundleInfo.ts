import { useEffect } from 'react';
import { BundleInfo } from '../../frame/start/BundleInfo';

/** For the navigator of a bundle: says which one is on screen, and whether a link opened it. */
export const useBundleInfo = (bundleName: string, isDeeplink = false): void =>
  useEffect(() => {
    BundleInfo.setBundleName(bundleName);
    BundleInfo.setFromDeeplink(isDeeplink);
  }, [bundleName, isDeeplink]);
