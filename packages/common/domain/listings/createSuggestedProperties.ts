/*
 * Collects the answers of a batch of requests and dispatches them as one list of suggested homes.
 * `begin` names the expected keys and has to run before the first answer; the last answer triggers
 * the dispatch. Both methods share the state of one closure, so each created object handles one
 * batch at a time.
 */
import { createAction } from '@reduxjs/toolkit';
import type { FluxAction } from '../../frame/state/action';
import { getIds, type IdGroups, type ListedHome } from './getIds';

interface SuggestedProperties {
  data: readonly ListedHome[];
  restDataKeys: Pick<IdGroups, 'rent' | 'resale' | 'project' | 'allKeysInOrder'>;
  serviceName: string;
  from: string;
}

export const saveSuggestedProperties = createAction<SuggestedProperties>('SAVE_SUGGESTED_PROPERTIES');

type Answer = Readonly<Record<string, readonly ListedHome[]>>;

/** Gathers the answers of several requests, and hands them on in the order in which they were asked for. */
export const createSuggestedProperties = () => {
  let keys: readonly string[] = [];
  let received: Answer[] = [];

  return {
    begin: (expected: readonly string[]): void => {
      keys = expected;
      received = [];
    },
    parseSuggestedPropertiesData: (
      answer: Answer,
      serviceName: string,
      from: string,
      dispatch: (action: FluxAction) => unknown,
    ): void => {
      // Answers before `begin` or after a finished batch are dropped.
      if (!keys.length) return;
      received.push(answer);
      // Counts answers, not their keys: with two keys the first answer waits and the second
      // completes the batch.
      if (received.length < keys.length) return;
      const homes: Answer = Object.assign({}, ...received);
      // The order comes from `keys`, however the answers arrived. A key without an answer adds
      // nothing.
      const data = keys.flatMap((key) => homes[key] ?? []);
      // Homes of an unknown type are missing from these groups, but stay in `data` and in
      // `allKeysInOrder`.
      const { rent, resale, project } = getIds(data, data.length);
      // Emptied before the dispatch, so that a `begin` set off by it isn't wiped afterwards.
      keys = [];
      received = [];
      dispatch(
        saveSuggestedProperties({
          data,
          restDataKeys: { rent, resale, project, allKeysInOrder: data.map(({ id }) => id) },
          serviceName,
          from,
        }),
      );
    },
  };
};
