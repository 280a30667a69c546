import { StyleSheet, View } from 'react-native';
import type { TabBarProps } from '@tavreno/common/domain/shell/BundleTabs';
import { MortgageUserSelector } from '../../broker/mortgageUser';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { getTabItems, shownItems } from './getTabItems';
import { OwnerTabAnchor } from './OwnerTabAnchor';
import { pressTab } from './pressTab';
import { TabButton } from './TabButton';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/** What a seller can do from anywhere: it lies under all tabs. */
export const SellerTabBar = ({ state, navigation }: TabBarProps) => {
  const items = useSellerSelector(getTabItems);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const isNewTagVisible = useSellerSelector(MortgageUserSelector.getIsNewTagVisible);
  const open = state.routes[state.index]?.name;
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {shownItems(items, isOwner, state.index === 0).map((item) => (
        <OwnerTabAnchor key={item} name={item} style={styles.item}>
          <TabButton
            isNew={item === 'MORTGAGE_TAB' && isNewTagVisible}
            isOpen={item === open}
            item={item}
            onPress={() => pressTab(item, { state, navigation })}
          />
        </OwnerTabAnchor>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: ROLES.light.card,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  // On a narrow phone a long label needs more than its share.
  item: { flexGrow: 1, flexShrink: 1 },
});
