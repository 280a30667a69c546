/*
 * Listens for handleOpenURL actions and dispatches the routing thunk for the url in each.
 */
import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic, Dispatch } from '@tavreno/common/frame/state/epics';
import { handleOpenURL } from '../../shared/linkActions';
import type { SellerState } from '../../shared/state/SellerState';
import { routeSellerDeepLink } from './routeSellerDeepLink';

/**
 * ignoreElements keeps the matched action from coming out of the epic; what an epic emits is
 * dispatched, so the same action would match again without end.
 */
const openLinks: AppEpic<SellerState> = (actions, _state, { dispatch }) =>
  actions.pipe(
    filter(handleOpenURL.match),
    tap(({ payload: { url } }) => (dispatch as Dispatch<SellerState>)(routeSellerDeepLink(url))),
    ignoreElements(),
  );

export const linkEpics = [openLinks];
