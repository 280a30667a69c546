/*
 * Lists the neighbours of a picked place as rows, each with its distance from that place, and
 * hands the one pressed to `onPick`. The neighbours come from the caller; the city lists are read
 * from the store to find the city of each. Nothing is dispatched here, so what a pick changes is
 * up to the caller.
 */
import Plus from 'lucide-react-native/icons/plus';
import { View, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { PROPERTY_TYPE } from '../../../shared/constants/vocabulary';
import { textOf } from '../../../shared/utilities/answerFields';
import { RoleText } from '../../../ui/text/RoleText';
import { findCityData } from '../../cities/cityRecords';
import type { LocationEntity } from '../../search/FilterParams';
import type { NearbyLocality, SearchedService } from '../placeActions';
import { serviceKey } from '../placeKinds';
import type { PlaceState } from '../PlaceOptions';
import { distanceText, shortName } from './placeTexts';
import { SearchResultRow } from './SearchResultRow';
import type { PickPlace } from './usePicks';

interface NearbyPlacesProps {
  places: readonly NearbyLocality[];
  /** Which they surround. */
  around: LocationEntity;
  service: SearchedService;
  onPick: PickPlace;
}

/** Places to pick beside the last one. */
export const NearbyPlaces = ({ places, around, service, onPick }: NearbyPlacesProps) => {
  const cities = useSelector((state: PlaceState) => state.citySelect);
  const name = shortName(around);
  return (
    <View>
      <RoleText kind="heading" style={styles.heading}>
        Localities near {name}
      </RoleText>
      {places.map((place, index) => {
        const uuid = textOf(place.uuid);
        // The display name comes first, then the plain one; the same text is shown in the row and
        // passed on with the pick.
        const label = textOf(place.display_name) || textOf(place.name);
        // A neighbour can lie in another city than the place it surrounds, so its own city goes
        // along with the pick. It is looked up among the cities of the current service and can be
        // missing there. The rank beside it counts from 0, so the first row gives 0.
        const home = findCityData(cities, serviceKey(service), place.city_uuid);
        return (
          <SearchResultRow
            key={uuid}
            icon={Plus}
            note={distanceText(place.distance, name)}
            onPress={() =>
              onPick(
                { uuid, label, type: PROPERTY_TYPE.POLYGON_UC, regionType: PROPERTY_TYPE.LOCALITY_LC },
                { home, rank: index },
              )
            }
            testID={`place-${uuid}`}
            text={label}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({ heading: { marginTop: 16, marginBottom: 4 } });
