/*
 * Lists the drawer's items by section, leaving out what the state doesn't allow and any section
 * left empty. The visible keys are worked out in one selector, then each section picks its own
 * from them and draws a row for each. A press tells the caller first and then opens the item.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { MENU_LOOKS } from './MENU_LOOKS';
import { BrokerDrawerSections, isItemShown, type MenuItemKey } from './BrokerDrawerSections';
import { onDrawerItemPress } from './onDrawerItemPress';

interface MenuRowProps {
  item: MenuItemKey;
  onPress: () => void;
}

const MenuRow = ({ item, onPress }: MenuRowProps) => {
  const { label, Icon } = MENU_LOOKS[item];
  return (
    <PressArea accessibilityRole="menuitem" onPress={onPress} style={styles.row} testID={`menu_${item}`}>
      <Icon color={ROLES.light.quiet} size={20} strokeWidth={1.8} />
      <RoleText style={styles.label}>{label}</RoleText>
    </PressArea>
  );
};

interface MenuSectionsProps {
  /**
   * Also sets the order of the sections; left out, all are shown in the order in which they are
   * declared.
   */
  sections?: readonly (keyof typeof BrokerDrawerSections)[];
  /** Before the item opens. */
  onChosen?: () => void;
}

const ALL = Object.keys(BrokerDrawerSections) as (keyof typeof BrokerDrawerSections)[];

/** What somebody can open beside their tabs. */
export const MenuSections = ({ sections = ALL, onChosen }: MenuSectionsProps) => {
  const navigation = useSellerNavigation();
  // Joined into a string because strings compare by value, while a new array would differ after
  // each change of the store and cause needless renders. This relies on keys without commas. With
  // nothing to show, splitting gives one empty string, which matches no item.
  const shown = useSellerSelector((state) =>
    sections
      .flatMap((section): readonly MenuItemKey[] => BrokerDrawerSections[section])
      .filter((item) => isItemShown(state, item))
      .join(),
  ).split(',');
  return sections.map((section) => {
    const items = BrokerDrawerSections[section].filter((item) => shown.includes(item));
    return (
      items.length > 0 && (
        <View key={section} accessibilityRole="menu" style={styles.section}>
          <RoleText kind="note" style={styles.title} tone="quiet">
            {section}
          </RoleText>
          {items.map((item) => (
            <MenuRow
              key={item}
              item={item}
              onPress={() => {
                // Runs before the item opens, so a caller can close its drawer before the
                // navigation begins.
                onChosen?.();
                onDrawerItemPress(item, navigation);
              }}
            />
          ))}
        </View>
      )
    );
  });
};

const styles = StyleSheet.create({
  section: { paddingVertical: 8 },
  title: { paddingHorizontal: 20, paddingVertical: 6 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    minHeight: 48,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  label: { flex: 1 },
});
