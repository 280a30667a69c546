/*
 * Draws the cards of a game as stills and builds two particle animations, smoke and fire. The hand
 * of cards reuses the svg of the card's back, turned four ways about one point below it. The
 * animations are lists of shapes with keyframes, scattered by thrown, which gives the same number
 * for the same seed, so a new build yields the same result. Keyframes are objects keyed by frame,
 * so two computed frames that fall together would leave just the later entry.
 */
import { drawing, put, type Drawing } from '../drawing';
import { glow, oval, shapes, type Animation } from '../lottie';
import { gem, sparkle } from '../objects';
import { circle, fade, group, rect, stroke, times } from '../shapes';

const GOLD = '#ffc876';
/**
 * The hand of cards halves this and adds 104, which gives 139.75, close to its turning point at x
 * 140. A card of another width needs another offset there.
 */
const WIDTH = 143;
const HEIGHT = 237;

/** The back of a card: a gem in a frame of lines. */
const cardBack = (): Drawing => {
  const ground = fade({ 0: '#5b2a9d', 0.55: '#3a1670', 1: '#22093f' }, { x2: 0.6 });
  // Both size and corner shrink with the inset: 8 gives 127 by 221 with radius 10, and 13 gives
  // 117 by 211 with radius 7.5.
  const frame = (inset: number, opacity: number): string =>
    rect(inset, inset, WIDTH - 2 * inset, HEIGHT - 2 * inset, 'none', 14 - inset / 2, {
      stroke: GOLD,
      'stroke-width': 1,
      opacity,
    });
  // The rings fade by 0.028 each, so the opacity stays above zero up to index 10. The 18 and the 7
  // added to y are half the heights of gem and sparkle, which centres them on their points.
  return drawing(
    WIDTH,
    HEIGHT,
    ground.defs,
    rect(0, 0, WIDTH, HEIGHT, ground.fill),
    times(9, (index) =>
      circle(WIDTH / 2, HEIGHT / 2, 34 + index * 14, 'none', {
        stroke: '#c8b8fb',
        'stroke-width': 0.8,
        opacity: 0.3 - index * 0.028,
      }),
    ),
    frame(8, 0.75),
    frame(13, 0.35),
    circle(WIDTH / 2, HEIGHT / 2, 33, '#22093f', { opacity: 0.75 }),
    put(gem(), { x: WIDTH / 2, y: HEIGHT / 2 + 18, height: 36 }),
    ...[
      [30, 40],
      [113, 40],
      [30, 209],
      [113, 209],
    ].map(([x = 0, y = 0]) => put(sparkle(GOLD), { x, y: y + 7, height: 14 })),
  );
};

/** A hand of cards, for who is asked to play. */
const handOfCards = (): Drawing =>
  drawing(
    280,
    150,
    circle(140, 92, 70, '#f955a3', { opacity: 0.16 }),
    circle(140, 92, 52, '#f955a3', { opacity: 0.16 }),
    ...[-27, -9, 9, 27].map((turn) =>
      group(
        { transform: `rotate(${turn} 140 210) translate(104 24) scale(0.5)` },
        cardBack().svg,
        rect(0, 0, WIDTH, HEIGHT, 'none', 10, { stroke: '#8d6be0', 'stroke-width': 3 }),
      ),
    ),
    stroke('M34 60l-12-6M38 44l-8-11M246 60l12-6M242 44l8-11', GOLD, 3),
    put(sparkle(GOLD), { x: 60, y: 30, height: 18 }),
    put(sparkle(GOLD), { x: 222, y: 26, height: 14 }),
  );

type Blob = ReturnType<typeof shapes>;

/** Numbers that look thrown, and are the same each time. */
const thrown = (seed: number): number => {
  const value = Math.sin(seed * 91.7 + 4.1) * 43_758.5453;
  // Keeps the part after the point. Taking the floor makes it work for negative values too: -2.3
  // minus -3 gives 0.7, so the result is at least 0 and below 1.
  return value - Math.floor(value);
};

