import type { Dispatchable } from '../../frame/state/epics';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import type { StartupRequests } from './StartupRequests';

type Send = (sent: Dispatchable) => unknown;

/** What a bundle asks for when it starts, by how soon it is needed, and in this order. */
interface Startup {
  readonly high: StartupRequests;
  readonly medium: StartupRequests;
  readonly low: StartupRequests;
}

/** Sends the requests of the start. Before it has a store to send them to, they are lost. */
export const createStartupDispatcher = ({ high, medium, low }: Startup) => {
  const send = (requests: StartupRequests): void => {
    for (const create of requests) dispatcher.dispatch(create());
  };
  const dispatcher = Object.seal({
    dispatch: EMPTY_STATE.METHOD as Send,
    initialize: (dispatch: Send): void => {
      dispatcher.dispatch = dispatch;
    },
    sendHighPriorityDispatches: (): void => send(high),
    sendMediumPriorityDispatches: (): void => send(medium),
    sendLowPriorityDispatches: (): void => send(low),
  });
  return dispatcher;
};
