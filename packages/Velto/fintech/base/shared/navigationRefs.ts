import type { NavigationContainerRef } from '@react-navigation/native';
import type { NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import type { SuiteRoutes } from './SuiteRoutes';

/** A navigator that knows the suite's routes, for those who navigate from outside the screens. */
interface SuiteNavigator {
  readonly current: NavigationContainerRef<SuiteRoutes> | null;
}

const NOWHERE: SuiteNavigator = Object.freeze({ current: null });

/** The suite's navigators by bundle tag, and the tags in the order in which they first came. */
export const navigationRefs = new Map<string, SuiteNavigator>();
export let navigationRefTags: readonly string[] = [];
let lastRef: SuiteNavigator | undefined;

/** A tag that comes again keeps its place, so the bundle that came last stays on top. */
export const setNavigationRef = (ref: NavigationHolder | null | undefined, tag: string): void => {
  if (!ref) return;
  lastRef = ref as SuiteNavigator;
  navigationRefs.set(tag, lastRef);
  navigationRefTags = [...new Set([...navigationRefTags, tag])];
};

export const getTopBundleTag = (): string | undefined => navigationRefTags.at(-1);

export const getNavigationRef = (): SuiteNavigator => navigationRefs.get(getTopBundleTag() ?? '') ?? NOWHERE;

/** The navigator that was registered last, whatever its place. */
export const getNavigationRefV2 = (): SuiteNavigator => lastRef ?? NOWHERE;

export const removeNavigationRef = (): void => {
  navigationRefs.delete(getTopBundleTag() ?? '');
  navigationRefTags = navigationRefTags.slice(0, -1);
};

/** The current route's name, for those who keep it. */
export const routeNameRef: { current: string | null } = { current: null };
