/*
 * Draws the still pictures of the premium checkout and one animated diamond, and exports them in
 * separate maps because they are of different types. Stills are made by drawing, while the
 * animation is plain data: triangles grouped under one movement.
 */
import { drawing, put, type Drawing } from '../drawing';
import { fill, outline, shapes, type Animation } from '../lottie';
import { clock, house, magnifier, percent, shield, sparkle } from '../objects';
import { palette as p } from '../palette';
import { rect } from '../shapes';

/** The strip at the side of an add-on's card. */
const strip = (thing: Drawing): Drawing =>
  drawing(
    80,
    90,
    rect(0, 0, 80, 90, p.purple, 0, { opacity: 0.12 }),
    put(thing, { x: 40, y: 70, height: 48 }),
    put(sparkle(), { x: 66, y: 24, height: 12 }),
  );

/**
 * Takes the corners as one flat list of x and y in turn, measured from the diamond's own origin.
 * Neighbouring facets repeat the same corners, such as -18, -14, so moving one corner means
 * changing it in each facet that has it, or a gap opens.
 */
const facet = (points: readonly number[], colour: string) => shapes([outline(points, true), fill(colour)]);

/** The plan's diamond, turning to the light. */
const diamond = (): Animation => ({
  width: 130,
  height: 130,
  frames: 72,
  shapes: [
    shapes(
      [
        facet([0, -36, -18, -14, 18, -14], '#ffe1ef'),
        facet([-26, -36, -42, -14, -18, -14], '#ffc9e2'),
        facet([-26, -36, 0, -36, -18, -14], '#ff9ccb'),
        facet([26, -36, 42, -14, 18, -14], '#c02a75'),
        facet([0, -36, 26, -36, 18, -14], p.pink),
        facet([-42, -14, -18, -14, 0, 32], '#ff9ccb'),
        facet([42, -14, 18, -14, 0, 32], '#c02a75'),
        facet([-18, -14, 18, -14, 0, 32], p.pink),
      ],
      {
        move: { 0: [65, 70], 36: [65, 62], 72: [65, 70] },
        grow: { 0: [100, 100], 18: [82, 100], 36: [100, 100], 54: [82, 100], 72: [100, 100] },
      },
    ),
  ],
});

export const pictures = {
  'host/backend/data/pictures/premium': {
    'addon-homes.webp': strip(magnifier()),
    'addon-moneyback.webp': strip(shield()),
    'addon-priority.webp': strip(clock()),
    'offer.webp': drawing(48, 48, put(percent(), { x: 24, y: 44, height: 40 })),
    'gift.webp': drawing(48, 48, put(house(), { x: 24, y: 44, height: 40 })),
  },
};

/**
 * The movement has the same values at frames 0 and 72, so the diamond can repeat without a jump.
 * Its width shrinks to 82 percent at 18 and 54, which looks like a turn.
 */
export const animations = {
  'packages/Velto/fintech/base/assets/lottie/premiumDiamond.lottie': diamond(),
};
