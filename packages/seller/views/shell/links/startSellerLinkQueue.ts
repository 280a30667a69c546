/*
 * Ties the common link queue to the seller module, where each url becomes a handleOpenURL action.
 */
import type { Store } from 'redux';
import { startLinkQueue, type LinkQueue } from '@tavreno/common/frame/links/startLinkQueue';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { takeKeptLink } from '../../shared/keptLink';
import { handleOpenURL } from '../../shared/linkActions';
import { isReadyToSell } from '../../shared/sellerProfile';
import type { SellerState } from '../../shared/state/SellerState';

/** Opens links as they come. Who was a guest when theirs came finds it open now. */
export const startSellerLinkQueue = (store: Pick<Store<SellerState>, 'getState' | 'dispatch'>): LinkQueue => {
  const queue = startLinkQueue<SellerState>(store, {
    module: 'SELLER',
    open: (url) => handleOpenURL({ url }),
  });
  // Asked once, at the start: after a later login a new queue has to be started. Until the user is
  // ready, the kept link isn’t taken.
  if (isReadyToSell(store.getState())) {
    const link = (store.dispatch as unknown as Dispatch<SellerState>)(takeKeptLink());
    if (link) queue.add(link);
  }
  return queue;
};
