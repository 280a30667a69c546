import type { Drawing } from './drawing';
import { boxed, drawing, lineIcon, put } from './drawing';
import { letterBadge } from './icons';
import * as it from './objects';
import { palette as p } from './palette';
import { ground, skyline, sparkles } from './scenery';
import { circle, clipped, fade, group, path, rect, stroke, times } from './shapes';

/**
 * Spares callers from giving the same size twice; the parts are placed in a box of `size` by
 * `size` units.
 */
const square = (size: number, ...parts: readonly string[]): Drawing => drawing(size, size, ...parts);

/** Stands in for a home without a photo. */
export const missingHome = (): Drawing =>
  drawing(
    160,
    120,
    rect(0, 0, 160, 120, '#e9eaf1'),
    '<filter id="plain"><feColorMatrix type="saturate" values="0"/></filter>',
    group(
      { filter: 'url(#plain)', opacity: 0.3 },
      put(it.cloud(), { x: 34, y: 38, height: 14 }),
      put(it.cloud(), { x: 128, y: 30, height: 11 }),
      put(it.tower({ floors: 3, wall: p.steel }), { x: 52, y: 95, height: 60 }),
      put(it.tower({ floors: 2, wall: p.steel }), { x: 113, y: 95, height: 46 }),
      put(it.house({ wall: p.white, roof: p.deep }), { x: 84, y: 95, height: 50 }),
      put(it.tree(), { x: 130, y: 95, height: 30 }),
      put(it.bush(), { x: 34, y: 95, height: 11 }),
    ),
    rect(0, 95, 160, 25, '#dcdee8'),
  );

/** The way from our page to a payment app. */
export const toPaymentApp = (): Drawing =>
  drawing(
    240,
    160,
    ground(120, 152, 100),
    put(
      it.phone(
        rect(4, 4, 56, 34, p.purple),
        put(it.house({ wall: p.white }), { x: 32, y: 36, height: 24 }),
        rect(12, 48, 40, 5, p.lilac, 2.5),
        rect(12, 59, 28, 5, p.lilac, 2.5),
        rect(12, 88, 40, 14, p.green, 5),
      ),
      { x: 52, y: 152, height: 136 },
    ),
    put(
      it.phone(
        put(letterBadge('UPI', p.deep, p.coral), { x: 32, y: 62, height: 36 }),
        rect(14, 74, 36, 5, p.lilac, 2.5),
        put(it.roundBadge(it.tick(p.white), p.green, p.leaf), { x: 32, y: 104, height: 18 }),
      ),
      { x: 188, y: 152, height: 136 },
    ),
    stroke('M96 62q24-22 46-4', p.violet, 3.4, { 'stroke-dasharray': '1 8' }),
    stroke('M138 46l5 13-13 2', p.violet, 3.4),
    put(it.coin(), { x: 120, y: 112, height: 36 }),
    sparkles([100, 106, 9], [142, 88, 7, p.coral], [120, 34, 9, p.coral]),
  );

/** For a bank that sends no logo. */
export const anyBank = (): Drawing =>
  drawing(
    48,
    48,
    circle(24, 24, 24, p.mist),
    path('M24 9 39 17.5v3H9v-3z', p.purple),
    rect(12, 22.5, 4.2, 11, p.violet, 1),
    rect(21.9, 22.5, 4.2, 11, p.violet, 1),
    rect(31.8, 22.5, 4.2, 11, p.violet, 1),
    rect(9, 35, 30, 4, p.purple, 1.4),
    circle(24, 16, 2, p.amber),
  );

/** Room for a text is left on the left-hand side. */
export const insuredHome = (): Drawing => {
  // The gradient comes in two pieces: `defs` has to be placed in the drawing, and `fill` is passed
  // as a colour to the shape that uses it. Here it runs mostly from left to right and slightly
  // down.
  const sky = fade({ 0: p.deep, 1: '#7a3fe8' }, { x2: 1, y2: 0.2 });
  // The outer clipping rounds the corners and trims the dark hill, whose path runs to x 340 and y
  // 124 in a box of 328 by 120. The umbrella is painted before the house, tree and person so that
  // they stand in front of its stick. Apart from two small violet sparkles, the objects keep to x
  // 160 and beyond.
  return drawing(
    328,
    120,
    sky.defs,
    clipped(
      rect(0, 0, 328, 120, p.white, 12),
      rect(0, 0, 328, 120, sky.fill),
      circle(262, 70, 84, p.white, { opacity: 0.07 }),
      circle(262, 70, 58, p.white, { opacity: 0.07 }),
      put(it.cloud(), { x: 180, y: 36, height: 12, opacity: 0.35 }),
      path('M120 120q60-22 130-16t90 0v20H120z', p.night, { opacity: 0.45 }),
      put(it.umbrella(), { x: 262, y: 104, height: 96, turn: 6 }),
      put(it.house(), { x: 250, y: 109, height: 50 }),
      put(it.tree(), { x: 208, y: 108, height: 38 }),
      put(it.person({ top: p.amber, hair: 'bun', kurta: true, right: [50, 36, 47, 20] }), {
        x: 300,
        y: 112,
        height: 56,
      }),
      put(it.shield(), { x: 178, y: 110, height: 34 }),
      sparkles([202, 48, 9], [318, 44, 8], [20, 30, 8, p.violet], [120, 28, 6, p.violet]),
    ),
  );
};

