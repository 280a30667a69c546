/*
 * Keeps the counts of reports about the seller's listings, and the leads who could not reach the
 * seller, in one slice of the store. Fetch actions raise the loading flags and, for reports or
 * leads of a single listing, empty what is held; save actions put the answer in. The total follows
 * its own path: each new count is weighed against the one the seller has already seen, and
 * hasNewReports reads the difference. Only the tooltip flag and that seen count are listed to be
 * stored, so the rest is fetched anew. The selectors allow for a slice that is missing or half
 * filled.
 */
import { createSelector } from '@reduxjs/toolkit';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  fetchSellerNotContactableReport,
  fetchSellerReports,
  fetchSellerReportsCount,
  newReportsShown,
  notContactableLeadsFailed,
  saveReportedListingsHP,
  saveSellerBulkReports,
  saveSellerBulkReportsDetails,
  saveSellerNotContactableFeedbackLeads,
  saveSellerReports,
  saveSellerReportsCount,
  showNumberCta,
  updateReportedTooltip,
  type ReportedListing,
  type ReportingLead,
  type ReportKindCounts,
} from './reportActions';

interface SellerReports {
  /** Of one listing. Nothing, when they didn't load. */
  reports: ReportKindCounts | undefined;
  /**
   * The id last given to fetchSellerReports, as a string, so that a reader can tell which listing
   * the reports belong to.
   */
  reportsOf: string;
  fetching: boolean;
  reportsCount: number;
  /** So many of them the seller knows: none is new. Undefined until the first count, which announces nothing. */
  reportsShown: number | undefined;
  propertyCount: number;
  activePropertyCount: number;
  inactivePropertyCount: number;
  buyPropertyCount: number;
  rentPropertyCount: number;
  fetchingCount: boolean;
  /** There are more than there were. */
  showReportsModal: boolean;
  /**
   * Replaced whole by each answer, never merged with the one before, as are reportedProperties and
   * reportsDetailedCount.
   */
  reportedList: Readonly<Record<string, number>>;
  reportedToolTipShown: boolean;
  reportedProperties: Readonly<Record<string, ReportedListing>>;
  reportsDetailedCount: Readonly<Record<string, ReportKindCounts>>;
  /** Who tried to reach the seller for that listing. */
  sellerNonContactableReports: readonly ReportingLead[];
  showStillYourNumberCTA: boolean;
  /**
   * An empty list of leads may mean that they are still on their way, that they failed or that
   * there are none. The three actions named under leads below tell these apart.
   */
  requests: { leads: Asked };
}

const start: SellerReports = {
  reports: {},
  reportsOf: '',
  fetching: false,
  reportsCount: 0,
  reportsShown: undefined,
  propertyCount: 0,
  activePropertyCount: 0,
  inactivePropertyCount: 0,
  buyPropertyCount: 0,
  rentPropertyCount: 0,
  fetchingCount: false,
  showReportsModal: false,
  reportedList: {},
  reportedToolTipShown: false,
  reportedProperties: {},
  reportsDetailedCount: {},
  sellerNonContactableReports: [],
  showStillYourNumberCTA: true,
  requests: { leads: NOT_ASKED },
};

export interface OpenReports {
  readonly listing: ReportedListing;
  readonly count: number;
}

/**
 * Adds up the kinds for getOpenReports. { a: 2, b: 1 } gives 3; an empty object gives 0, which
 * takes the listing off the list.
 */
const sum = (counts: ReportKindCounts): number =>
  Object.values(counts).reduce((total, count) => total + count, 0);

