import { createAction } from '@reduxjs/toolkit';
import { formatDateInDDMMYYYY } from '@tavreno/common/shared/dates/dateTexts';

// How advertisements outside Tavreno fare: those for an owner’s listing, and those for a builder’s projects.

type Id = number | string;

/** What a day has brought. */
export interface CampaignDay {
  /** As the chart names it: "05 Mar". */
  readonly eventsDate: string;
  readonly impressionsCount: number;
  readonly clicksCount: number;
  readonly leadsCount: number;
}

/** What a builder has booked for a project. */
export interface CampaignSlot {
  readonly slot_id: Id;
  /** "Booked" while it runs. */
  readonly status: string;
  /** 2024-01-05, perhaps with a time. */
  readonly start_date: string;
  readonly end_date: string;
}
/** By the projects’ ids. */
export type CampaignSlots = Readonly<Record<string, readonly CampaignSlot[]>>;

export interface CampaignProject {
  readonly id: number;
  readonly name: string;
}

/** The days of one slot. */
export interface CampaignChart {
  readonly projectId: Id;
  readonly slotId: Id;
  readonly days: readonly CampaignDay[];
}

/** An advertisement as people see it. */
export interface AdCard {
  readonly card_id: Id;
  readonly title: string;
  readonly sub_title: string;
  readonly card_images_info: { readonly banner_image_url: string };
}

interface OfSlots {
  slotIds: readonly Id[];
}

/** Which slots a builder has. What was booked for them follows. */
export const getAMSlotID = createAction('FETCH_AM_SLOT_ID');
export const fetchAMProjectsData = createAction<OfSlots>('FETCH_ALL_AM_PROJECTS_DATA');
export const setAMProjectsData = createAction<{ AMProjectsData: CampaignSlots }>('SET_ALL_AM_PROJECTS_DATA');
export const fetchAMProjectsName = createAction<OfSlots>('FETCH_AM_PROJECTS_NAME');
export const setAMProjectsNameMap = createAction<{ AMProjectsNameMap: readonly CampaignProject[] }>(
  'SET_AM_PROJECT_NAME_MAP',
);
export const campaignsFailed = createAction('AM_PROJECTS_FAILED');

/** Days come as 2024-01-05, and are asked for as 05/01/2024. */
export const fetchAMChartsData = createAction(
  'FETCH_AM_PROJECTS_CHART_DATA',
  (projectId: Id, startDate: string, endDate: string, slotId: Id) => ({
    payload: {
      projectId,
      startDate: formatDateInDDMMYYYY(startDate),
      endDate: formatDateInDDMMYYYY(endDate),
      slotId,
    },
  }),
);
export const setAMProjectsChartData = createAction<{ AMProjectsChartData: CampaignChart }>(
  'SET_AM_PROJECTS_CHART_DATA',
);
export const campaignChartFailed = createAction('AM_PROJECTS_CHART_FAILED');

/** Photos of the advertisements. */
export const getAMSlotImages = createAction<{ projectId: Id; slotId: Id }>('FETCH_AM_SLOT_IMAGES');
export const setAMSlotImages = createAction<{ AMSlotImages: readonly AdCard[] }>('SET_AM_SLOT_IMAGES');
export const adScreenshotsFailed = createAction('AM_SLOT_IMAGES_FAILED');

/** The same for an owner’s listing. Its days are asked for as its slot names them. */
export const fetchHomeAMChartsData = createAction(
  'FETCH_HOME_AM_PROJECTS_CHART_DATA',
  (projectId: Id, startDate: Id, endDate: Id, slotId: Id) => ({
    payload: { projectId, startDate, endDate, slotId },
  }),
);
/** A flat for sale and for rent has one number, and perhaps a campaign for each. */
export const campaignKey = (projectId: Id, slotId: Id): string => `${projectId}_${slotId}`;
/** `projectId` is the listing’s number: an answer belongs to the campaign that it was asked for. */
export const setHomeAMProjectsChartData = createAction<{
  ownerAMProjectsChartData: readonly CampaignDay[];
  projectId: Id;
  slotId: Id;
}>('SET_HOME_AM_PROJECTS_CHART_DATA');
