/*
 * Composes the article pictures of a news site and collects them in one record, keyed by file
 * name. Outdoor pictures start from scene, which lays a sky, and indoor ones from room, which lays
 * a wall and a floor; the others call drawing directly, and three are taken from the campaigns
 * module. The small helpers return either markup, which can be a part as it is, or a Drawing,
 * which has to go through put to get a place and a size. Parts are painted in the order given, so
 * each picture is written from back to front.
 */
import { articlePicture } from './campaigns';
import type { Drawing } from './drawing';
import { drawing, lineIcon, put } from './drawing';
import * as it from './objects';
import { palette as p } from './palette';
import { ground, skyline, sparkles } from './scenery';
import { circle, clipped, ellipse, fade, group, path, rect, stroke, times } from './shapes';

// Lists cut these pictures to a square and to a flat band, so what matters stands in the middle.
const WIDTH = 360;
/**
 * Many pictures use plain numbers that assume this size, such as the trees that stand at 216 in
 * metro.webp, so changing the constant alone would stretch the background and leave the contents
 * where they are. A square cut from the middle keeps x from 72 to 288.
 */
const HEIGHT = 216;

/**
 * Height at which indoor things meet the ground, counted from the top. The floor of a room is
 * painted from 20 above it, at 158, so that furniture and people standing at 196 to 206 are well
 * inside the floor. Several outdoor scenes set a ground line of their own between 184 and 188 and
 * don't follow this value.
 */
const FLOOR = 178;

/**
 * Each key says how far along the fade its colour is reached, from 0 to 1. The last colour is also
 * written out as the lit windows of the skylines in metro.webp and balcony.webp, so a change here
 * should be made there too if they are to keep matching.
 */
const SUNSET = { 0: '#5b2a9d', 0.55: '#f0797b', 1: '#ffd49a' };
/**
 * Shared by three scenes, keysHandedOver, smallerCity and landlord, so a new shade changes all of
 * them.
 */
const MORNING = { 0: '#bcd6ff', 1: '#fff3e0' };
/**
 * Stays pale at the far end, so that the grey and sand-coloured towers of checkedProject.webp
 * stand out from it.
 */
const NOON = { 0: '#8fc2ff', 1: '#e6f3ff' };
/**
 * Dark enough for the thin, pale strokes of rain to show.
 */
const STORM = { 0: '#3c4a7d', 1: '#8fa3c9' };
/**
 * The stars and fireworks of festival.webp are painted straight onto this, and the towers there
 * are purples that lie between its two ends in brightness.
 */
const NIGHT = { 0: '#1b0d49', 1: '#5a2fb4' };

/**
 * The sky covers the whole canvas and has to come before the parts, or it would hide them. The
 * parts are markup, so a Drawing such as a laptop can't be passed as it is; put turns it into
 * markup first. With no parts the result is a bare sky.
 */
const scene = (sky: Readonly<Record<number, string>>, ...parts: readonly string[]): Drawing => {
  // Called once and kept, so that the definition placed in the drawing and the fill that refers to
  // it belong to the same gradient.
  const air = fade(sky);
  return drawing(WIDTH, HEIGHT, air.defs, rect(0, 0, WIDTH, HEIGHT, air.fill), ...parts);
};

/** A wall with a skirting board, and the floor in front of it. */
const room = (wall: string, floor: string, ...parts: readonly string[]): Drawing =>
  drawing(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, wall),
    rect(0, FLOOR - 26, WIDTH, 6, p.white, 0, { opacity: 0.55 }),
    rect(0, FLOOR - 20, WIDTH, HEIGHT - FLOOR + 20, floor),
    ...parts,
  );

/**
 * Three discs on one centre, painted from the widest to the narrowest so that the solid one ends
 * on top. For a radius of 20 they measure 34, 26 and 20. The two halos overlap, so the glow is
 * stronger near the sun: 0.18 alone at the rim, about 0.39 where both lie over each other.
 */
const sun = (x: number, y: number, r: number, colour: string = p.amber): string =>
  circle(x, y, r * 1.7, colour, { opacity: 0.18 }) +
  circle(x, y, r * 1.3, colour, { opacity: 0.25 }) +
  circle(x, y, r, colour);

