import { createElement, useMemo, useState, type ComponentProps, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ScreenRow, ScreenRows } from '../../frame/navigation/ScreenRows';
import { Notice } from '../../ui/notices/Notice';
import { ErrorBoundary } from '../../ui/screens/ErrorBoundary';
import { Screen } from '../../ui/screens/Screen';
import { SheetGround, useIsUnderSheet } from '../../ui/sheets/SheetGround';

/** The screens draw their own headers. */
const OPTIONS = {
  headerShown: false,
  // As high as the window: in a browser a screen would else grow with its content, and its header scroll away.
  cardStyle: { flex: 1 },
} as const;

const Stack = createStackNavigator<ParamListBase>();

const Opened = ({ getComponent, ...given }: Pick<ScreenRow, 'getComponent'>) =>
  createElement(getComponent() as ComponentType<object>, given);

const renderFailure = (tryAgain: () => void) => (
  <Screen>
    <Notice onPress={tryAgain} text="We know about it. You can try again." title="Something went wrong" />
  </Screen>
);

const screensOf = (rows: object) =>
  Object.entries(rows).map(([name, { getComponent, options }]: [string, ScreenRow]) => ({
    name,
    options,
    draw: (given: { route: RouteProp<ParamListBase>; navigation: object }) => (
      <ErrorBoundary name={name} renderFailure={renderFailure}>
        <SheetGround>
          <Opened {...given} getComponent={getComponent} />
        </SheetGround>
      </ErrorBoundary>
    ),
  }));

interface ScreenStackProps<Routes extends ParamListBase> {
  rows: ScreenRows<Routes>;
  initialRoute: keyof Routes & string;
  /** Of the initial route, when it opens for the first time. */
  initialParams?: object;
  /** Draws what stands around all of its screens. */
  layout?: ComponentProps<typeof Stack.Navigator>['layout'];
}

/** The navigator of a bundle. Each screen loads when it is opened, and fails alone. */
export const ScreenStack = <Routes extends ParamListBase>({
  rows,
  initialRoute,
  initialParams,
  layout,
}: ScreenStackProps<Routes>) => {
  // A screen is drawn anew when what draws it is new, so that stays the same. The compiler would tie it to the parameters.
  const screens = useMemo(() => screensOf(rows), [rows]);
  // The navigator gives them to the route whenever it opens, so they go once it is open.
  const [firstParams, setFirstParams] = useState(initialParams);
  const isUnderSheet = useIsUnderSheet();
  return (
    <View aria-hidden={isUnderSheet} style={styles.fill}>
      <Stack.Navigator
        initialRouteName={initialRoute}
        layout={layout}
        screenListeners={{ focus: () => setFirstParams(undefined) }}
        screenOptions={OPTIONS}
      >
        {screens.map(({ name, options, draw }) => (
          <Stack.Screen
            key={name}
            initialParams={name === initialRoute ? firstParams : undefined}
            name={name}
            options={options}
          >
            {draw}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