/** A film made out of photos. */
export const photoFilm = (): Drawing =>
  drawing(
    64,
    64,
    group({ transform: 'rotate(-8 30 30)' }, rect(5, 9, 46, 40, p.lilac, 6)),
    rect(7, 10, 50, 42, p.white, 6, { stroke: p.purple, 'stroke-width': 2.6 }),
    clipped(
      rect(11, 14, 42, 34, p.white, 3),
      rect(11, 14, 42, 34, p.mist),
      circle(43, 23, 4.5, p.amber),
      path('M11 48V38l11-11 12 12 6-5 13 12v2z', p.violet),
    ),
    circle(49, 49, 13.5, p.white),
    circle(49, 49, 11.5, p.coral),
    path('M45.5 43.5v11l9.5-5.5z', p.white, {
      stroke: p.white,
      'stroke-width': 1.6,
      'stroke-linejoin': 'round',
    }),
  );

/** Somebody of ours who comes to take photos of a home. */
export const photographer = (): Drawing =>
  drawing(
    64,
    64,
    clipped(
      circle(32, 32, 32, p.white),
      rect(0, 0, 64, 64, p.peach),
      put(it.house({ wall: p.white }), { x: 50, y: 54, height: 30, opacity: 0.7 }),
      put(it.person({ top: p.coral, left: [9, 61, 17, 58], right: [51, 61, 43, 58] }), {
        x: 28,
        y: 114,
        height: 104,
      }),
      put(it.camera(), { x: 28, y: 64, height: 15 }),
    ),
  );

/** The text runs on the left, and a button covers the lower third. */
export const homeLoans = (): Drawing => {
  // Starts lilac and ends in a warm peach, at a steeper slant than the banner for insurance.
  const sky = fade({ 0: '#e7ddfd', 1: '#ffe9d6' }, { x2: 1, y2: 0.5 });
  // The house, coins, badge and tower stand between y 103 and 107, which keeps them in the upper
  // two thirds of the 155 units. Only the background and the lilac hill go further down. The
  // hill's path ends at x 360, beyond the right edge at 345, and relies on the clipping.
  return drawing(
    345,
    155,
    sky.defs,
    clipped(
      rect(0, 0, 345, 155, p.white, 12),
      rect(0, 0, 345, 155, sky.fill),
      circle(300, 66, 62, p.white, { opacity: 0.5 }),
      put(it.cloud(), { x: 262, y: 26, height: 9 }),
      path('M214 155q18-56 80-58t66 18v40z', p.lilac, { opacity: 0.75 }),
      put(it.tower({ floors: 3, columns: 2 }), { x: 329, y: 104, height: 66, opacity: 0.55 }),
      put(it.house(), { x: 300, y: 103, height: 62 }),
      put(it.coinStack(3), { x: 268, y: 106, height: 22 }),
      put(it.percent(), { x: 327, y: 107, height: 22 }),
      sparkles([272, 58, 8], [333, 26, 8, p.coral]),
    ),
  );
};

/**
 * The house is white, so it needs a coloured surface behind it. The coin is drawn afresh at this
 * size instead of scaling `coin`, with a rupee line of 3.4 instead of 2.6, because thin lines get
 * lost in a box of 24 units.
 */
export const homeLoansChip = (): Drawing =>
  drawing(
    24,
    24,
    path('M5 11.5h14V20a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 5 20z', p.white),
    stroke('M3 11.5 12 4l9 7.5', p.white, 2.6),
    rect(7.6, 14, 4, 7.5, p.blue, 0.8),
    circle(17.4, 17.4, 5.6, p.honey),
    circle(17.2, 17.2, 4.9, p.amber),
    put(it.rupee('#a85f00', 3.4), { x: 17.3, y: 20.6, height: 6.8 }),
  );

