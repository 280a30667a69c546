/*
 * Shows a home's address and the places near it with their distances. The address is worked out
 * from the home at each render, while the places are read from `nbhData` on the home. If that is
 * missing, an effect asks for it as soon as the coordinates are known, which may be later than the
 * first render. The card is left out while there is neither address nor place.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getPGAddress } from '@tavreno/common/domain/listings/getPGAddress';
import { recordsIn, wordOf, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { getStreetInfo } from '@tavreno/common/domain/listings/listingTexts';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { getLocationCoordinates } from '../contact/crfRecord';
import { getLocalityNeighbourhood } from './propertyActions';
import type { PropertyParams } from './propertyRoutes';

/**
 * Below a kilometre it rounds to ten metres, from there on to a tenth of a kilometre: 347 gives
 * "350 m" and 1240 gives "1.2 km".
 */
const distanceText = (metres: number): string =>
  metres < 1000 ? `${Math.round(metres / 10) * 10} m` : `${(metres / 1000).toFixed(1)} km`;

const addressOf = (home: Listing): string =>
  home.type === SERVICE_TYPE.PG_LC ? getPGAddress(home) : getStreetInfo(home, wordOf(home.type));

/** Where a home is, and what is near it. */
export const PropertyPlace = ({ home, params }: { home: Listing; params: PropertyParams }) => {
  const dispatch = useDispatch();
  const { accent } = useRoles();
  const { latitude, longitude } = getLocationCoordinates(home);
  const address = addressOf(home);
  // Places without a name are dropped, as the name is the main text of a row and part of its key.
  const near = recordsIn(home.nbhData).filter(({ name }) => wordOf(name) !== '');

  // An effect event sees the latest home and coordinates without being a dependency, so a new
  // `home` object doesn't cause another request.
  const ask = useEffectEvent(() => {
    if (home.nbhData) return;
    const { type, id, isProjectListing, projectListingId } = params;
    const question = { type, id, isProjectListing, projectListingId, latitude, longitude };
    dispatch(getLocalityNeighbourhood(question));
  });
  // Compared with null, because 0 is a valid latitude or longitude. The effect depends on this
  // flag and not on the numbers: it asks when they first appear, and slightly changed coordinates
  // later don't ask again.
  const isPlaced = latitude != null && longitude != null;
  useEffect(() => {
    if (isPlaced) ask();
  }, [isPlaced]);

  // Comes after the hooks, so places are asked for even while nothing is drawn.
  if (!address && !near.length) return null;
  return (
    <Card style={styles.card} testID="propertyPlace" title="Where it is">
      <View style={styles.rows}>
        {address !== '' && (
          <View style={styles.row}>
            <MapPin color={accent} size={20} />
            <RoleText style={styles.fill}>{address}</RoleText>
          </View>
        )}
        {near.map(({ name, type, distance }) => (
          <View key={`${wordOf(type)} ${wordOf(name)}`} style={styles.row}>
            <View style={styles.fill}>
              <RoleText>{wordOf(name)}</RoleText>
              <RoleText kind="note" tone="quiet">
                {wordOf(type)}
              </RoleText>
            </View>
            <RoleText tone="quiet">{distanceText(numberOf(distance))}</RoleText>
          </View>
        ))}
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 0 },
  rows: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
});
