import type { ComponentType } from 'react';
import type { ParamListBase, Route } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';

/** The navigation prop is the bundle's own, which a capability's rows don't know. */
interface GivenProps<Name extends string, Params extends ParamListBase[string]> {
  route: Route<Name, Params>;
  navigation: never;
}

export interface ScreenRow<Name extends string = string, Params extends ParamListBase[string] = undefined> {
  /** Called when the screen is opened: the code of its module runs no earlier. */
  readonly getComponent: () => ComponentType<GivenProps<Name, Params>>;
  /** How it is presented. What lies in the screen's module is taken in a function, which waits for the opening too. */
  readonly options?: StackNavigationOptions | (() => StackNavigationOptions);
}

/** What a capability gives its bundle's navigator: a row for each of its routes. */
export type ScreenRows<Routes extends { [Name in keyof Routes]: ParamListBase[string] }> = {
  readonly [Name in keyof Routes & string]: ScreenRow<Name, Routes[Name]>;
};

/** Joins the routes of several capabilities into what a navigator's types take. */
export type JoinedRoutes<Routes> = { [Name in keyof Routes]: Routes[Name] };
