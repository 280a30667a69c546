/*
 * Shapes what analytics hears about a lead. `getGAEventData` gathers category and details from a
 * lead and the place it was shown in; `sendOwnerLeadViewedEvent` takes such a result and sends its
 * details with a click. The details are spread last, so they win over a key of the same name in
 * `label`.
 */
import type { LeadRecord } from '../leads/LeadRecord';
import { trackEvent } from './analytics';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';
import { Analytics, EA, EC } from './sellerEvents';

const { LEADS_SOURCE_DEDICATED_LISTING, LEADS_SOURCE_NOTIFICATION, LEADS_STATUS, OWNER_LEADS_REWAMP } =
  SELLER_CONSTANTS;
const { LEADS, LISTINGS, LEAD_DETAILS_NOTIFICATION } = Analytics.EVENT_CATEGORY;

/**
 * A source that isn't listed here, the empty default included, falls back to `LEADS`.
 */
const CATEGORIES: Readonly<Record<string, string>> = {
  [LEADS_SOURCE_DEDICATED_LISTING]: LISTINGS,
  [LEADS_SOURCE_NOTIFICATION]: LEAD_DETAILS_NOTIFICATION,
};

/**
 * Everything is optional, so an incomplete lead can still be told of: missing ids become empty
 * strings, and only `is_blocked: true` counts as blocked.
 */
type LeadFacts = Partial<Pick<LeadRecord, 'id' | 'is_blocked' | 'property_ids' | 'service_type_group'>>;

interface LeadShown extends LeadFacts {
  /** In which list. */
  source?: string;
  isSellerViewed?: boolean;
  /**
   * Passed on unchanged beside `listing_id`, which is the first of the lead's own `property_ids`;
   * the two may differ.
   */
  selectedListingId?: number | string;
}

/** "blocked" or "unblocked" */
export const blockStatusOf = ({ is_blocked: isBlocked }: LeadFacts): string =>
  LEADS_STATUS[isBlocked === true ? 0 : 1];

/** What events tell of a lead. */
export const getGAEventData = ({
  source = '',
  isSellerViewed,
  selectedListingId,
  ...lead
}: LeadShown = {}) => ({
  category: CATEGORIES[source] ?? LEADS,
  leadDetails: {
    isSellerViewed,
    service_type: lead.service_type_group,
    lead_id: String(lead.id ?? ''),
    listing_id: String(lead.property_ids?.[0] ?? ''),
    selectedListingId,
    block_status: blockStatusOf(lead),
    time_stamp: new Date().toLocaleString('en-IN'),
  },
});

/** An owner has pressed something of a lead. */
export const sendOwnerLeadViewedEvent = (
  label: object = {},
  { leadDetails }: Partial<ReturnType<typeof getGAEventData>> = {},
  cta = '',
): void =>
  trackEvent(EC.LEAD_CARD, EA.CLICK, { ...label, CTA: cta, screen: OWNER_LEADS_REWAMP, ...leadDetails });
