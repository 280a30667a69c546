/*
 * Draws a row of equally wide tabs and marks the open one with colour, font and a line. It keeps
 * no state: the caller holds the open tab, hears of a press through onTabChange and passes the new
 * tab back in.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';

/**
 * The type parameter lets a caller narrow the ids, so the tab it gets back from a press carries
 * its own union and not just a string.
 */
export interface TopTab<Id extends string = string> {
  readonly id: Id;
  readonly label: string;
}

interface TopTabBarProps<Tab extends TopTab> {
  /**
   * Only the id is compared, so an equal tab from another array counts as open too.
   */
  activeTab: { readonly id: string };
  /** Hears of every press, also on the open tab. */
  onTabChange: (tab: Tab) => void;
  tabs: readonly Tab[];
}

/** Chooses what the list below shows. */
export const TopTabBar = <Tab extends TopTab>({ activeTab, onTabChange, tabs }: TopTabBarProps<Tab>) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {tabs.map((tab) => {
      // An id that is in no tab leaves all of them closed. The line is positioned absolutely, so
      // opening a tab doesn't move its label.
      const isOpen = tab.id === activeTab.id;
      return (
        <PressArea
          key={tab.id}
          accessibilityRole="tab"
          accessibilityState={{ selected: isOpen }}
          onPress={() => onTabChange(tab)}
          style={styles.tab}
          testID={`packagesTab_${tab.id}`}
        >
          <BaseText look={[styles.label, isOpen && styles.openLabel]} numberOfLines={1}>
            {tab.label}
          </BaseText>
          {isOpen && <View style={styles.line} testID={SELLER_TEST_IDS.MY_PACKAGES_TOP_TAB_BAR_SEPARATOR} />}
        </PressArea>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: ROLES.light.card },
  tab: { flex: 1, alignItems: 'center', minHeight: 44, justifyContent: 'center' },
  label: { fontFamily: FONTS.appFont, fontSize: 14, lineHeight: 20, color: ROLES.light.quiet },
  openLabel: { fontFamily: FONTS.appFontMedium, color: ROLES.light.accent },
  line: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 2,
    backgroundColor: ROLES.light.accent,
  },
});
