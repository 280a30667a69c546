/** A seller may be asked for a review when more listings have come than were known: they have just posted one. */
export const mayAskForReview = (
  fromSync: boolean,
  user: { readonly login_auth_token?: unknown } | undefined,
  total: number,
  { totalListingsCount = 0 }: { readonly totalListingsCount?: number } = {},
): boolean =>
  !fromSync && Boolean(user?.login_auth_token) && totalListingsCount > 0 && total > totalListingsCount;