const puff = (
  [x, y]: readonly [number, number],
  {
    size,
    rise,
    start,
    length,
    colour,
    light,
  }: Record<'size' | 'rise' | 'start' | 'length' | 'light', number> & {
    colour: string;
  },
): Blob => {
  // The last frame of the puff. In smoke the start is at most 130, so with a length of 280 it ends
  // by 410, before the 420 frames are over.
  const end = start + length;
  // The puff drifts up to 25 to either side, seeded by its own position, while it grows and rises.
  // It is fully visible after a quarter of its length, frame 70 of 280, and gone at its end.
  return shapes(
    [
      oval(0, 0, size),
      glow([0, 0], size / 2, { 0: [colour, light], 0.5: [colour, light / 2], 1: [colour, 0] }),
    ],
    {
      move: { [start]: [x, y], [end]: [x + (thrown(x + y) - 0.5) * 50, y - rise] },
      grow: { [start]: [50, 50], [end]: [130, 130] },
      opacity: { [start]: 0, [start + Math.round(length / 4)]: 100, [end]: 0 },
    },
  );
};

/** Rises once over the whole screen. Played at more than three times its speed. */
const smoke = (): Animation => ({
  width: 360,
  height: 640,
  frames: 420,
  shapes: Array.from({ length: 22 }, (_, index) =>
    puff([thrown(index) * 360, 640 - thrown(index + 40) * 90], {
      size: 190 + thrown(index + 80) * 120,
      rise: 260 + thrown(index + 120) * 300,
      start: Math.round(thrown(index + 160) * 130),
      length: 280,
      colour: index % 3 ? '#8f74d8' : '#f2a0cf',
      light: 0.4,
    }),
  ),
});

/** Tongues that are broad where they begin, and end in a point. */
const FLAMES = [
  { colour: '#fff0b0', size: 56, rise: 90, light: 0.9 },
  { colour: '#ffc24d', size: 84, rise: 140, light: 0.75 },
  { colour: '#ff7a2f', size: 112, rise: 185, light: 0.6 },
  { colour: '#f0356b', size: 130, rise: 215, light: 0.4 },
];

/** Eats a card from below, for as long as it takes. */
const fire = (): Animation => {
  // Has to stay above 30. A tongue can start 18 frames late and is full 6 frames later, at 24,
  // which must come before the fading key at LENGTH - 6.
  const LENGTH = 45;
  const TONGUES = 11;
  return {
    width: 200,
    height: 300,
    frames: 2 * LENGTH,
    shapes: FLAMES.flatMap(({ colour, size, rise, light }, layer) =>
      Array.from({ length: 2 * TONGUES }, (_, index) => {
        // Those of the second half begin where the first ones end.
        const tongue = index % TONGUES;
        // Doesn't depend on the half, so the second half repeats the first one 45 frames later.
        // The step of 31 gives the layers different seeds for their 11 tongues.
        const seed = tongue + layer * 31;
        const start = index < TONGUES ? 0 : LENGTH;
        // Spreads the tongues evenly from 46 to 154, with tongue 5 in the middle at 100. At their
        // end they are drawn in to 55 percent of that distance, so 46 ends at 70.3.
        const x = 46 + (tongue / (TONGUES - 1)) * 108;
        const late = start + Math.round(thrown(seed) * 18);
        // Counted from start and not from late, so a tongue that starts later burns for a shorter
        // time. The second half ends at 90, the last frame, with opacity 0, so the fire can
        // repeat.
        const end = start + LENGTH;
        return shapes(
          [
            oval(0, 0, size),
            glow([0, 0], size / 2, { 0: [colour, light], 0.6: [colour, light * 0.5], 1: [colour, 0] }),
          ],
          {
            move: {
              [late]: [x, 262],
              [end]: [100 + (x - 100) * 0.55, 262 - rise * (0.7 + thrown(seed + 9) * 0.4)],
            },
            grow: { [late]: [75, 70], [late + 8]: [85, 130], [end]: [12, 60] },
            opacity: { [late]: 0, [late + 6]: 100, [end - 6]: 80, [end]: 0 },
          },
        );
      }),
    ),
  };
};

const ASSETS = 'packages/Velto/fintech/base/assets';

export const pictures = {
  [`${ASSETS}/img/premiumGame`]: { 'cardBack.webp': cardBack(), 'handOfCards.webp': handOfCards() },
};

export const animations = {
  [`${ASSETS}/lottie/gameSmoke.lottie`]: smoke(),
  [`${ASSETS}/lottie/gameFire.lottie`]: fire(),
};
