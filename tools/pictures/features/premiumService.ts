/*
 * Draws the pictures of a paid plan: small icons, a portrait, a callback scene and three tall
 * story slides. The drawings are stacks of SVG pieces in which a later piece covers an earlier
 * one. A fade comes in two parts, so its defs go into the same drawing whose shapes use its fill.
 * put takes the middle of a thing as x and its lower edge as y. The object at the end runs the
 * functions while the module loads and files the results by folder and file name.
 */
import { boxed, drawing, lineIcon, put, type Drawing } from '../drawing';
import { house, key, phone, sparkle, tower, tree } from '../objects';
import { circle, fade, path, rect, stroke, times } from '../shapes';

const PINK = '#f955a3';

/**
 * The anchor is the middle, so x = 180 centres the text on a slide 360 wide. The text goes into
 * the markup as it is and is not wrapped: it has to be valid SVG text and short enough for one
 * line.
 */
const line = (text: string, y: number, size: number, colour: string, weight = 400): string =>
  `<text x="180" y="${y}" font-family="Rubik" font-size="${size}" font-weight="${weight}" text-anchor="middle" fill="${colour}">${text}</text>`;

/** One picture of the plan's story: what it shows stands on a hill of light, and two lines say what it is. */
const slide = (title: string, text: string, ...shown: readonly string[]): Drawing => {
  const night = fade({ 0: '#731241', 1: '#2b114b' });
  const light = fade({ 0: '#f955a3', 1: '#732270' });
  // Order is depth here: sky, stars, the two discs of light, the things shown, then the words. The
  // stars are scattered by remainders, not by chance, so a new run gives the same picture. Star 4
  // has x = 388 % 360 = 28, y = 60 + 244 = 304, radius 2 and opacity 0.15.
  return drawing(
    360,
    640,
    night.defs,
    light.defs,
    rect(0, 0, 360, 640, night.fill),
    times(18, (index) =>
      circle((index * 97) % 360, 60 + ((index * 61) % 260), 1 + (index % 3), '#ffffff', {
        opacity: 0.15 + (index % 4) * 0.1,
      }),
    ),
    circle(180, 330, 130, light.fill, { opacity: 0.5 }),
    circle(180, 330, 100, light.fill, { opacity: 0.6 }),
    ...shown,
    line(title, 500, 25, '#ffffff', 700),
    line(text, 530, 15, 'rgba(255,255,255,0.75)'),
  );
};

/** A face without a name. */
const manager = (): Drawing => {
  const ground = fade({ 0: '#a8336b', 1: '#2f0e2d' });
  return drawing(
    120,
    120,
    ground.defs,
    rect(0, 0, 120, 120, ground.fill),
    circle(60, 50, 20, '#ffd9c2'),
    path('M22 120c0-30 16-42 38-42s38 12 38 42z', '#f955a3'),
    path('M39 50c-2-18 8-28 21-28s23 10 21 28c-4-10-10-14-21-14s-17 4-21 14z', '#3b1c3a'),
    stroke('M38 52c-4-40 48-40 44 0M82 58c0 8-6 12-14 12', '#ffffff', 3.4),
  );
};

/** Somebody calls from afar. */
const callback = (): Drawing => {
  const ground = fade({ 0: '#efe9ff', 1: '#d7c8ff' });
  // The white phone is 22 high with its foot at 45, so its middle is at 34, the centre of the pink
  // circle.
  return drawing(
    98,
    123,
    ground.defs,
    circle(49, 66, 46, ground.fill),
    put(phone(), { x: 45, y: 118, height: 92, turn: -8 }),
    circle(72, 34, 20, PINK),
    put(lineIcon('phone', '#ffffff', { fill: '#ffffff', stroke: 1 }), { x: 72, y: 45, height: 22 }),
    put(sparkle(), { x: 17, y: 32, height: 15 }),
  );
};

/**
 * The functions above are constants, so they have to stand before this object, which calls them at
 * once.
 */
export const pictures = {
  'packages/Velto/fintech/base/assets/img/premiumPlan': {
    'callback.webp': callback(),
    'call.webp': boxed(lineIcon('phone', '#ffffff', { fill: '#ffffff', stroke: 1 }), 48, 48, 2),
    'manager.webp': manager(),
    'message.webp': drawing(
      48,
      48,
      put(lineIcon('message-circle', '#ffffff'), { x: 24, y: 47, height: 46 }),
      put(lineIcon('phone', '#ffffff', { fill: '#ffffff', stroke: 1 }), { x: 24.5, y: 33, height: 18 }),
    ),
    'thumbsUp.webp': boxed(lineIcon('thumbs-up', '#8a5a12', { fill: '#ffcf57', stroke: 1.4 }), 64, 64, 4),
  },
  'host/backend/data/pictures/premium': {
    // The app gives them its own colour.
    'fact-languages.webp': boxed(lineIcon('languages', '#ffffff'), 48),
    'fact-years.webp': boxed(lineIcon('briefcase-business', '#ffffff'), 48),

    'story-home.webp': slide(
      'Call owners yourself',
      'No broker, and no brokerage',
      put(tower({ floors: 5 }), { x: 235, y: 400, height: 150 }),
      put(tree(), { x: 105, y: 400, height: 70 }),
      put(house(), { x: 165, y: 402, height: 110 }),
    ),
    'story-manager.webp': slide(
      'Somebody looks with you',
      'Your manager arranges the visits',
      circle(180, 330, 70, '#ffffff', { opacity: 0.15 }),
      put(lineIcon('headset', '#ffffff', { stroke: 1.6 }), { x: 180, y: 378, height: 96 }),
      put(sparkle(), { x: 262, y: 280, height: 26 }),
    ),
    'story-keys.webp': slide(
      'Move in sooner',
      'See new homes a day before others do',
      circle(180, 330, 70, PINK, { opacity: 0.35 }),
      put(key(), { x: 180, y: 385, height: 110 }),
      put(sparkle(), { x: 100, y: 290, height: 20 }),
      put(sparkle(), { x: 256, y: 270, height: 28 }),
    ),
  },
};
