import { getCampaignDetails } from '../../frame/network/campaign';
import { NewBridgeModule } from '../../platform/NewBridgeModule';

const CAMPAIGN_KEYS = new Set(['utm_campaign', 'utm_source', 'utm_medium', 'gclid']);

/** The campaign that brought somebody here, as the host wants it: as a query, and unescaped. */
export const getCampaignUrl = (record?: object | null): string => {
  const pairs = Object.entries(record ?? {}).filter(([key]) => CAMPAIGN_KEYS.has(key));
  return pairs.length ? `?${pairs.map(([key, value]) => `${key}=${String(value)}`).join('&')}` : '';
};

export const sendScreenViewEvent = (screenName: string): void =>
  NewBridgeModule.screenNameEvent(screenName, getCampaignUrl(getCampaignDetails()));
