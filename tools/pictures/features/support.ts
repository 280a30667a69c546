/*
 * Builds the still drawings and the one moving picture of the support pages, all of them as the
 * module loads. Each function lays its parts on a canvas of fixed size, and later parts cover
 * earlier ones, so backgrounds come first. The results go into two maps, keyed by target folder
 * and then by file name. Stills and animations stay apart because a Drawing and an Animation are
 * different kinds of value.
 */
import { drawing, lineIcon, put, type Drawing } from '../drawing';
import { fill, oval, shapes, type Animation } from '../lottie';
import { palette as p } from '../palette';
import { sparkles } from '../scenery';
import { circle, ellipse, fade, rect, times } from '../shapes';

/** Two people talk, in the upper corner of a dark page. */
const helpAndSupport = (): Drawing =>
  drawing(
    180,
    130,
    times(3, (index) => circle(140, 34, 50 + index * 26, p.violet, { opacity: 0.12 })),
    put(lineIcon('message-circle', p.lilac, { fill: p.purple, stroke: 1.2 }), { x: 138, y: 92, height: 58 }),
    put(lineIcon('message-circle', p.violet, { fill: p.mist, stroke: 1.2 }), { x: 100, y: 108, height: 38 }),
    times(3, (index) => circle(126 + index * 12, 63, 3, p.white)),
    put(lineIcon('check', p.purple, { stroke: 3 }), { x: 100, y: 98, height: 18 }),
    sparkles([160, 116, 10], [66, 62, 8, p.lilac]),
  );

/** Who answers in the chat. */
const bot = (): Drawing =>
  drawing(
    37,
    37,
    circle(18.5, 18.5, 18.5, p.purple),
    put(lineIcon('bot', p.white), { x: 18.5, y: 29, height: 22 }),
  );

/** A night sky behind a notice that fills the page. */
const notice = (): Drawing => {
  // The fade is used in two places: its defs must be a part of the drawing, and its fill colours
  // the rect. Without the defs the fill would point at a gradient that the picture doesn't hold.
  const night = fade({ 0: p.deep, 0.6: p.night, 1: '#120733' });
  return drawing(
    360,
    780,
    night.defs,
    rect(0, 0, 360, 780, night.fill),
    times(4, (index) => circle(300, 90, 70 + index * 60, p.violet, { opacity: 0.08 })),
    ellipse(40, 700, 190, 120, p.violet, { opacity: 0.1 }),
    sparkles([52, 120, 14], [306, 560, 12, p.lilac], [84, 640, 9], [268, 150, 8, p.lilac]),
  );
};

/**
 * The icon's y is its foot: 40 high and standing at 52, the cog spans 12 to 52 and so sits in the
 * middle of the disc.
 */
const gear = (): Drawing =>
  drawing(
    64,
    64,
    circle(32, 32, 32, p.mist),
    put(lineIcon('cog', p.purple, { stroke: 1.8 }), { x: 32, y: 52, height: 40 }),
  );

/** A newer version is there. */
const cloud = (): Drawing =>
  drawing(
    64,
    64,
    circle(32, 32, 32, p.mist),
    put(lineIcon('cloud-download', p.purple, { stroke: 1.8 }), { x: 32, y: 51, height: 40 }),
  );

/** A report has arrived. Half as wide again as it is high. */
const reported = (): Drawing =>
  drawing(
    94,
    64,
    ellipse(47, 58, 34, 4, p.night, { opacity: 0.12 }),
    put(lineIcon('shield-check', p.white, { fill: p.leaf, stroke: 1.6 }), { x: 47, y: 58, height: 56 }),
    sparkles([14, 30, 12], [80, 22, 10, p.lilac], [82, 52, 8]),
  );

/** Somebody writes an answer. */
const typing = (): Animation => ({
  width: 100,
  height: 70,
  frames: 72,
  shapes: [0, 1, 2].map((index) => {
    // Gives 32, 50 and 68, which centres the three dots on a canvas 100 wide, with gaps of 8
    // between dots of 10.
    const x = 32 + index * 18;
    // Each dot sets off 12 frames after the one before. The last starts at 24 and lands at 52, so
    // all three rest until frame 72, and the loop closes without a jump.
    const start = index * 12;
    return shapes([oval(0, 0, 10), fill(p.violet)], {
      move: { [start]: [x, 38], [start + 14]: [x, 30], [start + 28]: [x, 38] },
      opacity: { [start]: 50, [start + 14]: 100, [start + 28]: 50 },
    });
  }),
});

/**
 * The keys are output paths, so renaming one moves the picture.
 */
export const pictures = {
  'packages/Velto/fintech/base/assets/img/support': {
    'helpAndSupport.webp': helpAndSupport(),
    'bot.webp': bot(),
    'notice.webp': notice(),
    'gear.webp': gear(),
    'cloud.webp': cloud(),
    'reported.webp': reported(),
  },
};

export const animations = { 'packages/Velto/fintech/base/assets/lottie/typing.lottie': typing() };
