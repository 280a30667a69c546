/*
 * Draws two tabs, one for owners and one for brokers and builders, and tells the parent which was
 * pressed. It holds no state: the parent keeps the index and hands it back as tabSelectIndex.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { brokerInfos } from './preLoginTables';

interface ProfileTypeTabsProps {
  tabSelectIndex: number;
  setTabSelectIndex: (index: number) => void;
}

/**
 * The order is part of the contract: 0 is the owner and 1 the broker or builder, both for the
 * parent and in the test ids.
 */
const TABS = [brokerInfos.owner, brokerInfos.brokerBuilder];

/** Who posts: the chosen tab lies in front of the other, and grows into the form. */
export const ProfileTypeTabs = ({ tabSelectIndex, setTabSelectIndex }: ProfileTypeTabsProps) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {TABS.map((title, index) => {
      const isSelected = index === tabSelectIndex;
      return (
        <PressArea
          key={title}
          accessibilityRole="tab"
          accessibilityState={{ selected: isSelected }}
          activeOpacity={1}
          onPress={() => {
            // A press on the tab that is already chosen is swallowed, so the parent hears of real
            // changes only.
            if (!isSelected) setTabSelectIndex(index);
          }}
          style={[styles.tab, index > 0 && styles.overlap, isSelected && styles.front]}
          testID={`profileType_${index}`}
        >
          <RoleText style={isSelected ? styles.chosen : styles.other}>{title}</RoleText>
        </PressArea>
      );
    })}
  </View>
);

/**
 * The second tab slides 14 under or over the first. Which one lies on top is decided by the zIndex
 * of the chosen tab.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', height: 39 },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.purple6,
  },
  overlap: { marginLeft: -14 },
  front: { zIndex: 1, backgroundColor: ROLES.light.card },
  chosen: { ...FONTS.getFontStyle('500'), color: ROLES.light.accent },
  other: { color: COLORS.white },
});
