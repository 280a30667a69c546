/*
 * Calls `follow` for the `paid` actions of one payment kind and emits nothing itself, so whatever
 * comes next has to go through the `dispatch` it is given.
 */
import { filter, ignoreElements, tap } from 'rxjs';
import type { Store } from 'redux';
import type { AppEpic } from '../../../frame/state/epics';
import type { createPaymentKind, PaidPayment } from './openPaymentActions';

/** Lets a checkout say what follows when one of its payments is found paid. */
export const createPaidEpic = <State>(
  { paid }: Pick<ReturnType<typeof createPaymentKind>, 'paid'>,
  follow: (found: PaidPayment, store: Pick<Store<State>, 'dispatch' | 'getState'>) => unknown,
): AppEpic<State> => {
  const epic: AppEpic<State> = (actions, state, { dispatch }) =>
    actions.pipe(
      filter(paid.match),
      tap(({ payload }) => {
        // `getState` reads `state.value` at the time of the call, so a `follow` that waits still
        // sees the current state.
        follow(payload, { dispatch: dispatch as Store['dispatch'], getState: () => state.value });
      }),
      ignoreElements(),
    );
  return Object.assign(epic, { wakesOn: new Set([paid.type]) });
};
