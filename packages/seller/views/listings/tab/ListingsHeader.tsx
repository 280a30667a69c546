import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { FilterSelectors } from '../filters/filters';
import { getFiltersArray } from '../filters/getFiltersArray';
import { updateListingFilters } from '../listingActions';
import type { ListingFilters } from '../ListingFilters';
import { listingKey, type ListingService } from '../listingKeys';
import { getListingList } from '../lists/listingLists';

const { FILTERS_SOURCE_LISTINGS, TITLE_LISTINGS } = SELLER_CONSTANTS;

interface ListingsHeaderProps {
  service: ListingService;
  isCommercial: boolean;
}

/** The tab’s title, and the way to the filter of the list below. */
export const ListingsHeader = ({ service, isCommercial }: ListingsHeaderProps) => {
  const { dispatch } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  const filters = useSellerSelector(
    (state) =>
      getListingList(state, listingKey(service, isCommercial)).filter?.filters as ListingFilters | undefined,
  );
  const bounds = useSellerSelector(FilterSelectors.getDefaultValuesListings);
  const count = filters ? getFiltersArray({ ...filters, service }, bounds).length : 0;
  const openFilters = (): void => {
    // The filter screen begins with what the list shows.
    dispatch(updateListingFilters({ ...(filters ?? defaultListingsFilterOf(service)), service }));
    navigation.navigate('FILTERS', {
      source: FILTERS_SOURCE_LISTINGS,
      service,
      screenName: 'listing filters',
      isCommercial,
    });
  };
  return (
    <View style={styles.header}>
      <RoleText kind="heading" style={styles.title}>
        {TITLE_LISTINGS}
      </RoleText>
      <PressArea
        accessibilityLabel={count ? `Filter, ${count} set` : 'Filter'}
        onPress={openFilters}
        style={styles.button}
        testID="listingFilters"
      >
        <SlidersHorizontal color={ROLES.light.text} size={20} />
        {count > 0 && (
          <View style={styles.badge}>
            <BaseText look={styles.count}>{count}</BaseText>
          </View>
        )}
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingLeft: 16,
  },
  title: { fontSize: 18, lineHeight: 24 },
  button: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 9,
    right: 9,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: ROLES.light.success,
  },
  count: { ...TEXT_STYLES.note, fontSize: 10, lineHeight: 14, color: ROLES.light.card },
});
