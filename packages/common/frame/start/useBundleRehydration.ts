import { useEffect, useEffectEvent, useState } from 'react';
import type { CommonState } from '../state/common/commonSlice';
import type { BundleStore } from '../state/createBundleStore';
import type { BundleKey } from './BundleInfo';
import { rehydrate, startClean, type ExtraParams } from './rehydrate';

export interface Rehydration {
  isRehydrated: boolean;
  extraParams: ExtraParams | Error;
}

export interface Recovery {
  tryAgain(): void;
  startClean(): void;
}

const WAITING: Rehydration = { isRehydrated: false, extraParams: {} };

/**
 * Opens a bundle once its store holds what is stored. Runs once each time the root is mounted.
 * `reopen` runs it again: until it is through, nothing of the bundle is on screen.
 * When storage can't be read, `recovery` is what the root offers in place of waiting for ever.
 */
export const useBundleRehydration = (
  store: BundleStore<{ common: CommonState }>,
  bundleKey?: BundleKey,
  onLoaded?: () => void,
): Rehydration & { recovery?: Recovery; reopen(): void } => {
  const [result, setResult] = useState(WAITING);
  const [attempt, setAttempt] = useState(() => ({ run: () => rehydrate(store, bundleKey) }));

  const tellLoaded = useEffectEvent(() => onLoaded?.());
  useEffect(() => {
    let left = false;
    attempt.run().then(
      (extraParams) => {
        if (left) return;
        setResult({ isRehydrated: true, extraParams });
        tellLoaded();
      },
      (error: unknown) =>
        !left &&
        setResult({
          isRehydrated: false,
          extraParams: error instanceof Error ? error : new Error(String(error)),
        }),
    );
    return () => {
      left = true;
    };
  }, [attempt]);

  const again = (run: () => Promise<ExtraParams>): void => {
    setResult(WAITING);
    setAttempt({ run });
  };
  const reopen = (): void => again(() => rehydrate(store, bundleKey));
  if (!(result.extraParams instanceof Error)) return { ...result, reopen };
  return {
    ...result,
    reopen,
    recovery: {
      tryAgain: reopen,
      startClean: () => again(() => startClean(store)),
    },
  };
};
