/*
 * Looks a module up by name among those that the page offers.
 */
import { hostPage } from './hostPage';

export const nativeModule = <T extends object>(name: string): T | undefined =>
  hostPage().nativeModules[name] as T | undefined;
