import { getUTMParamsFromURL as getCampaign, rawPairs } from '@tavreno/common/frame/links/campaignLinks';
import { readLink } from '@tavreno/common/frame/links/readLink';
import type { CampaignDetails } from '@tavreno/common/frame/network/campaign';

interface SellerCampaign extends CampaignDetails {
  utm_content?: string;
  /** Where a click on an advertisement came from. */
  sourcemedium?: string;
}

/** Where a link to the sellers’ site says that its reader comes from. */
export const getUTMParamsFromURL = (link: string): SellerCampaign => {
  const { utm_content, sourcemedium = '' } = rawPairs(readLink(link).rawQuery);
  const campaign = getCampaign(link);
  return {
    ...campaign,
    ...(utm_content && { utm_content }),
    ...(campaign.gclid && { sourcemedium: sourcemedium || 'google / cpc' }),
  };
};

interface InAppNotification {
  notificationCategory?: string;
  service?: string;
  notificationCampaign?: string;
}

/** The same for a notification inside the app, once it says all of itself. */
export const getUTMParamsForInAppNotification = ({
  notificationCategory,
  service,
  notificationCampaign,
}: InAppNotification): CampaignDetails =>
  notificationCategory && service && notificationCampaign
    ? { utm_source: 'drip', utm_medium: 'in_app_notification', utm_campaign: notificationCampaign }
    : {};
