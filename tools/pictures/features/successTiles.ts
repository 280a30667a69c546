/*
 * Draws wide dark tiles of equal size, each with a tinted disc and a few objects on one side, and
 * lists them by file name. The tile helper lays the ground first and then the things in the order
 * given, so later ones overlap earlier ones.
 */
import { drawing, put, type Drawing } from '../drawing';
import { coin, coinStack, crown, house, parcel, percent, sparkle, wallet } from '../objects';
import { palette as p } from '../palette';
import { circle, fade, rect } from '../shapes';

/**
 * Shared by the drawing and its ground, so the two can't drift apart.
 */
const [WIDTH, HEIGHT] = [314, 92];

/**
 * Things aren't clipped to the rounded ground, so they have to fit by themselves: the largest
 * disc, 40 around y 46, spans 6 to 86 of the 92.
 */
const tile = (...things: readonly string[]): Drawing => {
  const night = fade({ 0: p.night, 1: p.deep }, { x2: 1 });
  return drawing(WIDTH, HEIGHT, night.defs, rect(0, 0, WIDTH, HEIGHT, night.fill, 12), ...things);
};

/** What a payer can go on with. The text is laid over it: beside the things, or before them. */
export const pictures = {
  'packages/Velto/fintech/base/assets/img/payrent/tiles': {
    'payAgain.webp': tile(
      circle(250, 46, 40, p.violet, { opacity: 0.3 }),
      put(coinStack(4), { x: 274, y: 80, height: 40 }),
      put(percent(), { x: 236, y: 76, height: 54 }),
      put(sparkle(), { x: 200, y: 34, height: 16 }),
    ),
    'otherCategories.webp': tile(
      circle(50, 46, 38, p.violet, { opacity: 0.3 }),
      put(house(), { x: 40, y: 78, height: 50 }),
      put(wallet(), { x: 70, y: 80, height: 30 }),
      put(sparkle(p.lilac), { x: 84, y: 34, height: 14 }),
    ),
    'subscription.webp': tile(
      circle(50, 46, 38, p.pink, { opacity: 0.3 }),
      put(coinStack(3), { x: 66, y: 80, height: 32 }),
      put(crown(), { x: 42, y: 74, height: 42 }),
      put(sparkle(p.lilac), { x: 82, y: 34, height: 14 }),
    ),
    'invitation.webp': tile(
      circle(54, 46, 38, p.green, { opacity: 0.25 }),
      put(parcel(), { x: 50, y: 78, height: 48 }),
      put(coin(), { x: 84, y: 78, height: 26 }),
      put(sparkle(), { x: 84, y: 34, height: 16 }),
    ),
  },
};
