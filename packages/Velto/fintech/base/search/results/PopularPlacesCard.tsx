/*
 * Offers up to six popular localities of the searched city as chips and hands the pressed one to
 * `onPick`. The places come from the store, where each service has its list and the uuid of the
 * city it belongs to. When that is not the searched city, the effect asks for new ones, and the
 * card stays hidden until there is something to show.
 */
import { initFetchPopularLocalities } from '@tavreno/common/domain/places/placeActions';
import type { FilterParams, LocationEntity } from '@tavreno/common/domain/search/FilterParams';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';

const MOST = 6;

interface PopularPlacesCardProps {
  filters: FilterParams;
  onPick: (place: LocationEntity) => void;
}

/** Between the homes: where others look in this city. */
export const PopularPlacesCard = ({ filters, onPick }: PopularPlacesCardProps) => {
  const dispatch = useDispatch();
  const { serviceName: service = SERVICE_TYPE.BUY_LC, city_uuid: city, base = [] } = filters;
  const { popularLocalities, cityUuids } = useSuiteSelector(({ popularLocality }) => popularLocality);
  // After a change of city the store may still hold the places of the former one, and this
  // comparison keeps them off the card.
  const isKnown = cityUuids[service] === city;

  useEffect(() => {
    if (city && !isKnown) dispatch(initFetchPopularLocalities({ cityUuid: city, service }));
  }, [city, service, isKnown, dispatch]);

  // Chosen places go before the cut to MOST, so with two of eight chosen, the other six still fill
  // the card.
  const places = (isKnown ? (popularLocalities[service] ?? []) : []).filter(
    ({ uuid, label }) => label && !base.some((chosen) => chosen.uuid === uuid),
  );
  if (!places.length) return null;
  return (
    <Card testID="popularPlaces" title="Popular localities">
      <View style={styles.places}>
        {places.slice(0, MOST).map(({ uuid, label = '', type, regionType }) => (
          <Chip key={uuid} label={label} onPress={() => onPick({ uuid, label, type, regionType })} />
        ))}
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({ places: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
