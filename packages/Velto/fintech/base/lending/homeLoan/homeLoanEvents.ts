// The words of home loans in analytics. Reports are built on the values, so a value never changes.

export const EC = { HOME_LOANS_FLOW: 'home_loans_flow', POST_VELTO_CRF_HOOK: 'post_velto_crf_hook' } as const;

export const EA = {
  LEAD_PAGE_THANKS_SEEN: 'lead_page_thanks_seen',
  HOOK_SEEN: 'hook_seen',
  HOOK_CLICKED: 'hook_clicked',
  GO_TO_HOME_CTA_CLICKED: 'go_to_home_cta_clicked',
} as const;
