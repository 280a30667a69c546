/*
 * Keeps what is known of a builder's projects: the leads they brought by month, and the figures,
 * names and pictures of campaigns. Answers about leads pass through parseLeadsStatsData before
 * setLeadsStatsData merges them into the state, while campaign actions from another module are
 * merged as they come. Around the reducer, keepRequests ties each entry of requests to the actions
 * that ask, bring and fail. The selectors at the end read the lead figures and the status of their
 * request.
 */
import { createAction } from '@reduxjs/toolkit';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fieldsOf, numberOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { SellerState } from '../../../shared/state/SellerState';
import {
  adScreenshotsFailed,
  campaignChartFailed,
  campaignsFailed,
  fetchAMChartsData,
  getAMSlotID,
  getAMSlotImages,
  setAMProjectsChartData,
  setAMProjectsData,
  setAMProjectsNameMap,
  setAMSlotImages,
  type AdCard,
  type CampaignChart,
  type CampaignProject,
  type CampaignSlots,
} from '../../../listings/campaign/campaignActions';
import { fetchLeadStatsData } from './emailLeadsActions';

/**
 * Counts of one month. Paid and free don't overlap, since monthOf takes the paid leads out of the
 * unblocked ones.
 */
export interface MonthOfLeads {
  readonly monthName: string;
  readonly blocked: number;
  readonly paid: number;
  readonly free: number;
}

export interface BuilderProject {
  readonly id: string;
  readonly name: string;
}

interface BuilderStats {
  leadsStatsData: readonly MonthOfLeads[];
  totalProjects: number;
  totalLeadsReceived: number;
  builderProjects: readonly BuilderProject[];
}

/**
 * The payload replaces all four lead fields together, so the project count and the list of
 * projects can't drift apart.
 */
export const setLeadsStatsData = createAction<BuilderStats>('SET_LEADS_STATS_DATA');
export const leadsStatsFailed = createAction('LEADS_STATS_FAILED');

type ProjectStats = Pick<BuilderStats, 'leadsStatsData' | 'totalLeadsReceived'>;
/** The same for one project. */
export const setProjectLeadsStats = createAction<{ id: number | string } & ProjectStats>(
  'SET_PROJECT_LEADS_STATS',
);

/**
 * Lives under builderStats in the seller state. The figures of single projects stand beside the
 * totals, keyed by project id, so loading one project leaves the totals as they are.
 */
interface BuilderStatsState extends BuilderStats {
  projectLeadsStatsData: Readonly<Record<string, ProjectStats>>;
  /** How a campaign fares, which projects it is for, and photos of it. */
  AMProjectsChartData: CampaignChart | undefined;
  AMProjectsData: CampaignSlots | undefined;
  AMProjectsNameMap: readonly CampaignProject[];
  AMSlotImages: readonly AdCard[];
  /**
   * One entry for each kind of answer. The keys must match those of the table given to
   * keepRequests below.
   */
  requests: Record<'stats' | 'campaigns' | 'campaignNames' | 'campaignChart' | 'adScreenshots', Asked>;
}

/**
 * The answer counts paid leads among the unblocked ones, so free is the rest: 10 unblocked with 4
 * paid leave 6. Should paid be the larger, as with 3 and 5, the result is held at 0 rather than
 * going negative.
 */
const monthOf = ({ month_name: name, lead_count: told }: Readonly<Record<string, unknown>>): MonthOfLeads => {
  const { blocked, paid, unblocked } = fieldsOf(told);
  const paidCount = numberOf(paid);
  return {
    monthName: textOf(name),
    blocked: numberOf(blocked),
    paid: paidCount,
    free: Math.max(0, numberOf(unblocked) - paidCount),
  };
};

export const parseLeadsStatsData = (answer: unknown): BuilderStats => {
  const { projects, total_leads: total, monthwise_data: months } = fieldsOf(fieldsOf(answer).data);
  // Projects without an id are dropped, since they could be neither chosen nor sent. Ids become
  // texts, so 7 is kept as "7" and can be compared strictly with the chosen project, which is a
  // text too.
  const builderProjects = recordsOf(projects).flatMap(({ id, name }) =>
    id ? [{ id: String(id as string | number), name: textOf(name) }] : [],
  );
  // The number of projects is counted from those that were kept, not read from the answer.
  return {
    leadsStatsData: recordsOf(months).map(monthOf),
    totalProjects: builderProjects.length,
    totalLeadsReceived: numberOf(total),
    builderProjects,
  };
};

/** A builder’s projects, and how many leads they have brought. */
export const builderStats: Slice<BuilderStatsState> = {
  reducer: keepRequests(
    createImmutableReducer<BuilderStatsState>(
      {
        leadsStatsData: [],
        totalProjects: 0,
        totalLeadsReceived: 0,
        builderProjects: [],
        projectLeadsStatsData: {},
        AMProjectsChartData: undefined,
        AMProjectsData: undefined,
        AMProjectsNameMap: [],
        AMSlotImages: [],
        requests: {
          stats: NOT_ASKED,
          campaigns: NOT_ASKED,
          campaignNames: NOT_ASKED,
          campaignChart: NOT_ASKED,
          adScreenshots: NOT_ASKED,
        },
      },
      (on) => {
        on(setLeadsStatsData, (state, told) => ({ ...state, ...told }));
        // Adds or replaces the entry of this project and leaves the others. An id given as a
        // number ends up as a text key, so 7 and "7" mean the same entry.
        on(setProjectLeadsStats, (state, { id, leadsStatsData, totalLeadsReceived }) => ({
          ...state,
          projectLeadsStatsData: {
            ...state.projectLeadsStatsData,
            [id]: { leadsStatsData, totalLeadsReceived },
          },
        }));
        // The payload is spread over the state, here and in the other campaign handlers, so its
        // keys have to be the names of the state's fields. A payload under another name would
        // leave the shown data unchanged.
        on(setAMProjectsChartData, (state, told) => ({ ...state, ...told }));
        on(setAMProjectsData, (state, told) => ({ ...state, ...told }));
        on(setAMProjectsNameMap, (state, told) => ({ ...state, ...told }));
        // Those of another campaign are gone.
        on(getAMSlotImages, (state) => ({ ...state, AMSlotImages: [] }));
        on(setAMSlotImages, (state, told) => ({ ...state, ...told }));
      },
    ),
    {
      stats: { asked: fetchLeadStatsData, came: setLeadsStatsData, failed: leadsStatsFailed },
      campaigns: { asked: getAMSlotID, came: setAMProjectsData, failed: campaignsFailed },
      campaignNames: { asked: getAMSlotID, came: setAMProjectsNameMap, failed: campaignsFailed },
      campaignChart: { asked: fetchAMChartsData, came: setAMProjectsChartData, failed: campaignChartFailed },
      adScreenshots: { asked: getAMSlotImages, came: setAMSlotImages, failed: adScreenshotsFailed },
    },
  ),
  onSignOut: 'clear',
};

/**
 * These read state.builderStats, so the slice must be registered under that name.
 */
export const BuilderStatsSelectors = {
  leadsStatsData: (state: SellerState) => state.builderStats.leadsStatsData,
  totalProjects: (state: SellerState) => state.builderStats.totalProjects,
  totalLeadsReceived: (state: SellerState) => state.builderStats.totalLeadsReceived,
  getBuilderProjects: (state: SellerState) => state.builderStats.builderProjects,
  getStatus: (state: SellerState) => state.builderStats.requests.stats.status,
};
