import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';

const {
  LISTING_TYPE_NEW,
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_REJECTED,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_DELETED,
} = SELLER_CONSTANTS;

/** The number that links, a listing's details and the commercial search have for a status. */
export const LISTING_STATUS_IDS: Readonly<Record<string, number>> = {
  [LISTING_TYPE_NEW]: 1,
  [LISTING_TYPE_ACTIVE]: 2,
  [LISTING_TYPE_INACTIVE]: 3,
  [LISTING_TYPE_REJECTED]: 4,
  [LISTING_TYPE_PENDING]: 5,
  [LISTING_TYPE_DELETED]: 6,
};

export const STATUS_ID_MAPPER: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(LISTING_STATUS_IDS).map(([status, id]) => [id, status]),
);

/** Empty for a number that nobody knows. */
export const getStatusFromId = (id: unknown): string => STATUS_ID_MAPPER[String(id)] ?? '';
