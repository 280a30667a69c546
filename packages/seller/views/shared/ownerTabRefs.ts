import type { ReactNode } from 'react';
import type { View } from 'react-native';
import { leadingDebounce } from '@tavreno/common/shared/utilities/debounce';
import { selfClearTimeout } from '@tavreno/common/shared/utilities/selfClearTimeout';
import { CustomEventEmitter } from './CustomEventEmitter';

/** The tabs that the owner's first tour points at, in its order. */
export const HIGHLIGHTED_TABS = ['homeTab', 'leadsTab', 'listingsTab', 'packagesTab'] as const;

/** Where the steps lead that the back end names. */
export const BACKEND_TABS_MAPPED = {
  enquiries: 'leadsTab',
  listings: 'listingsTab',
  home: 'homeTab',
  package: 'packagesTab',
} as const;

export const OWNER_FLOW_EVENTS = { EVENT_VIEW_REF_UPDATE: 'EVENT_VIEW_REF_UPDATE' } as const;
const { EVENT_VIEW_REF_UPDATE } = OWNER_FLOW_EVENTS;

interface TabFrame {
  x: number;
  y: number;
  width: number;
  height: number;
  pageX: number;
  pageY: number;
}

interface TabExtra {
  element?: ReactNode;
  layoutConfig?: TabFrame;
}

export interface TabNode extends TabExtra {
  viewRef: View | null;
  name: string;
}

type TabNodes = Readonly<Record<string, TabNode>>;

interface TourEvents {
  [EVENT_VIEW_REF_UPDATE]: { getTabRefs: () => TabNodes };
}

const createOwnerTabRefs = () => {
  const emitter = new CustomEventEmitter<TourEvents>();
  let viewRefs: TabNodes = {};
  const getTabRefs = (): TabNodes => viewRefs;

  /** A burst of layouts counts as one. */
  const tellOfTabs = leadingDebounce(800, () => emitter.emit(EVENT_VIEW_REF_UPDATE, { getTabRefs }));
  const tellWhenComplete = (): void => {
    if (HIGHLIGHTED_TABS.every((name) => viewRefs[name])) tellOfTabs();
  };
  const getAllNodes = (): readonly TabNode[] => Object.values(viewRefs);
  const getNodesByFilter = (names: readonly string[] = []): readonly TabNode[] =>
    getAllNodes().filter(({ name }) => names.includes(name));

  return {
    isOwner: true,
    getTabRefs,
    getAllNodes,
    getNodesByFilter,
    setTabRefs: (viewRef: View | null, name: string, extra: TabExtra = {}): void => {
      viewRefs = { ...viewRefs, [name]: { ...extra, viewRef, name } };
      tellWhenComplete();
    },
    clearTabRefs: (): void => {
      viewRefs = {};
    },
    /** Who listens only after all tabs are there is told as well. */
    setListener: <Name extends keyof TourEvents>(
      event: Name,
      handler: (payload: TourEvents[Name]) => void,
    ): (() => void) => {
      const stop = emitter.on(event, handler);
      const timer = selfClearTimeout(tellWhenComplete);
      return () => {
        clearTimeout(timer);
        stop();
      };
    },
    emitEvent: <Name extends keyof TourEvents>(event: Name, payload: TourEvents[Name]): void =>
      emitter.emit(event, payload),
    removeListener: (event: keyof TourEvents): void => emitter.off(event),
    clearListeners: (): void => emitter.clear(),
    resolveNodesLayoutMeasure: (names: readonly string[] = []) =>
      Promise.allSettled(getNodesByFilter(names).map(async (node) => ({ ...node }))),
  };
};

/** The views of the owner's tabs, for the tour that points at them. */
export const ownerTabRefs = createOwnerTabRefs();

export const setOwnerTabRefs = (viewRef: View | null, name: string, extra?: TabExtra): View | null => {
  ownerTabRefs.setTabRefs(viewRef, name, extra);
  return viewRef;
};
export const getOwnerTabRefs = ownerTabRefs.getTabRefs;
export const clearOwnerTabRefs = ownerTabRefs.clearTabRefs;
