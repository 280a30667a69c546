/*
 * Makes the pictures and Lottie animations of reward cards: closed and opened cards, coins,
 * particles, and the ways in which a card breaks. Pictures are SVG pieces in which the later one
 * covers the earlier; in animations the first shape of a list lies in front. Animated values are
 * tables from frame to value, sizes are in percent and turns in degrees. The breaking animations
 * share one card geometry and one middle, so cracks, pieces and plate fit each other. Scatter
 * comes from seeds, so a new run gives the same result.
 */
import { drawing, put, type Drawing } from '../drawing';
import {
  blend,
  box,
  fill,
  glow,
  line,
  outline,
  oval,
  shapes,
  trim,
  type Animation,
  type Motion,
} from '../lottie';
import { rupee } from '../objects';
import { palette as p } from '../palette';
import { circle, clipped, fade, group, path, rect, stroke, times } from '../shapes';

// The closed cards, what they held, and how they break.

const GOLD = { light: '#ffe9a8', warm: '#ffcf5c', deep: '#c77d0a', line: '#a85f00' };
/**
 * The flying pieces are filled from these colours too, so that they look like parts of the drawn
 * card.
 */
const CARD = { light: '#7a4cf0', body: '#4a1fb0', dark: '#2b1170', rim: '#a98bff' };

// Pictures

/** A coin seen from the front, lit from the left. */
const coin = (side: number): Drawing => {
  // All measures below are for a coin 96 wide, and the group scales them: a side of 48 halves
  // them. A dark disc lies 3 lower than the rim and shows beneath it as thickness.
  const rim = fade({ 0: '#fff0bd', 0.5: GOLD.warm, 1: GOLD.deep }, { x2: 0.8 });
  const face = fade({ 0: '#ffdd7a', 1: '#f2a51f' }, { x2: 0.6 });
  return drawing(
    side,
    side,
    group(
      { transform: `scale(${side / 96})` },
      rim.defs,
      face.defs,
      circle(48, 50, 46, '#8a5000'),
      circle(48, 47, 46, rim.fill),
      circle(48, 47, 38, face.fill),
      circle(48, 47, 38, 'none', { stroke: '#fff3c9', 'stroke-width': 1.6, opacity: 0.8 }),
      times(28, (index) => {
        // Spreads 28 dots evenly on a radius of 42, between the face at 38 and the edge at 46. Dot
        // 7 is a quarter of the way round, at [48, 89], the lowest point, because y grows
        // downwards.
        const angle = (index / 28) * 2 * Math.PI;
        return circle(48 + 42 * Math.cos(angle), 47 + 42 * Math.sin(angle), 1.3, '#b87408', {
          opacity: 0.55,
        });
      }),
      put(rupee('#fff3c9', 2.7), { x: 48.8, y: 73, height: 50 }),
      put(rupee(GOLD.line, 2.7), { x: 47.6, y: 71.4, height: 50 }),
      path('M17 30a38 38 0 0 1 34-21c-12 5-23 13-30 26z', p.white, { opacity: 0.45 }),
    ),
  );
};

/** A coin on a ring, to be pulled. */
const pullCoin = (): Drawing =>
  drawing(
    65,
    67,
    circle(32.5, 7, 5, 'none', { stroke: GOLD.warm, 'stroke-width': 2.6 }),
    put(coin(57), { x: 32.5, y: 67, height: 57 }),
  );

/** The folds and lights of a closed card. */
const folds = (width: number, height: number): string =>
  [
    path(`M0 0H${width * 0.58}L0 ${height * 0.62}z`, p.white, { opacity: 0.07 }),
    path(`M${width} ${height}H${width * 0.3}L${width} ${height * 0.28}z`, p.night, { opacity: 0.28 }),
    path(`M${width} 0v${height * 0.34}L${width * 0.66} 0z`, p.white, { opacity: 0.06 }),
  ].join('');

/**
 * A star with four points, drawn clockwise from the top by four curves. Their control points lie
 * close to the centre, which pulls the sides inwards. With size 10 the first curve goes from [x, y
 * - 10] to [x + 10, y] and bends towards [x + 1.6, y - 1.6].
 */
const spark = (x: number, y: number, size: number, colour: string = GOLD.light): string =>
  path(
    `M${x} ${y - size}q${size * 0.16} ${size * 0.84} ${size} ${size}q${-size * 0.84} ${size * 0.16} ${-size} ${size}` +
      `q${-size * 0.16} ${-size * 0.84} ${-size} ${-size}q${size * 0.84} ${-size * 0.16} ${size} ${-size}z`,
    colour,
  );

const closedCard = (width: number, height: number, round: number, ...inside: readonly string[]): Drawing => {
  const body = fade({ 0: CARD.light, 0.45: CARD.body, 1: CARD.dark }, { x2: 1 });
  // What is inside gets clipped to the rounded card, so it may reach over the edge. The rim comes
  // last and is inset by 1: its stroke of 2 then covers the outermost 2 units and is not cut off
  // by the picture.
  const outside = rect(0, 0, width, height, body.fill, round);
  return drawing(
    width,
    height,
    body.defs,
    outside,
    clipped(rect(0, 0, width, height, p.white, round), folds(width, height), ...inside),
    rect(1, 1, width - 2, height - 2, 'none', round - 1, {
      stroke: CARD.rim,
      'stroke-width': 2,
      opacity: 0.55,
    }),
  );
};

