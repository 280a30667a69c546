/*
 * Turns four actions into back-end calls and their answers into further actions: a visit request,
 * the visits a seller has left, the visit history of given listings and the activations of a
 * profile. Each call carries the login header built from the state. The three reads save nothing
 * when the answer is empty, so what was stored before stays. A visit request that succeeds outside
 * the sheet also dispatches getDCAvailability, which sets off the second call and so renews the
 * count.
 */
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { VERIFY_CHOICES } from '../../shared/LISTING_CONSTANTS';
import { hideLoader, showLoader } from '../../shared/generalActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import { getUnpaidListingsActivationInfo } from '../listingActions';
import { listingUrls } from '../listingUrls';
import { loginHeader } from '../../shared/loginHeader';
import { getDCVerificationData } from './dcVerification';
import {
  fetchDCVerificationHistory,
  getDCAvailability,
  requestDCVerification,
  saveDCAvailabilityInfo,
  saveDCVerificationHistory,
  saveUnpaidListingsActivationInfo,
  updateDCFlowCompleted,
  type DCVerificationInfo,
} from './verificationActions';

const { SERVICE_BUY, SERVICE_PG } = SELLER_CONSTANTS;
const { somethingWentWrongError } = otherServicesStrings;
const SUBMITTED = 'Request submitted successfully';

/**
 * A service that is neither of these two, an unknown one included, falls back to '1' instead of
 * failing.
 */
const codeOf = (service: string): string =>
  (({ [SERVICE_BUY]: '2', [SERVICE_PG]: '3' }) as Record<string, string>)[service] ?? '1';

const jsonHeaders = (state: Parameters<typeof loginHeader>[0]) => ({
  'Content-Type': 'application/json',
  ...loginHeader(state),
});

const whoseProfile = (state: Parameters<typeof loginHeader>[0]): string =>
  queryOf({ profile_uuid: UserSelectors.getProfileUuid(state) });

/** The sheet that offers a visit tells of the success itself; elsewhere a toast does. */
const visitRequestEpic = sellerRequest({
  on: requestDCVerification,
  overlap: 'first',
  // Service and id together tell requests apart: listing 12 for buy and listing 12 for rent get
  // different keys.
  key: ({ payload: { service, listingId } }) => `${service} ${listingId}`,
  begin: () => showLoader(),
  request: ({ payload }, state, { ajax }) => {
    const { email, phone_number: phone, name } = UserSelectors.getUserData(state);
    // Spreading false adds nothing, so for an isTavrenoExpertProProperty the body has no
    // requested_action key at all, rather than one that is false.
    const body = {
      ...(!payload.isTavrenoExpertProProperty && { requested_action: 'CREATE_VERIFICATION_REQUEST' }),
      listing_ids: payload.listingId,
      is_landlord_request: false,
      email,
      phone,
      service: codeOf(payload.service),
      name,
    };
    return ajax.post(listingUrls.requestDCVerification(), body, jsonHeaders(state));
  },
  done: (answer: unknown, { payload }, state) => {
    const message = textOf(fieldsOf(answer).message);
    // An answer without a message counts as a failure, though the call itself went through.
    if (!message) return showNewToast(somethingWentWrongError);
    const isInSheet = getDCVerificationData(state).newDCFlowIntiated;
    const wasAsked = message === VERIFY_CHOICES.DC_REQUEST_APPLIED;
    // The DC_REQUEST_APPLIED answer is shown word for word and ends here: the sheet isn't marked
    // as completed and the count isn't fetched. Only a request for an isTavrenoExpertProProperty
    // outside the sheet goes on to the success below with it.
    if (wasAsked && (isInSheet || !payload.isTavrenoExpertProProperty)) return showNewToast(message);
    return isInSheet ? updateDCFlowCompleted(true) : [showNewToast(SUBMITTED), getDCAvailability()];
  },
  // The back end's own words come first; the general text stands in when the response has none.
  failed: ({ response }) => showNewToast(textOf(fieldsOf(response).message) || somethingWentWrongError),
  ended: () => hideLoader(),
});

const availabilityEpic = sellerRequest({
  on: getDCAvailability,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(listingUrls.getDCAvailability() + whoseProfile(state), loginHeader(state)),
  done: (answer: unknown) =>
    isEmpty(fieldsOf(answer)) ? [] : saveDCAvailabilityInfo(answer as DCVerificationInfo),
});

const historyEpic = sellerRequest({
  on: fetchDCVerificationHistory,
  request: ({ payload }, state, { ajax }) =>
    ajax.post(
      listingUrls.fetchDCVerificationHistory(),
      { listing_ids: payload.properties },
      jsonHeaders(state),
    ),
  done: (answer: unknown) => {
    const history = fieldsOf(fieldsOf(answer).data);
    return isEmpty(history) ? [] : saveDCVerificationHistory(history);
  },
});

const activationsEpic = sellerRequest({
  on: getUnpaidListingsActivationInfo,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.getJSON(listingUrls.getUnpaidListingsActivationInfo() + whoseProfile(state), loginHeader(state)),
  done: (answer: unknown, _action, state) => {
    const profiles = fieldsOf(fieldsOf(fieldsOf(answer).data).profile_response);
    // The answer holds activations by profile, so only the entry under this seller's own uuid is
    // taken. If it isn't there, nothing is saved.
    const activations = fieldsOf(profiles[UserSelectors.getProfileUuid(state) ?? '']);
    return isEmpty(activations) ? [] : saveUnpaidListingsActivationInfo(activations);
  },
});

/** Visits that verify listings, and how many of them a broker may activate who hasn't paid. */
export const verificationEpics = [visitRequestEpic, availabilityEpic, historyEpic, activationsEpic];
