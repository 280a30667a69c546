import { createHash } from 'node:crypto';

/** The same number between 0 and 1 for the same text, so that the made-up data never changes between two starts. */
export const chance = (...seed: (string | number)[]): number =>
  createHash('md5').update(seed.join(' ')).digest().readUInt32BE(0) / 2 ** 32;

export const pick = <const Item>(items: readonly [Item, ...Item[]], ...seed: (string | number)[]): Item =>
  items[Math.floor(chance(...seed) * items.length)] ?? items[0];

/** A whole number from `least` to `most`, both included. */
export const between = (least: number, most: number, ...seed: (string | number)[]): number =>
  least + Math.floor(chance(...seed) * (most - least + 1));

/** Looks like the ids of a real service, and is the same at every start. */
export const uuidOf = (...seed: (string | number)[]): string =>
  createHash('md5')
    .update(seed.join(' '))
    .digest('hex')
    .replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