/** Good news about a loan, on a light panel. */
export const goodResult = (): Drawing =>
  drawing(
    301,
    128,
    circle(150, 74, 54, p.white, { opacity: 0.6 }),
    put(it.cloud(), { x: 64, y: 38, height: 14 }),
    put(it.cloud(), { x: 246, y: 30, height: 12 }),
    ground(150, 122, 136),
    put(it.tower({ floors: 4 }), { x: 92, y: 121, height: 82, opacity: 0.7 }),
    put(it.tower({ floors: 3, wall: p.lilac, window: p.white }), { x: 214, y: 121, height: 66 }),
    put(it.tree(), { x: 42, y: 121, height: 50 }),
    put(it.tree(), { x: 252, y: 121, height: 44 }),
    put(it.bush(), { x: 272, y: 121, height: 14 }),
    put(it.house(), { x: 146, y: 121, height: 84 }),
    put(
      it.person({ top: p.amber, hair: 'long', kurta: true, left: [9, 28, 12, 10], right: [51, 28, 48, 10] }),
      {
        x: 200,
        y: 123,
        height: 70,
      },
    ),
    put(it.person({ top: p.coral, skin: '#8d5637', right: [52, 32, 52, 14] }), {
      x: 222,
      y: 124,
      height: 74,
    }),
    put(it.key(), { x: 235, y: 60, height: 22, turn: 32 }),
    put(it.coinStack(4), { x: 76, y: 123, height: 28 }),
    put(it.coinStack(2), { x: 97, y: 123, height: 17 }),
    sparkles(
      [118, 30, 10],
      [186, 34, 9, p.coral],
      [24, 52, 8],
      [280, 62, 8, p.violet],
      [170, 18, 7, p.violet],
    ),
  );

/** Stands in for an article without a photo, and survives being cut to a square. */
export const anyArticle = (): Drawing => {
  // Both ends are pale violets, so the white disc and the newspaper stand out against them.
  const sky = fade({ 0: '#ece4fe', 1: '#dccffb' });
  // A square cut from the middle keeps x 70 to 200. The newspaper is about 92 wide around x 135
  // and stays whole, while the towers, centred on 36 and 232, fall outside. Anything that matters
  // to the picture has to stay within that middle part.
  return drawing(
    270,
    130,
    sky.defs,
    rect(0, 0, 270, 130, sky.fill),
    circle(135, 65, 58, p.white, { opacity: 0.45 }),
    put(it.tower({ floors: 4, wall: p.lilac, window: p.mist, lit: p.white }), { x: 36, y: 130, height: 82 }),
    put(it.tower({ floors: 3, wall: p.lilac, window: p.mist, lit: p.white }), { x: 232, y: 130, height: 70 }),
    put(it.newspaper(), { x: 135, y: 100, height: 70, turn: -4 }),
    sparkles([78, 40, 11], [196, 46, 9, p.coral], [190, 106, 8]),
  );
};

/** Money on a phone, guarded. */
export const cyberSafety = (): Drawing =>
  drawing(
    160,
    140,
    circle(82, 68, 62, p.mist),
    ground(82, 134, 60),
    put(it.bankCard(p.coral, p.night), { x: 42, y: 72, height: 38, turn: -16 }),
    put(
      it.phone(
        rect(4, 4, 56, 40, p.purple),
        put(it.coin(), { x: 32, y: 40, height: 26 }),
        rect(12, 54, 40, 6, p.lilac, 3),
        rect(12, 66, 26, 6, p.lilac, 3),
        rect(12, 92, 40, 12, p.violet, 5),
      ),
      { x: 82, y: 134, height: 122 },
    ),
    put(it.shield(it.tick(p.white, 3.6), p.leaf), { x: 118, y: 132, height: 62 }),
    put(it.padlock(), { x: 40, y: 130, height: 38 }),
    sparkles([128, 36, 12], [30, 40, 9, p.coral], [146, 62, 8, p.violet]),
  );

/** The lower edge of a header. */
export const headerShadow = (): Drawing => {
  // Black throughout, with the last two digits of each colour as its opacity: 29 is about 16
  // percent, 0f about 6 and 00 nothing. The extra stop at 0.4 makes the shadow drop quickly at
  // first and then fade out slowly.
  const shadow = fade({ 0: '#00000029', 0.4: '#0000000f', 1: '#00000000' });
  // Has no detail from side to side, which is why a width of 32 is enough for a strip to be
  // stretched or repeated.
  return drawing(32, 8, shadow.defs, rect(0, 0, 32, 8, shadow.fill));
};

