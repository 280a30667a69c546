import { filter, ignoreElements, map, Subject, tap } from 'rxjs';
import type { StateObservable } from 'redux-observable';
import type { FluxAction } from './action';
import { joinEpics, type AppEpic } from './epics';

test('an epic that sleeps hears the action that wakes it, in its place, and all that follow', () => {
  const heard: string[] = [];
  const listener =
    (name: string): AppEpic =>
    (actions) =>
      actions.pipe(
        tap(({ type }) => heard.push(`${name} ${type}`)),
        ignoreElements(),
      );
  const sleeper = Object.assign(listener('sleeper'), { wakesOn: new Set(['WAKE']) });
  const answer: AppEpic = (actions) =>
    actions.pipe(
      filter(({ type }) => type === 'WAKE'),
      map(() => ({ type: 'ANSWERED' })),
    );
  const actions = new Subject<FluxAction>();
  const sent: string[] = [];
  const joined = joinEpics([listener('first'), sleeper, answer, listener('last')]);
  const subscription = joined(actions, {} as StateObservable<unknown>, {} as never).subscribe(({ type }) =>
    sent.push(type),
  );
  for (const type of ['EARLY', 'WAKE', 'LATER']) actions.next({ type });
  expect(heard).toEqual([
    'first EARLY',
    'last EARLY',
    'first WAKE',
    'sleeper WAKE',
    'last WAKE',
    'first LATER',
    'sleeper LATER',
    'last LATER',
  ]);
  expect(sent).toEqual(['ANSWERED']);
  subscription.unsubscribe();
  expect(actions.observed).toBe(false);
});