/**
 * The four numbers describe the glass; the frame reaches 6 beyond it on every side, and the sill
 * sticks out by 10 to the left and right. The view is given in the coordinates of the whole
 * picture, not of the window, and is cut to the glass. In movingOut.webp the glass ends at y 108,
 * so the tree with its foot at 112 loses its lowest part. The upright bar comes after the view in
 * order to cross it: for x 138 and width 84 it runs from 178 to 182.
 */
const windowOnto = (
  x: number,
  y: number,
  width: number,
  height: number,
  ...view: readonly string[]
): string =>
  rect(x - 6, y - 6, width + 12, height + 12, p.white, 4) +
  clipped(rect(x, y, width, height, p.white, 2), rect(x, y, width, height, '#bfe0ff'), ...view) +
  rect(x + width / 2 - 2, y, 4, height, p.white) +
  rect(x - 10, y + height + 4, width + 20, 6, '#e4dcf7', 2);

/**
 * The path has to bring its own closed outline. Those used here start at x 0, cross the full 360
 * and then drop to the lower edge or past it. In keysHandedOver.webp the crest ends at 140 and v80
 * takes it to 220, beyond the height of 216, so no strip of sky is left underneath.
 */
const hill = (d: string, colour: string, opacity = 1): string => path(d, colour, { opacity });

/**
 * Draws one piece of markup for each row and joins them into a single part. The const type
 * parameter makes the compiler read a row such as [240, 26, p.coral] as a tuple, so that x is
 * known to be a number and the colour a string; without it every item would be number or string,
 * and the sums in the callbacks wouldn't compile. No rows give an empty string.
 */
const each = <const Row extends readonly (number | string)[]>(
  rows: readonly Row[],
  part: (row: Row) => string,
): string => rows.map(part).join('');

/**
 * Ten rays around the point given, each from 12 to 26 away from it, which leaves the middle open.
 * The size is fixed, so a burst needs 26 free on every side, and a little more for the round or
 * square ends and the width of the strokes.
 */
const firework = (x: number, y: number, colour: string): string =>
  times(10, (index) => {
    // A fifth of pi is a tenth of a full turn, so the ten rays are evenly spaced. Index 0 points
    // right and index 5 points left. A different number of rays needs a different divisor, or the
    // circle won't close evenly.
    const turn = (index * Math.PI) / 5;
    // The point on the current ray at a given distance, written as path coordinates. For the burst
    // at 74, 60, index 0 gives "86 60" for 12 and "100 60" for 26.
    const at = (reach: number) => `${x + Math.cos(turn) * reach} ${y + Math.sin(turn) * reach}`;
    return stroke(`M${at(12)}L${at(26)}`, colour, 3);
  });

/**
 * The base ends exactly at 58, the height of the canvas, so that put, which places a drawing by
 * its foot, sets it down without a gap. The lid is 68 wide and centred over a base of 90. In
 * officeAtHome.webp it is placed 62 high, a little larger than drawn.
 */
const laptop = (): Drawing =>
  drawing(
    90,
    58,
    rect(11, 0, 68, 48, p.night, 5),
    rect(15, 4, 60, 39, p.mist, 2),
    rect(21, 10, 26, 5, p.purple, 2.5),
    rect(21, 20, 46, 4, p.lilac, 2),
    rect(21, 28, 38, 4, p.lilac, 2),
    circle(64, 13, 4, p.coral),
    path('M0 50h90l-5 7a3 3 0 0 1-2 1H7a3 3 0 0 1-2-1z', p.steel),
    rect(36, 50, 18, 3, p.silver, 1.5),
  );

/**
 * Only the width varies; the height stays 62. The legs stand 8 in from either end, so for a width
 * of 206 the right one covers 192 to 198. They begin at 8, just under the board, which is painted
 * later and hides the joint. In officeAtHome.webp the foot is at 198 and the top therefore at 136,
 * which is why the laptop, lamp and cup stand at 137; moving the desk means moving them too.
 */
const desk = (width: number, top: string = '#c98a52'): Drawing =>
  drawing(
    width,
    62,
    rect(8, 8, 6, 54, '#8a5a3c', 2),
    rect(width - 14, 8, 6, 54, '#8a5a3c', 2),
    rect(0, 0, width, 9, top, 3),
    rect(0, 6, width, 3, p.night, 1.5, { opacity: 0.15 }),
  );

