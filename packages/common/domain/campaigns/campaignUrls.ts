import { getAPIEndPoint, getRentPayService } from '../../frame/network/serviceHosts';
import { parameterMerger } from '../../shared/utilities/queryParams';

const campaignUrl = (path: string): string => getAPIEndPoint(getRentPayService(true), `castrel/${path}`);

/** The campaigns of all pages and services. */
export const getStoriesContentV2 = (): string => campaignUrl('v2/campaign/content');

/** The stories of one page, service and campaign. */
export const getStoriesContentV3 = (page = '', service = '', campaign = ''): string => {
  const query = parameterMerger('', {
    page: encodeURIComponent(page),
    service: encodeURIComponent(service),
    campaign: encodeURIComponent(campaign),
  });
  return campaignUrl(`v3/campaign/content${query}`);
};
