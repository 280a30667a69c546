import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { getAPIUrl } from '../../shared/sellerHosts';

const at = (path: string) => (): string => getAPIUrl('gostrin', path);

/** Where the services answer about advertisements outside Tavreno. */
export const campaignUrls = {
  /** `{ data: { slot_ids: [9001] } }` */
  fetchAMSlots: at('audience-slots'),
  /** `?slot_ids=9001,9002`: `{ data: { [projectId]: [{ slot_id, status, start_date, end_date }] } }` */
  fetchAMProjects: at('audience-projects'),
  /** The same query: `{ data: [{ id, name }] }` */
  fetchAMProjectsName: at('audience-projects/names'),
  /** `?project_id&slot_id`: `{ data: [{ card_id, title, sub_title, card_images_info: { banner_image_url } }] }` */
  fetchAMSlotImages: at('audience-images'),
  /**
   * Has a query already: others follow after "&". `{ data: { daily_events_list: [{ events_date: "05/01/2024",
   * impressions_count, clicks_count, leads_count }] } }`
   */
  fetchAMProjectsInfo: (projectId: number | string, startDate: string, endDate: string): string =>
    getAPIUrl(
      'gostrin',
      `audience/${encodeURIComponent(projectId)}${queryOf({ start_date: startDate, end_date: endDate })}`,
    ),
} as const;
