/*
 * Runs the requests around contacting owners: getting a number, counting the contacts, loading the
 * subscription slots and asking for a renewal. Each starts on an action and turns its answer or
 * failure into further actions or a callback from the payload. They meet through those actions: a
 * contact that brings a number dispatches fetchTotalContactedCount, which starts the count here.
 */
import { getProfileDetails } from '@tavreno/common/domain/accounts/UserSelectors';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { fieldsOf, numberIn, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { showNewAdvancedToast, showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getAPIUrl } from '../../shared/sellerHosts';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  createContactedBroker,
  fetchBrokerOpportunityDetails,
  fetchBrokerSlotData,
  fetchTotalContactedCount,
  ownerContactEnded,
  setBrokerSlotData,
  setContactedOwnersCount,
  storeOwnerNumbers,
  type SubscriptionSlot,
} from '../brokerOwnerActions';

const { BROKER_CLIENT_TYPE_ID, ERROR_MESSAGE } = SELLER_CONSTANTS;

/** The broker has no contacts left. */
const LIMIT_REACHED = 'phl-14';
/** Of slots that are or were in use. */
const USED = 2;
const RENEWAL = 3;

const contactOwner = sellerRequest({
  on: createContactedBroker,
  overlap: 'first',
  // The key is the home, so the rule on overlapping requests applies to each home by itself and
  // one contact doesn't hold up another.
  key: ({ payload }) => payload.body.property_id,
  // It may cost a contact.
  once: true,
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post(getAPIUrl('supply', 'contacted-owners'), body, loginHeader(state)),
  done: (answer, { payload: { body } }) => {
    const { property_id: propertyId } = body;
    const number = textOf(fieldsOf(fieldsOf(answer).data).phone_number);
    // An answer without a number still has to end the contact. Nothing is stored or counted again.
    if (!number) return ownerContactEnded({ propertyId, isTold: false });
    return [
      storeOwnerNumbers({ [propertyId]: number }),
      ownerContactEnded({ propertyId, isTold: true }),
      fetchTotalContactedCount(),
    ];
  },
  // There are three outcomes. Without apiErrors the contact ends with isTold false and no toast.
  // With the code for a reached limit, onFailure is called and no toast is shown. Any other error
  // shows the server's phrase, or ERROR_MESSAGE if it has none.
  failed: ({ response }, { payload: { body, onFailure } }) => {
    const { apiErrors } = fieldsOf(response);
    const { errorCode, displayPhrase } = fieldsOf(apiErrors);
    const ended = ownerContactEnded({ propertyId: body.property_id, isTold: !isEmpty(apiErrors) });
    if (isEmpty(apiErrors)) return ended;
    if (errorCode !== LIMIT_REACHED)
      return [ended, showNewAdvancedToast({ message: textOf(displayPhrase) || ERROR_MESSAGE })];
    onFailure();
    return ended;
  },
});

const countContacts = sellerRequest({
  on: fetchTotalContactedCount,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(getAPIUrl('supply', 'contacted-owners/count'), loginHeader(state)),
  done: (answer) => {
    const count = numberIn(fieldsOf(fieldsOf(answer).data).property_count);
    // The comparison with undefined lets a count of 0 through, while an answer without a count
    // yields no action.
    return count === undefined ? undefined : setContactedOwnersCount(count);
  },
});

const fetchSlots = sellerRequest({
  on: fetchBrokerSlotData,
  overlap: 'latest',
  // Asks for a single page, so at most 20 slots are requested.
  request: (_action, state, { ajax }) =>
    ajax.get(
      getAPIUrl('supply', 'broker-slots') +
        queryOf({
          page_number: 1,
          page_size: 20,
          profile_uuid: UserSelectors.getProfileUuid(state) ?? '',
          status_id: USED,
        }),
    ),
  done: (answer) => {
    const { data } = fieldsOf(answer);
    // No data at all yields no action, whereas data without a list of slots stores an empty list.
    if (isEmpty(data)) return undefined;
    const slots = fieldsOf(data).broker_subscription_slot_dtos ?? [];
    return setBrokerSlotData(recordsOf(slots) as SubscriptionSlot[]);
  },
});

const askToRenew = sellerRequest({
  on: fetchBrokerOpportunityDetails,
  overlap: 'first',
  once: true,
  // The same place goes into both halves of the body. Missing values become empty texts, so no
  // field is left out.
  request: (_action, state, { ajax }) => {
    const { name, sales_city_pt_id: cityId } = fieldsOf(getProfileDetails(state));
    const place = { name: textOf(name), cityId: cityId ?? '', locality: '' };
    return ajax.post(
      getAPIUrl('subscriptions', 'broker-opportunity'),
      {
        accountDetails: {
          ...place,
          clientTypeId: BROKER_CLIENT_TYPE_ID,
          accountTypeId: BROKER_CLIENT_TYPE_ID,
          tavrenoProfileId: UserSelectors.getProfileUuid(state) ?? '',
          clientStatusId: 1,
        },
        opportunityDetails: {
          ...place,
          typeId: RENEWAL,
          campaign: 'selfserve_dashboard_renewal',
          opportunitySource: 'TavrenoProduct',
          packages: [],
        },
      },
      { 'login-auth-token': UserSelectors.getLoginAuthToken(state) ?? '' },
    );
  },
  // A call that succeeds with an empty answer counts as failed: the broker gets a toast and
  // onSuccess isn't called.
  done: (answer, { payload: { onSuccess } }) =>
    isEmpty(answer) ? showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG) : onSuccess(),
  failed: ({ response }) =>
    showNewToast(textOf(fieldsOf(fieldsOf(response).error).msg) || TOAST_MESSAGES.SOMETHING_WENT_WRONG),
});

export const ownerContactEpics = [contactOwner, countContacts, fetchSlots, askToRenew];
