/*
 * Carries out a broker's requests about the team: checking a number, adding and removing people,
 * listing and searching them, handing listings over, and reading or saving slots. Each epic is a
 * sellerRequest that names the action it listens to, builds the call with the login from the
 * state, and turns the answer or the failure into actions. Results for the store go out as actions
 * to subBrokerManagement, while callbacks in the payload tell the waiting screen directly. When
 * somebody joins or leaves, teamHasChanged reloads the broker's details and the first page of both
 * lists. Answers are read field by field, since a successful status can still hold a refusal.
 */
import { initUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import { phoneOS } from '@tavreno/common/platform/platform';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { fetchSingleListing } from '../../listings/listingActions';
import { syncListings } from '../../shared/generalActions';
import { loginCookie, loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { parseRemovedSubBrokerList } from './parseRemovedSubBrokerList';
import { readSubBroker, readSubBrokerPage, readSubBrokers } from './SubBrokerRecord';
import { readSubBrokerSlots } from './SubBrokerSlots';
import {
  createSubBroker,
  emailSubBrokerLeads,
  fetchNpSlotsActiveOrNot,
  fetchSubBrokerList,
  fetchSubBrokerSlots,
  getSearchedSubBrokers,
  isSubBrokerValid,
  moveSubBrokerRequest,
  setActiveSubBroker,
  setConcatenatedActiveSubBrokers,
  setCreatedSubBrokerData,
  setInActiveSubBrokerList,
  setIsSubBrokerValid,
  setSearchedSubBrokers,
  setSubBrokerSlots,
  subBrokerSlotsFailed,
  unlinkSubBroker,
  updateSubBrokerSlots,
  validateReassignListing,
} from './teamActions';
import { teamUrls } from './teamUrls';

const { EMAIL_SUCCESSFUL, OTP_SENT_TO, REMOVAL_ERROR_MSG, SUPPORT_MSG } = SELLER_CONSTANTS;
const PAGE_SIZE = 10;

const TYPING_PAUSE = 250;

/**
 * Steps told to the callbacks while somebody joins: creation leads to 4, and saving the caps after
 * it leads to 5. The screen that passes the callback has to count its steps the same way.
 */
const CAP_STEP = 4;
const CREATED_STEP = 5;

const messageOf = ({ response }: HttpError): string => textOf(fieldsOf(response).message);
/**
 * Anything but a list gives an empty text, so callers can fall back to a general message with ||.
 */
const firstOf = (errors: unknown): string => (Array.isArray(errors) ? textOf(errors[0]) : '');
/**
 * Adds the first query parameter, so the address passed in must not have a query yet.
 */
const fromPhone = (url: string): string => `${url}?source=${phoneOS()}`;

/** Filters learn who is in the team from the broker's own details. */
const renewDetails = (state: SellerState) => initUserDetails(UserSelectors.getLoginAuthToken(state) ?? '');

/** Somebody has joined or left. */
const teamHasChanged = (state: SellerState) => [
  renewDetails(state),
  fetchSubBrokerList({ page: 1 }),
  fetchSubBrokerList({ page: 1, status: 'inactive' }),
];

/** The broker has typed another number meanwhile, or closed the sheet. */
const isOldNumber = (phone: string, { subBrokerManagement }: SellerState): boolean =>
  subBrokerManagement.suberBrokerDetails.phone !== phone;

/** A number that has an account keeps it, whatever became of its second code. */
const refuseNumber = ({ subBrokerManagement }: SellerState, isUnknown = false) =>
  setIsSubBrokerValid({ validity: { ...subBrokerManagement.validity, valid: false, isUnknown } });

const phoneCheck = sellerRequest({
  on: isSubBrokerValid,
  request: ({ payload: { phone } }, state, { ajax }) =>
    ajax.post(fromPhone(teamUrls.validateSubBroker()), { phone }, loginHeader(state)),
  done: (answer, { payload: { phone } }, state) => {
    // The check runs while the form stays open. An answer for a number no longer in the store must
    // not change the validity of the new one.
    if (isOldNumber(phone, state)) return undefined;
    const { valid, exists } = fieldsOf(answer);
    // Only an explicit false is a refusal. An answer without valid gives undefined !== false, so
    // isUnknown becomes true and the number counts as not checked.
    if (valid !== true) return refuseNumber(state, valid !== false);
    // Replaces the whole validity, so an isUnknown left by an earlier attempt goes. The toast
    // about the sent code is left out for a number that already has an account.
    return [
      setIsSubBrokerValid({ validity: { valid, exists: exists === true } }),
      ...(exists === true ? [] : [showNewToast(`${OTP_SENT_TO} ${phone}`)]),
    ];
  },
  failed: (error, { payload: { phone } }, state) => {
    if (isOldNumber(phone, state)) return undefined;
    const message = messageOf(error);
    return [refuseNumber(state, true), ...(message ? [showNewToast(message)] : [])];
  },
});

const UNAUTHORISED = 401;

const creation = sellerRequest({
  on: createSubBroker,
  overlap: 'first',
  // Told apart by phone number, so pressing twice for the same person is not taken for two people.
  key: ({ payload: { body } }) => body.phone,
  once: true,
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post(teamUrls.createSubBrokerPost(), body, loginHeader(state)),
  done: (answer, { payload: { callback, onFailed } }, state) => {
    const created = readSubBroker(answer);
    // Either a uuid or a name is enough to count as created. With neither, the screen gets no next
    // step, but the team is still reloaded, as the person may have been added.
    if (!created.uuid && !created.name) {
      onFailed?.(false);
      return [showNewToast(SUPPORT_MSG), ...teamHasChanged(state)];
    }
    callback(CAP_STEP);
    return [setCreatedSubBrokerData(created), ...teamHasChanged(state)];
  },
  failed: (error, { payload: { onFailed } }, state) => {
    const { error: refusal, errors } = fieldsOf(error.response);
    // Tells the screen whether to go back to the code. A 401 brings its text in error, other
    // failures bring theirs in the errors list, and SUPPORT_MSG stands in when that text is empty.
    const isCodeRefused = error.status === UNAUTHORISED;
    onFailed?.(isCodeRefused);
    const message = (isCodeRefused ? textOf(refusal) : firstOf(errors)) || SUPPORT_MSG;
    // Without a refusal they may have joined all the same.
    const isRefused = error.status >= 400 && error.status < 500;
    // A 401 or 422 is a clear no, so nothing is reloaded. After a 500, or a failure with a status
    // below 400, the lists are asked for again to find out.
    return [showNewToast(message), ...(isRefused ? [] : teamHasChanged(state))];
  },
});

const list = sellerRequest({
  on: fetchSubBrokerList,
  overlap: 'latest',
  // The two lists are keyed apart because teamHasChanged asks for both at once, and the later
  // request must not displace the other. A missing status means active, here and in the other
  // handlers.
  key: ({ payload: { status = 'active' } }) => status,
  begin: ({ payload: { page, status = 'active' } }) =>
    moveSubBrokerRequest({ status, asked: { status: 'pending', page } }),
  // More parameters are added with &, so createSubBrokerGet has to return an address that already
  // has a query.
  request: ({ payload: { page, status = 'active' } }, state, { ajax }) =>
    ajax.get(
      `${teamUrls.createSubBrokerGet()}&status=${status}&page=${page}&records_per_page=${PAGE_SIZE}`,
      loginHeader(state),
    ),
  done: (answer, { payload: { page: wanted, status = 'active' } }) => {
    // Nobody's team is gone because an answer doesn't tell it.
    if (!Array.isArray(fieldsOf(answer).sub_brokers))
      return moveSubBrokerRequest({ status, asked: { status: 'error', page: wanted } });
    // Goes out together with the page, so the list doesn't stay pending once its people are there.
    const came = moveSubBrokerRequest({ status, asked: { status: 'success' } });
    const page = readSubBrokerPage(answer);
    if (status === 'inactive') return [came, setInActiveSubBrokerList(page)];
    // Page 3 of 3 is the last, and so is page 1 of 0, because >= also covers an empty team. Page 1
    // makes the growing list start afresh.
    const { current_page: pageNumber, total_pages: last } = page.meta;
    return [
      came,
      setActiveSubBroker(page),
      setConcatenatedActiveSubBrokers({
        isLastPage: pageNumber >= last,
        activeSubBrokers: page.sub_brokers,
        pageNumber,
        isFirstPage: pageNumber === 1,
      }),
    ];
  },
  // The page is kept with the error, so a retry can ask for the one that is missing and not for
  // the first.
  failed: (_error, { payload: { page, status = 'active' } }) =>
    moveSubBrokerRequest({ status, asked: { status: 'error', page } }),
});

const search = sellerRequest({
  on: getSearchedSubBrokers,
  overlap: 'latest',
  debounce: TYPING_PAUSE,
  request: ({ payload: { query } }, state, { ajax }) =>
    ajax.get(teamUrls.fetchSearchedSubBrokers(query), loginHeader(state)),
  done: (answer, { payload: { childUUID, isReassignFlow, parentBroker } }) => {
    const found = readSubBrokers(answer);
    // The parent is put first before doubles are removed. If the search finds them as well, the
    // first entry is the one that stays.
    const people = isReassignFlow && parentBroker ? [parentBroker, ...found] : found;
    return setSearchedSubBrokers({ searchedSubBrokers: parseRemovedSubBrokerList(people, childUUID) });
  },
  // The error flag lets the reducer's failed handler tell this from a search that found nobody,
  // though the list is empty in both cases.
  failed: () => ({ ...setSearchedSubBrokers({ searchedSubBrokers: [] }), error: true }),
});

const removal = sellerRequest({
  on: unlinkSubBroker,
  overlap: 'first',
  // Keyed by the person who leaves, so removals of different people don't hold each other up.
  key: ({ payload: { body } }) => body.child_profile_uuid,
  once: true,
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post(teamUrls.removeSubBroker(), body, loginHeader(state)),
  done: (answer, { payload: { onSuccess, onFailed } }, state) => {
    // A message in the answer is the sign of success. Without one the removal counts as failed,
    // even though the request itself went through.
    if (!textOf(fieldsOf(answer).message)) {
      onFailed?.();
      return showNewToast(REMOVAL_ERROR_MSG);
    }
    onSuccess(true);
    // Their listings have somebody else now.
    return [...teamHasChanged(state), syncListings()];
  },
  failed: (error, { payload: { onFailed } }) => {
    onFailed?.();
    return showNewToast(messageOf(error) || REMOVAL_ERROR_MSG);
  },
});

const leadsByMail = sellerRequest({
  on: emailSubBrokerLeads,
  overlap: 'first',
  key: ({ payload: { uuid } }) => uuid,
  // It is asked by a GET, and sends a letter all the same.
  once: true,
  request: ({ payload: { uuid } }, state, { ajax }) =>
    ajax.get(
      `${teamUrls.emailSubBrokerLeads()}&child_profile_uuid=${encodeURIComponent(uuid)}`,
      loginHeader(state),
    ),
  done: (answer, { payload: { onSuccess } }) => {
    // An empty answer is no confirmation that the letter was sent, so onSuccess isn't called.
    if (isEmpty(answer)) return showNewToast(SUPPORT_MSG);
    if (!onSuccess) return showNewToast(EMAIL_SUCCESSFUL);
    // The void gives undefined, so no action follows and the caller alone tells the broker.
    return void onSuccess();
  },
  failed: (error) => showNewToast(messageOf(error) || SUPPORT_MSG),
});

const reassignment = sellerRequest({
  on: validateReassignListing,
  overlap: 'first',
  key: ({ payload: { id } }) => id,
  once: true,
  request: ({ payload: { id, body } }, state, { ajax }) =>
    ajax.post(teamUrls.validateReassign(id), body, loginHeader(state)),
  done: (answer, { payload: { id, body, onSuccess, onFailed } }, state) => {
    // The verdict lies inside data, and only success: true counts. Otherwise the first of the
    // errors is shown as the reason.
    const { success, errors } = fieldsOf(fieldsOf(answer).data);
    if (success === true) {
      onSuccess();
      const { service, is_commercial: isCommercial } = body;
      // The listing now belongs to somebody else, so both the broker's details and this one
      // listing are fetched again. The listing request needs the service and kind from the body.
      return [renewDetails(state), fetchSingleListing(id, false, { service, isCommercial })];
    }
    onFailed?.();
    return showNewToast(firstOf(errors) || SUPPORT_MSG);
  },
  failed: (_error, { payload: { onFailed } }) => {
    onFailed?.();
    return showNewToast(SUPPORT_MSG);
  },
});

const slotUpdate = sellerRequest({
  on: updateSubBrokerSlots,
  // Each one holds all caps.
  overlap: 'latest',
  once: true,
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post(fromPhone(teamUrls.updateSubBrokerSlots()), body, loginHeader(state)),
  done: (answer, { payload: { callback, isManageListingTrue, onRefused } }, state) => {
    const { success, errors } = fieldsOf(fieldsOf(answer).data);
    // A refusal hands its text to the screen and shows no toast. In failed it is the other way
    // round: the toast speaks, and the screen gets an empty text so that the reason isn't shown
    // twice.
    if (success !== true) return void onRefused?.(firstOf(errors) || SUPPORT_MSG);
    // Without a step when caps are managed on their own, since nobody is joining who could be led
    // on.
    if (isManageListingTrue) callback();
    else callback(CREATED_STEP);
    return renewDetails(state);
  },
  failed: (_error, { payload: { onRefused } }) => {
    onRefused?.('');
    return showNewToast(SUPPORT_MSG);
  },
});

const slots = sellerRequest({
  on: fetchSubBrokerSlots,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(fromPhone(teamUrls.getSubBrokerSlots()), loginHeader(state)),
  done: (answer) => {
    const { data } = fieldsOf(answer);
    // An answer without data ends the request as failed, so that missing slots aren't stored as if
    // the team had none.
    return isEmpty(data) ? subBrokerSlotsFailed() : setSubBrokerSlots({ data: readSubBrokerSlots(data) });
  },
  failed: () => subBrokerSlotsFailed(),
});

const pinningCheck = sellerRequest({
  on: fetchNpSlotsActiveOrNot,
  // Who has left the page and comes back asks anew.
  overlap: 'latest',
  resumes: false,
  request: ({ payload: { uuid } }, state, { ajax }) => {
    // The uuid goes into the query and is encoded, so that no character in it can break the
    // address. This call takes its login from loginCookie, unlike the others here.
    const url = `${teamUrls.isNpSlotActiveOnProfile()}?profile_uuid=${encodeURIComponent(uuid)}`;
    return ajax.get(`${url}&source=${phoneOS()}`, loginCookie(state));
  },
  // Only an explicit true means that projects are pinned; a missing field is reported as false.
  done: (answer, { payload: { onSuccess } }) =>
    onSuccess(fieldsOf(fieldsOf(answer).data).is_np_pinning_active === true),
  // Nobody is let go without knowing what goes with them.
  failed: (_error, { payload: { onFailed } }) => {
    onFailed();
    return showNewToast(SUPPORT_MSG);
  },
});

/** All that a broker does with the people who work for them. */
export const subBrokersEpic = [
  phoneCheck,
  creation,
  list,
  search,
  removal,
  leadsByMail,
  reassignment,
  slotUpdate,
  slots,
  pinningCheck,
];
