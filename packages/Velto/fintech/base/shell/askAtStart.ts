import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { askForLanding } from '../landing/askForLanding';
import { LandingDispatcher } from '../landing/LandingDispatcher';
import { StartupDispatcher } from './StartupDispatcher';

/** Each time the host opens the suite. The answers are on their way while the first screen is drawn. */
export const askAtStart = (dispatch: Dispatch, opensLanding: boolean): void => {
  LandingDispatcher.assignDispatch(dispatch);
  StartupDispatcher.initialize(dispatch);
  StartupDispatcher.sendHighPriorityDispatches();
  StartupDispatcher.sendMediumPriorityDispatches();
  if (opensLanding) askForLanding.ahead();
};
