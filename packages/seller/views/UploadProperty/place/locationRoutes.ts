import type { PlaceSearchParams } from '../../shared/places/placesRoutes';

/** Where the property is: by names, and on a map. */
export interface LocationRoutes {
  buildingProjectSocietyScreen: PlaceSearchParams;
  /** Goes on from the locality to a smaller place in it. */
  LOCALITY_SELECTION_SCREEN_V2: PlaceSearchParams;
  /** A part of the chosen locality, or a landmark there. */
  SEARCH_IN_LOCALITY: undefined;
  SEARCH_LANDMARK: object | undefined;
  /** Its parameters go on to the search. */
  LOCATION_NUDGE_SHEET: object | undefined;
  MAP_PIN_SCREEN: undefined;
}
