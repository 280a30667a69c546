/*
 * Carries out the requests behind the report actions and turns the answers into actions that save
 * them. Reading the counts goes through reportUrl, which yields nothing for a guest, and then no
 * request is made. Two of the epics set off others: the reported listings are followed by a
 * request for their kinds, and an answer by the seller is followed by renewed reports and a fresh
 * copy of the listing. Where a failure is merely logged, nothing is saved and the store keeps what
 * it had.
 */
import { forkJoin, map } from 'rxjs';
import { fireLog } from '@tavreno/common/frame/log/hostLog';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, numberIn, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { hideLoader, showLoader } from '../../shared/generalActions';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchSingleListing } from '../listingActions';
import { readListings } from '../lists/listingPages';
import { getListingApiUrl } from '../lists/listingSearch';
import { renewReports } from '../writes/changedListings';
import {
  fetchReportedListingsHP,
  fetchSellerBulkReportAction,
  fetchSellerBulkReportsDetails,
  fetchSellerNotContactableReport,
  fetchSellerReports,
  fetchSellerReportsCount,
  notContactableLeadsFailed,
  resolveSellerNotContactableReport,
  resolveSoldOutReports,
  saveReportedListingsHP,
  saveSellerBulkReports,
  saveSellerBulkReportsDetails,
  saveSellerNotContactableFeedbackLeads,
  saveSellerReports,
  saveSellerReportsCount,
  showNumberCta,
  type ReportedListing,
  type ReportingLead,
} from './reportActions';
import { FEEDBACK_SLUGS, reportUrls } from './reportUrls';

const { SERVICE_BUY, SERVICE_RENT, LISTING_PAGE_SIZE } = SELLER_CONSTANTS;
const {
  FEEDBACK_CONTACTED_PROPERTY,
  SELLER_REPORT_COUNT,
  SELLER_FEEDBACK_REPORT,
  SELLER_BULK_REPORT_COUNT,
  SELLER_BULK_PROPERTY_REPORT_COUNT,
} = FEEDBACK_SLUGS;

const sellerOf = (state: SellerState): string => UserSelectors.getProfileUuid(state) ?? '';

/** Empty for a guest, who has none. */
const reportUrl = (report: string, state: SellerState): string | undefined => {
  const seller = sellerOf(state);
  return seller
    ? `${reportUrls.getSellerReports(FEEDBACK_CONTACTED_PROPERTY, report)}&seller_id=${encodeURIComponent(seller)}`
    : undefined;
};

/**
 * Two levels are opened one after the other, so an answer without a message can be tested with
 * isEmpty instead of throwing.
 */
const messageOf = (answer: unknown) => fieldsOf(fieldsOf(answer).message);

/**
 * Keeps the name of a kind whose value can't be read as a number and gives it 0, so that callers
 * can compare and add without checking.
 */
const countsIn = (value: unknown): Record<string, number> =>
  Object.fromEntries(Object.entries(fieldsOf(value)).map(([name, count]) => [name, numberIn(count) ?? 0]));

const logFailure = (error: HttpError, { type }: { type: string }): void =>
  fireLog(`Error in ${type} -> ${error.message}`);

/** Who waits for an answer gets it; else only the newest counts. */
const countEpic = sellerRequest({
  on: fetchSellerReportsCount,
  overlap: 'latest',
  // A caller's own callback is its key, so a later count doesn't push aside one that somebody is
  // waiting for. Calls without callbacks share the key undefined, and among them the newest wins.
  key: ({ payload }) => payload?.resolve ?? payload?.reject,
  request: (_action, state, { ajax }) => {
    const url = reportUrl(SELLER_REPORT_COUNT, state);
    return url ? ajax.get<unknown>(url) : undefined;
  },
  done: (answer, { payload }) => {
    const reports = countsIn(messageOf(answer));
    // countsIn gives 0 for an unreadable count, so undefined means that the field is absent. Such
    // an answer rejects the waiting caller and is saved as an error, not as zero reports.
    if (reports.count === undefined) {
      const error = new Error('No count');
      payload?.reject?.(error);
      return saveSellerReportsCount({ error });
    }
    payload?.resolve?.(answer);
    return saveSellerReportsCount({ reports });
  },
  failed: (error, { payload }) => {
    payload?.reject?.(error);
    return saveSellerReportsCount({ error });
  },
});