/**
 * Made once for the module; closedSquare has to place its defs before the band can use its fill.
 */
const ribbon = fade({ 0: GOLD.light, 0.5: GOLD.warm, 1: '#f0a21c' }, { x2: 1, y2: 0.4 });

/**
 * The size of 288 by 286 with corners of 26 is the one that the breaking animations repeat, so
 * change both together. The coin's foot at 201 puts its middle at 143, half of the height.
 */
const closedSquare = (): Drawing =>
  closedCard(
    288,
    286,
    26,
    ribbon.defs,
    rect(0, 126, 288, 34, ribbon.fill, 0, { opacity: 0.95 }),
    rect(0, 126, 288, 3, p.white, 0, { opacity: 0.5 }),
    rect(0, 157, 288, 3, GOLD.deep, 0, { opacity: 0.5 }),
    circle(144, 143, 66, CARD.dark, { opacity: 0.5 }),
    put(coin(116), { x: 144, y: 201, height: 116 }),
    spark(48, 62, 13),
    spark(236, 48, 9),
    spark(250, 222, 12),
    spark(62, 232, 8),
    spark(96, 36, 5, p.white),
    spark(204, 250, 5, p.white),
  );

/**
 * The two pale circles form a halo behind the coin; the larger reaches to x = 316 and is clipped
 * at 312.
 */
const closedWide = (): Drawing =>
  closedCard(
    312,
    100,
    12,
    circle(258, 52, 58, CARD.light, { opacity: 0.35 }),
    circle(258, 52, 42, CARD.light, { opacity: 0.4 }),
    put(coin(62), { x: 258, y: 82, height: 62 }),
    spark(214, 26, 7),
    spark(298, 84, 6),
    spark(292, 18, 4, p.white),
    spark(208, 80, 4, p.white),
  );

/** In the grid: a coupon with notches, wrapped. */
const closedCoupon = (): Drawing => {
  const body = fade({ 0: CARD.light, 1: CARD.dark }, { x2: 1 });
  // The corners are arcs that turn outwards. The two arcs between y = 56 and y = 76 have the
  // opposite sweep flag and bite into the sides, which makes the notches.
  const shape =
    'M12 2h120a10 10 0 0 1 10 10v44a10 10 0 0 0 0 20v42a10 10 0 0 1-10 10H12A10 10 0 0 1 2 118V76a10 10 0 0 0 0-20V12A10 10 0 0 1 12 2z';
  // The same outline serves three times: as the body, as the clip for the folds, and as the rim on
  // top.
  return drawing(
    144,
    130,
    body.defs,
    path(shape, body.fill),
    clipped(path(shape, p.white), folds(144, 130)),
    path(shape, 'none', { stroke: CARD.rim, 'stroke-width': 1.6, opacity: 0.6 }),
    circle(72, 65, 34, CARD.dark, { opacity: 0.45 }),
    put(coin(58), { x: 72, y: 94, height: 58 }),
    spark(28, 30, 7),
    spark(118, 100, 7),
    spark(112, 26, 4, p.white),
    spark(30, 104, 4, p.white),
  );
};

/** Behind what a card held. */
const openedPlate = (width: number, height: number, round: number, isJackpot = false): Drawing => {
  const body = isJackpot
    ? fade({ 0: '#fff6d6', 0.55: '#ffe39a', 1: '#ffc851' }, { x2: 0.7 })
    : fade({ 0: '#f7f3ff', 1: '#d9ccff' }, { x2: 0.7 });
  // Tints the two corner circles. Their radii follow the height, so a plate 100 high gets 55 at
  // the top right and 42 at the bottom left, each cut to a quarter by the clip.
  const light = isJackpot ? GOLD.warm : p.violet;
  return drawing(
    width,
    height,
    body.defs,
    rect(0, 0, width, height, body.fill, round),
    clipped(
      rect(0, 0, width, height, p.white, round),
      circle(width, 0, height * 0.55, light, { opacity: 0.18 }),
      circle(0, height, height * 0.42, light, { opacity: 0.16 }),
      ...(isJackpot
        ? [spark(width * 0.1, height * 0.24, 6, '#fffdf2'), spark(width * 0.91, height * 0.76, 7, '#fffdf2')]
        : []),
    ),
  );
};

