/*
 * Renders two fields side by side, each opening its own sheet of places: one for the city, one for
 * a locality in it. The parent holds both choices, while the search text and sheet state live
 * here. Cities are filtered from a list at hand; localities are either the popular ones in the
 * store or the results of a search within the city. The locality field is disabled until the city
 * has a uuid.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCityLists } from '@tavreno/common/domain/cities/picker/useCityLists';
import { citiesOf } from '@tavreno/common/domain/cities/cityRecords';
import { getPopularCities } from '@tavreno/common/domain/cities/popularCities';
import { initFetchPopularLocalities } from '@tavreno/common/domain/places/placeActions';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { searchLocalities } from '../../shared/places/searchLocalities';
import { usePlaceSearch } from '../../shared/places/usePlaceSearch';
import { PressableFloatingField } from '../../shared/PressableFloatingField';
import { searchCities } from '../../shared/searchCities';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { DropdownPickerSheet } from './DropdownPickerSheet';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import type { PinningPlace } from './PinningProject';

const { CITY, LOCALITY, POPULAR_CITIES, POPULAR_LOCALITIES, SEARCH_CITY, SEARCH_LOCALITY } = PINNING_TEXTS;
const SERVICE = { name: SERVICE_TYPE.BUY_LC };

interface PinningLocationPickersProps {
  city: PinningPlace;
  locality: PinningPlace;
  /**
   * Choosing a city doesn't touch the locality here, so keeping the two in step is up to the
   * parent.
   */
  onCitySelected: (city: PinningPlace) => void;
  onLocalitySelected: (locality: PinningPlace) => void;
  errors?: { city?: string; locality?: string };
}

/**
 * Each picker calls this for itself, so typing in one doesn't affect the other. Closing a sheet
 * clears its search, and the next opening starts with the whole list.
 */
const useSearch = () => {
  const [search, setSearch] = useState('');
  const sheet = useSheet({ onClosed: () => setSearch('') });
  return { sheet, search, onSearch: setSearch };
};

/**
 * Brings different records to the one shape that the sheet takes. A missing uuid or name becomes
 * an empty string; for a city, an empty uuid keeps the locality field disabled.
 */
const placeOf = ({ uuid = '', name = '' }: { uuid?: string; name?: string }): PinningPlace => ({
  uuid,
  name,
});

/** A city, and a locality of it. */
export const PinningLocationPickers = ({
  city,
  locality,
  onCitySelected,
  onLocalitySelected,
  errors = {},
}: PinningLocationPickersProps) => {
  const dispatch = useSellerDispatch();
  useCityLists(SERVICE);
  const known = citiesOf(
    useSellerSelector(({ citySelect }) => citySelect),
    SERVICE.name,
  );
  // The popular cities fill in as long as the store has none for this service.
  const cities = known.length ? known : getPopularCities();
  const popular = useSellerSelector(({ popularLocality }) => popularLocality);
  const cityPick = useSearch();
  const localityPick = useSearch();
  // Spaces alone count as nothing typed, so the popular localities stay.
  const typed = localityPick.search.trim();
  const found = usePlaceSearch(
    (input) =>
      createPromiseDispatch(searchLocalities, dispatch, { params: { polygon_uuid: city.uuid, input } }),
    typed,
  );

  // The result of the dispatch is dropped; progress and failure are read from the popularLocality
  // state instead.
  const loadPopular = (): void =>
    void dispatch(initFetchPopularLocalities({ service: SERVICE.name, cityUuid: city.uuid }));
  // Asks anew at each opening, because the store is read by service and not by city, and the city
  // may have changed since.
  const openLocalities = (): void => {
    loadPopular();
    localityPick.sheet.open();
  };
  // Data, loading and retry are switched together, so a failed search offers to repeat the search
  // and a failed list to reload the list. onTryAgain is set only after a failure, since the sheet
  // takes its presence as the sign of one.
  const localities = typed
    ? {
        data: found.places.map(placeOf),
        isLoading: found.isLoading,
        onTryAgain: found.hasFailed ? found.tryAgain : undefined,
      }
    : {
        data: (popular.popularLocalities[SERVICE.name] ?? []).map(({ uuid, label }) =>
          placeOf({ uuid, name: label }),
        ),
        isLoading: popular.fetching,
        onTryAgain: popular.hasFailed ? loadPopular : undefined,
      };

  return (
    <View style={styles.row}>
      <PressableFloatingField
        error={errors.city}
        onPress={cityPick.sheet.open}
        placeholder={CITY}
        style={styles.field}
        testID="pinningCity"
        value={city.name}
      />
      <PressableFloatingField
        error={errors.locality}
        isDisabled={!city.uuid}
        onPress={openLocalities}
        placeholder={LOCALITY}
        style={styles.field}
        testID="pinningLocality"
        value={locality.name}
      />
      <DropdownPickerSheet
        {...cityPick}
        data={searchCities(cities, cityPick.search).map(placeOf)}
        dropDownTitle={POPULAR_CITIES}
        dropDownplaceholder={SEARCH_CITY}
        onItemSelect={onCitySelected}
      />
      <DropdownPickerSheet
        {...localityPick}
        {...localities}
        dropDownTitle={POPULAR_LOCALITIES}
        dropDownplaceholder={SEARCH_LOCALITY}
        onItemSelect={onLocalitySelected}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 16 },
  field: { flex: 1 },
});
