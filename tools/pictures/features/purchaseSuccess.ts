/*
 * Draws what a seller sees after a purchase: the same house on a pale disc, with other things put
 * around it for each product.
 */
import { drawing, put, type Drawing } from '../drawing';
import * as it from '../objects';
import { palette as p } from '../palette';
import { ground, sparkles } from '../scenery';
import { circle } from '../shapes';

/**
 * The extras come after the house and so cover it where they overlap. Figures stand on the ground
 * with y = 118.
 */
const home = (...around: readonly string[]): Drawing =>
  drawing(
    200,
    130,
    circle(100, 66, 62, p.mist),
    ground(100, 118, 76),
    put(it.house(), { x: 100, y: 118, height: 78 }),
    ...around,
    sparkles([34, 34, 8], [168, 28, 7]),
  );

/** What an owner has just bought for a listing. */
export const pictures = {
  'packages/seller/views/assets/img/purchases': {
    'boost.webp': home(put(it.bolt(), { x: 152, y: 70, height: 44 })),
    'audience.webp': home(
      put(it.person({ top: p.coral, hair: 'long' }), { x: 36, y: 118, height: 52 }),
      put(it.person({ top: p.green }), { x: 164, y: 118, height: 52 }),
    ),
  },
};
