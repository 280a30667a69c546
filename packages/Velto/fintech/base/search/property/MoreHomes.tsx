/*
 * Draws rows of other homes below the one that is open, and asks for them once, when the component
 * mounts. Nothing is handed back to it directly: it reads what the store holds for this home under
 * `dedicated`, and `rowsOf` turns that entry into titled rows at each render. Until there is an
 * entry an empty object stands in for it, so no row appears. A press on a card is tracked first
 * and then opens that home on top of this page.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SeekerPropertyCard } from '@tavreno/common/domain/listings/card/SeekerPropertyCard';
import { getPropertyKey, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { trackAdditionalPropertiesEvents } from '../results/searchEvents';
import { getPlacement } from '../results/searchLabels';
import type { DedicatedEntry } from '../places/dedicated';
import { fetchSimilarProperties, MORE_HOMES } from './propertyActions';
import { paramsOfHome } from './paramsOfHome';
import type { PropertyParams } from './propertyRoutes';
import { fetchExtraListings } from './propertyThunks';
import { isProjectType } from './serviceOfHome';

interface HomeRow {
  title: string;
  /**
   * Serves as React key, test id and tracking name, so two rows drawn together must differ in it.
   * For "resale" the placement becomes "Details_resale_properties".
   */
  source: string;
  homes: readonly ListingHit[];
}

const rowsOf = ({ similiar, listings = {} }: DedicatedEntry, type: string, serpId: number): HomeRow[] => {
  // Lists lie under a page and then under the service's name followed by "Listings". A missing
  // page or list gives an empty array, and the row is left out when drawing.
  const found = (page: number, service: string): readonly ListingHit[] =>
    (listings[page]?.[`${service}Listings`] ?? []) as readonly ListingHit[];
  // Just the project's own homes are read under `serpId`: with a `serpId` of 3 they come from
  // `listings[3]`, while its resale homes still come from `listings[1]`.
  const own: HomeRow[] = isProjectType(type)
    ? [
        { title: 'Homes in this project', source: 'project', homes: found(serpId, SERVICE_TYPE.BUY_LC) },
        { title: 'Resale homes in this project', source: 'resale', homes: found(1, MORE_HOMES.resale) },
      ]
    : [{ title: 'From owners nearby', source: 'owners', homes: found(1, MORE_HOMES.owner) }];
  return [
    { title: 'Similar homes', source: 'similar', homes: (similiar ?? []) as readonly ListingHit[] },
    ...own,
    { title: 'New nearby', source: 'recent', homes: found(1, MORE_HOMES.recent) },
  ];
};

/** Other homes for somebody who has looked at this one. Rows without any aren't there. */
export const MoreHomes = ({ home }: { home: PropertyParams }) => {
  const { type, id, serpId = 1 } = home;
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  // The key has the type and id alone, the same two that both requests below carry.
  const entry = useSuiteSelector(({ dedicated }) => dedicated[getPropertyKey(type, id)]);

  const ask = useEffectEvent(() => {
    dispatch(fetchSimilarProperties({ type, id, source: 'details_page' }));
    dispatch(fetchExtraListings({ type, id, serpId }));
  });
  // The empty list means one request per mount. Another home therefore needs a new instance of
  // this component, or its rows would not be asked for.
  useEffect(() => ask(), []);

  const open = (item: ListingHit, source: string): void => {
    // A second press comes while the page is already opening.
    if (!navigation.isFocused()) return;
    dispatch(trackAdditionalPropertiesEvents(source));
    const placement = getPlacement({ placement: `Details_${source}_properties` });
    navigation.push('dedicated', { ...paramsOfHome(item, 'details_page'), analyticsData: { placement } });
  };

  return (
    <View style={styles.rows}>
      {rowsOf(entry ?? {}, type, serpId)
        .filter(({ homes }) => homes.length)
        .map(({ title, source, homes }) => (
          <View key={source} testID={`moreHomes-${source}`}>
            <RoleText kind="heading" style={styles.title}>
              {title}
            </RoleText>
            <ScrollView contentContainerStyle={styles.row} horizontal showsHorizontalScrollIndicator={false}>
              {homes.map((item) => (
                <SeekerPropertyCard
                  key={getPropertyKey(item.type, item.id, item.isProjectListing, item.projectListingId)}
                  item={item}
                  onPress={() => open(item, source)}
                  style={styles.card}
                  testID={`more-${item.id}`}
                />
              ))}
            </ScrollView>
          </View>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  rows: { gap: 20, paddingTop: 10 },
  title: { paddingHorizontal: 16, paddingBottom: 10 },
  row: { gap: 12, paddingHorizontal: 16 },
  card: { width: 260, paddingBottom: 8 },
});
