/*
 * Builds what analytics hear when a listing's status is about to change. The facts of the listing
 * are gathered once and joined to the fixed label of the event.
 */
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { Analytics } from '../../shared/sellerEvents';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ChangeEvent } from '../listingActions';
import type { ListingRecord } from '../ListingRecord';

const {
  LISTING_TYPE_ACTIVE: ACTIVE,
  LISTING_TYPE_INACTIVE: INACTIVE,
  LISTING_TYPE_DELETED: DELETED,
  NOT_EXCEEDED,
} = SELLER_CONSTANTS;
const { EVENT_ACTION, EVENT_LABEL } = Analytics;

/** What every event tells of its listing. */
export const getListingDataForGALabel = (
  listing: Partial<ListingRecord> | null | undefined,
  service: string,
): Record<string, unknown> => ({
  listing_id: listing?.id,
  service_type: service,
  listing_status: listing?.status,
  verification_status: listing?.verification_status,
  city: textOf(listing?.city_name),
  locality: textOf(listing?.locality_name),
});

/**
 * Tells deletion from any status, a repost from inactive to active, and a reactivation from
 * deleted to active. Any other change, such as pending to active, gives an empty object, so a
 * caller must look for an action before it sends anything.
 */
export const getGAEventForListingStatusChange = (
  current: string | undefined,
  listing: Partial<ListingRecord>,
  next: string,
  service: string,
): ChangeEvent | Record<string, never> => {
  // The facts are spread after the fixed label below, so they win where both have the same key.
  const facts = getListingDataForGALabel(listing, service);
  if (next === DELETED)
    return { action: EVENT_ACTION.LISTING_DELETE_INITIATED, label: { ...EVENT_LABEL.delete, ...facts } };
  if (next !== ACTIVE) return {};
  if (current === INACTIVE)
    return {
      action: EVENT_ACTION.LISTING_REPOST_INITIATED,
      label: { ...EVENT_LABEL.repost, ...facts, listing_cap: NOT_EXCEEDED },
    };
  return current === DELETED
    ? {
        action: EVENT_ACTION.LISTING_REACTIVATE_INITIATED,
        label: { ...EVENT_LABEL.reactivate, ...facts, listing_cap: NOT_EXCEEDED },
      }
    : {};
};
