/*
 * Holds the picks while the picker is open and tells its user and the store about changes. A pick
 * may first move the search to another city; then it is joined to the others, tracked, and either
 * ends the picking or becomes the new draft. A position found by the phone ends up in the same
 * pick, only later. The draft carries the uuid of its city, which ties the picks to the city now
 * passed in.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { PhonePosition } from '../../../platform/position';
import { showNewToast, TOAST_POSITIONS } from '../../../ui/toasts/toastActions';
import type { CityRecord } from '../../cities/cityRecords';
import type { LocationEntity } from '../../search/FilterParams';
import {
  fetchCurrentLocationLocality,
  initFetchNearbyLocalities,
  removeSelectedLocality,
  resetNearbyLocalities,
} from '../placeActions';
import { serviceKey } from '../placeKinds';
import { joinPlaces } from './joinPlaces';
import type { PlacePickerProps } from './PlacePickerProps';
import { cityChangedText } from './placeTexts';

interface PickNotes {
  /** The city that it lies in, where that is known. */
  home?: CityRecord;
  /** It ends the picking. */
  isLast?: boolean;
  /** For the analytics. */
  search?: string;
  rank?: number;
}

export type PickPlace = (place: LocationEntity, notes?: PickNotes) => void;

interface Draft {
  /** The picks go when another city takes its place. */
  cityUuid: string | undefined;
  picks: readonly LocationEntity[];
}

/** What is picked so far. It counts once the picking ends, unless the picker's user says otherwise. */
export const usePicks = (
  { service, city, places, picksOne, onCityChange, onRemove, onDone, onPick, onTrack }: PlacePickerProps,
  onPicked: () => void,
) => {
  const dispatch = useDispatch();
  // Places added by default don't count as picks, so they get no chip and aren't part of what
  // onDone receives.
  const chosen = places.filter(({ addedByDefault }) => !addedByDefault);
  const [draft, setDraft] = useState<Draft>({ cityUuid: city.uuid, picks: chosen });
  // A draft for another city is ignored, not cleared: the picks fall back to what is chosen for
  // the city now passed in.
  const picks = draft.cityUuid === city.uuid ? draft.picks : chosen;

  const moveTo = (home: CityRecord | undefined): boolean => {
    // An unknown home, or the current city itself, changes nothing and gives false.
    if (!home?.uuid || home.uuid === city.uuid) return false;
    onCityChange(home);
    dispatch(showNewToast(cityChangedText(home), TOAST_POSITIONS.TOP));
    return true;
  };

  const pick: PickPlace = (place, { home, isLast = false, search = '', rank } = {}) => {
    const isElsewhere = moveTo(home);
    // Places of the old city are dropped. With two picks in one city, a pick in another leaves a
    // list of one.
    const next = joinPlaces(isElsewhere ? [] : picks, place);
    onTrack?.({
      service: serviceKey(service),
      rank,
      current_location: 0,
      last_search: 1,
      search_string: search,
      polygon_id: place.uuid,
      selected_value: place.label,
      suggestion_type: place.regionType,
    });
    onPicked();
    // The list goes straight to onDone; the draft stays as it was, and neither neighbours nor
    // onPick follow.
    if (picksOne || isLast) {
      onDone(next);
      return;
    }
    // Stored under the new city at once, so the pick shows as soon as the parent passes that city
    // in.
    setDraft({ cityUuid: isElsewhere ? home?.uuid : city.uuid, picks: next });
    if (place.uuid) dispatch(initFetchNearbyLocalities({ uuid: place.uuid, service }));
    onPick?.(next);
  };

  const remove = (place: LocationEntity): void => {
    // Compares by identity, so it needs the object from picks and not a copy.
    const left = picks.filter((other) => other !== place);
    setDraft({ cityUuid: city.uuid, picks: left });
    // Only a place that was chosen before is the parent's to take back; a fresh pick is merely
    // removed from the store.
    if (places.some(({ uuid, id }) => uuid === place.uuid && id === place.id)) onRemove(place);
    else if (place.uuid) dispatch(removeSelectedLocality(place.uuid));
    onPick?.(left);
  };

  // An answer that comes after the picker has gone is nobody's.
  const isHere = useRef(false);
  // Renewed after every render, so a position that arrives late joins the picks of that moment,
  // not those from when the button was pressed.
  const latest = useRef(pick);
  useEffect(() => {
    latest.current = pick;
  });
  const begin = useEffectEvent(() => dispatch(resetNearbyLocalities()));
  useEffect(() => {
    isHere.current = true;
    begin();
    return () => {
      isHere.current = false;
    };
  }, []);

  const pickAt = (position: PhonePosition): void => {
    onTrack?.({ current_location: 1, service: serviceKey(service) });
    const found = (place: LocationEntity, home: CityRecord): void => {
      if (isHere.current) latest.current(place, { home });
    };
    dispatch(fetchCurrentLocationLocality({ ...position, service }, found));
  };

  return { picks, pick, remove, pickAt };
};
