import { TAVRENO_URL } from '../../shared/constants/appLinks';

interface SharedListing {
  id?: string | number;
  type?: string;
  /** The path of its page on the web site. */
  inventory_canonical_url?: string;
  isProjectListing?: boolean;
  projectListingId?: string | number;
}

/** The address of a listing's page. A plain one doesn't say where it was shared. */
export const getShareUrl = (
  listing: SharedListing | null | undefined,
  source = '',
  isPlain = false,
): string => {
  const path = listing?.inventory_canonical_url;
  if (!listing || !path) return '';
  const page = `${TAVRENO_URL}/${path.replace(/^\//, '')}`;
  if (isPlain) return page;
  const { id, type, isProjectListing, projectListingId } = listing;
  const card = isProjectListing && projectListingId ? `&multiCardId=${projectListingId}` : '';
  return `${page}?utm_source=sharebutton_${source}&utm_medium=app&utm_campaign=${type}-${id}${card}`;
};
