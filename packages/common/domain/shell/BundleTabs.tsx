import { createElement, useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  createNavigatorFactory,
  NavigationContext,
  TabRouter,
  useNavigation,
  useNavigationBuilder,
  useRoute,
  type EventMapBase,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
} from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { backPress } from '../../frame/navigation/backPress';
import { ErrorBoundary } from '../../ui/screens/ErrorBoundary';
import { Screen } from '../../ui/screens/Screen';
import { ScreenInsets } from '../../ui/theme/ScreenInsets';

export interface TabRow<Name extends string = string> {
  readonly route: Name;
  /** Called when the tab is first opened: the code of its module runs no earlier. */
  readonly getComponent: () => ComponentType | ComponentType<never>;
}

export interface TabBarProps {
  state: TabNavigationState<ParamListBase>;
  navigation: { navigate: (name: string, params?: object) => void };
}

export interface TabHeaderProps {
  /** The open tab's. */
  route: string;
  isFirst: boolean;
  /** Nothing, when the arrow does what every back arrow does. */
  goBack?: () => void;
}

interface TabsLook {
  dark?: boolean;
  /** Stands above all tabs. Without one, each has a header of its own. */
  renderHeader?: (props: TabHeaderProps) => ReactNode;
  /** A single tab needs none. */
  renderBar: (props: TabBarProps) => ReactNode;
  /** Under the header, in place of the page's foot. */
  barOnTop?: boolean;
  /** Back leaves from every tab, not only from the first. */
  leavesFromAll?: boolean;
  /** Takes the place of leaving from the first tab. */
  onLeave?: () => void;
}

interface FrameProps extends TabsLook {
  initialRouteName: string;
  children: ReactNode;
}

/** The header, the open tab and the bar. A tab is drawn once it was opened, and then keeps its state. */
const Frame = ({
  initialRouteName,
  dark,
  renderHeader,
  renderBar,
  barOnTop = false,
  leavesFromAll = false,
  onLeave,
  children,
}: FrameProps) => {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    object,
    EventMapBase
  >(TabRouter, { backBehavior: leavesFromAll ? 'none' : 'firstRoute', children, initialRouteName });
  const insets = useSafeAreaInsets();
  const [opened, setOpened] = useState<readonly string[]>([]);
  const current = state.routes[state.index];
  // By name: while tabs come and go, each drawing may give a route another key.
  if (current && !opened.includes(current.name)) setOpened([...opened, current.name]);

  const hasBar = state.routes.length > 1;
  const bar = hasBar && renderBar({ navigation, state });
  const isFirst = leavesFromAll || state.index === 0;
  const goBack = isFirst ? onLeave : () => backPress(navigation);
  const header = renderHeader?.({ route: current?.name ?? '', isFirst, goBack }) ?? null;
  return (
    <NavigationContent>
      <Screen
        dark={dark}
        footer={barOnTop ? undefined : bar || undefined}
        header={
          barOnTop ? (
            <View>
              {header}
              {bar}
            </View>
          ) : (
            header
          )
        }
        onBack={goBack}
        scroll={false}
      >
        <ScreenInsets first={{ ...insets, top: 0, bottom: hasBar && !barOnTop ? 0 : insets.bottom }}>
          {state.routes
            .filter(({ name }) => opened.includes(name))
            .map(({ key }) => (
              <View key={key} style={key === current?.key ? styles.tab : styles.hidden}>
                {descriptors[key]?.render()}
              </View>
            ))}
        </ScreenInsets>
      </Screen>
    </NavigationContent>
  );
};

const Tabs = createNavigatorFactory(Frame)();

type Page = ComponentType<{ route: object; navigation: object }>;

/** A page in a tab leads to the bundle's pages as every other page does, and still knows when it is in sight. */
const TabPage = ({ route: name, getComponent }: TabRow) => {
  const route = useRoute();
  const own = useNavigation<NavigationProp<ParamListBase>>();
  const { removeListener, isFocused, navigate, goBack, canGoBack, setParams } = own;
  const bundle = own.getParent() ?? own;
  // What comes into its place is the screen that holds the tabs.
  const addListener = ((event, listener) =>
    (String(event) === 'transitionEnd' ? bundle : own).addListener(
      event,
      listener,
    )) as typeof own.addListener;
  const navigation = {
    ...bundle,
    addListener,
    removeListener,
    isFocused,
    navigate,
    goBack,
    canGoBack,
    setParams,
  };
  return (
    <NavigationContext value={navigation}>
      <ErrorBoundary name={name}>
        {createElement(getComponent() as Page, { route, navigation })}
      </ErrorBoundary>
    </NavigationContext>
  );
};

interface BundleTabsProps extends TabsLook {
  /** In the order of the bar. Back leads to the first. */
  rows: readonly TabRow[];
  /** The tab to open. One that isn't there is the first. */
  initialRoute?: string;
}

/** Pages side by side, in one screen of a bundle's stack. Who opens that screen may name a tab as its `screen`. */
export const BundleTabs = ({ rows, initialRoute, ...look }: BundleTabsProps) => {
  const first = rows.find(({ route }) => route === initialRoute) ?? rows[0];
  return (
    <Tabs.Navigator {...look} initialRouteName={first?.route ?? ''}>
      {rows.map((row) => (
        <Tabs.Screen key={row.route} name={row.route}>
          {() => <TabPage {...row} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
};

const styles = StyleSheet.create({ tab: { flex: 1 }, hidden: { display: 'none' } });