/** The room in which a card is opened. */
const stage = (): Drawing =>
  drawing(
    360,
    640,
    '<radialGradient id="lamp" cx="0.5" cy="0.29" r="0.62"><stop offset="0" stop-color="#5a35b8"/>',
    '<stop offset="0.45" stop-color="#2a1560"/><stop offset="1" stop-color="#0d0720"/></radialGradient>',
    rect(0, 0, 360, 640, 'url(#lamp)'),
    times(26, (index) => {
      // The remainders scatter the dust without chance: dot 4 lands at x = 548 - 360 = 188 and y =
      // 844 - 640 = 204.
      const x = (index * 137) % 360;
      const y = (index * 211) % 640;
      return circle(x, y, 0.7 + (index % 3) * 0.5, p.lilac, { opacity: 0.12 + (index % 4) * 0.07 });
    }),
  );

// Particles of the coin card

const triangle = (colour: string, turn: number): Drawing =>
  drawing(13, 13, group({ transform: `rotate(${turn} 6.5 6.5)` }, path('M6.5 1.5 12 11H1z', colour)));
const curl = (colour: string): Drawing =>
  drawing(13, 13, stroke('M2 9.5c2.4 2.6 4.4.6 4.5-3S9 1.2 11 3.5', colour, 2.6));
/**
 * Turns about its own centre. Half the diagonal is about 3.7, so no angle pushes a corner out of
 * the 8 by 8 picture.
 */
const square = (colour: string, turn: number): Drawing =>
  drawing(8, 8, group({ transform: `rotate(${turn} 4 4)` }, rect(1.4, 1.4, 5.2, 5.2, colour, 1)));

/** Lines that run around a corner. */
const curves = (isRight: boolean): Drawing =>
  drawing(
    200,
    115,
    group(
      { transform: isRight ? '' : 'rotate(180 100 57.5)' },
      times(5, (index) =>
        stroke(
          `M${62 + index * 24} -4c${14 - index * 2} ${52 - index * 7} ${66 - index * 8} ${66 - index * 9} 150 ${58 - index * 9}`,
          '#e0b95a',
          1.1,
          {
            opacity: 0.5 - index * 0.06,
          },
        ),
      ),
    ),
  );

/** The corner of a brand's coupon. */
const corner = (light: string, deep: string): Drawing =>
  drawing(
    64,
    64,
    clipped(
      rect(0, 0, 64, 64, p.white),
      circle(64, 0, 62, light, { opacity: 0.55 }),
      circle(64, 0, 44, deep, { opacity: 0.4 }),
      circle(64, 0, 25, light, { opacity: 0.75 }),
    ),
  );

const FOLDER = 'packages/Velto/fintech/base/assets';

/**
 * An opened plate named wide has the measures of closedWide, 312 by 100 with corners of 12, so one
 * can take the place of the other.
 */
export const pictures: Record<string, Record<string, Drawing>> = {
  [`${FOLDER}/giftCardAssets`]: {
    'giftCardSq.webp': closedSquare(),
    'pspUnclaimedCard.webp': closedWide(),
    'unclaimedCoupon.webp': closedCoupon(),
    'giftCardCoin.webp': pullCoin(),
    'cashbackCoin.webp': coin(94),
    'openedWide.webp': openedPlate(312, 100, 12),
    'openedSquare.webp': openedPlate(140, 140, 10),
    'jackpotWide.webp': openedPlate(312, 100, 12, true),
    'jackpotSquare.webp': openedPlate(140, 140, 10, true),
    'stage.webp': stage(),
    'pinkParticle.webp': square(p.pink, 20),
    'orangeSParticle.webp': curl(p.coral),
    'greenLTriangleParticle.webp': triangle(p.green, -24),
    'lightOrangeParticle.webp': square(p.amber, 38),
    'purpleParticle.webp': square(p.violet, 12),
    'greenRTriangleParticle.webp': triangle(p.leaf, 30),
    'topRightCurveLines.webp': curves(true),
    'bottomLeftCurveLines.webp': curves(false),
  },
  [`${FOLDER}/img/rentPay`]: {
    'corner_yellow.webp': corner('#fff1c9', '#ffc23d'),
    'corner_green.webp': corner('#b9f5dc', '#2fa877'),
    'corner_pink.webp': corner('#fbc9e2', '#e0428e'),
    'corner_violet.webp': corner('#ddcaff', '#5f33a8'),
    'corner_grey.webp': corner('#d4d4d4', '#7a7a7a'),
  },
};

// Animations

type Point = readonly [number, number];
type Shape = ReturnType<typeof shapes>;

/** Numbers that look thrown, and are the same each time. */
const thrown = (seed: number): number => {
  const value = Math.sin(seed * 127.1 + 11.7) * 43_758.5453;
  // Keeps what lies above the next lower whole number, so the result starts at 0 and stays below 1
  // for negative values too: -3.25 gives 0.75.
  return value - Math.floor(value);
};

const range = <Value>(count: number, make: (index: number) => Value): Value[] =>
  Array.from({ length: count }, (_, index) => make(index));

/**
 * The angle is in radians, unlike the turns of shapes. Zero points right and growing angles go
 * clockwise, as y grows downwards: a quarter turn with reach 10 leads from [180, 300] to [180,
 * 310].
 */
const around = ([x, y]: Point, angle: number, reach: number): Point => [
  x + Math.cos(angle) * reach,
  y + Math.sin(angle) * reach,
];

