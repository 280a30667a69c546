/*
 * Fetches the quality score on `fetchLQSSummary`, and sends that action itself when remote
 * settings arrive and a ready broker still has no score. The two epics meet in the `lqs` slice:
 * the summary and loading flag that the first one's actions set there decide whether the second
 * asks again.
 */
import { filter, map } from 'rxjs';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { loginHeader } from '../../shared/loginHeader';
import { isLqsExpEnabled } from '../../shared/remoteSwitches';
import { isReadyToSell } from '../../shared/sellerProfile';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { listingUrls } from '../listingUrls';
import { LqsSelectors } from './lqs';
import { fetchLQSSummary, lqsSummaryFailed, setLQSSummary } from './lqsActions';

const summaryEpic = sellerRequest({
  on: fetchLQSSummary,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(listingUrls.fetchLQSSummary(), loginHeader(state)),
  done: (answer) => {
    const summary = fieldsOf(fieldsOf(fieldsOf(answer).data).lqs_summary);
    // `setLQSSummary` replaces the whole summary, so an answer without one is treated as a failure
    // and can't wipe out an earlier score.
    return isEmpty(summary) ? lqsSummaryFailed() : setLQSSummary(summary);
  },
  // This action also ends the loading state. Without it `lqsLoading` would stay true, and
  // `isMissing` would keep the late fetch from ever starting.
  failed: () => lqsSummaryFailed(),
});

/**
 * The loading check keeps settings that arrive twice in a row from starting a second request.
 * After a failure with no earlier score this is true again, so the next settings bring another
 * try.
 */
const isMissing = (state: SellerState): boolean =>
  isLqsExpEnabled(state) && !LqsSelectors.getLqsLoading(state) && isEmpty(LqsSelectors.getLqsSummary(state));

/** Whether there is a score may be told only after the home has begun. */
const lateEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(saveRemoteConfig.match),
    filter(() => isMissing(state.value)),
    filter(() => isReadyToSell(state.value) && isBroker(UserSelectors.getUserType(state.value))),
    map(() => fetchLQSSummary()),
  );

/**
 * The late epic only sends the action; the request is made by `summaryEpic`, so the first is of no
 * use without the second.
 */
export const lqsEpics = [summaryEpic, lateEpic];
