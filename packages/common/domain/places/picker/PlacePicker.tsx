/*
 * Puts together the page for picking places: a header with the search box and the chips, then the
 * offers, then a button that hands the picks over. The picks live in usePicks, while the typed
 * text is held here and cleared by a callback on every pick. Typing dispatches a request, and the
 * offers read its answers from the store rather than from this component. What is offered follows
 * from the text, the number of picks and the neighbours known for the last pick.
 */
import History from 'lucide-react-native/icons/history';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { backPress } from '../../../frame/navigation/backPress';
import { SERVICE_TYPE } from '../../../shared/constants/vocabulary';
import { PressArea } from '../../../ui/buttons/PressArea';
import { PrimaryButton } from '../../../ui/buttons/PrimaryButton';
import { SearchBox } from '../../../ui/fields/SearchBox';
import { HeaderBackButton } from '../../../ui/images/HeaderBackButton';
import { Screen } from '../../../ui/screens/Screen';
import { BaseText } from '../../../ui/text/BaseText';
import { RoleText } from '../../../ui/text/RoleText';
import { useRoles } from '../../../ui/theme/DarkLook';
import { FONTS } from '../../../ui/theme/FONTS';
import { useCityLists } from '../../cities/picker/useCityLists';
import { localityAutocomplete } from '../placeActions';
import type { PlaceState } from '../PlaceOptions';
import { CurrentLocationButton } from './CurrentLocationButton';
import { MOST_PLACES } from './joinPlaces';
import { NearbyPlaces } from './NearbyPlaces';
import { PlaceChips } from './PlaceChips';
import type { PlacePickerProps } from './PlacePickerProps';
import { PlaceSuggestions } from './PlaceSuggestions';
import { placesHeading } from './placeTexts';
import { PopularPlaces } from './PopularPlaces';
import { SearchResultRow } from './SearchResultRow';
import { usePicks } from './usePicks';

/** The page on which somebody says where in a city they look: up to five places, typed, popular, near or recent. */
export const PlacePicker = (props: PlacePickerProps) => {
  const { service, city, places, recent = [], buttonTitle, onBack, onCityPress, onDone, onProject } = props;
  const { heading = placesHeading(service, Boolean(onProject)), keepsAnswers = false } = props;
  const { text: textColor } = useRoles();
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const [text, setText] = useState('');
  useCityLists(service);
  // The callback empties the search box after a pick, so the offers go back from suggestions to
  // neighbours or popular places.
  const { picks, pick, remove, pickAt } = usePicks(props, () => setText(''));
  const nearby = useSelector((state: PlaceState) => state.nearbyLocalities.nearbyLocalities);

  // The limit is kept by offering nothing more once it is reached, since joinPlaces doesn't count.
  // The comparison also covers a picker that begins with more than five.
  const isFull = picks.length >= MOST_PLACES;
  // Neighbours are stored under the uuid of the place they surround, and only the newest pick
  // counts. With Baner and then Aundh picked, those of Aundh are offered; once Aundh is removed,
  // whatever the store holds for Baner is used, as a removal asks for nothing new.
  const last = picks.at(-1);
  const taken = new Set(picks.map(({ uuid }) => uuid));
  const near = (nearby[last?.uuid ?? ''] ?? []).filter(({ uuid }) => !taken.has(uuid));
  const lately = recent.filter(({ uuid }) => !taken.has(uuid));

  const ask = (typed: string) => dispatch(localityAutocomplete({ text: typed, base: places, service, city }));
  // Blank text is sent on as well, unless keepsAnswers is set. Then the request is left out, so
  // that clearing the box doesn't replace the answers that are to stay in sight.
  const type = (typed: string): void => {
    setText(typed);
    if (typed.trim() || !keepsAnswers) ask(typed);
  };

  // The order of the cases decides. A full list beats everything, even typed text. Typed text
  // beats neighbours, and neighbours beat both the kept answers and the popular places. With
  // keepsAnswers, one pick and an empty box, the neighbours show if there are any, otherwise the
  // last answers do.
  const renderOffers = () => {
    if (isFull)
      return (
        <RoleText style={styles.full} tone="quiet">
          You can search in up to five places at once. Remove one to add another.
        </RoleText>
      );
    if (text.trim() || (keepsAnswers && !near.length))
      return (
        <PlaceSuggestions
          city={city}
          onAskAgain={() => ask(text)}
          onPick={pick}
          onProject={onProject}
          service={service}
          text={text}
        />
      );
    // These are already without the picked places, so a list whose every place has been picked
    // counts as empty and falls through to the popular ones.
    if (last && near.length)
      return <NearbyPlaces around={last} onPick={pick} places={near} service={service} />;
    // For this one service the expression is false, which React draws as nothing.
    return (
      service.name !== SERVICE_TYPE.PG_LC && (
        <PopularPlaces chosen={places} city={city} onPick={pick} picks={picks} service={service} />
      )
    );
  };

  // Chips share the line with the text field until the list is full; then isNarrow is off and they
  // may take all the width. With picks the placeholder is blanked, as the chips stand in its
  // place.
  const header = (
    <View style={styles.header}>
      <View style={styles.bar}>
        <HeaderBackButton
          color={textColor}
          onPress={onBack ?? (() => backPress(navigation))}
          style={styles.back}
        />
        <RoleText accessibilityRole="header" style={styles.heading}>
          {heading}
          <BaseText look={styles.city}>{city.name}</BaseText>
        </RoleText>
        {onCityPress && (
          <PressArea hitSlop={12} onPress={onCityPress} testID="changeCity">
            <RoleText tone="accent">Change City</RoleText>
          </PressArea>
        )}
      </View>
      <SearchBox
        isFull={isFull}
        name={onProject ? 'Search Locality, Landmark, Project...' : 'Search Locality...'}
        onChangeText={type}
        placeholder={picks.length ? '' : undefined}
        start={picks.length ? <PlaceChips isNarrow={!isFull} onRemove={remove} places={picks} /> : undefined}
        testID="placeSearch"
        value={text}
      />
    </View>
  );

  // The footer exists only while something is picked, so its button doesn't hand an empty list to
  // onDone. Taking back the last chip removes the button too.
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        picks.length > 0 && (
          <PrimaryButton
            onPress={() => onDone(picks)}
            style={styles.button}
            testID="results_searchLocality"
            title={buttonTitle}
          />
        )
      }
      header={header}
      onBack={onBack}
    >
      {!text && !picks.length && <CurrentLocationButton onFound={pickAt} />}
      {!text && !isFull && lately.length > 0 && (
        <View>
          <RoleText kind="heading" style={styles.title}>
            Recent searches
          </RoleText>
          {lately.map((place) => (
            <SearchResultRow
              key={place.uuid}
              icon={History}
              onPress={() => pick(place)}
              testID={`recent-${place.uuid}`}
              text={place.label ?? ''}
            />
          ))}
        </View>
      )}
      {renderOffers()}
    </Screen>
  );
};

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingBottom: 12 },
  bar: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 56, paddingVertical: 8 },
  back: { marginLeft: 0 },
  heading: { flex: 1 },
  city: { fontFamily: FONTS.appFontMedium },
  title: { marginTop: 16, marginBottom: 4 },
  content: { paddingHorizontal: 16 },
  full: { marginTop: 24, textAlign: 'center' },
  button: { marginHorizontal: 16, marginVertical: 12 },
});
