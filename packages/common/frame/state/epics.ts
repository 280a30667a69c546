import { catchError, type Observable } from 'rxjs';
import { combineEpics, type Epic } from 'redux-observable';
import type { Ajax } from '../network/ajax';
import { reportFault } from '../reports/nonFatalReports';
import type { FluxAction } from './action';

/** Actions, or functions of dispatch and state that the store runs. */
export type Dispatchable<State = unknown> =
  FluxAction | ((dispatch: Dispatch<State>, getState: () => State) => unknown);

export type Dispatch<State = unknown> = <Sent extends Dispatchable<State>>(
  sent: Sent,
) => Sent extends (...args: never[]) => infer Result ? Result : Sent;

export interface EpicDependencies {
  ajax: Ajax;
  dispatch: Dispatch;
}

export type AppEpic<State = unknown> = Epic<FluxAction, FluxAction, State, EpicDependencies>;

/** The epics side by side. One that throws is reported and goes on with the next action; the others don't notice. */
export const joinEpics = <State>(epics: readonly AppEpic<State>[]): AppEpic<State> =>
  combineEpics(
    ...epics.map(
      (epic): AppEpic<State> =>
        (...args) =>
          epic(...args).pipe(
            catchError((error: unknown, again: Observable<FluxAction>) => {
              reportFault('An epic failed', error);
              return again;
            }),
          ),
    ),
  );
