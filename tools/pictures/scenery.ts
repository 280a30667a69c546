import { put } from './drawing';
import * as it from './objects';
import { palette as p } from './palette';
import { ellipse } from './shapes';

/** The shadow on which things stand, from `x - reach` to `x + reach`. */
export const ground = (x: number, y: number, reach: number): string =>
  ellipse(x, y, reach, Math.max(2, reach * 0.06), p.night, { opacity: 0.12 });

export const sparkles = (
  ...places: readonly (readonly [x: number, y: number, size: number, colour?: string])[]
): string => places.map(([x, y, size, colour]) => put(it.sparkle(colour), { x, y, height: size })).join('');

/** A row of towers that are `{ x: floors }` high. */
export const skyline = (
  y: number,
  floorsAt: Readonly<Record<number, number>>,
  look: Omit<it.TowerLook, 'floors'>,
): string =>
  Object.entries(floorsAt)
    .map(([x, floors]) => put(it.tower({ floors, ...look }), { x: Number(x), y }))
    .join('');