/** Ornaments for a corner. */
export const dots = (colour: string): Drawing =>
  drawing(
    56,
    40,
    times(20, (index) => {
      // Twenty dots in five columns and four rows.
      const column = index % 5;
      // With the column taken off, the division gives a whole number: index 7 is column 2, row 1,
      // which lands at (28, 15).
      const row = (index - column) / 5;
      // The dots grow stronger to the right, from 0.25 in the first column to 0.97 in the last. A
      // sixth column would go past 1 and also leave the 56-unit box.
      return circle(4 + column * 12, 5 + row * 10, 2, colour, { opacity: 0.25 + column * 0.18 });
    }),
  );

export const rings = (): Drawing =>
  drawing(
    120,
    120,
    ...[40, 70, 100].map((r, index) =>
      circle(0, 0, r, 'none', { stroke: p.lilac, 'stroke-width': 14, opacity: 0.5 - index * 0.14 }),
    ),
  );

/**
 * Margins of 3 and a gap of 2 around squares of 8 add up to 24, so the grid is centred.
 */
export const fourSquares = (): Drawing =>
  drawing(
    24,
    24,
    rect(3, 3, 8, 8, p.purple, 2.2),
    rect(13, 3, 8, 8, p.lilac, 2.2),
    rect(3, 13, 8, 8, p.lilac, 2.2),
    rect(13, 13, 8, 8, p.amber, 2.2),
  );

/** A town at night, behind the suite's services. Stretched to the page; a sheet hides all but its top. */
export const townAtNight = (): Drawing => {
  // The two digits are added to the palette colour as its opacity, so `p.night` must stay a
  // six-digit hex colour; a name or a short form would break the gradient. It goes from about 45
  // percent to nothing at 0.24, using the same colour at both stops so that only the opacity
  // changes.
  const sky = fade({ 0: `${p.night}73`, 0.24: `${p.night}00` });
  // Each entry is `x: y`. The keys come back from `Object.entries` as strings, hence the
  // `Number(x)` below, and one x can hold only one star.
  const stars = { 24: 20, 128: 62, 150: 24, 182: 48, 226: 20, 268: 38, 318: 16, 344: 46 };
  // Layers from far to near: sky, stars, clouds, a dim row of towers, a nearer row, then the
  // ground. The nearer towers stand 6 units lower and halfway between those behind, at 166 between
  // 142 and 190, so both rows can be seen. The ground reaches y 134 at the right edge, and 506
  // more brings it exactly to the lower edge at 640; a taller box needs a longer path.
  return drawing(
    360,
    640,
    sky.defs,
    rect(0, 0, 360, 640, sky.fill),
    ...Object.entries(stars).map(([x, y]) => circle(Number(x), y, 1.2, p.white, { opacity: 0.6 })),
    put(it.cloud(), { x: 314, y: 40, height: 11, opacity: 0.18 }),
    put(it.cloud(), { x: 206, y: 42, height: 10, opacity: 0.12 }),
    skyline(
      136,
      { 142: 2, 190: 3, 238: 4, 286: 3, 334: 4 },
      { wall: '#6630dd', window: '#7845ec', lit: '#a98af4' },
    ),
    skyline(
      142,
      { 166: 1, 214: 2, 262: 1, 310: 2, 358: 2 },
      { wall: '#5520cb', window: '#6a35de', lit: p.amber },
    ),
    path('M0 146q90-14 190-8t170-4v506H0z', '#4f19c4'),
  );
};

/**
 * The pin points at (120, 100), on the globe. Scaled to 74 of its 80 units, its own white dot
 * lands at about (120, 54) with a radius of 11, and the larger white disc covers it to make room
 * for the cross. Moving the pin means moving the disc and the cross by the same amount.
 */
export const notHere = (): Drawing =>
  drawing(
    240,
    180,
    ground(120, 172, 76),
    circle(120, 88, 84, p.mist),
    put(it.globe(), { x: 120, y: 158, height: 130 }),
    put(it.pin(), { x: 120, y: 100, height: 74 }),
    circle(120, 54, 14, p.white),
    put(lineIcon('x', p.brick, { stroke: 4 }), { x: 120, y: 66, height: 24 }),
    put(it.cloud(p.lilac), { x: 48, y: 82, height: 24 }),
    put(it.cloud(p.lilac), { x: 200, y: 132, height: 28 }),
    put(it.cloud(p.lilac), { x: 192, y: 58, height: 16 }),
    put(it.padlock(), { x: 66, y: 172, height: 52 }),
    sparkles([34, 44, 10], [214, 86, 9, p.coral]),
  );

/**
 * Shares its 104 by 74 box with `affordableHome` and `eligiblePerson`, so the three can be shown
 * at one size. The calculator overlaps the tall stack on its left, and the badge ends at y 48,
 * five units above the short stack, whose top is at 53.
 */
