/*
 * Draws the pictures for home loans and hands them out as a map from a target folder to file names
 * and finished drawings. Scenes are built from shared objects, scenery and shapes, passed to
 * drawing in painting order, so what comes later lies on top. The map calls the functions while
 * the module loads, so these constants have to stand above it. Small pictures share onDisc for
 * their background, while the two large scenes lay out their own.
 */
import { drawing, lineIcon, put, type Drawing } from '../drawing';
import {
  clipboard,
  cloud,
  coinStack,
  house,
  key,
  percent,
  phone,
  roundBadge,
  sofa,
  tick,
  tree,
} from '../objects';
import { palette as p } from '../palette';
import { ground, skyline, sparkles } from '../scenery';
import { circle, fade, path, rect, stroke, times } from '../shapes';

const NIGHT = '#1c0f4f';

/** A home at night. The texts run on the left, and cards cover the lower half. */
const landing = (): Drawing => {
  const sky = fade({ 0: '#2a1a78', 0.5: '#4526a8', 1: NIGHT });
  // Maps the x of a star to its y. Object keys come back as strings, hence the Number(x) below,
  // and two stars can't share an x.
  const stars = { 30: 60, 96: 24, 150: 70, 214: 36, 262: 84, 322: 30, 344: 96 };
  return drawing(
    360,
    640,
    sky.defs,
    rect(0, 0, 360, 640, sky.fill),
    ...Object.entries(stars).map(([x, y]) => circle(Number(x), y, 1.2, p.white, { opacity: 0.6 })),
    circle(306, 70, 46, p.violet, { opacity: 0.16 }),
    circle(306, 70, 28, p.lilac, { opacity: 0.3 }),
    put(cloud(), { x: 280, y: 84, height: 11, opacity: 0.25 }),
    skyline(
      318,
      { 24: 2, 68: 3, 112: 2, 250: 2, 342: 3 },
      { wall: '#5c39c4', window: '#7351dd', lit: p.amber },
    ),
    path('M0 314q90-12 190-6t170-4v336H0z', '#3a2196'),
    put(tree('#5c8a7a', '#3f6b62'), { x: 168, y: 316, height: 44 }),
    put(house(), { x: 294, y: 318, height: 80 }),
    put(tree('#5c8a7a', '#3f6b62'), { x: 222, y: 318, height: 54 }),
    sparkles([244, 244, 9], [346, 246, 8, p.lilac]),
  );
};

/** The keys are on their way. */
const thankYou = (): Drawing => {
  const sky = fade({ 0: p.mist, 1: '#ffe9d6' }, { x2: 1 });
  // The hill runs from y 200 to 160 at x 190 and 180 at x 360, and its last 20 down bring it back
  // to the lower edge. House, tree and key share y 172 with the ground, so move them together.
  return drawing(
    360,
    200,
    sky.defs,
    rect(0, 0, 360, 200, sky.fill),
    circle(180, 104, 84, p.white, { opacity: 0.6 }),
    put(cloud(), { x: 66, y: 60, height: 18 }),
    put(cloud(), { x: 300, y: 46, height: 14 }),
    path('M0 200q80-44 190-40t170 20v20z', p.lilac, { opacity: 0.7 }),
    ground(180, 172, 70),
    put(house(), { x: 172, y: 172, height: 104 }),
    put(tree(), { x: 98, y: 172, height: 56 }),
    put(key(), { x: 250, y: 172, height: 62, turn: 18 }),
    put(roundBadge(tick(p.white), p.green, p.leaf), { x: 214, y: 92, height: 40 }),
    sparkles([128, 54, 14], [262, 86, 12, p.coral], [62, 118, 10]),
  );
};

/**
 * The disc spans 1 to 65 across and 2 to 66 down, which just fits the 66 by 67 canvas. It goes in
 * first, so the things lie over it.
 */
const onDisc = (...things: readonly string[]): Drawing =>
  drawing(66, 67, circle(33, 34, 32, p.mist), ...things);

/**
 * The control point is 9 below the ends, so the curve itself sinks by half of that, to y 7. With
 * half the line's width it reaches 8.2, inside the height of 9.
 */
const curveLine = (): Drawing => drawing(19, 9, stroke('M1.5 2.5q8 9 16 0', p.purple, 2.4));

/** Among the services of the front page. */
const service = (): Drawing =>
  drawing(50, 50, put(house(), { x: 22, y: 50, height: 40 }), put(percent(), { x: 40, y: 50, height: 20 }));

/**
 * In compareOffers the index makes both the stack and its height grow: the stacks get 2, 3 and 4
 * as argument and heights of 16, 22 and 28.
 */
export const pictures = {
  'host/backend/data/pictures/landing': { 'service-home-loans.webp': service() },
  'packages/Velto/fintech/base/assets/img/homeLoan': {
    'landing.webp': landing(),
    'thankYou.webp': thankYou(),
    'shareDetails.webp': onDisc(
      put(clipboard(), { x: 33, y: 58, height: 46 }),
      put(lineIcon('pencil', p.coral, { stroke: 2.4 }), { x: 50, y: 58, height: 20 }),
    ),
    'compareOffers.webp': onDisc(
      ...[16, 33, 50].map((x, index) => put(coinStack(index + 2), { x, y: 56, height: 16 + index * 6 })),
      put(percent(), { x: 22, y: 34, height: 20 }),
    ),
    'sitBack.webp': onDisc(
      put(sofa(), { x: 32, y: 58, height: 28 }),
      put(phone(times(2, (index) => rect(8, 14 + index * 10, 20, 4, p.lilac, 2))), {
        x: 48,
        y: 34,
        height: 26,
        turn: 12,
      }),
    ),
    'curveLine.webp': curveLine(),
  },
};
