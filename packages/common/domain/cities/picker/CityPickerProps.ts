import type { SearchedService } from '../../places/placeActions';
import type { CityRecord } from '../cityRecords';

/** What a picker of cities is for: its user says for which service, and what a pick does. */
export interface CityPickerProps {
  service: SearchedService;
  /** The one in use. */
  city?: CityRecord;
  /** Called once for every pick. */
  onPick: (city: CityRecord) => void;
}
