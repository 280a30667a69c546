/** Of many pictures three have a dot; a small one tells that there are others on its side. */
export interface ListingDots {
  count: number;
  active: number;
  hasBefore: boolean;
  hasAfter: boolean;
}

const MOST = 3;

export const listingDots = (index: number, total: number): ListingDots => {
  if (total <= MOST) return { count: total, active: index, hasBefore: false, hasAfter: false };
  const hasBefore = index >= 2;
  const hasAfter = index + MOST <= total;
  const isBetween = hasBefore && hasAfter;
  const fromEnd = (index + MOST) % total;
  return { count: MOST, active: isBetween ? 1 : hasBefore ? fromEnd : index, hasBefore, hasAfter };
};
