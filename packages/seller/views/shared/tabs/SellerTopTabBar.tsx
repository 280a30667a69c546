/*
 * Draws a tab bar from the navigator's state, one cell of equal width for each route. The bar
 * keeps no choice of its own: a press navigates, and the open tab is whichever `state.index`
 * points to on the next render. Titles come from `getTitle`, while colours and the indicator's
 * look come from the caller.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { TabBarProps } from '@tavreno/common/domain/shell/BundleTabs';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

interface SellerTopTabBarProps extends TabBarProps {
  getTitle: (route: string) => string;
  /** Hears of every press, also on the open tab. */
  onTabClick?: (route: string) => void;
  /** What the tab is opened with. */
  params?: object;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  activeIndicatorStyle?: StyleProp<ViewStyle>;
  /**
   * If neither colour is given, both titles are white, and only the bold font and the indicator
   * mark the open tab.
   */
  titleColor?: string;
  activeTitleColor?: string;
}

/**
 * The cell centres its children, so the style must bring a width or stretch itself, besides a
 * height, for the line to be seen. Closed tabs get an empty style.
 */
export const TabIndicatorComponent = ({
  activeIndicatorStyle,
}: {
  activeIndicatorStyle: StyleProp<ViewStyle>;
}) => <View style={activeIndicatorStyle} />;

/** The titles of tabs side by side, above their pages. */
export const SellerTopTabBar = ({
  state,
  navigation,
  getTitle,
  onTabClick,
  params = {},
  titleStyle,
  containerStyle,
  activeIndicatorStyle,
  titleColor = COLORS.white,
  activeTitleColor = COLORS.white,
}: SellerTopTabBarProps) => (
  <View accessibilityRole="tablist" style={[styles.bar, containerStyle]}>
    {state.routes.map(({ key, name }, index) => {
      const isOpen = index === state.index;
      const open = (): void => {
        // Navigates first, so the listener is called after the move was asked for.
        navigation.navigate(name, params);
        onTabClick?.(name);
      };
      return (
        <PressArea
          key={key}
          accessibilityRole="tab"
          accessibilityState={{ selected: isOpen }}
          onPress={open}
          style={styles.cell}
          testID={`topTab_${name}`}
        >
          <BaseText
            look={[
              styles.title,
              { color: isOpen ? activeTitleColor : titleColor },
              isOpen && styles.openTitle,
              titleStyle,
            ]}
            numberOfLines={1}
          >
            {getTitle(name)}
          </BaseText>
          <TabIndicatorComponent activeIndicatorStyle={isOpen ? activeIndicatorStyle : {}} />
        </PressArea>
      );
    })}
  </View>
);

/**
 * `space-between` holds the indicator at the cell's lower edge. `maxWidth` keeps a long title
 * within its cell, where it is cut to one line.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', minHeight: 30 },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  title: { maxWidth: '100%', paddingVertical: 12, fontFamily: FONTS.appFont, fontSize: 14, lineHeight: 18 },
  openTitle: { fontFamily: FONTS.appFontBold },
});
