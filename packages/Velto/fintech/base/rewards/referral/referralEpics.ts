/*
 * Connects the referral actions with the back end. Each suiteRequest names what it listens to and
 * builds the call, with the auth token or, for the public ones, with default headers; most turn
 * the answer into actions for the referral and referralTransactions slices. The FAQs and the
 * configuration are also written into referralProgramme, which lives outside the store. Answers
 * are unknown in shape, so their fields are read through helpers such as fieldsOf and textOf.
 */
import { map } from 'rxjs';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { Refused } from '../../shared/Refused';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { formatReferralFaqs } from './formatReferralFaqs';
import {
  fetchReferralTransactions,
  saveReferralTransactions,
  setReferralErrorState,
  setReferralFetchingState,
  type PassbookEntry,
} from './ReferralActionTypes';
import { rowsOf } from '../rewardsPage';
import { readConfigRows, readReferralConfig } from './referralConfig';
import { setReferralCofig, setReferralFaqs } from './referralProgramme';
import { ReferralSelectors } from './ReferralSelectors';
import {
  inviteCodeUrl,
  passbookUrl,
  referralCodeUrl,
  referralConfigUrl,
  referralExperimentUrl,
  referralFaqsUrl,
  referralSavingsUrl,
} from './referralUrls';
import { ReferralV2Actions } from './ReferralV2Actions';

const { COMMON_ERROR } = API_ERROR_MSG;
const { validateInviteCodeReq, validateInviteCodeSuccess, validateInviteCodeFailure } = ReferralV2Actions;

/** Whoever edits the code, or takes it away, ends its check. */
const checkInviteCode = suiteRequest({
  on: [validateInviteCodeReq, ReferralV2Actions.updateInviteCodeText, ReferralV2Actions.removeInviteCode],
  overlap: 'latest',
  // The code is read from the state and not from the action, so it must be in the store before
  // validateInviteCodeReq is dispatched. Spaces around it don't count: ' AB1 ' is sent as 'AB1',
  // and a blank code makes no call.
  request: (action, state, { ajax }) => {
    const code = ReferralSelectors.getInviteCodeText(state)?.trim();
    return validateInviteCodeReq.match(action) && code
      ? ajax.post<unknown>(inviteCodeUrl(), { code }, headersWithAuthToken(state))
      : undefined;
  },
  // For an action that led to no call. A blank code fails like a wrong one, while an edit or a
  // removal says nothing.
  skipped: (action) =>
    validateInviteCodeReq.match(action)
      ? validateInviteCodeFailure(otherServicesStrings.invalidReferralCode)
      : undefined,
  // A call that succeeds but brings no payReferralCode still counts as an invalid code.
  done: (answer) => {
    const payReferralCode = textOf(fieldsOf(fieldsOf(answer).data).payReferralCode);
    return payReferralCode
      ? validateInviteCodeSuccess({ payReferralCode })
      : validateInviteCodeFailure(otherServicesStrings.invalidReferralCode);
  },
  failed: ({ response }) => validateInviteCodeFailure(textOf(fieldsOf(response).message) || COMMON_ERROR),
  // A check that was cut short has reported neither success nor failure, so its loader is still on
  // and would stay on. After a result it is off already, and nothing more is sent.
  ended: (_action, state) =>
    state.referral.loaders.inviteCode ? ReferralV2Actions.validateInviteCodeEnded() : undefined,
});

/**
 * An entry without a transactionType is no expiry and stays in the list.
 */
const isExpiry = ({ transactionType }: PassbookEntry): boolean =>
  transactionType?.transactionAccountingType === 'Expiry';

