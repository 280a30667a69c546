/*
 * Turns the answers in the store into rows that can be picked. The rows are filtered first, and
 * then failure, waiting and an empty result are dealt with before anything is listed. A pressed
 * project goes to onProject, while any other place becomes a LocationEntity and goes to onPick
 * with its home city and its rank. The component sends no request itself: a retry goes back to the
 * parent through onAskAgain.
 */
import Search from 'lucide-react-native/icons/search';
import { useSelector } from 'react-redux';
import { Notice } from '../../../ui/notices/Notice';
import { TryAgain } from '../../../ui/notices/TryAgain';
import { citiesOf, type CityRecord } from '../../cities/cityRecords';
import type { LocationEntity } from '../../search/FilterParams';
import type { LocalitySuggestion, SearchedService } from '../placeActions';
import { serviceKey, superTypeCode } from '../placeKinds';
import type { PlaceState } from '../PlaceOptions';
import type { PickedProject } from './PlacePickerProps';
import { getType } from './placeTexts';
import { SearchNotFound } from './SearchNotFound';
import { SearchResultPlaceholder } from './SearchResultPlaceholder';
import { SearchResultRow } from './SearchResultRow';
import type { PickPlace } from './usePicks';

const LOCALITY = 'locality';
const PROJECT = 'project';
/**
 * These kinds are offered only if onProject is given. Those that go through onPick, landmarks and
 * developers, also end the picking at once.
 */
const SINGLE = new Set([PROJECT, 'establishment', 'builder']);

/**
 * A developer is coded by its type, any other place by its super type. The plain type is kept
 * beside it as regionType.
 */
const entityOf = ({ uuid, name, type, super_type: superType }: LocalitySuggestion): LocationEntity => ({
  uuid,
  label: name,
  type: superTypeCode(type === 'builder' ? type : superType),
  regionType: type,
});

interface PlaceSuggestionsProps {
  text: string;
  service: SearchedService;
  city: CityRecord;
  onPick: PickPlace;
  onProject?: (project: PickedProject) => void;
  onAskAgain: () => void;
}

/** What the typed text may mean. */
export const PlaceSuggestions = ({
  text,
  service,
  city,
  onPick,
  onProject,
  onAskAgain,
}: PlaceSuggestionsProps) => {
  const { fetching, hasFailed, data } = useSelector((state: PlaceState) => state.localitySelect);
  const cities = useSelector((state: PlaceState) => state.citySelect);
  const typed = text.trim();

  // With “Ban” answered and “Bane” still being fetched, Baner stays in sight and Bandra drops out.
  // Once the fetch is over, the names are no longer compared with the text.
  const isOffered = ({ type, name }: LocalitySuggestion): boolean => {
    const kind = type.toLowerCase();
    if (kind !== LOCALITY && !(onProject && SINGLE.has(kind))) return false;
    // Until its own answer has come, a longer text only narrows the last one down.
    return !fetching || name.toLowerCase().includes(typed.toLowerCase());
  };
  const rows = data.results.filter(isOffered);

  // Failure comes first, so old rows don't hide it. The placeholder shows only if narrowing has
  // left no row to keep.
  if (hasFailed) return <TryAgain onPress={onAskAgain} text="We couldn’t look for this place" />;
  if (!rows.length && fetching) return <SearchResultPlaceholder />;
  if (!rows.length)
    return typed ? (
      <Notice text="Check the spelling, or try a place nearby." title={`We couldn’t find “${typed}”`} />
    ) : null;

  // Undefined if the answer names no city or the lists for this service don't hold it. A pick then
  // stays within the current city.
  const homeOf = ({ city_select_uuid: uuid }: LocalitySuggestion): CityRecord | undefined =>
    uuid ? citiesOf(cities, serviceKey(service)).find((known) => known.uuid === uuid) : undefined;
  const isElsewhere = ({ city_select_uuid: uuid }: LocalitySuggestion): boolean =>
    Boolean(uuid) && uuid !== city.uuid;

  const choose = (place: LocalitySuggestion, rank: number): void => {
    const home = homeOf(place);
    const kind = place.type.toLowerCase();
    // A project is handed over without joining the picks. Its otherCity is set only for a known
    // city that differs from the searched one.
    if (kind === PROJECT)
      onProject?.({
        uuid: place.uuid,
        name: place.name,
        showSerp: place.show_serp ?? false,
        otherCity: home?.uuid === city.uuid ? undefined : home,
      });
    else onPick(entityOf(place), { home, isLast: SINGLE.has(kind), search: text, rank });
  };

  // There is at least one row here, so every can't be true of an empty list. During a fetch the
  // notice waits, because the rows still belong to the earlier text.
  return (
    <>
      {typed !== '' && !fetching && rows.every(isElsewhere) && (
        <SearchNotFound city={city.name ?? ''} search={typed} />
      )}
      {rows.map((place, index) => (
        <SearchResultRow
          key={place.uuid}
          icon={typed ? Search : undefined}
          kind={getType(place.type.toLowerCase(), place.super_type)}
          onPress={() => choose(place, index)}
          search={text}
          testID={`place-${place.uuid}`}
          text={place.name}
        />
      ))}
    </>
  );
};
