import { createElement, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  createNavigatorFactory,
  NavigationContext,
  TabRouter,
  useNavigation,
  useNavigationBuilder,
  type EventMapBase,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
} from '@react-navigation/native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { ErrorBoundary } from '@tavreno/common/ui/screens/ErrorBoundary';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PocTabLabels, type PocTabRoute } from '../shared/payRentTabs';
import { PocLandingHeader } from './PocLandingHeader';
import { PocTabBar } from './PocTabBar';
import type { PocTabRow } from './PocTabRow';

interface FrameProps {
  initialRouteName: string;
  /** Takes the place of leaving from the first tab. */
  onLeave?: () => void;
  children: ReactNode;
}

/** The header, the open tab and the bar. A tab is drawn once it was opened, and then keeps its state. */
const Frame = ({ initialRouteName, onLeave, children }: FrameProps) => {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    object,
    EventMapBase
  >(TabRouter, { backBehavior: 'firstRoute', children, initialRouteName });
  const insets = useSafeAreaInsets();
  const [opened, setOpened] = useState<readonly string[]>([]);
  const current = state.routes[state.index];
  // By name: while tabs come and go, each drawing may give a route another key.
  if (current && !opened.includes(current.name)) setOpened([...opened, current.name]);

  const hasBar = state.routes.length > 1;
  const isFirst = state.index === 0;
  const goBack = isFirst ? onLeave : () => backPress(navigation);
  return (
    <NavigationContent>
      <Screen
        dark
        footer={hasBar ? <PocTabBar navigation={navigation} state={state} /> : undefined}
        header={
          <PocLandingHeader
            onBackPress={goBack}
            title={isFirst ? undefined : PocTabLabels[current?.name as PocTabRoute]}
          />
        }
        onBack={goBack}
        scroll={false}
      >
        <SafeAreaInsetsContext value={{ ...insets, top: 0, bottom: hasBar ? 0 : insets.bottom }}>
          {state.routes
            .filter(({ name }) => opened.includes(name))
            .map(({ key }) => (
              <View key={key} style={key === current?.key ? styles.tab : styles.hidden}>
                {descriptors[key]?.render()}
              </View>
            ))}
        </SafeAreaInsetsContext>
      </Screen>
    </NavigationContent>
  );
};

const Tabs = createNavigatorFactory(Frame)();

/** A page in a tab leads to the suite's pages as every other page does, and still knows when it is in sight. */
const TabPage = ({ route, getComponent }: PocTabRow) => {
  const own = useNavigation<NavigationProp<ParamListBase>>();
  const { addListener, removeListener, isFocused, navigate, goBack, canGoBack } = own;
  const suite = own.getParent() ?? own;
  return (
    <NavigationContext
      value={{ ...suite, addListener, removeListener, isFocused, navigate, goBack, canGoBack }}
    >
      <ErrorBoundary name={route}>{createElement(getComponent())}</ErrorBoundary>
    </NavigationContext>
  );
};

interface PocTabsProps {
  /** The payer's payments. */
  first: PocTabRow;
  /** What else there is, in its order. */
  beside: readonly PocTabRow[];
  /** The tab to open. One that isn't there is the first. */
  tabName?: string;
  onLeave?: () => void;
}

/** Payments, and what capabilities bring beside them. */
export const PocTabs = ({ first, beside, tabName = first.route, onLeave }: PocTabsProps) => {
  const shown = useSuiteSelector((state) =>
    beside
      .filter(({ isShown }) => isShown?.(state) ?? true)
      .map(({ route }) => route)
      .join(),
  );
  const rows = [first, ...beside.filter(({ route }) => shown.split(',').includes(route))];
  const isThere = rows.some(({ route }) => route === tabName);
  return (
    <Tabs.Navigator initialRouteName={isThere ? tabName : first.route} onLeave={onLeave}>
      {rows.map((row) => (
        <Tabs.Screen key={row.route} name={row.route}>
          {() => <TabPage {...row} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
};

const styles = StyleSheet.create({ tab: { flex: 1 }, hidden: { display: 'none' } });
