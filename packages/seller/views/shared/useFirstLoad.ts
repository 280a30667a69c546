import { useSellerSelector } from './state/useSellerSelector';

/** What stands in a list until its first rows come: nothing, where the loader over all screens already turns. */
export const useFirstLoad = (): null | undefined =>
  useSellerSelector(({ common }) => common.loader.showing) ? null : undefined;
