/*
 * Decides what attribution hears of an analytics event: whether it counts, under which name, and
 * for which service. The set and the renaming table share one key, category and action joined by
 * an underscore, so 'impressions' with 'Overview' is looked up as 'impressions_Overview'.
 */
import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { RENT_PAY_EVENT_CATEGORIES } from './RENT_PAY_EVENT_CATEGORIES';

/** Events, as category and action joined, that also count for attribution. */
export const branchIoEvents: ReadonlySet<string> = new Set([
  'app_remarketing_homepage_highlight',
  'impressions_Overview',
  'app_remarketing_serp_view',
  'conversion_open_crf',
  'conversion_submitted_crf',
  'onboarding_pay_rent_clicked',
]);

/**
 * A key missing here keeps its own name, so only events that differ need an entry.
 */
const RENAMED: Record<string, string> = {
  app_remarketing_homepage_highlight: 'impressions_home_view',
  impressions_Overview: 'details_page_page_view',
  app_remarketing_serp_view: 'impression_serp_view',
};

/** The name under which attribution knows an event. */
export const gaToBranchConversion = (event: string): string => RENAMED[event] ?? event;

/**
 * The name is turned into a string for the host, and the other values are handed on as they are.
 */
export const sendEventToBranchIo = (
  name: unknown,
  properties?: unknown,
  revenue?: unknown,
  extra?: unknown,
): void => NewBridgeModule.sendEventToBranchIO(String(name), properties, revenue, extra);

const PAY_RENT_CATEGORIES: readonly string[] = [
  RENT_PAY_EVENT_CATEGORIES.RENT_PAY_FLOW_EVENT_CATEGORY,
  RENT_PAY_EVENT_CATEGORIES.RENT_PAY_ONBOARDING_EVENT_CATEGORY,
  RENT_PAY_EVENT_CATEGORIES.RENT_PAY_TRANSCATION_SUCCESS_EVENT_CATEGORY,
];

export const getServiceForBranchEvents = (
  category: string,
  label?: { service?: string } | null,
): string | undefined => {
  // The category wins over the label: a pay-rent event counts as 'pay_rent' even if its label
  // names another service.
  if (PAY_RENT_CATEGORIES.includes(category)) return 'pay_rent';
  return isEmpty(label?.service) ? undefined : label?.service;
};
