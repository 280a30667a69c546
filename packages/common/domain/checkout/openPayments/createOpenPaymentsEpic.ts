import { filter, ignoreElements, map, merge, pairwise, startWith, tap } from 'rxjs';
import { netStatusChanged } from '../../../frame/network/netInfo';
import type { AppEpic } from '../../../frame/state/epics';
import type { OpenPayment } from './OpenPayment';
import { getOwnPayments, type OpenPaymentsRoot } from './openPaymentSelectors';
import { askStanding, storeOfEpic } from './settleOpenPayments';

/** Finds out how the payer's open payments stand: at the start, after a login, and when the connection returns. */
export const createOpenPaymentsEpic =
  <State extends OpenPaymentsRoot>(): AppEpic<State> =>
  (actions, state, { dispatch }) => {
    const startedAt = Date.now();
    const asked = new Set<string>();
    const store = storeOfEpic(state, dispatch);
    const isStored = ({ at }: OpenPayment): boolean => at < startedAt;
    const ask = (isDue: (payment: OpenPayment) => boolean): void => {
      for (const payment of getOwnPayments(state.value).filter(isDue)) {
        asked.add(payment.id);
        void askStanding(store, payment);
      }
    };
    const askAll = (): void => ask(() => true);
    /** One that still lies at its gateway can fail there, and be paid a moment later. */
    const askEnded = (): void => ask((payment) => isStored(payment) || payment.reported !== undefined);
    /** What an earlier run has stored. One that began since is its checkout's business. */
    const askStored = (): void => ask((payment) => isStored(payment) && !asked.has(payment.id));

    const returns = actions.pipe(
      filter(netStatusChanged.match),
      map(({ payload }) => payload.status),
      startWith('initializing'),
      pairwise(),
      filter(([before, now]) => before === 'offline' && now === 'online'),
      tap(askEnded),
    );
    const changes = state.pipe(
      map(({ openPayments, common }) => ({ list: openPayments.payments, payer: common.user.data.uuid })),
      pairwise(),
      tap(([before, now]) => {
        if (before.payer !== now.payer) askAll();
        else if (before.list !== now.list) askStored();
      }),
    );
    return merge(returns, changes).pipe(ignoreElements());
  };
