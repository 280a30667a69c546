/** What is known of the listing in front. */
export interface ListingNeeds {
  readonly isLoading: boolean;
  /** Its owner has a package that fits it, and it has none. */
  readonly needsPackage: boolean;
  /** How many have asked. Undefined if nobody could tell. */
  readonly myLeadsCount: number | undefined;
  readonly showLeadsSummary: boolean;
  readonly preferUpgrade: boolean;
  readonly offerAddDetails: boolean;
}

export type ListingNextStep =
  'loading' | 'assignPackage' | 'leads' | 'preferUpgrade' | 'addDetails' | 'upgrade' | 'upgradeNow';

/** What an owner is shown beneath their listing: what it has brought, or what would bring more. */
export const listingNextStep = ({
  isLoading,
  needsPackage,
  myLeadsCount = NaN,
  showLeadsSummary,
  preferUpgrade,
  offerAddDetails,
}: ListingNeeds): ListingNextStep => {
  if (isLoading) return 'loading';
  if (needsPackage) return 'assignPackage';
  if (myLeadsCount > 0 || showLeadsSummary) return 'leads';
  if (preferUpgrade) return 'preferUpgrade';
  if (myLeadsCount !== 0) return 'upgradeNow';
  return offerAddDetails ? 'addDetails' : 'upgrade';
};
