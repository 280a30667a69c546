/*
 * Holds the trending projects of one city at a time. `LocalitySelectScreen` compares `cityUuid`
 * with its own city to decide whether to ask again.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

export interface TrendingProjectsState {
  trendingProjectsList: readonly AnswerFields[];
  /** The city that they are in. */
  cityUuid?: string;
}

export const fetchedTrendingProjects = createAction<TrendingProjectsState>('FETCH_TRENDING_PROJECTS');

export const trendingProjects: Slice<TrendingProjectsState> = {
  reducer: createImmutableReducer<TrendingProjectsState>({ trendingProjectsList: [] }, (on) => {
    // The answer replaces the whole state, so the list and its city can't come from different
    // answers.
    on(fetchedTrendingProjects, (_state, found) => found);
  }),
  onSignOut: 'clear',
};
