/*
 * Turns the campaign actions into requests, and their answers into actions for the store. A
 * builder's data comes in two steps: `getAMSlotID` fetches the slot ids, and these start the
 * requests for the booked slots and for the project names. The chart, the advertisements and an
 * owner's listing are each asked for by an action of their own. Each request carries the login
 * header. For a builder, a failed or empty answer becomes a failure action that the screen can
 * show.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { addDefaultQueryParams } from '../../shared/addDefaultQueryParams';
import { loginHeader } from '../../shared/loginHeader';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import {
  adScreenshotsFailed,
  campaignChartFailed,
  campaignsFailed,
  fetchAMChartsData,
  fetchAMProjectsData,
  fetchAMProjectsName,
  fetchHomeAMChartsData,
  getAMSlotID,
  getAMSlotImages,
  setAMProjectsChartData,
  setAMProjectsData,
  setAMProjectsNameMap,
  setAMSlotImages,
  setHomeAMProjectsChartData,
} from './campaignActions';
import { campaignUrls } from './campaignUrls';
import { readAdCards, readCampaignDays, readCampaignProjects, readCampaignSlots } from './readCampaign';

/**
 * Serves both chart actions. An owner's dates may be numbers here, hence the `String` calls below.
 */
type Days = ReturnType<typeof fetchHomeAMChartsData>['payload'];

/**
 * Projects and listings share one address and differ in `entity_type`. The further parameters are
 * joined with `&`, so the address from `campaignUrls` must already have its query.
 */
const daysUrl = (entity: string, { projectId, startDate, endDate, slotId }: Days): string =>
  addDefaultQueryParams(
    `${campaignUrls.fetchAMProjectsInfo(projectId, String(startDate), String(endDate))}&entity_type=${entity}&slot_id=${encodeURIComponent(slotId)}`,
  );

/**
 * All ids go into one parameter: 3 and 5 become the value "3,5".
 */
const slotsQuery = (slotIds: readonly (number | string)[]): string =>
  queryOf({ slot_ids: slotIds.join(',') });

const slotsEpic = sellerRequest({
  on: getAMSlotID,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(campaignUrls.fetchAMSlots(), loginHeader(state)),
  done: (answer: unknown) => {
    const { slot_ids: slotIds } = fieldsOf(fieldsOf(answer).data);
    // An answer without a list is a failure. Taking it for an empty list would tell the builder
    // that there is no package.
    if (!Array.isArray(slotIds)) return campaignsFailed();
    // Without slots there is nothing more to ask, so both results are set to empty right away. The
    // screen waits for both and would otherwise go on loading.
    if (!slotIds.length)
      return [setAMProjectsData({ AMProjectsData: {} }), setAMProjectsNameMap({ AMProjectsNameMap: [] })];
    // The two requests run side by side. If either fails, it reports the same `campaignsFailed`.
    return [fetchAMProjectsData({ slotIds }), fetchAMProjectsName({ slotIds })];
  },
  failed: () => campaignsFailed(),
});

const projectsEpic = sellerRequest({
  on: fetchAMProjectsData,
  overlap: 'latest',
  request: ({ payload: { slotIds } }, state, { ajax }) =>
    ajax.get(campaignUrls.fetchAMProjects() + slotsQuery(slotIds), loginHeader(state)),
  done: (answer: unknown) =>
    isEmpty(answer) ? campaignsFailed() : setAMProjectsData({ AMProjectsData: readCampaignSlots(answer) }),
  failed: () => campaignsFailed(),
});

const namesEpic = sellerRequest({
  on: fetchAMProjectsName,
  overlap: 'latest',
  request: ({ payload: { slotIds } }, state, { ajax }) =>
    ajax.get(campaignUrls.fetchAMProjectsName() + slotsQuery(slotIds), loginHeader(state)),
  done: (answer: unknown) =>
    isEmpty(answer)
      ? campaignsFailed()
      : setAMProjectsNameMap({ AMProjectsNameMap: readCampaignProjects(answer) }),
  failed: () => campaignsFailed(),
});

const chartEpic = sellerRequest({
  on: fetchAMChartsData,
  overlap: 'latest',
  request: ({ payload }, state, { ajax }) => ajax.get(daysUrl('PROJECT', payload), loginHeader(state)),
  // The ids come from the action, not from the answer. `Figures` compares them with the chosen
  // slot, so a chart for another slot isn't shown.
  done: (answer: unknown, { payload: { projectId, slotId } }) =>
    isEmpty(answer)
      ? campaignChartFailed()
      : setAMProjectsChartData({
          AMProjectsChartData: { projectId, slotId, days: readCampaignDays(answer) },
        }),
  failed: () => campaignChartFailed(),
});

const imagesEpic = sellerRequest({
  on: getAMSlotImages,
  overlap: 'latest',
  request: ({ payload: { projectId, slotId } }, state, { ajax }) =>
    ajax.get(
      campaignUrls.fetchAMSlotImages() + queryOf({ project_id: projectId, slot_id: slotId }),
      loginHeader(state),
    ),
  done: (answer: unknown) =>
    isEmpty(answer) ? adScreenshotsFailed() : setAMSlotImages({ AMSlotImages: readAdCards(answer) }),
  failed: () => adScreenshotsFailed(),
});

/** What was known of a listing stays when this fails. */
const listingEpic = sellerRequest({
  on: fetchHomeAMChartsData,
  request: ({ payload }, state, { ajax }) => ajax.get(daysUrl('LISTING', payload), loginHeader(state)),
  // Returning undefined sends no action for an empty answer. Otherwise the ids of the request go
  // along, so the days are filed under the campaign they were asked for, even if another listing
  // is in front by then.
  done: (answer: unknown, { payload: { projectId, slotId } }) =>
    isEmpty(answer)
      ? undefined
      : setHomeAMProjectsChartData({ ownerAMProjectsChartData: readCampaignDays(answer), projectId, slotId }),
});

/**
 * An epic has to be in this list to run, as the store is started with it.
 */
export const campaignEpics: readonly AppEpic<SellerState>[] = [
  slotsEpic,
  projectsEpic,
  namesEpic,
  chartEpic,
  imagesEpic,
  listingEpic,
];
