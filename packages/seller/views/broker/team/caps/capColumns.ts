import type { SlotCap, SlotCaps, SlotColumn, SlotRow, SubBrokerSlots } from '../SubBrokerSlots';

/** Of a product, listings are shared out. */
const LISTINGS = 'listing_cap';

export interface CapColumn extends SlotColumn {
  /** What of the slot it counts. */
  readonly field: string;
  /** The first of its kind has a line before it. */
  readonly isFirst: boolean;
}

export const getCapColumns = ({
  products_info: products,
  benefits_info: benefits,
}: SubBrokerSlots['meta']) => [
  ...products.map((column, place): CapColumn => ({ ...column, field: LISTINGS, isFirst: place === 0 })),
  ...benefits.map((column, place): CapColumn => ({ ...column, field: column.key, isFirst: place === 0 })),
];

export const capIn = (caps: SlotCaps, { index, field }: CapColumn): number => caps[index]?.[field] ?? 0;

export const listingsIn = (caps: SlotCaps): number =>
  caps.reduce((sum, { [LISTINGS]: count = 0 }) => sum + count, 0);

/** The same caps with one that has changed. */
export const withCap = (caps: SlotCaps, { index, field }: CapColumn, count: number): SlotCaps =>
  Array.from({ length: Math.max(caps.length, index + 1) }, (_, slot): SlotCap =>
    slot === index ? { ...caps[slot], [field]: count } : (caps[slot] ?? {}),
  );

export const sharedOut = (rows: readonly SlotRow[], column: CapColumn): number =>
  rows.reduce((sum, { slot_caps: caps }) => sum + capIn(caps, column), 0);

/** Who had listings can't be left without. Who never had any doesn't matter here. */
export const isBroughtToZero = (before: SlotRow | undefined, now: SlotRow): boolean =>
  listingsIn(now.slot_caps) === 0 && before !== undefined && listingsIn(before.slot_caps) > 0;

/** In points. */
export const CAP_WIDTH = 80;
export const SUM_WIDTH = 60;
export const CAP_HEIGHTS = { group: 30, heading: 45, person: 40, summary: 60 } as const;
