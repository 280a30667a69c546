import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { StartupRequests } from '../shared/StartupRequests';
import { STARTUP } from '../startup';

type Send = (sent: Dispatchable) => unknown;

const send = (requests: StartupRequests): void => {
  for (const create of requests) StartupDispatcher.dispatch(create());
};

/** Sends the requests of the start. Before it has a store to send them to, they are lost. */
export const StartupDispatcher = Object.seal({
  dispatch: EMPTY_STATE.METHOD as Send,
  initialize: (dispatch: Send): void => {
    StartupDispatcher.dispatch = dispatch;
  },
  sendHighPriorityDispatches: (): void => send(STARTUP.high),
  sendMediumPriorityDispatches: (): void => send(STARTUP.medium),
  sendLowPriorityDispatches: (): void => send(STARTUP.low),
});
