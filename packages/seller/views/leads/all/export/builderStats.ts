import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fieldsOf, numberOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { SellerState } from '../../../shared/state/SellerState';

interface MonthOfLeads {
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

export const setLeadsStatsData = createAction<BuilderStats>('SET_LEADS_STATS_DATA');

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
  const builderProjects = recordsOf(projects).flatMap(({ id, name }) =>
    id ? [{ id: String(id as string | number), name: textOf(name) }] : [],
  );
  return {
    leadsStatsData: recordsOf(months).map(monthOf),
    totalProjects: builderProjects.length,
    totalLeadsReceived: numberOf(total),
    builderProjects,
  };
};

/** A builder’s projects, and how many leads they have brought. */
export const builderStats: Slice<BuilderStats> = {
  reducer: createImmutableReducer<BuilderStats>(
    { leadsStatsData: [], totalProjects: 0, totalLeadsReceived: 0, builderProjects: [] },
    (on) => on(setLeadsStatsData, (_state, told) => told),
  ),
  onSignOut: 'clear',
};

export const BuilderStatsSelectors = {
  leadsStatsData: (state: SellerState) => state.builderStats.leadsStatsData,
  totalProjects: (state: SellerState) => state.builderStats.totalProjects,
  totalLeadsReceived: (state: SellerState) => state.builderStats.totalLeadsReceived,
  getBuilderProjects: (state: SellerState) => state.builderStats.builderProjects,
};
