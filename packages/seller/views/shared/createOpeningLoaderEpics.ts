/*
 * Turns the opening of a list into a `showLoader`, followed by one `hideLoader` as soon as that
 * list's state is anything but 'loading'. The list must already be 'loading' when the wait begins,
 * or the loader goes at once. `mergeMap` lets several openings wait side by side, each for its own
 * key.
 */
import type { PayloadActionCreator } from '@reduxjs/toolkit';
import { concat, filter, map, mergeMap, of, take } from 'rxjs';
import type { PagedList } from '@tavreno/common/frame/network/createPagedList';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { hideLoader, showLoader } from './generalActions';
import type { SellerState } from './state/SellerState';

interface Opened {
  /**
   * Only an explicit true brings the loader.
   */
  filter: { showLoader?: boolean };
  key: string;
}

/** Shows the loader over a list that wants it, however its first page ends, or if its user leaves. */
export const createOpeningLoaderEpics = <Payload extends Opened>(
  open: Pick<PayloadActionCreator<Payload>, 'match'>,
  getList: (state: SellerState, key: string) => PagedList<unknown>,
): readonly AppEpic<SellerState>[] => [
  (actions, state) =>
    actions.pipe(
      filter(open.match),
      filter(({ payload }) => payload.filter.showLoader === true),
      mergeMap(({ payload: { key } }) =>
        concat(
          of(showLoader()),
          state.pipe(
            filter((now) => getList(now, key).state !== 'loading'),
            take(1),
            map(() => hideLoader()),
          ),
        ),
      ),
    ),
];
