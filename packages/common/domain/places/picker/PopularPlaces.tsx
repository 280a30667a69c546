/*
 * Lists the popular localities of a city for one service and asks for them if the store doesn't
 * hold them yet. The store keeps a list per service name, together with the uuid of the city it
 * belongs to, and that pair decides whether a list may be shown. Places that are chosen or picked
 * are left out before the list is shortened. A press hands the place to onPick with its rank.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { SERVICE_TYPE } from '../../../shared/constants/vocabulary';
import { PressArea } from '../../../ui/buttons/PressArea';
import { TryAgain } from '../../../ui/notices/TryAgain';
import { RoleText } from '../../../ui/text/RoleText';
import { useRoles } from '../../../ui/theme/DarkLook';
import type { CityRecord } from '../../cities/cityRecords';
import type { LocationEntity } from '../../search/FilterParams';
import { initFetchPopularLocalities, type SearchedService } from '../placeActions';
import type { PlaceState } from '../PlaceOptions';
import { placePrice } from './placeTexts';
import { SearchResultPlaceholder } from './SearchResultPlaceholder';
import { SearchResultRow } from './SearchResultRow';
import type { PickPlace } from './usePicks';

const COLLAPSED = 3;

interface PopularPlacesProps {
  service: SearchedService;
  city: CityRecord;
  /** Before the picking began. */
  chosen: readonly LocationEntity[];
  picks: readonly LocationEntity[];
  onPick: PickPlace;
}

/** What others pick in this city. */
export const PopularPlaces = ({ service, city, chosen, picks, onPick }: PopularPlacesProps) => {
  const { accent } = useRoles();
  const dispatch = useDispatch();
  // A service without a name is treated as buying, both for the request and for looking up the
  // list.
  const { name = SERVICE_TYPE.BUY_LC, isFlatmates, isCommercial } = service;
  const { popularLocalities, cityUuids, fetching, hasFailed } = useSelector(
    (state: PlaceState) => state.popularLocality,
  );
  const [isCollapsed, setCollapsed] = useState(true);

  // One list is held per service, so after a change of city the old list is still there but no
  // longer counts as known.
  const isKnown = cityUuids[name] === city.uuid;

  // The defaults let the retry call it with no arguments for the city and service now in view.
  const fetch = (cityUuid = city.uuid, service = name) =>
    dispatch(initFetchPopularLocalities({ cityUuid, service }));
  // As an effect event it reads the latest isKnown without making it a dependency. The effect
  // therefore runs again only for another city or service, not because an answer has arrived.
  const begin = useEffectEvent((cityUuid: string, service: string) => {
    if (!isKnown) fetch(cityUuid, service);
  });
  useEffect(() => {
    if (city.uuid) begin(city.uuid, name);
  }, [city.uuid, name]);

  if (fetching) return <SearchResultPlaceholder />;
  // A failure is shown only when there is no list for this city to fall back on.
  if (hasFailed && !isKnown)
    return <TryAgain onPress={() => fetch()} text="The popular localities didn’t load" />;
  const taken = new Set([...chosen, ...picks].map(({ uuid }) => uuid));
  const left = (isKnown ? popularLocalities[name] : undefined) ?? [];
  const places = left.filter(({ uuid }) => !taken.has(uuid));
  if (!places.length) return null;
  // Shortening needs more than three places and nothing chosen beforehand. For buying, seven
  // places give three rows and the toggle, while three places give three rows without it. Other
  // services show the whole list.
  const isLong = places.length > COLLAPSED && !chosen.length;
  const hasToggle = isLong && name === SERVICE_TYPE.BUY_LC;
  // The cut comes after the filter, so picking one of the three rows brings the fourth up. The
  // rank counts within these shown rows, not within the stored list.
  const shown = hasToggle && isCollapsed ? places.slice(0, COLLAPSED) : places;
  return (
    <View>
      <RoleText kind="heading" style={styles.heading}>
        Popular Localities
      </RoleText>
      {shown.map(({ uuid, label, type, regionType, price }, index) => (
        <SearchResultRow
          key={uuid}
          note={isFlatmates || isCommercial ? undefined : placePrice(price)}
          onPress={() => onPick({ uuid, label, type, regionType }, { rank: index })}
          testID={`place-${uuid}`}
          text={label ?? ''}
        />
      ))}
      {hasToggle && (
        <PressArea hitSlop={6} onPress={() => setCollapsed(!isCollapsed)} style={styles.toggle}>
          <RoleText tone="accent">Load {isCollapsed ? 'More' : 'Less'}</RoleText>
          <ChevronDown color={accent} size={16} style={isCollapsed ? undefined : styles.turned} />
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { marginTop: 16, marginBottom: 4 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    minHeight: 44,
    alignSelf: 'flex-start',
  },
  turned: { transform: [{ rotate: '180deg' }] },
});
