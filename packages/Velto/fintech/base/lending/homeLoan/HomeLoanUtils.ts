/*
 * Decides whether another showing of the home loan popup counts, and passes on parseBankOffersData
 * from the same object.
 */
import type { HomeLoanState } from './homeLoan';
import { parseBankOffersData } from './bankOffers';

interface Store {
  readonly value: { readonly homeLoan?: Partial<HomeLoanState> };
}

/**
 * With a count of 2 one more showing counts, with 3 it doesn't. A missing count is taken as 0.
 */
const MOST_POPUP_LEADS = 3;

export const HomeLoanUtils = {
  /** Whether one more showing of the popup counts. */
  shouldUpdateHomeLoanPopCount: ({ value }: Store, isWanted: boolean): boolean =>
    isWanted && (value.homeLoan?.hlPopupLeadCount ?? 0) < MOST_POPUP_LEADS,
  parseBankOffersData,
};
