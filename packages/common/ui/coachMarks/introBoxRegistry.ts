/*
 * Keeps a map of the elements that coach marks can point at, keyed by what `getName` answers. An
 * element enters with `subscribe`, gains its measurements through `updateLayoutInfo` and leaves
 * with `unsubscribe`. Its `getName` has to give the same answer from first to last, or it can't be
 * taken out again. An update puts a new entry object in the map, so an entry that was read earlier
 * keeps its old layouts.
 */
import type { ReactNode } from 'react';
import type { View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { consoleLine } from '../../platform/consoleLine';
import type { Frame, IntroBoxDirection, Size } from './introBoxGeometry';

/** An element of a screen that a coach mark can point at. */
export interface IntroBoxTarget {
  getName: () => string;
  getView: () => View | null;
  /** Draws it once more, over the dark backdrop. */
  renderCopy?: () => ReactNode;
}

interface LayoutInfo {
  targetLayout?: Frame;
  windowLayout?: Size;
  safeAreaLayout?: EdgeInsets;
  boxViewLayout?: Size;
  pointerLayoutInfo?: { direction: IntroBoxDirection; boxY: number; pointerX: number };
}

export interface IntroBoxEntry extends LayoutInfo {
  name: string;
  instance: IntroBoxTarget;
}

const LAYOUT_KEYS = [
  'targetLayout',
  'windowLayout',
  'safeAreaLayout',
  'boxViewLayout',
  'pointerLayoutInfo',
] as const satisfies readonly (keyof LayoutInfo)[];

export const convertItToArr = <Item>(items?: Iterable<Item>): Item[] => [...(items ?? [])];

/**
 * Shared by the whole module, so made names stay distinct across registries: `menu-1`, `menu-2`
 * and on.
 */
let lastNumber = 0;
export const makeName = (): string => {
  lastNumber += 1;
  return `menu-${lastNumber}`;
};

export const createRegistry = (map = new Map<string, IntroBoxEntry>()) => ({
  subscribe: (instance: IntroBoxTarget): void => {
    const name = instance.getName();
    if (map.has(name)) consoleLine(`IntroBox Element is already exist with this ${name} name`);
    map.set(name, { name, instance });
  },
  /** False when another element has taken the name meanwhile: that one stays. */
  unsubscribe: (instance: IntroBoxTarget): boolean =>
    map.get(instance.getName())?.instance === instance && map.delete(instance.getName()),
  updateLayoutInfo: (name: string, info: LayoutInfo): void => {
    const entry = map.get(name);
    // A measurement that arrives after `unsubscribe` must not bring the entry back.
    if (!entry) return;
    // Only layout keys pass, so `name` and `instance` can't be overwritten. A key given as
    // undefined clears that layout; an absent key leaves it.
    const known = LAYOUT_KEYS.filter((key) => key in info).map((key) => [key, info[key]]);
    map.set(name, { ...entry, ...Object.fromEntries(known) });
  },
  getBox: (name: string): IntroBoxEntry | undefined => map.get(name),
  getAll: (): IntroBoxEntry[] => convertItToArr(map.values()),
});

export { omit as extractObjectProperty } from '../style/splitProps';
