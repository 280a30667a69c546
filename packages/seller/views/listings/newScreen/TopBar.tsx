/*
 * Puts the title, the chat button and the filter button in one row, with the choice of sector and
 * services under them on the same card. The filter button only navigates: the screen it opens and
 * this bar share the filter through the store, and from there comes the answer whether something
 * is set.
 */
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { ChatIconWithCount } from '../../chat/buttons/ChatIconWithCount';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { getListingFiltersRevamp } from '../filters/filters';
import { isAnyListingFilterAppliedRevamp } from '../filters/queryBuilders';
import { SectorAndServices } from './SectorAndServices';

/** Leads to the chats and to the filter, and says what is listed below. */
export const TopBar = () => {
  const navigation = useSellerNavigation();
  // The answer is shown twice, as a mark on the icon and in the accessibility label, because the
  // mark alone says nothing to a screen reader. isNarrowed asks the same question but adds the
  // services and the quick filter to it.
  const isFiltered = useSellerSelector((state) =>
    isAnyListingFilterAppliedRevamp(getListingFiltersRevamp(state)),
  );
  return (
    <View style={styles.card}>
      <View style={styles.bar}>
        <RoleText kind="heading" style={styles.title}>
          {SELLER_CONSTANTS.LISTINGS}
        </RoleText>
        <ChatIconWithCount
          chatBtnResourceId="listingsChat"
          source={Analytics.EVENT_CATEGORY.LISTING_TAB_FEED}
        />
        <PressArea
          accessibilityLabel={isFiltered ? 'Filter, set' : 'Filter'}
          onPress={() => navigation.navigate('LISTING_FILTERS')}
          style={styles.button}
          testID="listingFilters"
        >
          <SlidersHorizontal color={ROLES.light.text} size={20} />
          {isFiltered && <View style={styles.mark} />}
        </PressArea>
      </View>
      <SectorAndServices />
    </View>
  );
};

/**
 * The icon of 20 stands in the middle of a button of 48, from 14 to 34. The mark, 9 wide and 11
 * from the top and right, covers 28 to 37 across and 11 to 20 down, so it sits on the icon's upper
 * right corner. Changing either size means moving the mark.
 */
const styles = StyleSheet.create({
  card: {
    rowGap: 4,
    paddingBottom: 12,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: ROLES.light.card,
  },
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 4 },
  title: { flex: 1, fontSize: 18, lineHeight: 24 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  mark: {
    position: 'absolute',
    top: 11,
    right: 11,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: ROLES.light.success,
  },
});
