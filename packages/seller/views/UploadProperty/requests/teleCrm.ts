import { getCampaignDetails } from '@tavreno/common/frame/network/campaign';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { from, mergeMap } from 'rxjs';
import { PreLoginSelectors } from '../../accounts/ownerPreLogin';
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';
import { getAPIUrl } from '../../shared/sellerHosts';
import type { SellerState } from '../../shared/state/SellerState';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import { hitTeleCrmEvent } from './teleCrmActions';

/** So long the host has to answer, in milliseconds: the event goes out without its ids too. */
const PATIENCE = 1000;

const analyticsIds = (): Promise<AnswerFields> =>
  new Promise((resolve) => {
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
  const { name, phone } = PreLoginSelectors.getPreLoginData(state);
  return { name, phone: phone.value, email: '' };
};

const homeIn = (state: SellerState): AnswerFields => {
  const { category, service, city } = PreLoginSelectors.getSelfUploadData(state);
  return { servicetype: service, property_type: category, city: textOf(fieldsOf(city).name) };
};

/** Those who call owners back hear how far one has come. */
export const teleCrmEpic = sellerRequest({
  on: hitTeleCrmEvent,
  // An event that is late is none.
  once: true,
  request: ({ payload: { event_name, body } }, state, { ajax }) => {
    const known = { ...personIn(state), ...homeIn(state), ...body };
    if (!event_name || !textOf(known.phone)) {
      const errorMsg = JSON.stringify({ message: 'Phone number or event name is not present' });
      logNonFatalUIEvent({ errorMsg, extras: { fileName: 'UploadProperty/teleCrm' } });
      return undefined;
    }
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
