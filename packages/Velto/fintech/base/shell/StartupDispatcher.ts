import { PocCardHookActions } from '@tavreno/common/domain/campaigns/PocCardHookActions';
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fetchVeltoSpotlights } from '../landing/spotlights/spotlightActions';
import { VeltoCommonActions } from './restrictedUser/VeltoCommonActions';

type Send = (sent: Dispatchable) => unknown;

/** What the suite asks for when it starts, by how soon it is needed. */
const HIGH = [VeltoCommonActions.fetchRestrictedUserReq];
const MEDIUM = [fetchVeltoSpotlights];
const LOW = [PocCardHookActions.fetchContentData];

const send = (creators: readonly (() => Dispatchable)[]): void => {
  for (const create of creators) StartupDispatcher.dispatch(create());
};

/** Sends the requests of the start. Before it has a store to send them to, they are lost. */
export const StartupDispatcher = Object.seal({
  dispatch: EMPTY_STATE.METHOD as Send,
  initialize: (dispatch: Send): void => {
    StartupDispatcher.dispatch = dispatch;
  },
  sendHighPriorityDispatches: (): void => send(HIGH),
  sendMediumPriorityDispatches: (): void => send(MEDIUM),
  sendLowPriorityDispatches: (): void => send(LOW),
});