/**
 * Drawn from its own top left corner, so the caller moves it with a group. A car is 110 wide and
 * metro.webp sets them 114 apart, which leaves a gap of 4 for the coupling. At 38 high and moved
 * to 104, the cars end at 142, where the track begins. The front car has a sloping nose that
 * reaches 113, so its stripe is one longer in order to meet the slope, and it gets a cab window
 * and a lamp. The brackets around the choices are needed because + binds tighter than the question
 * mark.
 */
const metroCar = (isFront: boolean): string =>
  (isFront ? path('M0 6a6 6 0 0 1 6-6h76q16 0 24 16l7 14v8H0z', p.white) : rect(0, 0, 110, 38, p.white, 5)) +
  rect(0, 25, isFront ? 111 : 110, 6, p.purple) +
  times(4, (index) => rect(8 + index * 22, 7, 15, 13, '#6f8fd0', 2)) +
  (isFront ? path('M97 8q5 3 9 13H97z', '#6f8fd0') + circle(107, 33, 2, p.amber) : '');

/**
 * The point given is the foot of the mast, and height is the length of the mast alone; the peak
 * rises 12 above it. The arm doesn't scale: it always reaches 34 to the left and 84 to the right.
 * The braces are 14 apart and rounded down, so they never climb past the mast: a height of 138
 * gives nine, the last ending 122 above the foot. The counterweight, cable and load come last and
 * so lie over the arm.
 */
const craneAt = (x: number, y: number, height: number): string => {
  // Subtracted because y grows downwards. Arm, peak and load are all measured from here; with a
  // foot at 190 and a height of 138 it is 52, the arm lies at 60 and the load hangs from 90 to 98.
  const top = y - height;
  return [
    stroke(`M${x} ${y}V${top}`, p.honey, 6),
    times(Math.floor(height / 14), (index) => stroke(`M${x - 3} ${y - index * 14}l6 -10`, p.brick, 1.4)),
    stroke(`M${x - 34} ${top + 8}H${x + 84}`, p.honey, 5),
    stroke(`M${x} ${top - 12}L${x - 32} ${top + 7}M${x} ${top - 12}l80 19`, p.brick, 1.8),
    rect(x - 42, top + 6, 16, 13, p.night, 2),
    stroke(`M${x + 66} ${top + 10}v28`, p.night, 1.6),
    rect(x + 56, top + 38, 20, 8, p.coral, 1.5),
  ].join('');
};

/** A clay lamp. */
const diya = (): Drawing =>
  drawing(
    40,
    36,
    circle(20, 11, 13, p.amber, { opacity: 0.25 }),
    path('M20 0q9 11 0 18-9-7 0-18z', p.amber),
    path('M20 8q4 5 0 9-4-4 0-9z', p.white),
    path('M2 18h36q-2 17-18 18Q4 35 2 18z', p.brick),
    path('M20 18h18q-2 17-18 18z', p.night, { opacity: 0.15 }),
    rect(2, 16, 36, 5, p.coral, 2.5),
  );

/**
 * Scatters 46 drops by arithmetic rather than by chance, so the picture comes out the same on each
 * run. In monsoon.webp it is painted after the towers and clouds but before the umbrella and the
 * wet ground, which cover the drops that would otherwise fall through them.
 */
const rain = (): string =>
  times(46, (index) => {
    // 67 and 380 have no common factor, so no two of the drops share an x: index 5 lands at 335
    // and index 6 wraps round to 22. The range is wider than the picture because each drop leans 4
    // to the left, and one that starts just beyond the right edge still reaches in.
    const x = (index * 67) % 380;
    // Steps by 41 and wraps at 200, so index 4 is at 164 and index 5 back at 5. The step differs
    // from that of x, which keeps the drops from lining up in rows. The lowest can reach 211,
    // below the ground line at 188.
    const y = (index * 41) % 200;
    return stroke(`M${x} ${y}l-4 12`, '#d7e6ff', 1.8, { opacity: 0.65 });
  });

/**
 * Mind the order: the height comes before the position, and the position is the foot of the pot.
 * In officeAtHome.webp the small one stands at y 48, which is the top of the shelf, and the large
 * one at 200, on the floor.
 */
const pot = (colour: string, height: number, x: number, y: number): string =>
  put(it.plant(colour), { x, y, height });

