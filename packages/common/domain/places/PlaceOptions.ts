import type { CommonState } from '../../frame/state/common/commonSlice';
import type { FluxAction } from '../../frame/state/action';
import type { CityRecord } from '../cities/cityRecords';
import { getSelectedLocality } from '../search/getSelectedLocality';
import type { StateOf } from '../../frame/state/createBundleStore';
import type { createPlaceSlices } from './createPlaceSlices';
import type { SearchedService } from './placeActions';
import type { PlaceUrls } from './placeUrls';

/** The part of a bundle's state that holds its places. */
export type PlaceState = StateOf<ReturnType<typeof createPlaceSlices>> & { common: CommonState };

interface OwnerSearch {
  isBrokerSubscriptionActive?: boolean;
  service?: SearchedService | null;
  selectedCity?: CityRecord;
}

/** What a bundle has of its own. */
export interface PlaceOptions<State> {
  /** By the name of a service, "flatmate" among them. */
  getUrls(service: string): PlaceUrls;
  getService(state: State): SearchedService;
  getCity(state: State): CityRecord;
  isOnline(state: State): boolean;
  /** The search among owners that a broker has paid for. */
  getOwnerSearch?(state: State): OwnerSearch | undefined;
  /** What follows whenever the search's city is set. */
  afterCity?(): readonly FluxAction[];
  /** Nothing has the name that somebody typed. */
  foundNothing?(text: string): readonly FluxAction[];
}

/** What places are picked for now: a broker's paid search, a requirement that is being told, or the search itself. */
export const placesWanted = <State extends PlaceState>(
  { getService, getCity, getOwnerSearch }: PlaceOptions<State>,
  state: State,
): { service: SearchedService; city: CityRecord } => {
  const { service, selectedCity } = getSelectedLocality<SearchedService | null, CityRecord>(
    state.requirmentGathering,
    getOwnerSearch?.(state),
  );
  return { service: service ?? getService(state), city: selectedCity ?? getCity(state) };
};
