import { catchError, Observable, Subject, Subscription } from 'rxjs';
import type { Epic } from 'redux-observable';
import type { Ajax } from '../network/ajax';
import type { NonFatalReporter } from '../reports/nonFatalReports';
import type { FluxAction } from './action';

/** Actions, or functions of dispatch and state that the store runs. */
export type Dispatchable<State = unknown> =
  FluxAction | ((dispatch: Dispatch<State>, getState: () => State) => unknown);

export type Dispatch<State = unknown> = <Sent extends Dispatchable<State>>(
  sent: Sent,
) => Sent extends (...args: never[]) => infer Result ? Result : Sent;

export interface EpicDependencies {
  ajax: Ajax;
  /** Files what went wrong under the bundle of this store. */
  reports: NonFatalReporter;
  dispatch: Dispatch;
}

export interface AppEpic<State = unknown> extends Epic<FluxAction, FluxAction, State, EpicDependencies> {
  /** It begins with the first action of these types, and then hears every one. Without them it hears all from the start. */
  wakesOn?: ReadonlySet<string>;
}

/**
 * The epics side by side; every action reaches them in their order. One that throws is reported and goes on with the
 * next action; the others don't notice.
 */
export const joinEpics =
  <State>(epics: readonly AppEpic<State>[]): AppEpic<State> =>
  (actions, state, dependencies) =>
    new Observable((results) => {
      const subscriptions = new Subscription();
      const start = (epic: AppEpic<State>): Subject<FluxAction> => {
        const heard = new Subject<FluxAction>();
        const outcome = epic(heard, state, dependencies).pipe(
          catchError((error: unknown, again: Observable<FluxAction>) => {
            dependencies.reports.reportFault('An epic failed', error);
            return again;
          }),
        );
        subscriptions.add(outcome.subscribe((action) => results.next(action)));
        return heard;
      };
      const members = epics.map((epic) => ({ epic, heard: epic.wakesOn ? undefined : start(epic) }));
      subscriptions.add(
        actions.subscribe((action) => {
          for (const member of members) {
            if (member.epic.wakesOn?.has(action.type)) member.heard ??= start(member.epic);
            member.heard?.next(action);
          }
        }),
      );
      return subscriptions;
    });
