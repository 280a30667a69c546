/*
 * Draws the bar under the tabs from the role's items and the navigator's state. It lets shownItems
 * settle what is visible, wraps each item in an anchor for the tour and leaves presses to
 * pressTab. The bar may show an item that has no route, so it compares names and not positions.
 */
import { StyleSheet, View } from 'react-native';
import type { TabBarProps } from '@tavreno/common/domain/shell/BundleTabs';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { MortgageUserSelector } from '../../broker/mortgage/mortgageUser';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { shownItems, type RoleTabs } from './getRoleTabs';
import { OwnerTabAnchor } from './OwnerTabAnchor';
import { pressTab } from './pressTab';
import { TabButton } from './TabButton';

interface SellerTabBarProps extends TabBarProps {
  tabs: RoleTabs;
}

/** What a seller can do from anywhere: it lies under all tabs. */
export const SellerTabBar = ({ state, navigation, tabs }: SellerTabBarProps) => {
  const isNewTagVisible = useSellerSelector(MortgageUserSelector.getIsNewTagVisible);
  // For a broker on index 2 this is 'listingsTab', although the bar's third item is the post
  // button, which has no route and so is never marked open.
  const open = state.routes[state.index]?.name;
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {shownItems(tabs, state.index === 0).map((item) => (
        <OwnerTabAnchor key={item} name={item} style={styles.item}>
          <TabButton
            isNew={item === 'MORTGAGE_TAB' && isNewTagVisible}
            isOpen={item === open}
            item={item}
            role={tabs.role}
            onPress={() => pressTab(item, { state, navigation })}
          />
        </OwnerTabAnchor>
      ))}
    </View>
  );
};

/**
 * Growth starts from each label's own width, so spare room is shared out evenly on top of it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: ROLES.light.card,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  // On a narrow phone a long label needs more than its share.
  item: { flexGrow: 1, flexShrink: 1 },
});
