/*
 * Holds the names under which the dashboard reports to analytics, and sends its presses: each goes
 * out as a cta_click of the post-purchase page, with the details of the press as properties.
 */
import { trackEvent } from '../../shared/analytics';

/** The dashboard in the words of analytics. */
export const dashboardEvents = {
  PAGE: 'tavreno_premium_post_purchase',
  SECTION_SEEN: 'section_seen',
  CTA_CLICK: 'cta_click',

  HELP_AND_SUPPORT: 'help_and_support',
  FAQ_INFO: 'faq_info',
  FAQ_EXPANDED: 'faq_expanded',
  UNLOCK_RM: 'unlock_rm',
  RATE_RM: 'rate_rm',
  CHANGE_RM: 'change_rm',
  RATE_US: 'rate_us',

  OWNER_PROPERTIES: 'owner_properties_tp',
  SEEN: 'seen',
  CLICK: 'click',
  VIEW_OWNER_PROPERTIES: 'view_owner_properties',
} as const;

/**
 * These keys are sent as they stand, so renaming one changes what analytics receives.
 */
interface DashboardPress {
  readonly cta_type: string;
  readonly rm_name?: string;
  readonly faq_text?: string;
}

/** Something on the dashboard was pressed. */
export const hitPostPurchageEvents = (press: DashboardPress): void =>
  trackEvent(dashboardEvents.PAGE, dashboardEvents.CTA_CLICK, { ...press });