const fetchPassbook = suiteRequest({
  on: fetchReferralTransactions,
  // A page that was asked for on an earlier visit, or twice, is added once.
  overlap: 'latest',
  begin: ({ payload }) => (payload.start === 0 ? setReferralFetchingState({ fetching: true }) : undefined),
  request: ({ payload: { start, rows } }, state, { ajax }) =>
    ajax.get<unknown>(passbookUrl(start, rows), headersWithAuthToken(state)),
  // Each page is joined to the entries in the store. Page 0 is joined too, so loading anew from
  // the start needs resetReferralTransactions first. Expiries are left out of the list but
  // counted: with 20 fetched, a page of 10 with 3 expiries adds 7 entries and raises
  // fetchedDataCount to 30. That keeps the count comparable with the back end's total.
  done: (answer, { payload: { start } }, { referralTransactions: before }) => {
    const { data, totalCount } = fieldsOf(answer);
    const page = (Array.isArray(data) ? data : []).map((entry): PassbookEntry => fieldsOf(entry));
    // A page without entries is the end, whatever the total says.
    const isEnd = !page.length && before.fetchedDataCount < before.totalCount;
    // With 30 of 45 entries fetched, an empty page lowers totalCount to 30, so the two counts
    // agree. With 0 of 0, an empty page saves nothing.
    return [
      setReferralErrorState({ isError: false }),
      setReferralFetchingState({ fetching: false }),
      ...(page.length || isEnd
        ? [
            saveReferralTransactions({
              transactionData: [...before.data, ...page.filter((entry) => !isExpiry(entry))],
              start,
              fetchedDataCount: before.fetchedDataCount + page.length,
              totalCount: isEnd ? before.fetchedDataCount : numberOf(totalCount),
            }),
          ]
        : []),
    ];
  },
  // The empty list and the zero are no reset: the slice keeps its own values when it gets these.
  failed: () => [
    showNewToast(COMMON_ERROR),
    setReferralErrorState({ isError: true, data: [], fetchedDataCount: 0 }),
    setReferralFetchingState({ fetching: false }),
  ],
});

// Inviting

const fetchCode = suiteRequest({
  on: ReferralV2Actions.fetchReferralCode,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(referralCodeUrl(), headersWithAuthToken(state)).pipe(
      map(({ response }) => {
        const { code, referralMessage } = fieldsOf(fieldsOf(response).data);
        // Thrown inside map, this becomes an error of the stream, so an answer without a code
        // takes the failed path and the caller hears false.
        if (!textOf(code)) throw new Refused('no code');
        // Put under response again, because that is the part of the result that done receives.
        return { response: { code: textOf(code), referralMessage: textOf(referralMessage) } };
      }),
    ),
  // The callback runs before the returned action is dispatched. Whoever needs the code from the
  // store must wait until after the call, as useShareInvitation does.
  done: (answer, { payload }) => {
    payload.callback?.(true);
    return ReferralV2Actions.setReferralCode(answer);
  },
  // Telling the user is left to the callback.
  failed: (_error, { payload }) => payload.callback?.(false),
});

const fetchSavings = suiteRequest({
  on: ReferralV2Actions.fetchReferralSavingsAndCount,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get<unknown>(referralSavingsUrl(), headersWithAuthToken(state)),
  done: (answer) => {
    const { referrals, referralSavings } = fieldsOf(fieldsOf(answer).data);
    return ReferralV2Actions.setReferalSavingAndCount({
      referrals: numberOf(referrals),
      referralSavings: numberOf(referralSavings),
    });
  },
});

const fetchFaqs = suiteRequest({
  on: ReferralV2Actions.fetchReferralFaqs,
  public: true,
  request: (_action, _state, { ajax }) => ajax.get<unknown>(referralFaqsUrl(), defaultHeaders),
  // Two functions share a name here: the imported setReferralFaqs writes the raw rows into
  // referralProgramme, while the one on ReferralV2Actions makes the action that stores the
  // formatted ones.
  done: (answer) => {
    const faqs = rowsOf(fieldsOf(answer).data);
    setReferralFaqs(faqs);
    return ReferralV2Actions.setReferralFaqs(formatReferralFaqs(faqs));
  },
});

const fetchConfig = suiteRequest({
  on: ReferralV2Actions.fetchReferralConfig,
  public: true,
  request: (_action, _state, { ajax }) => ajax.get<unknown>(referralConfigUrl(), defaultHeaders),
  // Both take the same rows but read them differently: referralProgramme picks the few names it
  // has handlers for, and the store gets whatever readReferralConfig could parse.
  done: (answer) => {
    const rows = readConfigRows(fieldsOf(answer).data);
    setReferralCofig(rows);
    return ReferralV2Actions.setReferralConfig(readReferralConfig(rows));
  },
});

/**
 * There is no done, so the answer isn't read.
 */
const postExperiment = suiteRequest({
  on: ReferralV2Actions.postReferalExpEnabled,
  request: ({ payload }, state, { ajax }) =>
    ajax.post<unknown>(referralExperimentUrl(), fieldsOf(payload), headersWithAuthToken(state)),
});

/**
 * The requests are private to this module, so a new one has to be added here to be reached at all.
 */
export const referralEpics = [
  checkInviteCode,
  fetchPassbook,
  fetchCode,
  fetchSavings,
  fetchFaqs,
  fetchConfig,
  postExperiment,
];
