/*
 * Renews the project lists on a fetchNewProjectListings action. It goes through the lists in the
 * state and hands those with a filter to openOrGoOn, with that same filter and the page from the
 * action. A list without a filter was never asked for and adds nothing.
 */
import { filter, mergeMap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { openOrGoOn } from '../../shared/openOrGoOn';
import type { SellerState } from '../../shared/state/SellerState';
import { fetchNewProjectListings } from '../leadActions';
import { newProjectsActions, newProjectsEpic } from './newProjects';

/** Whoever has never seen a list needs no newer one. */
const refreshEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(fetchNewProjectListings.match),
    mergeMap(({ payload: { page } }) =>
      Object.entries(state.value.newProjects).flatMap(([key, list]) =>
        list.filter
          ? openOrGoOn({
              key,
              page,
              list,
              asked: list.filter,
              questionOf: () => key,
              actions: newProjectsActions,
            })
          : [],
      ),
    ),
  );

export const newProjectsEpics = [newProjectsEpic, refreshEpic];