const oneListingEpic = sellerRequest({
  on: fetchSellerReports,
  overlap: 'latest',
  request: ({ payload: { propertyId = '' } }, state, { ajax }) => {
    const url = reportUrl(SELLER_FEEDBACK_REPORT, state);
    return url ? ajax.get<unknown>(`${url}&property_id=${encodeURIComponent(propertyId)}`) : undefined;
  },
  done: (answer) => {
    const message = messageOf(answer);
    // An answer without a message is an error and leads to the retry notice. A message with an
    // empty feedback_report is a valid result: the reports become {}, and the sheet says that none
    // are left.
    return saveSellerReports(
      isEmpty(message) ? { error: new Error('No reports') } : { reports: countsIn(message.feedback_report) },
    );
  },
  failed: (error) => saveSellerReports({ error }),
});

const allListingsEpic = sellerRequest({
  on: fetchSellerBulkReportAction,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    const url = reportUrl(SELLER_BULK_REPORT_COUNT, state);
    return url ? ajax.get<unknown>(url) : undefined;
  },
  done: (answer) => {
    const message = messageOf(answer);
    // Returning undefined saves nothing, so an answer without a message doesn't wipe the counts
    // already held.
    return isEmpty(message)
      ? undefined
      : saveSellerBulkReports({ reportedList: countsIn(message.feedback_count) });
  },
  failed: logFailure,
});

const kindsEpic = sellerRequest({
  on: fetchSellerBulkReportsDetails,
  overlap: 'latest',
  request: ({ payload }, state, { ajax }) => {
    // A list that is given counts even when empty, and then nothing is sent; the stored ids step
    // in only when there is no list. Ids 7 and 9 add '&property_ids[]=7&property_ids[]=9' to the
    // url.
    const ids = payload?.reportedList ?? Object.keys(state.sellerReports.reportsDetailedCount);
    const url = reportUrl(SELLER_BULK_PROPERTY_REPORT_COUNT, state);
    if (!ids.length || !url) return undefined;
    return ajax.get<unknown>([url, ...ids.map((id) => `property_ids[]=${encodeURIComponent(id)}`)].join('&'));
  },
  done: (answer) => {
    const message = messageOf(answer);
    if (isEmpty(message)) return undefined;
    const counts = Object.entries(fieldsOf(message.feedback_reports));
    const reportsDetailedCount = Object.fromEntries(counts.map(([id, kinds]) => [id, countsIn(kinds)]));
    return saveSellerBulkReportsDetails({ reportsDetailedCount });
  },
  failed: logFailure,
});

/**
 * The order matters twice: answers are matched to their service by position, and the later service
 * overwrites the earlier one for the same id.
 */
const HOME_SERVICES = [SERVICE_BUY, SERVICE_RENT] as const;

