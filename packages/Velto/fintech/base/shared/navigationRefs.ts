import type { NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';

const NOWHERE: NavigationHolder = Object.freeze({ current: null });

/** The suite's navigators by bundle tag, and the tags in the order in which they first came. */
export const navigationRefs = new Map<string, NavigationHolder>();
export let navigationRefTags: readonly string[] = [];
let lastRef: NavigationHolder | undefined;

/** A tag that comes again keeps its place, so the bundle that came last stays on top. */
export const setNavigationRef = (ref: NavigationHolder | null | undefined, tag: string): void => {
  if (!ref) return;
  lastRef = ref;
  navigationRefs.set(tag, ref);
  navigationRefTags = [...new Set([...navigationRefTags, tag])];
};

export const getTopBundleTag = (): string | undefined => navigationRefTags.at(-1);

export const getNavigationRef = (): NavigationHolder =>
  navigationRefs.get(getTopBundleTag() ?? '') ?? NOWHERE;

/** The navigator that was registered last, whatever its place. */
export const getNavigationRefV2 = (): NavigationHolder => lastRef ?? NOWHERE;

export const removeNavigationRef = (): void => {
  navigationRefs.delete(getTopBundleTag() ?? '');
  navigationRefTags = navigationRefTags.slice(0, -1);
};

/** The current route's name, for those who keep it. */
export const routeNameRef: { current: string | null } = { current: null };