/**
 * Centred on 0, 0, so that a coin can turn and grow without drifting.
 */
const RUPEE = [
  outline([-6, -8, 6, -8]),
  outline([-6, -4, 6, -4]),
  outline([-2, -8, 1, -7.2, 2, -4, 1, -0.8, -2, 0, -6, 0, 2, 8]),
];

/** A coin around 0, 0, that is 40 wide. */
const movingCoin = (): Shape =>
  shapes([
    shapes([...RUPEE, line(GOLD.line, 2.6)], { grow: [125, 125] }),
    shapes([oval(0, 0, 30), fill('#ffcf5c')]),
    shapes([oval(0, 0, 40), fill('#f2a51f')]),
    shapes([oval(0, 1.5, 41), fill(GOLD.deep)]),
  ]);

/** Rays that turn around a point. */
const rays = (
  [x, y]: Point,
  {
    reach,
    colour,
    opacity,
    turn,
  }: { reach: number; colour: string; opacity: Motion<number>; turn: Motion<number> },
): Shape =>
  shapes(
    range(10, (index) => {
      // Ten rays stand 0.63 apart and each is 0.26 wide, so the gaps are wider than the rays. They
      // start at 0, 0 and the group moves them, which makes the turn go around the given point.
      // The glow fades to nothing at reach and hides the straight outer edge.
      const angle = (index / 10) * 2 * Math.PI;
      const [ax, ay] = around([0, 0], angle - 0.13, reach);
      const [bx, by] = around([0, 0], angle + 0.13, reach);
      return shapes([
        outline([0, 0, ax, ay, bx, by], true),
        glow([0, 0], reach, { 0: [colour, 0.9], 0.45: [colour, 0.4], 1: [colour, 0] }),
      ]);
    }),
    { move: [x, y], turn, opacity },
  );

/** Bits that burst from a point, and fall. */
const burst = (
  from: Point,
  {
    count,
    start,
    length,
    reach,
    fall,
    colours,
    seed,
  }: {
    count: number;
    /**
     * The earliest frame; a bit may begin up to 5 frames later.
     */
    start: number;
    /**
     * How many frames one bit lives. It has to exceed 16, the length of the fade at the end.
     */
    length: number;
    /**
     * The farthest a bit gets from the point; the nearest stops at 35 percent of it.
     */
    reach: number;
    /**
     * How much lower than its turning point a bit ends.
     */
    fall: number;
    colours: readonly string[];
    seed: number;
  },
): Shape[] =>
  range(count, (index) => {
    // A bit draws on the numbers from at to at + 5. Steps of 7 keep the bits of one burst from
    // sharing any.
    const at = seed + index * 7;
    const angle = thrown(at) * 2 * Math.PI;
    const far = reach * (0.35 + 0.65 * thrown(at + 1));
    const out = around(from, angle, far);
    const size = 8 + thrown(at + 2) * 7;
    const begin = start + Math.round(thrown(at + 3) * 5);
    // The flight outwards takes about a third of the life, the fall the rest: with a length of 58
    // it is 20 frames against 38.
    const top = begin + Math.round(length * 0.34);
    const end = begin + length;
    // Every third bit is round, the others are small boxes.
    const shape = index % 3 ? box(-size / 2, -size / 3, size, size * 0.66, 1) : oval(0, 0, size * 0.8);
    // The key before begin keeps the bit hidden until its turn, and is held at 0 because there is
    // no frame before that.
    return shapes([shape, fill(colours[index % colours.length] ?? p.white)], {
      move: { [begin]: from, [top]: out, [end]: [out[0] + (thrown(at + 4) - 0.5) * 46, out[1] + fall] },
      turn: { [begin]: 0, [end]: (thrown(at + 5) - 0.5) * 1100 },
      opacity: { [Math.max(0, begin - 1)]: 0, [begin]: 100, [end - 16]: 100, [end]: 0 },
      grow: { [begin]: [30, 30], [top]: [100, 100] },
    });
  });

const BRIGHT = [p.pink, p.amber, p.green, p.violet, p.sky, p.coral, p.white] as const;
const GOLDEN = ['#fff3c9', GOLD.warm, '#f2a51f', '#ffdd7a', p.white] as const;

