import { getAPIUrl } from '../../shared/sellerHosts';

type Word = Parameters<typeof getAPIUrl>[0];

const at = (service: Word, path: string) => (): string => getAPIUrl(service, path);

/** Where the services keep what brokers have pinned, and know the projects for it. */
export const pinningUrls = {
  /** `{ data: { np_pinning_activations: […], is_last_page } }` */
  npPinningSlotDetails: at('supply', 'pinnings'),
  createNpPinningSlot: at('supply', 'pinnings'),
  /** `?opportunity_id`: `{ data: { ACTIVE: 2, … } }` */
  pinningStatusCounts: at('supply', 'pinnings/counts'),
  /** `{ data: { npPinningCap, totalNpPinningSlots } }` */
  pinningUsage: at('supply', 'pinnings/usage'),
  getProjectRecommendations: at('newprojects', 'pinning-projects/recommended'),
  /** `?query&city_uuid`: projects as they are recommended. */
  searchProjects: at('newprojects', 'pinning-projects/search'),
  requestProject: at('newprojects', 'pinning-projects/requests'),
  getNPPinningConfigData: (projectId: number | string): string =>
    getAPIUrl('newprojects', `pinning-projects/${encodeURIComponent(projectId)}/configs`),
} as const;
