/*
 * Draws five small pictures that share one canvas and one faint white circle, and lists them by
 * file name under their folder. Each function only chooses and places its objects, and onCircle
 * puts the circle beneath them. The drawings are made once, while the module loads.
 */
import { drawing, put } from '../drawing';
import * as it from '../objects';
import { palette as p } from '../palette';
import { sparkles } from '../scenery';
import { circle } from '../shapes';

const WIDTH = 96;
const HEIGHT = 88;

/**
 * The centre 48, 44 is half of WIDTH and HEIGHT but written out, so a change of size needs new
 * numbers here and in the placings. Radius 40 leaves 8 free at the sides and 4 above and below.
 */
const onCircle = (...content: readonly string[]) =>
  drawing(WIDTH, HEIGHT, circle(48, 44, 40, p.white, { opacity: 0.7 }), ...content);

/** A package for less. */
const discount = () =>
  onCircle(
    put(it.percent(), { x: 42, y: 74, height: 54 }),
    put(it.coin(), { x: 74, y: 78, height: 28 }),
    sparkles([18, 22, 6], [80, 24, 5]),
  );

/** The same, for a few hours. */
const voucher = () =>
  onCircle(
    put(it.percent(), { x: 40, y: 70, height: 52 }),
    put(it.clock(), { x: 70, y: 80, height: 38 }),
    sparkles([16, 24, 5]),
  );

/** Somebody who helps to sell. */
const assistPlus = () =>
  onCircle(
    put(it.house(), { x: 36, y: 78, height: 52 }),
    put(it.person({ top: p.coral, hair: 'long' }), { x: 72, y: 80, height: 58 }),
    sparkles([18, 20, 6]),
  );

/** Sold, or the money comes back. */
const guaranteed = () =>
  onCircle(
    put(it.shield(), { x: 42, y: 76, height: 58 }),
    put(it.coin(), { x: 72, y: 78, height: 30 }),
    sparkles([78, 24, 6]),
  );

/** The package that suits. */
const findPlan = () =>
  onCircle(
    put(it.clipboard(), { x: 40, y: 78, height: 62 }),
    put(it.magnifier(), { x: 68, y: 80, height: 40 }),
    sparkles([78, 22, 6]),
  );

export const pictures = {
  'packages/seller/views/assets/img/homeOffers': {
    'assistPlus.webp': assistPlus(),
    'discount.webp': discount(),
    'findPlan.webp': findPlan(),
    'guaranteed.webp': guaranteed(),
    'voucher.webp': voucher(),
  },
};