/** The payment went through: a ring closes, ticks, and bursts like a bubble as the sound comes. */
const success = (): Animation => {
  const middle: Point = [180, 300];
  // The keys near the end are counted from this frame, but those up to 140 are fixed. It has to
  // stay above 148, or the disc's key at POP - 8 would no longer follow them, and the last ring
  // needs 30 frames after it: 186 of 190.
  const POP = 156;
  // In time: the ring is drawn from 8 to 52, the disc springs up from 44, the tick is written from
  // 62 to 88, and all bursts at 156. In depth the list starts with the front, so the tick has to
  // stand before the disc.
  return {
    width: 360,
    height: 640,
    frames: 190,
    shapes: [
      ...burst(middle, {
        count: 30,
        start: POP,
        length: 32,
        reach: 190,
        fall: 20,
        seed: 3,
        colours: [p.green, p.mint, p.white, '#7ff0c5'],
      }),
      shapes([outline([-27, 2, -8, 21, 29, -19]), trim(0, { 62: 0, 88: 100 }), line(p.white, 11)], {
        move: middle,
        grow: { 84: [92, 92], 94: [108, 108], 104: [100, 100], [POP - 10]: [100, 100], [POP]: [150, 150] },
        opacity: { 61: 0, 62: 100, [POP - 2]: 100, [POP + 4]: 0 },
      }),
      shapes([oval(0, 0, 128), fill(p.green)], {
        move: middle,
        grow: {
          44: [0, 0],
          64: [108, 108],
          74: [100, 100],
          104: [100, 100],
          122: [105, 105],
          140: [100, 100],
          [POP - 8]: [90, 90],
          [POP]: [138, 138],
        },
        opacity: { [POP - 3]: 100, [POP + 2]: 0 },
      }),
      shapes([oval(0, 0, 152), trim(0, { 8: 0, 52: 100 }), line(p.green, 5)], {
        move: middle,
        turn: -90,
        opacity: { 7: 0, 8: 100, [POP - 4]: 100, [POP]: 0 },
      }),
      shapes([oval(0, 0, 152), line('#7ff0c5', 3)], {
        move: middle,
        grow: { 62: [100, 100], 110: [190, 190] },
        opacity: { 61: 0, 62: 70, 110: 0 },
      }),
      shapes([oval(0, 0, 152), line(p.white, 4)], {
        move: middle,
        grow: { [POP]: [80, 80], [POP + 30]: [270, 270] },
        opacity: { [POP - 1]: 0, [POP]: 90, [POP + 30]: 0 },
      }),
      shapes([oval(0, 0, 340), glow([0, 0], 170, { 0: [p.green, 0.45], 1: [p.green, 0] })], {
        move: middle,
        opacity: { 40: 0, 74: 100, [POP]: 100, [POP + 24]: 0 },
      }),
    ],
  };
};

// The card stands in the middle, as large as its picture.
const MIDDLE: Point = [220, 300];
/**
 * Half of the closed square card, 288 by 286.
 */
const HALF = { width: 144, height: 143 };

/** Where the cracks meet, seen from the middle, and where they leave the card. */
const HEART: Point = [8, -12];
/**
 * Goes clockwise around the border from the top left, relative to the card's middle. The order
 * matters because each piece spans two neighbours, and all four corners have to be in it, or the
 * pieces would not fill the card.
 */
const EDGE: readonly Point[] = [
  [-144, -143],
  [-40, -143],
  [66, -143],
  [144, -143],
  [144, -30],
  [144, 70],
  [144, 143],
  [30, 143],
  [-62, 143],
  [-144, 143],
  [-144, 48],
  [-144, -58],
];

const zigzag = ([x, y]: Point, seed: number): readonly number[] => {
  const [hx, hy] = HEART;
  // Goes the given part of the way from the heart to the edge and steps aside at a right angle, by
  // a share of the whole length. For the corner [144, -143] and a side of 0.05, the first bend is
  // near [61, -50] instead of [54, -57] on the straight line.
  const bend = (part: number, side: number): Point => [
    hx + (x - hx) * part - (y - hy) * side,
    hy + (y - hy) * part + (x - hx) * side,
  ];
  const side = 0.05 + thrown(seed) * 0.05;
  // The two bends go to opposite sides, which makes the zigzag; flat turns the points into the
  // plain row of numbers that outline takes.
  return [HEART, bend(0.34, side), bend(0.66, -side), [x, y] as Point].flat();
};

/**
 * Every other edge point gets a crack, six in all, and each starts as many frames late as its
 * index. The last one ends at end + 11, so gone should not come sooner: with an end of 9 that is
 * frame 20, just before the flash at 21.
 */
const cracks = (start: number, end: number, colour: string, gone: number): Shape =>
  shapes(
    EDGE.flatMap((edge, index) =>
      index % 2
        ? [
            shapes([
              outline(zigzag(edge, index)),
              trim(0, { [start + index]: 0, [end + index]: 100 }),
              line(colour, 3),
            ]),
          ]
        : [],
    ),
    { move: MIDDLE, opacity: { [start]: 100, [gone]: 100, [gone + 4]: 0 } },
  );

