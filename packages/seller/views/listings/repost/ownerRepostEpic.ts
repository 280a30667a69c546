import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { openOwnerRepost } from '../listingActions';
import { renderOwnerRepostModal } from './OwnerRepostModal';

/** For who can’t open it by themselves. */
export const ownerRepostEpic: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(openOwnerRepost.match),
    tap(({ payload: { item, service, isPaidFlow } }) => renderOwnerRepostModal(item, service, isPaidFlow)),
    ignoreElements(),
  );
