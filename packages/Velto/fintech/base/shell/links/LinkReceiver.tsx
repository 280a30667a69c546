import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { linkArrival } from '@tavreno/common/frame/links/createLinkArrival';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import type { SuiteState } from '../../shared/state/SuiteState';
import { startLinkQueue } from './startLinkQueue';

/** Opens the suite's links for as long as it stands. `isOpenedByLink` says that the host has opened it for one. */
export const LinkReceiver = ({ isOpenedByLink = false }: { isOpenedByLink?: boolean }) => {
  const store = useStore<SuiteState>();
  const register = useEffectEvent((open: (link: string) => void) =>
    linkArrival.register({ bundle: BUNDLE_KEYS.VELTO, isOpenedByLink, open }),
  );
  useEffect(() => {
    const queue = startLinkQueue(store);
    const unregister = register(queue.add);
    return () => {
      unregister();
      queue.stop();
    };
  }, [store]);
  return null;
};