/** The pieces of the card, thrown apart. */
const pieces = (start: number, length: number, reach: number, fall: number): Shape[] =>
  EDGE.map((edge, index) => {
    // The last piece closes the round with the first point.
    const next = EDGE[(index + 1) % EDGE.length] ?? edge;
    // The mean of the three corners. The piece turns and shrinks around it, so moving it to
    // place(centre) leaves the piece exactly where it sat in the card.
    const centre: Point = [(edge[0] + next[0] + HEART[0]) / 3, (edge[1] + next[1] + HEART[1]) / 3];
    const angle = Math.atan2(centre[1], centre[0]);
    const far = around(centre, angle, reach * (0.7 + thrown(index + 40) * 0.5));
    // From the card's own measures to the canvas: the heart at [8, -12] becomes [228, 288].
    const place = ([x, y]: Point): Point => [MIDDLE[0] + x, MIDDLE[1] + y];
    const colour = [CARD.light, CARD.body, CARD.dark, '#5e2fd0'][index % 4] ?? CARD.body;
    // Needs a start of at least 1, since the piece is hidden one frame before. With start 22 and
    // length 44 it is farthest out at 42, begins to fade at 48 and is gone at 66.
    return shapes([outline([...HEART, ...edge, ...next], true), fill(colour)], {
      around: centre,
      move: {
        [start]: place(centre),
        [start + Math.round(length * 0.45)]: place(far),
        [start + length]: place([far[0] * 1.06, far[1] + fall]),
      },
      turn: { [start]: 0, [start + length]: (thrown(index + 60) - 0.5) * 260 },
      grow: { [start]: [100, 100], [start + length]: [46, 46] },
      opacity: { [start - 1]: 0, [start]: 100, [start + Math.round(length * 0.6)]: 100, [start + length]: 0 },
    });
  });

/**
 * Covers the card while what lies behind is exchanged: it rises for 6 frames, stays nearly opaque
 * for 3 and is gone after 14. So at has to be 6 or more.
 */
const flash = (at: number, colour: string = p.white): Shape =>
  shapes([box(-HALF.width, -HALF.height, HALF.width * 2, HALF.height * 2, 26), fill(colour)], {
    move: MIDDLE,
    grow: { [at - 6]: [100, 100], [at + 12]: [112, 112] },
    opacity: { [at - 6]: 0, [at]: 96, [at + 3]: 96, [at + 14]: 0 },
  });

/** What was behind: it springs forward, and stays. */
const plate = (start: number, from: string, to: string, rim: string): Shape =>
  shapes(
    [
      shapes([box(-132, -131, 264, 262, 24), line(rim, 2.5, 80)]),
      shapes([box(-132, -131, 264, 262, 24), blend([-100, -131], [90, 131], { 0: from, 1: to })]),
    ],
    {
      move: MIDDLE,
      grow: {
        [start]: [62, 62],
        [start + 14]: [107, 107],
        [start + 24]: [98, 98],
        [start + 33]: [100, 100],
      },
      opacity: { [start - 1]: 0, [start]: 100 },
    },
  );

/**
 * The end is a percentage: 240 makes the ring of 150 grow to 360.
 */
const ring = (start: number, colour: string, end = 240): Shape =>
  shapes([oval(0, 0, 150), line(colour, 5)], {
    move: MIDDLE,
    grow: { [start]: [40, 40], [start + 26]: [end, end] },
    opacity: { [start - 1]: 0, [start]: 85, [start + 26]: 0 },
  });

/** The moment at which the picture of the closed card may go: the flash covers it. In frames. */
const WIN = 21;
/**
 * The cracks are done by frame 20, the flash is full at 21, and pieces and plate appear at 22
 * beneath it, so the exchange is not seen. The flash is first in the list to lie over everything;
 * the rays are last, behind the plate.
 */
const win = (): Animation => ({
  width: 440,
  height: 600,
  frames: 144,
  shapes: [
    flash(WIN),
    ...burst(MIDDLE, { count: 26, start: WIN, length: 58, reach: 205, fall: 84, colours: BRIGHT, seed: 90 }),
    ...pieces(WIN + 1, 44, 100, 90),
    cracks(0, 9, p.white, WIN),
    ring(WIN + 1, p.lilac),
    plate(WIN + 1, '#8a5cf0', '#3b1486', '#c9b5f8'),
    rays(MIDDLE, {
      reach: 218,
      colour: '#b79cff',
      turn: { 0: 0, 144: 40 },
      opacity: { [WIN]: 0, [WIN + 20]: 75, 120: 60, 143: 45 },
    }),
  ],
});

/** Light presses through the cracks for a while, then all is gold. */
const GOLD_BREAK = 66;
/**
 * Built like win, but the break comes at 66, and until then a glow swells and shrinks at the heart
 * of the cracks.
 */
