/*
 * Shows the total of the revamp list on the left and a button for the sorting on the right, both
 * read from the store. The button opens SortModal, which stores the chosen sorting when it is
 * applied; the label and colours here then follow from the store, with nothing passed back.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showModal } from '../../shared/modalBox';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { FilterSelectors } from '../filters/filters';
import { LISTINGS_SCREEN_TEXTS, SORT_BY_KEYS, SORT_DEFAULT_KEY } from '../filters/listingFilterVocabulary';
import { REVAMP_LIST } from '../listingKeys';
import { getListingList } from '../lists/listingLists';
import { SortModal } from './SortModal';

const { SHOWING, PROPERTIES, SORT_BY } = LISTINGS_SCREEN_TEXTS;

/** How many listings fit the filter, and in which order they stand. */
export const PropertiesCountWithSort = () => {
  const total = useSellerSelector((state) => getListingList(state, REVAMP_LIST).total);
  const { by } = useSellerSelector(FilterSelectors.getListingSorting);
  // Only the key is compared, so the default key with its order turned round still looks like the
  // default.
  const isDefault = by === SORT_DEFAULT_KEY;
  // The default key gives false and a key that SORT_BY_KEYS lacks gives undefined; both fall
  // through to the plain SORT_BY text.
  const label = (!isDefault && SORT_BY_KEYS.find(({ key }) => key === by)?.label) || SORT_BY;
  return (
    <View style={styles.line}>
      <RoleText style={styles.count} testID="listingsCount">
        {/* While nobody has counted yet, it isn’t 0. */}
        {total !== undefined && (
          <>
            {SHOWING}
            <RoleText style={styles.bold}>{` ${total} ${PROPERTIES}`}</RoleText>
          </>
        )}
      </RoleText>
      <PressArea
        accessibilityLabel={isDefault ? label : `${SORT_BY}: ${label}`}
        hitSlop={12}
        onPress={() => showModal({ renderedComponent: () => <SortModal /> })}
        style={styles.sort}
        testID="sortListings"
      >
        <RoleText tone={isDefault ? 'text' : 'accent'}>{label}</RoleText>
        <ChevronDown color={isDefault ? ROLES.light.quiet : ROLES.light.accent} size={16} />
      </PressArea>
    </View>
  );
};

/**
 * count takes the free width even while it is empty, which keeps the button at the right edge, and
 * minHeight holds the line open before a total has come.
 */
const styles = StyleSheet.create({
  line: { minHeight: 24, flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingHorizontal: 16 },
  count: { flex: 1 },
  bold: { fontFamily: FONTS.appFontBold },
  sort: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
});