export const instalments = (): Drawing =>
  drawing(
    104,
    74,
    put(it.coinStack(5), { x: 22, y: 74, height: 40 }),
    put(it.calculator(), { x: 54, y: 74, height: 66 }),
    put(it.coinStack(2), { x: 88, y: 74, height: 21 }),
    put(it.percent(), { x: 88, y: 48, height: 22 }),
  );

/**
 * The wallet is painted over the lower right corner of the house. The sparkle ends at y 30, above
 * the wallet's top at 36, which keeps it clear.
 */
export const affordableHome = (): Drawing =>
  drawing(
    104,
    74,
    put(it.house(), { x: 40, y: 74, height: 66 }),
    put(it.wallet(), { x: 78, y: 74, height: 38 }),
    sparkles([88, 30, 11]),
  );

/**
 * The raised arm is aimed at the clipboard: at this scale the hand comes to about x 56, just
 * beside the board's right edge at 53.5. If either of them moves or changes size, the joint has to
 * be set again. The small house goes last, in front of the person's side.
 */
export const eligiblePerson = (): Drawing =>
  drawing(
    104,
    74,
    put(it.clipboard(), { x: 28, y: 74, height: 68 }),
    put(it.person({ top: p.coral, hair: 'bun', kurta: true, left: [8, 44, 2, 34] }), {
      x: 72,
      y: 74,
      height: 70,
    }),
    put(it.house(), { x: 92, y: 74, height: 22 }),
  );

/**
 * The magnifier takes the lower right quarter, from 15 to 30 both ways, and hides that part of the
 * house. It stands three units lower than the house, which makes it look nearer.
 */
export const homeSearch = (): Drawing =>
  drawing(
    30,
    30,
    put(it.house(), { x: 13.5, y: 27, height: 24 }),
    put(it.magnifier(), { x: 22.5, y: 30, height: 15 }),
  );

/**
 * The bolt comes second, so it lies over the right side of the notes. It is about 27 wide around x
 * 50 and ends just inside the 64-unit box.
 */
export const quickMoney = (): Drawing =>
  square(64, put(it.banknotes(), { x: 30, y: 58, height: 40 }), put(it.bolt(), { x: 50, y: 44, height: 40 }));

/**
 * The arrow is the same path twice, first white and 10 wide, then coral and 5 wide, which leaves a
 * white border of 2.5 that parts it from the badge. The two paths must stay identical, and the
 * white one must come first or it would cover the coral.
 */
export const lowRate = (): Drawing =>
  square(
    64,
    put(it.percent(p.purple, p.deep), { x: 25, y: 54, height: 48 }),
    stroke('M50 20v28m-8-7 8 8 8-8', p.white, 10),
    stroke('M50 20v28m-8-7 8 8 8-8', p.coral, 5),
  );

/** The larger picture on a spotlight card. */
export const cardScene = {
  rent: square(
    50,
    put(it.house(), { x: 22, y: 36, height: 34 }),
    put(it.bankCard(), { x: 28, y: 49, height: 25, turn: -8 }),
  ),
  moving: boxed(it.truck(), 50),
  cleaning: boxed(it.bucket(), 50),
  furniture: boxed(it.sofa(), 50),
  interiors: square(
    50,
    put(it.roller(), { x: 20, y: 50, height: 48 }),
    put(it.plant(p.purple), { x: 40, y: 50, height: 30 }),
  ),
  management: square(
    50,
    put(it.tower({ floors: 3 }), { x: 20, y: 50, height: 48 }),
    put(it.house(), { x: 36, y: 50, height: 24 }),
  ),
  loan: square(
    50,
    put(it.house(), { x: 23, y: 49, height: 42 }),
    put(it.coinStack(3), { x: 41, y: 50, height: 19 }),
  ),
  legal: square(
    50,
    put(it.agreement(), { x: 19, y: 50, height: 47 }),
    put(it.gavel(), { x: 36, y: 50, height: 27 }),
  ),
  inspection: square(
    50,
    put(it.house(), { x: 21, y: 45, height: 38 }),
    put(it.magnifier(), { x: 35, y: 50, height: 30 }),
  ),
  personalLoan: boxed(it.wallet(), 50),
  verification: square(
    50,
    put(it.idCard(), { x: 25, y: 41, height: 35 }),
    put(it.shield(it.tick(p.white), p.leaf), { x: 40, y: 50, height: 25 }),
  ),
  premium: square(
    50,
    put(it.house(), { x: 25, y: 50, height: 36 }),
    put(it.crown(), { x: 25, y: 20, height: 18 }),
  ),
  quickCash: boxed(it.banknotes(), 50),
};
