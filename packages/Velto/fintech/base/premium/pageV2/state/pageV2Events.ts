import { sendEventToBranchIo } from '@tavreno/common/frame/analytics/branchEvents';
import { trackEvent } from '../../../shared/analytics';

/** Where something happened in the shop, in the words of analytics: reports are built on them. */
export const EC = {
  TAVRENO_PREMIUM_LANDING_PAGE: 'tavreno_premium_landing_page',
  TAVRENO_PREMIUM_BLOCKER: 'tavreno_premium_blocker',
  TP_EXPLORE_PKG_NUDGE: 'tp_explore_pkg_nudge',
} as const;

/** What happened, and which button it was. */
export const EA = {
  OPENED: 'opened',
  CLOSED: 'closed',
  CTA_CLICKED: 'cta_clicked',
  CONTINUE: 'continue',
  PACKAGE_SELECTED: 'package_selected',
  PACKAGE_SEL: 'package_sel',
  ADDON_ADDED: 'addon_added',
  ADDON_REMOVED: 'addon_removed',
  ADDON_POPUP_SEEN: 'addon_popup_seen',
  ADDON_SEEN: 'addon_seen',
  BUY_CTA: 'buy_cta',
  FAQ_CTA: 'faq_cta',
  APPLY_COUPON_CTA: 'apply_coupon_cta',
  TESTIMONIALS_CTA: 'testimonials_cta',
  MEDIA_COVERAGE_CTA: 'media_coverage_cta',
} as const;

export const EL = { EXPLORE_PKG: 'explore_pkg', CLOSE: 'close' } as const;

/** By their numbers. */
const ACTIONS: readonly string[] = [
  EA.OPENED,
  EA.CTA_CLICKED,
  EA.CLOSED,
  EA.PACKAGE_SELECTED,
  EA.PACKAGE_SEL,
  EA.ADDON_ADDED,
  EA.ADDON_REMOVED,
  EA.ADDON_POPUP_SEEN,
  EA.ADDON_SEEN,
  EA.CONTINUE,
];

const BRANCH_EVENTS = [
  { landing: 'tp_lp_opened', blocker: 'tp_blocker_opened' },
  { landing: 'tp_lp_cta_clicked', blocker: 'tp_blocker_cta_clicked' },
] as const;

/** Tells of what happened in the shop; of its openings and its buttons also those who count campaigns. */
export const hitTpRevampEvents = (
  kind: number,
  isLanding: boolean,
  params: Readonly<Record<string, unknown>> = {},
): void => {
  const branchEvent = BRANCH_EVENTS[kind]?.[isLanding ? 'landing' : 'blocker'];
  if (branchEvent) sendEventToBranchIo(branchEvent, params, '0');
  const category = isLanding ? EC.TAVRENO_PREMIUM_LANDING_PAGE : EC.TAVRENO_PREMIUM_BLOCKER;
  trackEvent(category, ACTIONS[kind] ?? EA.OPENED, params);
};