/** For sale first. What is for sale and for rent counts as to let. */
const reportedListingsEpic = sellerRequest({
  on: fetchReportedListingsHP,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    const userData = UserSelectors.getUserData(state);
    const search = (service: string) => {
      const { api, body } = getListingApiUrl({
        payload: { page: 1, service },
        userData,
        pageSize: LISTING_PAGE_SIZE,
      });
      return ajax.post<unknown>(api, { ...body, REPORTED: true }, loginHeader(state));
    };
    // forkJoin waits for both searches and keeps their order, whichever ends first. If one fails,
    // the whole request fails, and no half list is saved. The map packs both bodies into one
    // response for done.
    return forkJoin(HOME_SERVICES.map(search)).pipe(
      map((answers) => ({ response: answers.map(({ response }) => response) })),
    );
  },
  done: (answers: readonly unknown[]) => {
    const found: Record<string, ReportedListing> = {};
    for (const [index, type] of HOME_SERVICES.entries()) {
      const { hits } = fieldsOf(fieldsOf(answers[index]).data);
      // Keyed by id: listing 7 is first stored as 'buy', and if the rent search has it too, it is
      // replaced with 'rent'.
      for (const listing of readListings(fieldsOf(hits).properties)) found[listing.id] = { ...listing, type };
    }
    // The ids are passed on explicitly, because the stored kinds may belong to an earlier set of
    // listings. With nothing found the list is empty and kindsEpic stays quiet.
    return [
      saveReportedListingsHP(found),
      fetchSellerBulkReportsDetails({ reportedList: Object.keys(found) }),
    ];
  },
  failed: logFailure,
});

const leadsEpic = sellerRequest({
  on: fetchSellerNotContactableReport,
  overlap: 'latest',
  request: ({ payload: { propertyId, service } }, state, { ajax }) =>
    ajax.get<unknown>(
      reportUrls.fetchSellerNotContactableFeedback(1, propertyId, service),
      loginHeader(state),
    ),
  done: (answer) => {
    // A lead without a profile_uuid couldn't be answered, as resolving needs it, and the list on
    // screen uses it as its key.
    const leads = recordsOf(fieldsOf(answer).data).filter(({ profile_uuid: id }) => textOf(id));
    return saveSellerNotContactableFeedbackLeads(leads as unknown as readonly ReportingLead[]);
  },
  failed: (error, action) => {
    logFailure(error, action);
    // Logging alone would leave the sheet waiting; this action tells the store of the failure, so
    // that a retry can be offered.
    return notContactableLeadsFailed();
  },
});

/** Two reports of one listing can be answered side by side, the same one once. */
const answerEpic = sellerRequest({
  on: [resolveSellerNotContactableReport, resolveSoldOutReports],
  overlap: 'first',
  // The payload is part of the key: two leads of one listing differ in profileUUID and both go
  // out, while a second press on the same answer is dropped as long as the first is under way.
  key: ({ type, payload }) => `${type} ${JSON.stringify(payload)}`,
  begin: () => showLoader(),
  request: ({ payload }, state, { ajax }) => {
    const offer = { service_type: payload.service, property_id: payload.propertyId };
    const seller = { seller_id: sellerOf(state) };
    // A profileUUID marks the answer to one person who tried to call; without it the sold-out
    // reports of the listing are resolved together.
    return 'profileUUID' in payload
      ? ajax.post<unknown>(
          reportUrls.resolveSellerNotContactableFeedback(),
          { ...offer, profile_uuid: payload.profileUUID, ...seller },
          loginHeader(state),
        )
      : ajax.post<unknown>(reportUrls.resolveSoldOutFeedback(), { ...offer, ...seller }, loginHeader(state));
  },
  // Runs after the service has accepted the answer, so the sheet and the cards change on success
  // alone. The question about the number is settled just by answers to callers, not by sold-out
  // ones.
  done: (_answer, { type, payload: { propertyId, service, isCommercial = false } }) => [
    ...(resolveSellerNotContactableReport.match({ type }) ? [showNumberCta()] : []),
    ...renewReports(propertyId),
    // The cards that show it tell how many are left.
    fetchSingleListing(propertyId, false, { service, isCommercial, shouldShowLoader: false }),
  ],
  // Nothing is renewed here, so the reports stay in the sheet and the seller can press again.
  failed: () => showNewToast(otherServicesStrings.somethingWentWrongError),
  // Takes away the loader that begin has put up, after a failure as well as after success.
  ended: () => hideLoader(),
});

export const reportsEpics = [
  countEpic,
  oneListingEpic,
  allListingsEpic,
  kindsEpic,
  reportedListingsEpic,
  leadsEpic,
  answerEpic,
];