const jackpot = (): Animation => ({
  width: 440,
  height: 600,
  frames: 216,
  shapes: [
    flash(GOLD_BREAK, '#fff6d6'),
    ...range(14, (index) => {
      // Upwards, and up to 1.3 radians to either side.
      const angle = -Math.PI / 2 + (thrown(index + 5) - 0.5) * 2.6;
      const top = around(MIDDLE, angle, 110 + thrown(index + 9) * 80);
      // The coins leave between frames 68 and 94, so the last has fallen by 168 of 216.
      const begin = GOLD_BREAK + 2 + Math.round(thrown(index + 13) * 26);
      const size = 52 + thrown(index + 21) * 38;
      // A coin flies on sideways by half of what it has gained while it falls, and has faded 2
      // frames before it reaches the bottom.
      return shapes([movingCoin()], {
        move: {
          [begin]: MIDDLE,
          [begin + 26]: top,
          [begin + 74]: [top[0] + (top[0] - MIDDLE[0]) * 0.5, 580],
        },
        turn: { [begin]: 0, [begin + 74]: (thrown(index + 31) - 0.5) * 500 },
        grow: { [begin]: [20, 20], [begin + 14]: [size, size] },
        opacity: { [begin - 1]: 0, [begin]: 100, [begin + 56]: 100, [begin + 72]: 0 },
      });
    }),
    ...burst(MIDDLE, {
      count: 34,
      start: GOLD_BREAK,
      length: 74,
      reach: 210,
      fall: 100,
      colours: GOLDEN,
      seed: 200,
    }),
    ...pieces(GOLD_BREAK + 1, 46, 110, 100),
    cracks(0, 30, '#fff0b8', GOLD_BREAK),
    shapes(
      [
        oval(0, 0, 250),
        glow([0, 0], 125, { 0: ['#ffe9a8', 0.95], 0.5: [GOLD.warm, 0.4], 1: [GOLD.warm, 0] }),
      ],
      {
        move: [MIDDLE[0] + HEART[0], MIDDLE[1] + HEART[1]],
        grow: {
          6: [20, 20],
          24: [62, 62],
          32: [50, 50],
          48: [92, 92],
          54: [80, 80],
          [GOLD_BREAK]: [150, 150],
        },
        opacity: { 4: 0, 12: 85, [GOLD_BREAK]: 100, [GOLD_BREAK + 6]: 0 },
      },
    ),
    ring(GOLD_BREAK + 1, GOLD.warm, 250),
    ring(GOLD_BREAK + 11, '#fff3c9', 220),
    plate(GOLD_BREAK + 1, '#fff6d6', '#ffc851', '#ffffff'),
    rays(MIDDLE, {
      reach: 218,
      colour: GOLD.warm,
      turn: { 0: 0, 216: 70 },
      opacity: { [GOLD_BREAK]: 0, [GOLD_BREAK + 18]: 100, 216: 85 },
    }),
  ],
});

/** The card opens without noise: its halves sink away, and a clover nods. */
const MISS = 18;
/**
 * One heart that points up from 0, 0: two circles for the top and a triangle for the tip. Since it
 * turns around that tip, four quarter turns make the clover. It is handed straight to map, which
 * also passes the index, so a second parameter would receive that.
 */
const leaf = (turn: number): Shape =>
  shapes(
    [
      shapes([outline([0, -8, 0, -20]), line('#3f9f78', 1.6)]),
      shapes([
        oval(-6.5, -21, 15),
        oval(6.5, -21, 15),
        outline([-12, -16, 12, -16, 0, -1], true),
        fill('#6fd6ab'),
      ]),
    ],
    { turn },
  );
/**
 * Both halves and the crack run through the same four points, from [4, -143] to [-4, 143]; change
 * them together, or a gap opens. The crack is complete at 14, before the flash at 18 lets the
 * halves go.
 */
const miss = (): Animation => ({
  width: 440,
  height: 600,
  frames: 84,
  shapes: [
    flash(MISS, '#cfc3ee'),
    ...([-1, 1] as const).map((side) =>
      shapes(
        [
          outline(
            side < 0
              ? [-144, -143, 4, -143, -10, -50, 12, 30, -4, 143, -144, 143]
              : [4, -143, 144, -143, 144, 143, -4, 143, 12, 30, -10, -50],
            true,
          ),
          fill(side < 0 ? '#5a33bd' : '#3a1c8a'),
        ],
        {
          move: { [MISS]: MIDDLE, [MISS + 34]: [MIDDLE[0] + side * 62, MIDDLE[1] + 92] },
          turn: { [MISS]: 0, [MISS + 34]: side * 15 },
          opacity: { [MISS - 1]: 0, [MISS]: 100, [MISS + 12]: 90, [MISS + 34]: 0 },
        },
      ),
    ),
    shapes([outline([4, -143, -10, -50, 12, 30, -4, 143]), trim(0, { 0: 0, 14: 100 }), line('#cfc3ee', 3)], {
      move: MIDDLE,
      opacity: { [MISS]: 100, [MISS + 2]: 0 },
    }),
    shapes(
      [
        shapes([0, 90, 180, 270].map(leaf), { move: [0, -22] }),
        shapes([outline([0, -18, 3, 8, 10, 30]), line('#4fb88c', 5)]),
      ],
      {
        move: [MIDDLE[0] - 3, MIDDLE[1] - 34],
        grow: { [MISS + 10]: [0, 0], [MISS + 28]: [150, 150], [MISS + 36]: [138, 138] },
        turn: { [MISS + 10]: -30, [MISS + 34]: 10, [MISS + 50]: -5, 84: 0 },
        opacity: { [MISS + 9]: 0, [MISS + 10]: 100 },
      },
    ),
    plate(MISS, '#4a4360', '#2b2640', '#8f86ad'),
  ],
});

