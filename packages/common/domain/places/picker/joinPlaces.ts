import { PROPERTY_TYPE, SERVICE_TYPE } from '../../../shared/constants/vocabulary';
import type { LocationEntity } from '../../search/FilterParams';

/** So many places fit in a search. */
export const MOST_PLACES = 5;

/** A project is searched alone, and of landmarks a search knows one. */
export const joinPlaces = (
  places: readonly LocationEntity[],
  place: LocationEntity,
): readonly LocationEntity[] => {
  if (places.some(({ uuid }) => uuid === place.uuid)) return places;
  if (place.type === SERVICE_TYPE.PROJECT_LC) return [place];
  const isLandmark = place.type === PROPERTY_TYPE.ESTABLISHMENT_UC;
  const others = places.filter(
    ({ type }) =>
      type !== SERVICE_TYPE.PROJECT_LC && !(isLandmark && type === PROPERTY_TYPE.ESTABLISHMENT_UC),
  );
  return [...others, place];
};
