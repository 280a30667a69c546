import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import {
  fieldsOf,
  numberIn,
  numberOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';

/** What somebody may have of one slot of the package: listings, and each benefit under its own name. */
export type SlotCap = Readonly<Record<string, number>>;
export type SlotCaps = readonly SlotCap[];

/** A product or a benefit that is shared out. */
export interface SlotColumn {
  readonly key: string;
  /** The place of its slot among the caps. */
  readonly index: number;
  readonly name: string;
  /** What the package gives. */
  readonly total: number;
}

/** What somebody has of it. */
export interface SlotRow {
  readonly name: string;
  /** The broker. */
  readonly is_parent: boolean;
  readonly active_listings_count: number;
  readonly slot_caps: SlotCaps;
}

/** How a broker's package is shared out. */
export interface SubBrokerSlots {
  readonly meta: {
    readonly products_info: readonly SlotColumn[];
    readonly benefits_info: readonly SlotColumn[];
  };
  /** By their ids, the broker first. */
  readonly rows: Readonly<Record<string, SlotRow>>;
  /** The same ids in their order: a record would sort those that are numbers. */
  readonly order: readonly string[];
}

const readColumns = (told: unknown): SlotColumn[] =>
  recordsIn(told).flatMap(({ key, index, name, total }) => {
    const [slot, word] = [numberIn(index), textOf(key).toLowerCase()];
    return word && slot !== undefined && slot >= 0
      ? [{ key: word, index: slot, name: textOf(name) || word, total: numberOf(total) }]
      : [];
  });

const readCap = (told: unknown): SlotCap =>
  Object.fromEntries(
    Object.entries(fieldsOf(told)).flatMap(([field, value]) => {
      const count = numberIn(value);
      return count === undefined ? [] : [[field, count]];
    }),
  );

const readRow = (told: AnswerFields): SlotRow => ({
  name: textOf(told.name),
  is_parent: told.is_parent === true,
  active_listings_count: numberOf(told.active_listings_count),
  // A hole keeps its place: the columns count them.
  slot_caps: Array.isArray(told.slot_caps) ? told.slot_caps.map(readCap) : [],
});

export const readSubBrokerSlots = (told: unknown): SubBrokerSlots => {
  const { meta, ...people } = fieldsOf(told);
  const { products_info: products, benefits_info: benefits } = fieldsOf(meta);
  const rows = Object.entries(people)
    .filter(([, row]) => Array.isArray(fieldsOf(row).slot_caps))
    .map(([id, row]) => [wordOf(id), readRow(fieldsOf(row))] as const)
    .toSorted(([, one], [, other]) => Number(other.is_parent) - Number(one.is_parent));
  return {
    meta: { products_info: readColumns(products), benefits_info: readColumns(benefits) },
    rows: Object.fromEntries(rows),
    order: rows.map(([id]) => id),
  };
};
