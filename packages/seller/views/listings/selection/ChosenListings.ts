import { createContext, useContext } from 'react';
import type { ListingService } from '../listingKeys';

/** Their numbers. One flat can be for sale and for rent: each is chosen for itself. */
export type ChosenListings = Readonly<Record<ListingService, readonly number[]>>;

export const NONE_CHOSEN: ChosenListings = { buy: [], rent: [], pg: [] };

export const countChosen = (chosen: ChosenListings): number => Object.values(chosen).flat().length;

export const toggleListing = (
  chosen: ChosenListings,
  service: ListingService,
  id: number,
): ChosenListings => {
  const ids = chosen[service];
  return { ...chosen, [service]: ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id] };
};

interface Selecting {
  chosen: ChosenListings;
  toggle: (service: ListingService, id: number) => void;
  /** Where a service has nothing to choose. */
  emptyText: string;
  /** Only one can be chosen. */
  isOne?: boolean;
}

export const SelectingContext = createContext<Selecting>({
  chosen: NONE_CHOSEN,
  toggle: () => {},
  emptyText: '',
});
export const useSelecting = (): Selecting => useContext(SelectingContext);
