/*
 * Draws three still pictures and two animations for accounts, and exports them by path for
 * draw.ts, which loads what lies in this folder. The stills paint later parts on top, but the
 * animations list the topmost shape first, so the tick stands before its disc and the handset
 * before its rings. In the tick, the disc overshoots to 108 percent at frame 14 and settles at 22,
 * while the line is drawn from 12 to 32 and the ring fades out by 44. In the call, two rings start
 * 20 frames apart and run for 60 each, so the second is gone at frame 80, before the loop of 90
 * starts over.
 */
import { drawing, lineIcon, put } from '../drawing';
import { fill, line, outline, oval, shapes, trim, type Animation } from '../lottie';
import * as it from '../objects';
import { palette as p } from '../palette';
import { circle, ellipse, rect, times } from '../shapes';

/** Rings of light in a corner. */
const corner = () =>
  drawing(
    128,
    130,
    times(4, (index) => circle(108, 20, 26 + index * 24, p.white, { opacity: 0.09 })),
  );

/** Somebody's card goes into a bin. */
const farewell = () =>
  drawing(
    250,
    170,
    ellipse(125, 158, 92, 8, p.violet, { opacity: 0.16 }),
    circle(125, 80, 70, p.mist),
    put(it.idCard(), { x: 125, y: 86, height: 66, turn: -9 }),
    rect(84, 88, 82, 66, p.purple, 9),
    rect(76, 80, 98, 13, p.deep, 6.5),
    times(3, (index) => rect(102 + index * 20, 104, 6, 36, p.lilac, 3)),
    put(it.cloud(p.white), { x: 44, y: 70, height: 20 }),
    put(it.cloud(p.white), { x: 208, y: 50, height: 16 }),
  );

/** Somebody leaves through a door. */
const leaving = () =>
  drawing(
    64,
    64,
    circle(32, 32, 31, p.mist),
    put(lineIcon('log-out', p.purple), { x: 33, y: 46, height: 28 }),
  );

/** A tick that is drawn in a disc, with a ring that goes off around it. */
const greenTick = (): Animation => ({
  width: 164,
  height: 164,
  frames: 60,
  shapes: [
    shapes([outline([60, 84, 76, 100, 106, 66]), trim(0, { 0: 0, 12: 0, 32: 100 }), line(p.white, 9)]),
    shapes([oval(0, 0, 92), fill(p.leaf)], {
      move: [82, 82],
      grow: { 0: [60, 60], 14: [108, 108], 22: [100, 100] },
    }),
    shapes([oval(0, 0, 92), line(p.green, 5)], {
      move: [82, 82],
      grow: { 0: [100, 100], 14: [100, 100], 44: [150, 150] },
      opacity: { 0: 0, 14: 70, 44: 0 },
    }),
  ],
});

/** A telephone that rings, and needs nobody to answer. */
const dropCall = (): Animation => ({
  width: 64,
  height: 64,
  frames: 90,
  shapes: [
    shapes([outline([-7, -9, -9, -3, -3, 6, 4, 10, 9, 7]), line(p.white, 5)], {
      move: [32, 32],
      turn: { 0: 0, 6: 14, 12: -14, 18: 14, 24: -14, 30: 0 },
    }),
    shapes([oval(0, 0, 40), fill(p.purple)], { move: [32, 32] }),
    ...[0, 20].map((start) =>
      shapes([oval(0, 0, 40), fill(p.violet)], {
        move: [32, 32],
        grow: { [start]: [100, 100], [start + 60]: [158, 158] },
        opacity: { [start]: 40, [start + 60]: 0 },
      }),
    ),
  ],
});

/**
 * Relative to the root of the repository, which draw.ts puts in front when it saves.
 */
const ASSETS = 'packages/common/assets';

/** Logging in, and leaving. */
export const pictures = {
  [`${ASSETS}/img/accounts`]: {
    'corner.webp': corner(),
    'farewell.webp': farewell(),
    'leaving.webp': leaving(),
  },
};

/**
 * Unlike the pictures, these are keyed by the full path of the file, with no folder level between.
 */
export const animations = {
  [`${ASSETS}/lottie/greenTick.lottie`]: greenTick(),
  [`${ASSETS}/lottie/dropCall.lottie`]: dropCall(),
};
