/** What the dashboard's sections and modals are called. */
export const componentStrings = {
  TP_DASHBOARD_HEADER: 'TPDashboardHeader',
  TP_DASHBOARD_TITLE: 'TPDashboardTitle',
  TP_PLAN_DETAILS: 'TPPlanDetails',
  TP_ADDON: 'TpAddonHook',
  TP_ADDON_MODAL: 'AddonInfoModal',
  TP_RM_DETAILS: 'TPRMDetails',
  TP_SUBSCRIBED_PROPERTY: 'TP_SUBSCRIBED_PROPERTY',
  TP_SMART_RECOMM: 'TPSmartRecomm',
  TP_CONTACTED_SAVED: 'TPContactedSaved',
  TP_UPGRADE_PLANS: 'TPUpgradePlans',
  TP_YOUR_REQUIRMENT: 'TPYourRequirment',
  RATE_AND_CHANGED_MODAL: 'RateAndChangeModal',
  RATE_US_MODAL: 'RateUsModal',
  TP_RATE_US: 'TPRateUs',
  TP_FAQS: 'TPFaqs',
  SUCCESS_CONTENT_MODAL: 'SuccessContentModal',
  CONTACTED_PROPERTIES: 'Contacted Properties',
  SAVED_PROPERTIES: 'Saved Properties',
  TP_VIEW_OWNER_PROP: 'TPViewOwnerProp',
  TP_SURPRISE_GIFT_POST_PURCHASE: 'TpSurpriseGiftPostPurchase',
} as const;

/** By which number a section is scrolled to. These aren't its rows: the unlocked homes have none. */
export const TP_DASHBOARD_SECTIONS_INDEXES = {
  TPDashboardHeader: 0,
  TPDashboardTitle: 1,
  TPPlanDetails: 2,
  TpAddonHook: 3,
  TpSurpriseGiftPostPurchase: 4,
  TPRMDetails: 5,
  TPViewOwnerProp: 6,
  TPSmartRecomm: 7,
  TPContactedSaved: 8,
  TPUpgradePlans: 9,
  TPYourRequirment: 10,
  TPRateUs: 11,
  TPFaqs: 12,
} as const;

export type IndexedSectionId = keyof typeof TP_DASHBOARD_SECTIONS_INDEXES;
export type DashboardSectionId = IndexedSectionId | 'TP_SUBSCRIBED_PROPERTY';

/** What every section is given. */
export interface DashboardSectionProps {
  index?: number;
}
