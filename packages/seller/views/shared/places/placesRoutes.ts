import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** What a search asks for, beside what is typed. */
export type PlaceQuery = Readonly<Record<string, string | number | boolean | undefined>>;

/** Without an id it is a name that somebody has typed, and nobody knows. */
export interface FoundPlace extends AnswerFields {
  uuid?: string;
  name?: string;
  /** With what it lies in. */
  full_name?: string;
}

export interface PlaceSearchParams {
  apiParams: PlaceQuery;
  /** The hint in the empty search. */
  placeholder: string;
  /** What the search begins with. */
  searchString?: string;
  /** A name may also be kept that nothing has. */
  isCustomLocation?: boolean;
  onSelect: (place: FoundPlace, typed: string) => void;
  /** The page is gone: was a place chosen on it? */
  onUnMountScreen?: (isChosen: boolean) => void;
}

export interface PlacesRoutes {
  GENERAL_CITY_SELECTION: {
    service?: string;
    selectedCity?: CityRecord;
    onSelectCity: (city: CityRecord) => void;
  };
  LOCALITY_SELECTION_SCREEN: PlaceSearchParams;
}
