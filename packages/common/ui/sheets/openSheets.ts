import { useSyncExternalStore } from 'react';

/** Those on screen, in the order in which they opened. */
const open: object[] = [];

let covers = 0;
const listeners = new Set<() => void>();
const count = (change: number): void => {
  covers += change;
  listeners.forEach((listener) => listener());
};

/** Something lies over the screens now. Answers with how to tell that it has gone. */
export const enterCover = (): (() => void) => {
  count(1);
  return () => count(-1);
};

const subscribe = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether a sheet, a window or a menu lies over the screens: nothing should open by itself then. */
export const isCovered = (): boolean => covers > 0;
export const useIsCovered = (): boolean => useSyncExternalStore(subscribe, isCovered);

/** Answers with how to tell that the sheet has gone. */
export const enterSheet = (sheet: object): (() => void) => {
  open.push(sheet);
  const leave = enterCover();
  return () => {
    open.splice(open.indexOf(sheet), 1);
    leave();
  };
};

export const isTopSheet = (sheet: object): boolean => open.at(-1) === sheet;

export const isSheetOpen = (): boolean => open.length > 0;
