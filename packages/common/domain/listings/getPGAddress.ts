/**
 * Builds the address line of a PG from the named parts of `seo_address`, skipping parts without a
 * name. Only if that list is missing or empty are sublocality, locality and city joined instead,
 * as in "Baner, Pune".
 */
interface Named {
  name?: string;
}

interface PlacedListing {
  seo_address?: readonly (Named | null)[] | null;
  polygons_hash?: { sublocality?: Named | null; locality?: Named | null; city?: Named | null } | null;
}

/** Where a paying guest would live, as far as it is known. */
export const getPGAddress = ({ seo_address: parts, polygons_hash: places }: PlacedListing): string => {
  if (parts?.length)
    return parts
      .map((part) => part?.name)
      .filter(Boolean)
      .join(', ');
  const area = [places?.sublocality, places?.locality].map((place) => (place?.name ? `${place.name}, ` : ''));
  return area.join('') + (places?.city?.name ?? '');
};
