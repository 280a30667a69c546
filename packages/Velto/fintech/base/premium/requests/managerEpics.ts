/*
 * Loads the relationship manager of the buyer's current plan and sends what the buyer has to say:
 * a rating, a wish for another manager, a request for a call, or a report. The first three are
 * built by tellOfManager and differ in their action, their address and what follows success. After
 * a change fetchManager runs again, so that the saved details are renewed.
 */
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import * as Actions from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import {
  getCallbackRequestForRm,
  getChangeRMUrl,
  getRmDetailsUrl,
  getRMFeedbackUrl,
  tpRmReportReport,
} from './buyerUrls';
import { premiumRequest } from './premiumRequest';
import { readManager } from './readBuyerAnswers';
import { refusalOf } from './refusalOf';
import { showTpEpicToast } from './showTpEpicToast';

const fetchManager = premiumRequest({
  on: Actions.fetchRmDetails,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    // The order comes from the state and not from the action, which is why the change of manager
    // can dispatch fetchRmDetails without an argument. Without a current plan there is nothing to
    // ask.
    const orderId = TpPlanSelectors.getTpCurrentPlanOpportunityId(state);
    return orderId ? ajax.get<unknown>(getRmDetailsUrl(orderId), headersWithAuthToken(state)) : undefined;
  },
  done: (answer) => Actions.saveRmDetails(readManager(fieldsOf(answer).data)),
});

/** Presses that follow each other this soon are one. */
const SLIP = 800;

/** What a buyer tells of their manager, or asks of them. Whoever sent it says how it went. */
const tellOfManager = (on: typeof Actions.saveRMFeedbackAction, url: () => string, told?: () => FluxAction) =>
  premiumRequest({
    on,
    debounce: SLIP,
    once: true,
    // A missing body is sent as an empty object.
    request: ({ payload: { body = {} } }, state, { ajax }) =>
      ajax.post<unknown>(url(), body, headersWithAuthToken(state)),
    // A rating passes no told, so its success dispatches nothing here.
    done: () => told?.(),
    // Several screens may send these actions, so only a loader that the action itself names is
    // removed.
    ended: ({ payload: { loaderConfig } }) =>
      loaderConfig?.loader
        ? Actions.seTpLoaderTypes({ loader: loaderConfig.loader, isDelete: true })
        : undefined,
  });

const report = premiumRequest({
  on: Actions.reportTpRm,
  overlap: 'first',
  once: true,
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post<unknown>(tpRmReportReport(), { ...body }, headersWithAuthToken(state)),
  // A failure for which refusalOf finds no words stays silent, as an empty toast would tell the
  // buyer nothing.
  failed: (error) => {
    const refusal = refusalOf(error);
    return refusal ? showTpEpicToast(refusal, { longTimeToast: true }) : undefined;
  },
});

/** A buyer and their relationship manager. */
export const managerEpics: readonly AppEpic<PremiumState>[] = [
  fetchManager,
  tellOfManager(Actions.saveRMFeedbackAction, getRMFeedbackUrl),
  tellOfManager(Actions.changeRmRequestAction, getChangeRMUrl, Actions.fetchRmDetails),
  tellOfManager(
    Actions.getRequestCallbackForRm,
    getCallbackRequestForRm,
    Actions.updateGetCallbaclStatusForRm,
  ),
  report,
];
