import type { BulkIds } from '@tavreno/common/domain/listings/bulkHomes';
import { numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { LEADS } from '../LEADS';
import type { SuggestedLead } from './SuggestedLead';

const { LEADS_NEWPROJECTS, LEADS_RENT } = LEADS;

interface Wanted {
  service: string;
  /** Only for this listing. */
  propertyId?: number | string;
}

const isWhole = (row: SuggestedLead): boolean =>
  Boolean(row.buyer_profile_uuid && row.seller_uuid && row.service && row.buyer_name) &&
  numberIn(row.service_object_id) !== undefined;

/**
 * Whom to offer for a service’s listings. Who was offered for a listing once is offered again; only when nobody of them
 * is left comes somebody else, alone.
 */
export const pickSuggestions = (
  rows: readonly SuggestedLead[],
  { service, propertyId }: Wanted,
  shownBefore: Readonly<Record<string, true>> = {},
) => {
  const ofListing = rows.filter(
    (row) =>
      isWhole(row) && (propertyId === undefined || numberIn(row.service_object_id) === numberIn(propertyId)),
  );
  const isRent = service === SELLER_CONSTANTS.SERVICE_RENT;
  const suited = ofListing.filter((row) => (row.service === LEADS_RENT) === isRent);
  const hasShown = propertyId !== undefined && Object.keys(shownBefore).length > 0;
  const known = hasShown ? suited.filter(({ lead_id: id }) => id in shownBefore) : suited;
  return {
    picked: known.length ? known : suited.slice(0, 1),
    /** How many there are for the other service. */
    others: ofListing.length - suited.length,
  };
};

/** The ids of their homes, by kind. */
export const homesOf = (picked: readonly SuggestedLead[]): BulkIds => {
  const idsOf = (isOfKind: (service?: string) => boolean): string[] => [
    ...new Set(picked.filter(({ service }) => isOfKind(service)).map((row) => String(row.service_object_id))),
  ];
  return {
    rent: idsOf((service) => service === LEADS_RENT),
    project: idsOf((service) => service === LEADS_NEWPROJECTS),
    resale: idsOf((service) => service !== LEADS_RENT && service !== LEADS_NEWPROJECTS),
  };
};
