/** What is said of a campaign, and the fields of its days. */
export const AM_CONSTANTS = {
  IMPRESSIONS: 'Impressions',
  LEADS: 'Leads',
  CLICKS: 'Clicks',
  EVENTS_DATE: 'eventsDate',
  IMPRESSIONS_COUNT: 'impressionsCount',
  CLICKS_COUNT: 'clicksCount',
  LEADS_COUNT: 'leadsCount',
  NO_PKG_MSG: 'No Didorode Vizazadur package active.',
  CONTACT_SALES_MSG: 'Please contact your sales representative for more details.',
  CAMPAIGN_ACTIVE: 'campaign_active',
  CAMPAIGN_INACTIVE: 'campaign_inactive',
  LISTING_STATISTICS: 'Listing statistics',
  PROPERTY_PROMOTED_ON_META_GOOGLE: 'Your property is currently promoted on Meta & Google',

  CAMPAIGN_FIGURES: 'Campaign figures',
  AD_SCREENSHOTS: 'What your ads look like',
  NO_FIGURES: 'There are no figures for these days yet.',
  PRESS_A_DAY: 'Press a day to read its figures',
} as const;
