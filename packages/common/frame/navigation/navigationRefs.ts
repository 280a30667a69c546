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
  /** In order of last registration: the last one is on top. */
  const holders = new Map<ModuleKey, NavigationHolder>();
  let modal: ModalRef | undefined;
  return {
    setNavigationRef: (key: ModuleKey, ref: NavigationHolder | null | undefined): void => {
      if (!ref) return;
      holders.delete(key);
      holders.set(key, ref);
    },
    getNavigationRef: (): NavigationHolder => [...holders.values()].at(-1) ?? NOWHERE,
    /** With its reference, a root that the host closes late leaves the newer one of its bundle alone. */
    removeNavigationRef: (key: ModuleKey, ref = holders.get(key)): void => {
      if (holders.get(key) === ref) holders.delete(key);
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
