import { RENT_PAY_EVENT_CATEGORIES } from '@tavreno/common/frame/analytics/RENT_PAY_EVENT_CATEGORIES';

/** The rating sheet in the words of analytics. */
export const npsEvents = {
  TP_NPS: 'tp_nps',
  POC_NPS: 'poc_nps',
  NPS_SCREEN: RENT_PAY_EVENT_CATEGORIES.RP_FEEDBACK_SCREEN,

  SECTION_SEEN: 'section_seen',
  FILLED: 'filled',
  OPENED: 'opened',
  CLOSED: 'closed',
  NPS_SUBMITTED: 'nps_submitted',
  NPS_SHEET_CLOSED: 'nps_sheet_closed',

  NPS_VALUE: 'nps_value',
  SUGGESTION: 'suggestion',
  POST_PURCHASE: 'post_purchase',
} as const;
