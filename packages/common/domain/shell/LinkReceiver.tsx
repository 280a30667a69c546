import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { linkArrival } from '../../frame/links/createLinkArrival';
import type { LinkQueue } from '../../frame/links/startLinkQueue';
import type { BundleKey } from '../../frame/start/BundleInfo';

interface LinkReceiverProps<State> {
  bundle: BundleKey;
  /** The host has opened the bundle for a link. */
  isOpenedByLink?: boolean;
  /** Where its links wait until they can be opened: see `startLinkQueue`. */
  startQueue: (store: Store<State>) => LinkQueue;
}

/** Opens a bundle's links for as long as it stands. */
export const LinkReceiver = <State,>({
  bundle,
  isOpenedByLink = false,
  startQueue,
}: LinkReceiverProps<State>) => {
  const store = useStore<State>();
  const start = useEffectEvent(startQueue);
  const register = useEffectEvent((open: (link: string) => void) =>
    linkArrival.register({ bundle, isOpenedByLink, open }),
  );
  useEffect(() => {
    const queue = start(store);
    const unregister = register(queue.add);
    return () => {
      unregister();
      queue.stop();
    };
  }, [store]);
  return null;
};
