/*
 * Shows a search box above the cities of a service and reports the one that is pressed. While
 * nothing is typed it lists the popular cities as tiles and the others under a row of letters.
 * Typing filters the known cities at once and also asks the back end for places, whose rows lead
 * to the city they lie in. If the user of the component passes `find`, that rule replaces both the
 * filter and the back end. Every tile and row ends in the same pick.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Chip, ChipRow } from '../../../ui/choices/Chip';
import { SearchBox } from '../../../ui/fields/SearchBox';
import { Notice } from '../../../ui/notices/Notice';
import { TryAgain } from '../../../ui/notices/TryAgain';
import { RoleText } from '../../../ui/text/RoleText';
import { SearchResultPlaceholder } from '../../places/picker/SearchResultPlaceholder';
import { SearchResultRow } from '../../places/picker/SearchResultRow';
import { cityAutocomplete } from '../../places/placeActions';
import { serviceKey } from '../../places/placeKinds';
import type { PlaceState } from '../../places/PlaceOptions';
import type { CityRecord } from '../cityRecords';
import { CitySelectors } from '../CitySelectors';
import { getDefaultAlphabetFilter, getPopularCities } from '../popularCities';
import type { CityPickerProps } from './CityPickerProps';
import { CityTile } from './CityTile';
import { useCityLists } from './useCityLists';

const {
  getServiceSpecificTopCities,
  getServiceSpecificOtherCities,
  getServiceSpecificAlphabeticOtherCities,
} = CitySelectors;

interface CitySelectionProps extends CityPickerProps {
  /** Finds by a rule of its own, and among the names of cities alone. */
  find?: (cities: readonly CityRecord[], text: string) => readonly CityRecord[];
  autoFocus?: boolean;
  /** Stands before the others. */
  first?: CityRecord;
}

/** The cities of a service: the popular ones with pictures, the others by letter, all of them by what is typed. */
export const CitySelection = ({
  service,
  city: inUse,
  onPick,
  find,
  autoFocus = false,
  first,
}: CitySelectionProps) => {
  const dispatch = useDispatch();
  useCityLists(service);
  // Handed to the selectors so that the lists are those of this picker's service, which need not
  // be the searched one.
  const key = serviceKey(service);
  const top = useSelector((state: PlaceState) => getServiceSpecificTopCities(state, key));
  const others = useSelector((state: PlaceState) => getServiceSpecificOtherCities(state, key));
  const byLetter = useSelector((state: PlaceState) => getServiceSpecificAlphabeticOtherCities(state, key));
  const { isFetching, hasFailed, suggestions } = useSelector((state: PlaceState) => state.citySelect);
  const [text, setText] = useState('');
  const [chosenLetter, setLetter] = useState('');
  // Worked out at each render instead of being corrected in state. At first the chosen letter is
  // empty, and after a change of service it may have no cities; in both cases the default letter
  // is shown.
  const letter = chosenLetter in byLetter ? chosenLetter : getDefaultAlphabetFilter(byLetter);
  // The built-in popular cities stand in while the service has no top cities, for example before
  // its lists have arrived.
  const known: readonly CityRecord[] = top.length ? top : getPopularCities();
  // The city put in front is dropped from the rest by uuid, or it would appear twice under one
  // key. One without a name is left out.
  const popular = first?.name ? [first, ...known.filter(({ uuid }) => uuid !== first.uuid)] : known;
  const typed = text.trim().toLowerCase();

  const ask = (value: string) =>
    dispatch(cityAutocomplete({ text: value, service, fromCitySelectScreen: true }));
  // With a rule of its own the picker never asks the back end, so the request's state is ignored
  // further down as well.
  const type = (value: string): void => {
    setText(value);
    if (!find) ask(value);
  };
  const pick = (city: CityRecord): void => {
    Keyboard.dismiss();
    onPick(city);
  };

  const renderTile = (city: CityRecord, hasPicture: boolean) => (
    <CityTile
      key={city.uuid}
      city={city}
      hasPicture={hasPicture}
      isSelected={city.uuid === inUse?.uuid}
      onPress={() => pick(city)}
    />
  );

  const renderFound = () => {
    const all = [...popular, ...others];
    // `find` gets the text as typed, the built-in filter the trimmed, lower-case form: " Pun"
    // finds Pune.
    const named = find ? find(all, text) : all.filter(({ name = '' }) => name.toLowerCase().includes(typed));
    // A place is shown only if its city is among those listed, since a pick has to yield a city.
    // Suggestions of type city are dropped because the names above cover them. While a request
    // runs, the suggestions may still answer earlier text, so they must contain what is typed now:
    // with "ban" typed, a leftover "Andheri" disappears. Once the answer is in, its places stay
    // even if their names don't contain the text.
    const places = (find ? [] : suggestions).flatMap((place) => {
      const city = all.find(({ uuid }) => uuid === place.city_select_uuid);
      const fits = !isFetching || place.name.toLowerCase().includes(typed);
      return city && fits && place.type !== 'city' ? [{ place, city }] : [];
    });
    // Failure, waiting and "not found" matter only when there is nothing to show; cities matched
    // on the device stay visible even if the request failed. Failure is tested first, so trying
    // again is offered before the placeholder or the notice.
    if (!named.length && !places.length) {
      if (hasFailed && !find)
        return <TryAgain onPress={() => ask(text)} text="We couldn’t look for this city" />;
      if (isFetching && !find) return <SearchResultPlaceholder />;
      return (
        <Notice
          text="Check the spelling, or choose a city nearby."
          title={`We couldn’t find “${text.trim()}”`}
        />
      );
    }
    // Cities come before places. A place's row shows its city as the kind and picks that city, not
    // the place.
    return (
      <View>
        {named.map((city) => (
          <SearchResultRow
            key={city.uuid}
            icon={MapPin}
            kind="City"
            onPress={() => pick(city)}
            search={text}
            testID={`city-${city.uuid}`}
            text={city.name ?? ''}
          />
        ))}
        {places.map(({ place, city }) => (
          <SearchResultRow
            key={place.uuid}
            icon={MapPin}
            kind={city.name}
            onPress={() => pick(city)}
            search={text}
            testID={`place-${place.uuid}`}
            text={place.name}
          />
        ))}
      </View>
    );
  };

  // The trimmed text decides, so typing only spaces leaves the popular cities in view.
  return (
    <View style={styles.page}>
      <SearchBox
        autoFocus={autoFocus}
        name="Search City"
        onChangeText={type}
        testID="citySearch"
        value={text}
      />
      {typed ? (
        renderFound()
      ) : (
        <>
          <RoleText kind="heading" style={styles.heading}>
            Popular Cities
          </RoleText>
          <View style={styles.tiles}>{popular.map((city) => renderTile(city, true))}</View>
          {others.length > 0 && (
            <>
              <RoleText kind="heading" style={styles.heading}>
                Other Cities
              </RoleText>
              <ChipRow inset={0}>
                {Object.keys(byLetter).map((first) => (
                  <Chip
                    key={first}
                    isSelected={first === letter}
                    label={first}
                    onPress={() => setLetter(first)}
                  />
                ))}
              </ChipRow>
              <View style={styles.lines}>{byLetter[letter]?.map((city) => renderTile(city, false))}</View>
            </>
          )}
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 4 },
  heading: { marginTop: 20, marginBottom: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  lines: { marginTop: 12, rowGap: 8 },
});
