/*
 * Turns the tab navigator's state into a row of PocTabItem, one for each route, and sends a press
 * back as a navigate call with the route's name. Which item is selected follows from state.index
 * alone, so the bar keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import type { ParamListBase, TabNavigationState } from '@react-navigation/native';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import {
  PocTabActiveIcons,
  PocTabInactiveIcons,
  PocTabLabels,
  type PocTabRoute,
} from '../shared/payRentTabs';
import { PocTabItem } from './PocTabItem';

interface PocTabBarProps {
  state: TabNavigationState<ParamListBase>;
  navigation: { navigate: (name: string) => void };
}

/** The bar at the bottom of paying rent. A single tab needs none. */
export const PocTabBar = ({ state, navigation }: PocTabBarProps) => {
  const { card, line } = useRoles();
  // Comes after useRoles, so that the hook runs on each render whatever the number of routes.
  if (state.routes.length < 2) return null;
  return (
    <View accessibilityRole="tablist" style={[styles.bar, { backgroundColor: card, borderColor: line }]}>
      {state.routes.map((route, index) => {
        // The navigator types names as plain strings, while the icon and label maps are keyed by
        // PocTabRoute.
        const name = route.name as PocTabRoute;
        const isTabSelected = index === state.index;
        const icon = (isTabSelected ? PocTabActiveIcons : PocTabInactiveIcons)[name];
        return (
          <PocTabItem
            key={route.key}
            data={{ route: { name }, label: PocTabLabels[name], icon, isTabSelected }}
            onPress={() => navigation.navigate(name)}
            testID={`poc_tab_${name}`}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({ bar: { flexDirection: 'row', borderTopWidth: 1 } });
