import { filter, map, switchMap, takeUntil, timer } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { ExitIntentActions } from '../offers/ExitIntentActions';
import { getOfferEnd } from './exitOffer';

/** An offer that has run out lowers no fee any more, whatever page is open by then. */
const endOffer: AppEpic<SuiteState> = (actions, state) =>
  actions.pipe(
    filter(ExitIntentActions.setDiscountStartTime.match),
    switchMap(() =>
      timer(Math.max(0, (getOfferEnd(state.value) ?? 0) - Date.now())).pipe(
        map(() => ExitIntentActions.clearExitIntentData()),
        takeUntil(actions.pipe(filter(ExitIntentActions.clearExitIntentData.match))),
      ),
    ),
  );

export const exitOfferEpics = [endOffer];
