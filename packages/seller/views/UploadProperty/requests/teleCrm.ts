/*
 * Reports an owner's progress in the form to the telephone CRM. Each event is put together from
 * the person, the home and the score in the store, and the fields given with the action are laid
 * over these. An event without a name or phone number is logged and not sent. Otherwise the
 * analytics ids are awaited for a short while, and then the post goes out with or without them.
 */
import { getCampaignDetails } from '@tavreno/common/frame/network/campaign';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { from, mergeMap } from 'rxjs';
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getAPIUrl } from '../../shared/sellerHosts';
import type { SellerState } from '../../shared/state/SellerState';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import {
  getPhoneNumberFromPreLoginFlow,
  getPreLoginUserName,
  getScreenTimeSpent,
  getTotalScore,
  getTotalSpendingTimeInMinutes,
} from '../state/uploadPropertySelectors';
import { hitTeleCrmEvent, TELE_CRM_EVENTS } from './teleCrmActions';

/** So long the host has to answer, in milliseconds: the event goes out without its ids too. */
const PATIENCE = 1000;

const analyticsIds = (): Promise<AnswerFields> =>
  new Promise((resolve) => {
    // A promise settles once, so the first of the host's answer, the timer and a thrown error
    // decides. Whatever comes later has no effect, and the promise never rejects.
    setTimeout(() => resolve({}), PATIENCE);
    try {
      NewBridgeModule.getFirebaseInstanceId((id, session) =>
        resolve({ user_pseudo_id: id ?? '', ga_session_id: session ?? '' }),
      );
    } catch {
      resolve({});
    }
  });

/** Who it is: by their account, or by what they have told before a login. */
const personIn = (state: SellerState): AnswerFields => {
  if (UserSelectors.getIsLoggedIn(state)) {
    const { name, email } = UserSelectors.getUserData(state);
    return { name, phone: UserSelectors.getUserPhoneNos(state), email: email ?? '' };
  }
  return { name: getPreLoginUserName(state), phone: getPhoneNumberFromPreLoginFlow(state), email: '' };
};

const homeIn = (state: SellerState): AnswerFields => ({
  servicetype: BasicDetailsSelectors.getLookingToBD(state) || SELLER_CONSTANTS.SERVICE_RENT,
  property_type: BasicDetailsSelectors.getPropertyCategoryBD(state),
  city: BasicDetailsSelectors.getSearchCityBD(state)?.name ?? '',
  locality: PropertyDetailsSelectors.getLocality(state)?.uuid ?? '',
});

/** How far they are, and how long it took. Whoever only asks for insights hasn’t begun. */
const progressIn = (state: SellerState, event: string): AnswerFields => {
  // Here time_spend is left out altogether, not sent as 0. For other events the minutes also count
  // towards the score: a score of 40 and 3 minutes give a lead_score of 43.
  if (event === TELE_CRM_EVENTS.PYP_INSIGHTS_CTA_CLICKED) return { lead_score: getTotalScore(state) };
  const time_spend = getTotalSpendingTimeInMinutes(getScreenTimeSpent(state));
  return { lead_score: getTotalScore(state) + time_spend, time_spend };
};

/** Those who call owners back hear how far one has come. */
export const teleCrmEpic = sellerRequest({
  on: hitTeleCrmEvent,
  // An event that is late is none.
  once: true,
  request: ({ payload: { event_name, body } }, state, { ajax }) => {
    // The body comes last and so overrides the store. The insights form relies on this: its phone
    // number and city may differ from those in the store.
    const known = { ...personIn(state), ...homeIn(state), ...progressIn(state, event_name), ...body };
    if (!event_name || !textOf(known.phone)) {
      const errorMsg = JSON.stringify({ message: 'Phone number or event name is not present' });
      logNonFatalUIEvent({ errorMsg, extras: { fileName: 'UploadProperty/teleCrm' } });
      return undefined;
    }
    // The time is taken before the ids are awaited, so that the wait doesn't shift the moment of
    // the event.
    const event = {
      dropoff_stage: event_name,
      dropoff_timestamp: new Date().toISOString(),
      platform: 'App',
    };
    const { utm_source, utm_medium, utm_campaign } = getCampaignDetails() ?? {};
    const headers = { login_auth_token: UserSelectors.getLoginAuthToken(state) ?? '' };
    return from(analyticsIds()).pipe(
      mergeMap((ids) =>
        ajax.post(
          getAPIUrl('leads', 'tele-crm/events'),
          { ...event, ...ids, ...known, utm_source, utm_medium, utm_campaign },
          headers,
        ),
      ),
    );
  },
});