/** Falls over the whole page. */
const confetti = (colours: readonly string[], seed: number): Animation => ({
  width: 360,
  height: 640,
  frames: 168,
  shapes: range(64, (index) => {
    const at = seed + index * 5;
    const side = index % 2 ? 1 : -1;
    // Starts outside the page, at x = -30 or 390, so that nothing pops up in view.
    const from: Point = [180 + side * 210, 420 + thrown(at) * 120];
    // The highest point. Bits from the right end up between x = 330 and 100, so some cross the
    // middle, and those from the left mirror them.
    const top: Point = [180 + side * (150 - thrown(at + 1) * 230), 40 + thrown(at + 2) * 230];
    const begin = Math.round(thrown(at + 3) * 22);
    const rise = 30 + Math.round(thrown(at + 4) * 14);
    const size = 6 + thrown(at + 5) * 6;
    const colour = colours[index % colours.length] ?? p.white;
    // Without the limit a late bit could last until 22 + 44 + 76 + 30 = 172. It is held to 167,
    // the last of 168 frames, so that its fade can finish.
    const end = Math.min(167, begin + rise + 76 + Math.round(thrown(at + 6) * 30));
    return shapes(
      [index % 4 ? box(-size / 2, -size / 4, size, size / 2, 1) : oval(0, 0, size * 0.7), fill(colour)],
      {
        move: {
          [begin]: from,
          [begin + rise]: top,
          [end]: [top[0] + (thrown(at + 7) - 0.5) * 90, top[1] + 420],
        },
        turn: { [begin]: 0, [end]: (thrown(at + 8) - 0.5) * 1800 },
        opacity: { [end - 20]: 100, [end]: 0 },
      },
    );
  }),
});

/** Shows where to pull. */
const arrows = (): Animation => ({
  width: 360,
  height: 327,
  frames: 90,
  shapes: range(3, (index) => {
    // The arrows follow each other by 10 frames, which reads as a downward movement. The last is
    // gone at 76, and the rest up to 90 is a pause.
    const begin = index * 10;
    return shapes([outline([-13, -6, 0, 6, 13, -6]), line('#5fe2ff', 4.5)], {
      move: { [begin]: [180, 246 + index * 17], [begin + 56]: [180, 258 + index * 17] },
      opacity: { [begin]: 0, [begin + 20]: 85, [begin + 34]: 85, [begin + 56]: 0 },
    });
  }),
});

/** The light into which the coin is pulled. */
const floor = (): Animation => ({
  width: 360,
  height: 327,
  frames: 120,
  shapes: [
    shapes(
      [oval(0, 0, 360), glow([0, 0], 180, { 0: ['#5fe2ff', 0.5], 0.5: [p.violet, 0.24], 1: [p.violet, 0] })],
      {
        move: [180, 340],
        grow: { 0: [100, 62], 60: [116, 78], 120: [100, 62] },
        opacity: { 0: 70, 60: 100, 120: 70 },
      },
    ),
  ],
});

/** Behind a coin that is shown. */
const light = (): Animation => ({
  width: 360,
  height: 360,
  frames: 240,
  shapes: [
    rays([180, 180], { reach: 178, colour: GOLD.warm, opacity: 70, turn: { 0: 0, 240: 72 } }),
    shapes([oval(180, 180, 300), glow([180, 180], 150, { 0: [GOLD.warm, 0.55], 1: [GOLD.warm, 0] })]),
  ],
});

/** A glint that crosses a coupon now and then. */
const shine = (): Animation => ({
  width: 144,
  height: 130,
  frames: 90,
  shapes: [
    shapes([outline([0, -30, 22, -30, -28, 160, -50, 160], true), fill(p.white, 34)], {
      move: { 0: [-40, 0], 44: [214, 0] },
    }),
    shapes([outline([32, -30, 39, -30, -11, 160, -18, 160], true), fill(p.white, 26)], {
      move: { 0: [-40, 0], 44: [214, 0] },
    }),
  ],
});

/**
 * The keys are whole paths here, not folders with files in them. The two confetti seeds differ, so
 * the showers do not fly alike. The coin's light turns by 72 degrees, twice the 36 between its ten
 * rays, so its end looks like its start and it can be repeated without a jump. The coupon's glint
 * has left the picture at frame 44 of 90; the remainder is its pause.
 */
export const animations: Record<string, Animation> = {
  [`${FOLDER}/lottie/paymentSuccess.lottie`]: success(),
  [`${FOLDER}/lottie/cardBreak.lottie`]: win(),
  [`${FOLDER}/lottie/cardBreakJackpot.lottie`]: jackpot(),
  [`${FOLDER}/lottie/cardBreakMiss.lottie`]: miss(),
  [`${FOLDER}/lottie/confetti.lottie`]: confetti(BRIGHT, 500),
  [`${FOLDER}/lottie/confettiGold.lottie`]: confetti(GOLDEN, 900),
  [`${FOLDER}/lottie/pullArrows.lottie`]: arrows(),
  [`${FOLDER}/lottie/pullFloor.lottie`]: floor(),
  [`${FOLDER}/lottie/coinLight.lottie`]: light(),
  [`${FOLDER}/lottie/couponShine.lottie`]: shine(),
};
