import type { CityRecord } from '../../cities/cityRecords';
import type { LocationEntity } from '../../search/FilterParams';
import type { SearchedService } from '../placeActions';

export interface PickedProject {
  uuid: string;
  name: string;
  /** The back end wants its homes shown as results, not its own page. */
  showSerp: boolean;
  /** Where it lies, if not in the city that was searched. */
  otherCity?: CityRecord;
}

/** What a picker of places is for: its user says where they come from, and what a pick does. */
export interface PlacePickerProps {
  service: SearchedService;
  city: CityRecord;
  /** Those that are chosen already. The picks begin with them. */
  places: readonly LocationEntity[];
  /** Those that were searched lately in this city. */
  recent?: readonly LocationEntity[];
  /** Stands before the city's name. */
  heading?: string;
  /** Of the button that ends the picking. */
  buttonTitle: string;
  /** Takes the place of going back one screen. */
  onBack?: () => void;
  /** Leads to the cities. */
  onCityPress?: () => void;
  /** A place of another city was picked. That city comes next as `city`, and the old one's places go. */
  onCityChange: (city: CityRecord) => void;
  /** A place that was chosen before is taken back, at once. */
  onRemove: (place: LocationEntity) => void;
  /** The picks take the place of what was chosen before. */
  onDone: (places: readonly LocationEntity[]) => void;
  /** Every pick counts at once. */
  onPick?: (places: readonly LocationEntity[]) => void;
  /** Without it only localities are offered, with it landmarks and developers too. */
  onProject?: (project: PickedProject) => void;
  /** The first pick ends the picking. */
  picksOne?: boolean;
  /** With nothing typed, the last answers stand where popular places would. */
  keepsAnswers?: boolean;
  /** What was picked, for the analytics. */
  onTrack?: (label: object) => void;
}