/** The pictures of the stand-in news site. */
export const newsPictures: Record<string, Drawing> = {
  'papers.webp': drawing(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, '#6a3fd0'),
    times(7, (index) => rect(0, index * 34, WIDTH, 1.6, p.white, 0, { opacity: 0.08 })),
    group(
      { transform: 'rotate(-9 118 120)' },
      put(
        it.sheet(
          rect(10, 14, 30, 6, p.coral, 3),
          times(5, (index) => rect(10, 30 + index * 10, index === 4 ? 28 : 50, 4.5, p.lilac, 2.2)),
        ),
        { x: 118, y: 186, height: 142 },
      ),
    ),
    group({ transform: 'rotate(5 232 120)' }, put(it.clipboard(), { x: 234, y: 196, height: 156 })),
    rect(112, 45, 128, 154, p.night, 9, { opacity: 0.13 }),
    put(it.agreement(), { x: 176, y: 194, height: 146 }),
    put(it.magnifier(), { x: 262, y: 208, height: 92 }),
    put(it.key(), { x: 86, y: 206, height: 70, turn: 64 }),
    sparkles([64, 54, 16], [308, 62, 14, p.coral]),
  ),

  'keysHandedOver.webp': scene(
    MORNING,
    hill(`M0 ${FLOOR}q90 -46 190 -30t170 -8v80H0z`, '#cfe6c8'),
    put(it.cloud(), { x: 60, y: 50, height: 20 }),
    put(it.cloud(), { x: 308, y: 38, height: 15 }),
    rect(0, FLOOR, WIDTH, 40, '#b9d8b0'),
    put(it.house(), { x: 180, y: FLOOR + 4, height: 136 }),
    put(it.tree(), { x: 64, y: FLOOR + 4, height: 96 }),
    put(it.tree('#7fd37f', '#4aa564'), { x: 304, y: FLOOR + 4, height: 84 }),
    ground(180, 204, 74),
    put(it.person({ top: p.coral, hair: 'bun', kurta: true, right: [51, 54, 66, 48] }), {
      x: 146,
      y: 206,
      height: 104,
    }),
    put(it.person({ top: p.blue, skin: '#8d5637', left: [9, 54, -6, 48] }), {
      x: 214,
      y: 206,
      height: 108,
    }),
    put(it.key(), { x: 180, y: 156, height: 32, turn: 18 }),
  ),

  'movingOut.webp': room(
    '#ffe3cc',
    '#d9a877',
    windowOnto(
      40,
      34,
      76,
      74,
      put(it.cloud(), { x: 66, y: 62, height: 14 }),
      put(it.tree(), { x: 96, y: 112, height: 54 }),
    ),
    rect(258, 40, 64, FLOOR - 60, '#8a5a3c', 3),
    rect(264, 46, 52, FLOOR - 66, '#a87148', 2),
    circle(272, 108, 3.4, p.amber),
    ground(178, 196, 92),
    put(it.parcel(), { x: 128, y: 196, height: 58 }),
    put(it.parcel(), { x: 132, y: 141, height: 42 }),
    put(it.person({ top: p.purple, hair: 'long', right: [52, 56, 66, 44] }), {
      x: 196,
      y: 198,
      height: 124,
    }),
    put(it.banknotes(), { x: 240, y: 148, height: 30, turn: -10 }),
    put(it.key(), { x: 82, y: 198, height: 38, turn: 80 }),
  ),

  'metro.webp': scene(
    SUNSET,
    sun(268, 92, 26, '#ffe2a6'),
    skyline(196, { 22: 6, 84: 8, 142: 5, 330: 7 }, { wall: '#7d3aa8', window: '#a260c4', lit: '#ffd49a' }),
    skyline(
      200,
      { 52: 4, 114: 5, 204: 3, 250: 4, 300: 5 },
      { wall: '#5a2a93', window: '#7d48b6', lit: p.amber },
    ),
    rect(0, 142, WIDTH, 13, '#d8d3ea'),
    rect(0, 151, WIDTH, 6, '#a59fc4'),
    ...[46, 180, 314].map(
      (x) =>
        path(`M${x - 20} 157h40l-11 14v45h-18v-45z`, '#bfb9d8') +
        rect(x, 171, 9, 45, p.night, 0, { opacity: 0.1 }),
    ),
    group({ transform: 'translate(-34 104)' }, metroCar(false)),
    group({ transform: 'translate(80 104)' }, metroCar(false)),
    group({ transform: 'translate(194 104)' }, metroCar(true)),
    put(it.tree('#3d8f6b', '#2b6f55'), { x: 112, y: 216, height: 44 }),
    put(it.tree('#3d8f6b', '#2b6f55'), { x: 246, y: 216, height: 36 }),
  ),

  'rates.webp': drawing(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, '#e9f7f1'),
    circle(180, 104, 96, p.white, { opacity: 0.7 }),
    times(5, (index) => rect(40, 50 + index * 30, 280, 1.4, '#bfe3d4')),
    each(
      [
        [70, 44],
        [118, 60],
        [166, 82],
        [214, 70],
        [262, 96],
      ],
      ([x, height]) => rect(x, 186 - height, 28, height, height > 90 ? p.coral : p.mint, 5),
    ),
    stroke('M84 132 132 112 180 88 228 102 276 66', p.purple, 6),
    each(
      [
        [84, 132],
        [132, 112],
        [180, 88],
        [228, 102],
        [276, 66],
      ],
      ([x, y]) => circle(x, y, 7, p.white) + circle(x, y, 4.4, p.purple),
    ),
    rect(40, 185, 280, 4, p.leaf, 2),
    put(it.house(), { x: 142, y: 187, height: 66 }),
    put(it.coinStack(5), { x: 212, y: 187, height: 44 }),
    put(it.percent(), { x: 292, y: 62, height: 44 }),
  ),

  'floorPlan.webp': drawing(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, '#2c55b5'),
    times(18, (index) => rect(index * 20, 0, 1, HEIGHT, p.white, 0, { opacity: 0.1 })),
    times(11, (index) => rect(0, index * 20, WIDTH, 1, p.white, 0, { opacity: 0.1 })),
    rect(78, 36, 204, 144, '#4a78dc', 2),
    stroke('M78 36h204v144H78zM180 36v52M180 112v68M78 112h60M160 112h20M180 88h40M244 88h38', p.white, 6),
    stroke('M138 112a22 22 0 0 1 22 -22M220 88a24 24 0 0 0 24 24', p.white, 1.8, { opacity: 0.8 }),
    rect(92, 48, 44, 30, p.lilac, 4),
    rect(94, 50, 12, 26, p.white, 3),
    rect(198, 122, 58, 22, p.coral, 6),
    rect(208, 152, 38, 16, p.amber, 3),
    rect(92, 126, 26, 42, p.mint, 3),
    circle(105, 140, 5, '#2c55b5', { opacity: 0.5 }),
    circle(105, 156, 5, '#2c55b5', { opacity: 0.5 }),
    rect(232, 46, 38, 24, p.lilac, 4),
    stroke('M78 200h204M78 194v12M282 194v12', p.amber, 2.6),
    stroke('M302 36v144M296 36h12M296 180h12', p.amber, 2.6),
    put(lineIcon('ruler', p.amber, { stroke: 2 }), { x: 44, y: 130, height: 46 }),
  ),

  'selling.webp': drawing(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, '#fff0d6'),
    circle(180, 112, 92, '#ffdf9f', { opacity: 0.7 }),
    ground(180, 192, 130),
    put(it.house({ roof: p.brick, door: p.purple }), { x: 172, y: 191, height: 128 }),
    stroke('M262 190V96', '#8a5a3c', 7),
    stroke('M258 102h58', '#8a5a3c', 5),
    rect(268, 110, 48, 34, p.coral, 4),
    put(it.rupee(p.white, 3), { x: 292, y: 140, height: 26 }),
    put(it.calculator(), { x: 88, y: 192, height: 74 }),
    put(it.clock(), { x: 66, y: 88, height: 48 }),
    put(it.coinStack(3), { x: 240, y: 192, height: 28 }),
    put(it.bush(), { x: 322, y: 192, height: 20 }),
  ),

  'stamp.webp': drawing(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, '#fbe3e6'),
    rect(0, 160, WIDTH, 56, '#c98a52'),
    rect(0, 160, WIDTH, 5, '#e2ab77'),
    group(
      { transform: 'rotate(-4 170 110)' },
      rect(92, 26, 150, 168, p.white, 6),
      rect(110, 44, 62, 8, p.purple, 4),
      times(6, (index) => rect(110, 64 + index * 13, index === 5 ? 60 : 114, 5, p.lilac, 2.5)),
      circle(204, 164, 19, 'none', { stroke: p.coral, 'stroke-width': 3.4 }),
      put(it.rupee(p.coral, 3), { x: 204, y: 175, height: 22 }),
    ),
    group(
      { transform: 'rotate(10 270 120)' },
      circle(272, 62, 17, p.deep),
      path('M262 74h20l5 42h-30z', p.purple),
      rect(240, 114, 64, 20, p.deep, 5),
      rect(246, 134, 52, 7, p.coral, 2),
    ),
    put(it.coinStack(4), { x: 62, y: 190, height: 44 }),
    put(it.coin(), { x: 62, y: 136, height: 30 }),
  ),

  'smallerCity.webp': scene(
    MORNING,
    sun(92, 66, 20, '#ffc862'),
    hill('M0 140q60 -62 128 -34t120 -18 112 30v98H0z', '#a9c7e8', 0.8),
    hill('M0 164q90 -40 178 -14t182 -12v78H0z', '#9fd3a4'),
    rect(0, 184, WIDTH, 32, '#7fbd86'),
    put(it.cloud(), { x: 232, y: 52, height: 20 }),
    put(it.cloud(), { x: 316, y: 74, height: 14 }),
    put(it.tower({ floors: 4, wall: '#f2a65a', window: p.cream, lit: p.white }), {
      x: 180,
      y: 188,
      height: 104,
    }),
    put(it.tower({ floors: 3, columns: 2, wall: p.violet }), { x: 236, y: 188, height: 80 }),
    put(it.house(), { x: 118, y: 190, height: 74 }),
    put(it.house({ roof: p.brick, door: p.blue }), { x: 296, y: 190, height: 60 }),
    put(it.tree(), { x: 62, y: 194, height: 70 }),
    put(it.tree(), { x: 336, y: 194, height: 56 }),
    put(it.bush(), { x: 208, y: 196, height: 16 }),
    path('M150 216q26 -20 96 -22h34q-60 6 -74 22z', '#e8dcc4'),
  ),

  'officeAtHome.webp': room(
    '#dfe9fb',
    '#b98a62',
    windowOnto(
      56,
      30,
      84,
      72,
      skyline(108, { 74: 3, 122: 4 }, { wall: '#8fa9d8', window: '#b6c9ec', lit: '#b6c9ec' }),
      put(it.cloud(), { x: 92, y: 50, height: 11 }),
    ),
    rect(232, 48, 86, 7, '#8a5a3c', 2),
    each(
      [
        [240, 26, p.coral],
        [251, 30, p.purple],
        [262, 24, p.amber],
        [275, 28, p.leaf],
      ],
      ([x, height, colour]) => rect(x, 48 - height, 9, height, colour, 1.5),
    ),
    pot(p.coral, 26, 302, 48),
    ground(180, 198, 104),
    put(desk(206), { x: 180, y: 198 }),
    put(laptop(), { x: 172, y: 137, height: 62 }),
    put(it.lamp(), { x: 252, y: 137, height: 64 }),
    rect(98, 123, 13, 14, p.coral, 2.5),
    stroke('M111 127q7 3 0 7', p.coral, 2.6),
    pot(p.purple, 78, 316, 200),
  ),

  'monsoon.webp': scene(
    STORM,
    skyline(186, { 40: 6, 320: 5 }, { wall: '#55669c', window: '#7384b6', lit: '#7384b6' }),
    put(it.tower({ floors: 6, columns: 4, wall: p.violet }), { x: 180, y: 190, height: 128 }),
    put(it.cloud('#dfe7f7'), { x: 84, y: 62, height: 34 }),
    put(it.cloud('#c6d2ea'), { x: 276, y: 52, height: 30 }),
    rain(),
    put(it.umbrella(), { x: 180, y: 128, height: 108 }),
    rect(0, 188, WIDTH, 28, '#48588d'),
    each(
      [
        [60, 204, 34],
        [196, 208, 46],
        [312, 202, 28],
      ],
      ([x, y, reach]) => ellipse(x, y, reach, 4, '#a9bbe0', { opacity: 0.7 }),
    ),
    put(it.bucket(), { x: 266, y: 204, height: 44 }),
    put(it.wrench(), { x: 104, y: 204, height: 38 }),
  ),

  'festival.webp': scene(
    NIGHT,
    each(
      [
        [30, 40],
        [96, 22],
        [158, 48],
        [222, 20],
        [306, 36],
        [338, 78],
      ],
      ([x, y]) => circle(x, y, 1.6, p.white, { opacity: 0.8 }),
    ),
    firework(74, 60, p.amber),
    firework(290, 56, p.pink),
    put(it.tower({ floors: 6, columns: 4, wall: '#7a3fe0', window: '#9c6cf2' }), {
      x: 180,
      y: 186,
      height: 138,
    }),
    put(it.tower({ floors: 4, wall: '#5f2bc4', window: '#8250e2' }), { x: 100, y: 186, height: 96 }),
    put(it.tower({ floors: 4, wall: '#5f2bc4', window: '#8250e2' }), { x: 262, y: 186, height: 90 }),
    stroke('M72 96q54 34 108 -34q56 68 110 40', p.honey, 1.6),
    each(
      [
        [90, 104, p.amber],
        [112, 108, p.pink],
        [134, 102, p.green],
        [156, 84, p.coral],
        [204, 84, p.amber],
        [226, 104, p.pink],
        [250, 112, p.green],
        [272, 110, p.coral],
      ],
      ([x, y, colour]) => circle(x, y, 4, colour),
    ),
    rect(0, 186, WIDTH, 30, '#2a1465'),
    ...[62, 108, 154, 206, 252, 298].map((x) => put(diya(), { x, y: 208, height: 30 })),
  ),

  'checkedProject.webp': scene(
    NOON,
    put(it.cloud(), { x: 50, y: 46, height: 20 }),
    craneAt(84, 190, 138),
    put(it.tower({ floors: 5, columns: 4, wall: '#d5dbea', window: '#aab6d3', lit: '#8f9dc2' }), {
      x: 116,
      y: 190,
      height: 112,
    }),
    put(it.tower({ floors: 3, wall: '#e6c9a8', window: '#c9a47c', lit: '#b98f62' }), {
      x: 296,
      y: 190,
      height: 78,
    }),
    rect(0, 188, WIDTH, 28, '#cdb48f'),
    put(
      it.phone(
        rect(4, 4, 56, 30, p.purple),
        put(it.tower({ floors: 1, columns: 2, wall: p.lilac }), { x: 32, y: 34, height: 22 }),
        ...[44, 60, 76].map((y) => circle(15, y + 4, 5, p.green) + rect(25, y + 1.5, 28, 5, p.lilac, 2.5)),
        rect(12, 94, 40, 11, p.violet, 5),
      ),
      { x: 200, y: 204, height: 172 },
    ),
    put(it.shield(it.tick(p.white, 3.6), p.leaf), { x: 256, y: 198, height: 82 }),
    path('M40 190l9 -24 9 24z', p.coral),
    rect(36, 187, 26, 5, p.brick, 2),
  ),

  'balcony.webp': scene(
    SUNSET,
    sun(180, 92, 28, '#ffe2a6'),
    skyline(170, { 34: 4, 96: 5, 262: 5, 326: 4 }, { wall: '#8d3f9f', window: '#b066b6', lit: '#ffd49a' }),
    rect(0, 172, WIDTH, 44, '#b06a44'),
    rect(0, 172, WIDTH, 4, '#d78e62'),
    times(19, (index) => rect(6 + index * 19, 108, 4, 66, p.night, 1, { opacity: 0.75 })),
    rect(0, 103, WIDTH, 8, p.night, 3),
    ...[60, 124, 300].map(
      (x, index) =>
        rect(x - 24, 92, 48, 15, p.coral, 4) +
        put(it.bush(index % 2 ? '#f27aa8' : p.green, index % 2 ? '#c9507f' : p.leaf), {
          x,
          y: 95,
          height: 21,
        }),
    ),
    ground(192, 204, 66),
    stroke('M164 160v42M218 160v42M160 124v40', '#f2d3a8', 5),
    rect(158, 156, 66, 9, '#ffe6c4', 4),
    rect(152, 118, 12, 44, '#ffe6c4', 5),
    rect(170, 146, 46, 12, p.purple, 5),
    stroke('M252 172v30', p.night, 4),
    rect(232, 168, 40, 5, p.night, 2.5),
    rect(246, 156, 12, 12, p.white, 2.5),
    pot(p.purple, 88, 92, 206),
    pot(p.amber, 62, 312, 206),
  ),

  'kitchen.webp': room(
    '#e5f4ee',
    '#a9b8c9',
    times(9, (index) => rect(index * 40 + 1, 84, 38, 26, p.white, 2, { opacity: 0.8 })),
    windowOnto(138, 26, 84, 56, sun(160, 44, 9), put(it.tree(), { x: 202, y: 88, height: 44 })),
    rect(18, 20, 92, 46, p.leaf, 4),
    rect(62, 20, 2, 46, p.white, 0, { opacity: 0.5 }),
    rect(250, 20, 92, 46, p.leaf, 4),
    rect(294, 20, 2, 46, p.white, 0, { opacity: 0.5 }),
    rect(0, 112, WIDTH, 10, '#f3ead9'),
    rect(0, 122, WIDTH, 74, p.green),
    ...[72, 144, 216, 288].map((x) => rect(x, 122, 2, 74, p.white, 0, { opacity: 0.5 })),
    ...[36, 108, 252, 324].map((x) => rect(x - 11, 132, 22, 4, p.amber, 2)),
    rect(146, 126, 68, 66, '#4b5675', 4),
    rect(153, 142, 54, 40, '#8fa3c9', 3),
    ...[156, 168, 180, 192, 204].map((x) => circle(x, 134, 2.6, p.white)),
    rect(160, 88, 42, 20, p.coral, 5),
    rect(156, 86, 50, 5, p.brick, 2.5),
    stroke('M172 78q-5 -7 0 -13M188 78q-5 -7 0 -13', p.white, 3),
    rect(150, 108, 62, 4, p.night, 2),
    put(it.bush(), { x: 64, y: 105, height: 15 }),
    rect(48, 98, 32, 15, '#d29a5c', 3),
    each(
      [
        [276, p.amber],
        [292, p.coral],
        [308, p.purple],
      ],
      ([x, colour]) => rect(x, 94, 12, 18, colour, 3) + rect(x + 1, 90, 10, 5, p.white, 2),
    ),
    rect(0, 196, WIDTH, 20, '#c7b299'),
  ),

  'painting.webp': room(
    '#f6ecdc',
    '#d4a877',
    path('M0 0h212q-8 30 0 52t-4 50 6 50H0z', '#8fb8ff'),
    path('M0 0h212q-8 30 0 52t-4 50 6 50H0z', p.white, { opacity: 0.08 }),
    stroke('M104 202 138 40M190 202 156 40', '#b9743f', 7),
    times(5, (index) => stroke(`M${110 + index * 6} ${176 - index * 30}H${184 - index * 6}`, '#d68f55', 6)),
    rect(130, 34, 34, 9, '#8a5a3c', 3),
    ground(190, 204, 120),
    put(it.person({ top: p.amber, hair: 'bun', legs: p.deep, right: [54, 38, 56, 16] }), {
      x: 236,
      y: 204,
      height: 138,
    }),
    put(it.roller(), { x: 268, y: 96, height: 62, turn: 14 }),
    put(it.bucket(), { x: 300, y: 204, height: 54 }),
    put(it.roller(), { x: 62, y: 204, height: 56, turn: -64 }),
  ),

  'landlord.webp': scene(
    MORNING,
    rect(0, 186, WIDTH, 30, '#b9d8b0'),
    skyline(188, { 48: 5, 312: 4 }, { wall: p.lilac, window: p.mist, lit: p.white }),
    put(it.tower({ floors: 6, columns: 4, wall: p.purple }), { x: 178, y: 190, height: 152 }),
    rect(130, 96, 104, 34, p.amber, 5),
    put(it.rupee('#a85f00', 3), { x: 150, y: 126, height: 26 }),
    rect(168, 104, 52, 6, '#a85f00', 3),
    rect(168, 115, 36, 6, '#a85f00', 3, { opacity: 0.6 }),
    ground(88, 206, 40),
    put(it.person({ top: p.leaf, hair: 'short', hairColour: '#8d8d98', right: [51, 52, 54, 36] }), {
      x: 86,
      y: 207,
      height: 112,
    }),
    put(it.key(), { x: 110, y: 142, height: 34, turn: 20 }),
    put(it.idCard(), { x: 266, y: 204, height: 58, turn: -6 }),
    put(it.tree(), { x: 338, y: 204, height: 66 }),
  ),

  'rentByCard.webp': articlePicture('rent-by-card'),
  'homeLoan.webp': articlePicture('home-loan'),
  'movers.webp': articlePicture('movers'),
};