/** What people have reported about the seller's listings. */
export const sellerReports: Slice<SellerReports> = {
  reducer: keepRequests(
    createImmutableReducer<SellerReports>(start, (on) => {
      // Emptied at once, so that the reports of the listing before don't stand under the new id
      // while the answer is awaited.
      on(fetchSellerReports, (state, { propertyId = '' }) => ({
        ...state,
        reports: {},
        reportsOf: String(propertyId),
        fetching: true,
      }));
      // An empty object means loading or no reports, undefined means that they failed.
      on(saveSellerReports, (state, told) => ({
        ...state,
        reports: 'reports' in told ? told.reports : undefined,
        fetching: false,
      }));
      on(fetchSellerReportsCount, (state) => ({ ...state, fetchingCount: true }));
      on(saveSellerReportsCount, (state, told) => {
        // The next answer would take old reports for new ones if a failure counted as none.
        if (!('reports' in told)) return { ...state, fetchingCount: false };
        const { count, ...totals } = told.reports;
        // With nothing seen yet, a first count of 5 gives min(Infinity, 5) = 5, so none is new. A
        // later 8 keeps 5, and three are new. Should the count fall to 3, the seen number falls
        // with it; otherwise a rise to 4 would go unnoticed.
        return {
          ...state,
          reportsCount: count ?? 0,
          reportsShown: Math.min(state.reportsShown ?? Infinity, count ?? 0),
          propertyCount: totals.property_count ?? 0,
          activePropertyCount: totals.active_property_report_count ?? 0,
          inactivePropertyCount: totals.inactive_property_report_count ?? 0,
          buyPropertyCount: totals.buy_property_count ?? 0,
          rentPropertyCount: totals.rent_property_count ?? 0,
          fetchingCount: false,
          showReportsModal: (count ?? 0) > state.reportsCount,
        };
      });
      // Levels the seen number with the total, which turns hasNewReports false until a higher
      // count comes.
      on(newReportsShown, (state) => ({ ...state, reportsShown: state.reportsCount }));
      on(saveSellerBulkReports, (state, { reportedList }) => ({ ...state, reportedList }));
      on(saveSellerBulkReportsDetails, (state, { reportsDetailedCount }) => ({
        ...state,
        reportsDetailedCount,
      }));
      // The payload is the record itself. Its keys must be the ids used in reportsDetailedCount,
      // since getOpenReports joins the two by key.
      on(saveReportedListingsHP, (state, reportedProperties) => ({ ...state, reportedProperties }));
      // Those of another listing must not be answered in its name.
      on(fetchSellerNotContactableReport, (state) => ({ ...state, sellerNonContactableReports: [] }));
      on(saveSellerNotContactableFeedbackLeads, (state, sellerNonContactableReports) => ({
        ...state,
        sellerNonContactableReports,
      }));
      on(showNumberCta, (state) => ({ ...state, showStillYourNumberCTA: false }));
      on(updateReportedTooltip, (state, { shown }) => ({ ...state, reportedToolTipShown: shown }));
    }),
    {
      leads: {
        asked: fetchSellerNotContactableReport,
        came: saveSellerNotContactableFeedbackLeads,
        failed: notContactableLeadsFailed,
      },
    },
  ),
  stored: { key: 'sellerReports', only: ['reportedToolTipShown', 'reportsShown'] },
  onSignOut: 'clear',
};

/**
 * The fallback is one shared constant and not a new object per call, so getOpenReports can keep
 * its remembered result.
 */
const getSellerReports = (state: State): Partial<SellerReports> => state?.sellerReports ?? EMPTY_STATE.OBJECT;

/** The listings whose reports wait for an answer, the most reported first. */
const getOpenReports = createSelector(
  [getSellerReports],
  ({ reportedProperties = {}, reportsDetailedCount = {} }): readonly OpenReports[] =>
    Object.entries(reportedProperties)
      .map(([id, listing]) => ({ listing, count: sum(reportsDetailedCount[id] ?? {}) }))
      .filter(({ count }) => count > 0)
      .toSorted((one, other) => other.count - one.count),
);

export const SellerReportsSelectors = {
  getSellerReports,
  getReportsCount: (state: State): number => getSellerReports(state).reportsCount ?? 0,
  hasNewReports: (state: State): boolean => {
    // Until a count has come, reportsShown falls back to reportsCount, and a number is never
    // greater than itself: nothing is new.
    const { reportsCount = 0, reportsShown = reportsCount } = getSellerReports(state);
    return reportsCount > reportsShown;
  },
  getShowReportsModal: (state: State): boolean => getSellerReports(state).showReportsModal ?? false,
  getOpenReports,
  // A listing whose details haven't come sums to 0 and doesn't count here.
  getShouldShowSellerReportsCarousel: (state: State): boolean => getOpenReports(state).length > 0,
};
