import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

export const MODULES = {
  SELLER: 'SELLER',
  VELTO: 'VELTO',
  CALCULATOR: 'CALCULATOR',
  NEWS: 'NEWS',
} as const;

export type ModuleKey = keyof typeof MODULES;

export interface NavigationHolder {
  readonly current: NavigationContainerRef<ParamListBase> | null;
}

const NOWHERE: NavigationHolder = Object.freeze({ current: null });

export const createNavigationRegistry = <ModalRef extends object = object>() => {
  /** One for each open root, in order of last registration: the last one is on top. A bundle may lie over itself. */
  let roots: readonly { key: ModuleKey; ref: NavigationHolder }[] = [];
  let modal: ModalRef | undefined;
  return {
    setNavigationRef: (key: ModuleKey, ref: NavigationHolder | null | undefined): void => {
      if (ref) roots = [...roots.filter((root) => root.ref !== ref), { key, ref }];
    },
    /** Of the bundle's newest root, wherever it lies, or of the one on top. */
    getNavigationRef: (key?: ModuleKey): NavigationHolder =>
      roots.findLast((root) => !key || root.key === key)?.ref ?? NOWHERE,
    /** With its reference, a root that closes leaves the others of its bundle alone. */
    removeNavigationRef: (key: ModuleKey, ref?: NavigationHolder): void => {
      roots = roots.filter((root) => root.key !== key || (ref && root.ref !== ref));
    },
    setModalRef: (ref: ModalRef | null | undefined): void => {
      if (ref) modal = ref;
    },
    getModalRef: (): ModalRef | undefined => modal,
  };
};

/** All bundles alive in this runtime; the one opened last is on top. */
export const navigationRefs = createNavigationRegistry();
export const { setNavigationRef, getNavigationRef, removeNavigationRef, setModalRef, getModalRef } =
  navigationRefs;

/** The route that is on screen, when a container is ready. */
export const currentRouteName = (holder: NavigationHolder): string | undefined =>
  holder.current?.getCurrentRoute()?.name;
