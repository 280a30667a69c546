import { filter, mergeMap, switchMap, takeUntil, timer } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SuiteState } from '../../shared/state/SuiteState';
import { ExitIntentActions } from '../offers/ExitIntentActions';
import { getIsPaying } from '../payment/paymentRun';
import { getOfferAmount, getOfferEnd } from './exitOffer';
import { spinStrings } from './spinStrings';

/** An offer that has run out lowers no fee any more, whatever page is open by then. */
const endOffer: AppEpic<SuiteState> = (actions, state) =>
  actions.pipe(
    filter(ExitIntentActions.setDiscountStartTime.match),
    switchMap(() =>
      timer(Math.max(0, (getOfferEnd(state.value) ?? 0) - Date.now())).pipe(
        mergeMap(() => {
          // Whoever pays just then has ordered with it.
          const isTold = getOfferEnd(state.value) !== undefined && !getIsPaying(state.value);
          const text = spinStrings.rupeeOff(getOfferAmount(state.value));
          return [...(isTold ? [showNewToast(text)] : []), ExitIntentActions.clearExitIntentData()];
        }),
        takeUntil(actions.pipe(filter(ExitIntentActions.clearExitIntentData.match))),
      ),
    ),
  );

export const exitOfferEpics = [endOffer];
