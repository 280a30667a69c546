/*
 * Draws the two tabs above the pages of a listing or project. It holds no state of its own: the
 * parent says which page is shown and is told the number of the tab pressed. That number is the
 * place in the array of titles, so the order here must match the order of the pages in the
 * parent's pager.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';

interface DetailPageTabBarProps {
  shown: number;
  onPageChange: (page: number) => void;
  /** Left out until it has been told. */
  leadsCount?: number;
}

const { ENQUIRIES, TITLE_LEADS, TITLE_PROPERTY_DETAILS } = SELLER_CONSTANTS;
/**
 * The bar has exactly this height, and `ListingDetailScrollView` adds it to the room it keeps free
 * above each page. A bar that grew with its content would cover the start of the pages.
 */
export const TAB_BAR_HEIGHT = 48;

/** What is known of the property, and who has asked about it. */
export const DetailPageTabBar = ({ shown, onPageChange, leadsCount }: DetailPageTabBarProps) => {
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const leads = (isOwner ? ENQUIRIES : TITLE_LEADS).toUpperCase();
  // A count of 0 is an answer and gives " (0)"; only undefined leaves the brackets out.
  const count = leadsCount === undefined ? '' : ` (${leadsCount})`;
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {[TITLE_PROPERTY_DETAILS, leads + count].map((title, page) => (
        <PressArea
          key={page}
          accessibilityRole="tab"
          accessibilityState={{ selected: page === shown }}
          onPress={() => onPageChange(page)}
          style={[styles.tab, page === shown && styles.shown]}
          testID={page === 0 ? 'detailsTab' : 'enquiriesTab'}
        >
          <RoleText
            numberOfLines={1}
            style={page === shown && styles.shownTitle}
            tone={page === shown ? 'accent' : 'quiet'}
          >
            {title}
          </RoleText>
        </PressArea>
      ))}
    </View>
  );
};

/**
 * Each tab has its bottom border from the start, merely transparent, so selecting one changes a
 * colour and doesn't shift the title.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: TAB_BAR_HEIGHT,
    borderTopWidth: 1,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  shown: { borderColor: ROLES.light.accent },
  shownTitle: { fontFamily: FONTS.appFontBold },
});
