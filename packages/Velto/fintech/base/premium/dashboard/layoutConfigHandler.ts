/*
 * Keeps module-wide state about the dashboard: a map from section id to its layout, and a holder
 * for the list that can scroll. Whoever imports it shares the same two objects. `scrollToSection`
 * reads the holder, turns the section id into a list index and scrolls there, or reports a
 * non-fatal event when the holder is empty.
 */
import type { RefObject } from 'react';
import type { LayoutRectangle, View } from 'react-native';
import { NON_FATALE_ERROR_STRINGS } from '@tavreno/common/shared/strings/premiumPlanStrings';
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';
import {
  TP_DASHBOARD_SECTIONS_INDEXES,
  type DashboardSectionId,
  type IndexedSectionId,
} from './dashboardNames';

type Measure = () => Promise<LayoutRectangle | undefined>;

interface SectionLayout extends LayoutRectangle {
  /** Where the section is now, in the window. */
  readonly getLayoutConfigs: Measure;
}

export interface DashboardList {
  scrollToIndex: (place: { index: number; animated?: boolean }) => void;
}

/**
 * Setting an id again replaces its earlier entry, and an id not set yet gives `undefined`.
 */
const layouts = new Map<DashboardSectionId, SectionLayout>();
/**
 * `getParentRef` hands out this very object, so a list put into `current` is seen by
 * `scrollToSection`.
 */
const list: { current: DashboardList | null } = { current: null };

/** Where the sections of the open dashboard lie. */
export const layoutConfigHandler = {
  setLayoutForIndex: (id: DashboardSectionId, layout: SectionLayout): void => void layouts.set(id, layout),
  getLayout: (id: DashboardSectionId): SectionLayout | undefined => layouts.get(id),
  getLayoutHandler:
    (view: RefObject<View | null>): Measure =>
    () =>
      new Promise((resolve) => {
        // Without a mounted view the promise settles with `undefined`, and the optional call below
        // is then skipped, so callers aren't left waiting.
        if (!view.current) resolve(undefined);
        view.current?.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
      }),
  getParentRef: () => list,
};

/** Brings a section into view. `fileName` is told of when there is no list that could. */
export const scrollToSection = (id: IndexedSectionId, fileName: string): void => {
  const { current } = layoutConfigHandler.getParentRef();
  if (current) {
    current.scrollToIndex({ index: TP_DASHBOARD_SECTIONS_INDEXES[id], animated: true });
    return;
  }
  const message = `${NON_FATALE_ERROR_STRINGS.VELTO_DASHBOARD} undefined is not function scrollToIndex flatListRef.current.scrollToIndex`;
  logNonFatalUIEvent({ errorMsg: JSON.stringify({ message }), extras: { fileName } });
};
