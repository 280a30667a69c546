import { phoneOS } from '../../platform/platform';
import type { Headers } from './commonHeaders';

/** Where a link or a push says that the user came from. */
export interface CampaignDetails {
  utm_source?: string;
  utm_medium?: string;
  utm_campaign?: string;
  /** The click on an advertisement of Google's. */
  gclid?: string;
  moengage_url?: string;
}

let campaign: CampaignDetails | undefined;

export const getCampaignDetails = (): CampaignDetails | undefined => campaign;
export const setCampaignDetails = (details: CampaignDetails | undefined): void => {
  campaign = details;
};

export const utmApiHeaders = (): Headers => ({
  'x-velto-platform': phoneOS(),
  ...(campaign?.utm_medium && { 'x-utm-medium': campaign.utm_medium }),
  ...(campaign?.utm_source && { 'x-utm-source': campaign.utm_source }),
  ...(campaign?.utm_campaign && { 'x-utm-campaign': campaign.utm_campaign }),
});
