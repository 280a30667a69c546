/*
 * Turns a listing's status into the word and the colour that a card shows for it. Text and colour
 * come from two tables with the same keys, and both treat an active listing that expires soon as a
 * case of its own before the table is read. getStatusLabel joins the two for the tag.
 */
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const {
  LISTING_TYPE_ACTIVE: ACTIVE,
  LISTING_TYPE_INACTIVE: INACTIVE,
  LISTING_TYPE_PENDING: PENDING,
  LISTING_TYPE_REJECTED: REJECTED,
  LISTING_TYPE_DELETED: DELETED,
  LISTING_TYPE_ARCHIVED: ARCHIVED,
  LISTING_TYPE_EXPIRING_SOON,
  LISTING_TYPE_INACTIVE_UI,
  LISTING_TYPE_UNDER_REVIEW,
} = SELLER_CONSTANTS;

const TEXTS: Readonly<Record<string, string>> = {
  [ACTIVE]: 'Active',
  [INACTIVE]: LISTING_TYPE_INACTIVE_UI,
  [PENDING]: LISTING_TYPE_UNDER_REVIEW,
  [REJECTED]: 'Rejected',
  [DELETED]: 'Deleted',
  [ARCHIVED]: 'Archived',
};

/** Where a listing stands, in a word. */
export const getStatusToBeShown = (status = '', isExpiringSoon?: unknown): string =>
  status === ACTIVE && isExpiringSoon ? LISTING_TYPE_EXPIRING_SOON : (TEXTS[status] ?? '');

const GOOD = ROLES.light.success;
const SOON = VELTO_COLORS.goldenBrown;
const BAD = ROLES.light.danger;
const OVER = ROLES.light.quiet;
const COLOURS: Readonly<Record<string, string>> = {
  [ACTIVE]: GOOD,
  [INACTIVE]: OVER,
  [PENDING]: SOON,
  [REJECTED]: BAD,
  [DELETED]: OVER,
  [ARCHIVED]: OVER,
};

/**
 * An unknown or missing status gets the quiet colour, while its text is empty.
 */
export const getColorOfStatus = (status = '', isExpiringSoon?: unknown): string =>
  status === ACTIVE && isExpiringSoon ? SOON : (COLOURS[status] ?? OVER);
export const getBrokerColorOfStatus = getColorOfStatus;

/** The tag on the picture of a card, with its colour. */
export const getStatusLabel = (
  status = '',
  isExpiringSoon?: unknown,
  isArchived?: unknown,
): [text: string, colour: string] => {
  // Replacing the status first keeps the expiry flag from winning: active, expiring and archived
  // together give 'Archived' in OVER.
  const shown = isArchived ? ARCHIVED : status;
  return [getStatusToBeShown(shown, isExpiringSoon), getColorOfStatus(shown, isExpiringSoon)];
};
