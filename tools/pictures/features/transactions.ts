/*
 * Draws the small pictures of the transactions pages and maps them, by folder and file name, to
 * finished drawings. Its own drawings are 60 by 60 and, like the borrowed objects, go through
 * boxed to share one size.
 */
import { boxed, drawing, lineIcon, put } from '../drawing';
import { clock, crown, magnifier, phone, shield, sheet } from '../objects';
import { palette as p } from '../palette';
import { circle, ellipse, rect, stroke, times } from '../shapes';

/** A device behind its shield. */
const protectedDevice = () =>
  drawing(60, 60, put(phone(), { x: 22, y: 58, height: 54 }), put(shield(), { x: 40, y: 59, height: 36 }));

/**
 * Both bars run from 17 to 43, so they cross at 30, the centre of the disc.
 */
const plus = () => drawing(60, 60, circle(30, 30, 27, p.pink), stroke('M30 17v26M17 30h26', p.white, 7));

/** Somebody looks for a payment, and there is none. */
const nothingFound = () =>
  drawing(
    186,
    168,
    ellipse(93, 154, 70, 8, p.violet, { opacity: 0.3 }),
    put(sheet(times(4, (row) => rect(12, 30 + row * 12, 44, 5, p.lilac, 2.5))), {
      x: 80,
      y: 150,
      height: 120,
    }),
    put(magnifier(), { x: 126, y: 152, height: 84 }),
  );

/**
 * The empty-list picture and the corner plus skip boxed and keep the canvas they were drawn on.
 */
export const pictures = {
  'packages/Velto/fintech/base/assets/img/transactions': {
    'deviceProtect.webp': boxed(protectedDevice(), 50, 50, 1),
    'duruvoZivo.webp': boxed(plus(), 50, 50, 1),
    'payLater.webp': boxed(clock(), 50, 50, 1),
    'premiumPlan.webp': boxed(crown(), 50, 50, 1),
    'nothingFound.webp': nothingFound(),
    /** Of the backdrop, for subscribers. */
    'plusCorner.webp': drawing(
      140,
      140,
      put(lineIcon('plus', p.white, { stroke: 5 }), { x: 92, y: 116, height: 120 }),
    ),
  },
};
