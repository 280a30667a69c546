import { createElement, type ComponentType } from 'react';
import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ScreenRow, ScreenRows } from '../../frame/navigation/ScreenRows';
import { Notice } from '../../ui/notices/Notice';
import { ErrorBoundary } from '../../ui/screens/ErrorBoundary';
import { Screen } from '../../ui/screens/Screen';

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

interface ScreenStackProps<Routes extends ParamListBase> {
  rows: ScreenRows<Routes>;
  initialRoute: keyof Routes & string;
  /** Of the initial route. */
  initialParams?: object;
}

/** The navigator of a bundle. Each screen loads when it is opened, and fails alone. */
export const ScreenStack = <Routes extends ParamListBase>({
  rows,
  initialRoute,
  initialParams,
}: ScreenStackProps<Routes>) => (
  <Stack.Navigator initialRouteName={initialRoute} screenOptions={OPTIONS}>
    {Object.entries(rows).map(([name, { getComponent, options }]: [string, ScreenRow]) => (
      <Stack.Screen
        key={name}
        initialParams={name === initialRoute ? initialParams : undefined}
        name={name}
        options={options}
      >
        {(given) => (
          <ErrorBoundary name={name} renderFailure={renderFailure}>
            <Opened {...given} getComponent={getComponent} />
          </ErrorBoundary>
        )}
      </Stack.Screen>
    ))}
  </Stack.Navigator>
);
