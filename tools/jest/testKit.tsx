import { isValidElement, type ComponentType, type ReactElement } from 'react';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationAction,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, type RenderResult } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import type { StoreOptions } from './startStore';

export { fakeChatSdk } from './fakeChatSdk';
export { answerRequests, type Answer, type SentRequest } from './network';
export { settle } from './settle';
export type { StoreOptions } from './startStore';

type StartStore = typeof import('./startStore');

/** The store of a bundle before the stand-in services, with a person logged in. */
export const startStore = <Own,>(options: StoreOptions<Own>) =>
  // Loaded only here: most tests need neither a store nor the services.
  (require('./startStore') as StartStore).startStore(options);

/**
 * What a press tells of a finger. One without it is never taken for a second tap. The last press is known beyond its test,
 * while a fake clock begins anew: one test of a file may use both.
 */
export const FINGER = { nativeEvent: { pageX: 180, pageY: 500 } };

const PHONE = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, right: 0, bottom: 0, left: 0 },
};

const Stack = createStackNavigator<ParamListBase>();
const Before = () => null;

interface OpenedRoute {
  name: string;
  params?: object;
}

export interface RenderedWith extends RenderResult {
  /** The routes that were asked for, oldest first. They lead out of the test: the screen stays. */
  opened: OpenedRoute[];
  /** There is a screen called "before" to go back to. */
  navigation: NavigationContainerRef<ParamListBase>;
}

/**
 * Draws an element, or the screen of a route with its parameters, as a bundle does: with its store, in a navigator and
 * on a phone's safe area. Follow it with `await settle()`.
 */
export const renderWith = (
  store: { redux: Store } | undefined,
  shown: ReactElement | ComponentType<never>,
  params?: object,
): RenderedWith => {
  const navigation = createNavigationContainerRef<ParamListBase>();
  const opened: OpenedRoute[] = [];
  const note = ({ payload }: Readonly<NavigationAction>): void => {
    const { name, params: given } = (payload ?? {}) as Partial<OpenedRoute>;
    if (name) opened.push(given ? { name, params: given } : { name });
  };
  const Shown = isValidElement(shown) ? () => shown : (shown as ComponentType<object>);
  const screens = (
    <SafeAreaProvider initialMetrics={PHONE}>
      <NavigationContainer
        initialState={{ index: 1, routes: [{ name: 'before' }, { name: 'shown', params }] }}
        onUnhandledAction={note}
        ref={navigation}
      >
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          <Stack.Screen component={Before} name="before" />
          <Stack.Screen component={Shown} name="shown" />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  );
  return {
    ...render(store ? <Provider store={store.redux}>{screens}</Provider> : screens),
    opened,
    navigation,
  };
};
