/*
 * Composes still pictures and Lottie animations from shared objects and exports both as maps, all
 * built while the module loads. Stills are painted in the order of their arguments, so the last
 * thing lies on top; in an animation's list the first shape lies on top, which is why backgrounds
 * stand last there. Scattered stars and confetti come from index arithmetic instead of chance, so
 * each build gives the same picture. Keys inside move, turn, grow and opacity are frame numbers,
 * and helpers that take a start frame add fixed offsets to it, so shifting one part means shifting
 * those timed to it.
 */
import { drawing, lineIcon, put, type Drawing } from '../drawing';
import { blend, box, fill, glow, line, outline, oval, shapes, type Animation } from '../lottie';
import { coin, coinStack, parcel, person, sparkle, star, wallet } from '../objects';
import { palette as p } from '../palette';
import { circle, clipped, ellipse, fade, path, rect, stroke, times } from '../shapes';

// The rewards tab, its jackpot, and the ways to invite a friend.

const GOLD = { light: '#ffe9a8', warm: '#ffcf5c', deep: '#c77d0a' };

/**
 * Here x is the middle of the text, so a longer text grows evenly to both sides.
 */
const words = (text: string, x: number, y: number, size: number, colour: string): string =>
  `<text x="${x}" y="${y}" font-family="Rubik" font-weight="700" font-size="${size}" text-anchor="middle" fill="${colour}">${text}</text>`;

/** A chest that can't hold all its coins, 110 wide. */
const chest = (): Drawing => {
  // The order makes the depth: lid first, then the coins, then the front. The front starts at y 56
  // and covers the lower parts of the coins, so they seem to lie inside. Moved after the front,
  // they would float before the chest.
  const wood = fade({ 0: p.violet, 1: p.deep });
  const gold = fade({ 0: GOLD.light, 1: '#f2a51f' });
  return drawing(
    110,
    104,
    wood.defs,
    gold.defs,
    ellipse(55, 99, 52, 5, '#000000', { opacity: 0.3 }),
    path('M12 50Q14 8 55 8t43 42z', wood.fill, { transform: 'rotate(-7 12 50)' }),
    stroke('M16 44Q20 14 55 13t38 26', GOLD.warm, 3, { transform: 'rotate(-7 12 50)', fill: 'none' }),
    put(coin(), { x: 30, y: 62, height: 24, turn: -18 }),
    put(coin(), { x: 54, y: 56, height: 28 }),
    put(coin(), { x: 80, y: 62, height: 24, turn: 16 }),
    put(coin(), { x: 42, y: 68, height: 24 }),
    put(coin(), { x: 68, y: 68, height: 24 }),
    rect(8, 56, 94, 42, wood.fill, 6),
    rect(8, 56, 94, 7, gold.fill, 3),
    rect(18, 56, 8, 42, gold.fill),
    rect(84, 56, 8, 42, gold.fill),
    rect(44, 58, 22, 22, gold.fill, 5),
    circle(55, 67, 3.4, p.night),
    rect(53.6, 67, 2.8, 7, p.night, 1),
  );
};

/**
 * Multiplying by 137 and 89 and taking the remainder spreads the dots without a visible row and
 * keeps each centre inside the area. At 360 by 170, index 0 lands on 31, 17, index 1 on 168, 106
 * and index 2 on 305, 25. Radii cycle through 0.8, 1.3 and 1.8, opacities through four steps from
 * 0.25 to 0.61.
 */
const stars = (width: number, height: number, count: number, colour: string = GOLD.light): string =>
  times(count, (index) =>
    circle((index * 137 + 31) % width, (index * 89 + 17) % height, 0.8 + (index % 3) * 0.5, colour, {
      opacity: 0.25 + (index % 4) * 0.12,
    }),
  );

/** Beneath the heading of the tab. */
const hero = (): Drawing => {
  // The stars get a height of 170 out of 196, which leaves the lowest strip of the sky empty. The
  // chest comes after the parcel and the coins, so it overlaps them where they meet.
  const sky = fade({ 0: '#2b1368', 0.75: '#251545', 1: '#222222' });
  return drawing(
    360,
    196,
    sky.defs,
    rect(0, 0, 360, 196, sky.fill),
    stars(360, 170, 34),
    ellipse(180, 128, 128, 62, p.violet, { opacity: 0.16 }),
    ellipse(180, 132, 84, 44, GOLD.warm, { opacity: 0.13 }),
    put(parcel(), { x: 92, y: 176, height: 52 }),
    put(coinStack(4), { x: 266, y: 176, height: 42 }),
    put(chest(), { x: 180, y: 180, height: 112 }),
    put(sparkle(GOLD.light), { x: 118, y: 96, height: 16 }),
    put(sparkle(GOLD.light), { x: 246, y: 88, height: 20 }),
    put(sparkle(p.lilac), { x: 298, y: 122, height: 12 }),
    put(sparkle(p.lilac), { x: 60, y: 116, height: 10 }),
  );
};

/** Behind the jackpot's texts, which stand at the right. */
const jackpotBanner = (height: number, top: string, bottom: string): Drawing => {
  // Positions hang on the height, so one drawing serves banners from 112 to 196 high: the chest
  // stands at y 142 in the tallest and at y 100 in the lowest. Its own height stays 78, so a much
  // lower banner would cut it.
  const body = fade({ 0: top, 1: bottom }, { x2: 1 });
  const outside = rect(0, 0, 312, height, body.fill, 14);
  // The first shape in clipped is the outline that the others are cut to. Without it the violet
  // disc, 76 around x 58, would reach 18 past the left edge and fill the rounded corners. The
  // border is inset by 0.5 so that its whole stroke stays inside the picture.
  return drawing(
    312,
    height,
    body.defs,
    outside,
    clipped(
      rect(0, 0, 312, height, p.white, 14),
      circle(58, height * 0.6, 76, p.violet, { opacity: 0.22 }),
      circle(58, height * 0.6, 52, GOLD.warm, { opacity: 0.14 }),
      stars(312, height, 16),
      put(chest(), { x: 60, y: height / 2 + 44, height: 78 }),
      put(sparkle(GOLD.light), { x: 20, y: height / 2 - 26, height: 13 }),
      put(sparkle(GOLD.light), { x: 108, y: height / 2 - 34, height: 10 }),
    ),
    rect(0.5, 0.5, 311, height - 1, 'none', 14, { stroke: p.violet, opacity: 0.5 }),
  );
};

/** Over the upper edge of the list of winners. */
const winnersHeader = (): Drawing =>
  drawing(
    360,
    162,
    put(chest(), { x: 180, y: 146, height: 112 }),
    times(9, (index) =>
      put(sparkle(index % 2 ? GOLD.light : p.lilac), {
        x: 40 + index * 35,
        y: 44 + ((index * 53) % 84),
        height: 9 + (index % 3) * 4,
      }),
    ),
  );

/**
 * The 96 is half the width of 192, which centres the amount, since words anchors its text in the
 * middle.
 */
const bigAmount = (): Drawing => {
  const gold = fade({ 0: GOLD.light, 0.5: GOLD.warm, 1: '#f2a51f' });
  return drawing(192, 80, gold.defs, words('₹9,999', 96, 60, 54, gold.fill));
};

/**
 * Both discs have their centres on opposite corners, so just a quarter of each is seen.
 */
const seeAllCards = (): Drawing => {
  const body = fade({ 0: '#4a1fb0', 1: '#24105c' }, { x2: 1 });
  return drawing(
    140,
    133,
    body.defs,
    rect(0, 0, 140, 133, body.fill),
    circle(140, 0, 66, p.violet, { opacity: 0.3 }),
    circle(0, 133, 58, p.violet, { opacity: 0.25 }),
    stars(140, 133, 12),
  );
};

/**
 * The rings share a centre outside the picture, at 318, 60, so they show as arcs from the lower
 * right corner. Radii go from 30 to 118 while the opacity drops from 0.28 to 0.12; an eighth ring
 * would already be at nothing.
 */
const cashbackPlate = (): Drawing =>
  drawing(
    312,
    56,
    times(5, (index) =>
      circle(318, 60, 30 + index * 22, 'none', {
        stroke: p.lilac,
        'stroke-width': 1,
        opacity: 0.28 - index * 0.04,
      }),
    ),
    put(sparkle(GOLD.light), { x: 286, y: 30, height: 13, opacity: 0.8 }),
    put(sparkle(GOLD.light), { x: 262, y: 46, height: 8, opacity: 0.6 }),
  );

/**
 * For put, y is the foot of the thing: a coin 30 high standing on 37 has its middle at 22, the
 * centre of the disc.
 */
const cashbackRing = (): Drawing =>
  drawing(
    50,
    44,
    circle(24, 22, 21, p.violet, { opacity: 0.3 }),
    put(coin(), { x: 24, y: 37, height: 30 }),
    put(sparkle(GOLD.light), { x: 43, y: 14, height: 10 }),
  );

/**
 * One index picks from four lists of six, so a further face needs an entry in each, and a greater
 * length where the winner files are made. Past the end just the two colours fall back; hair and
 * skin would be undefined.
 */
const avatar = (index: number): Drawing => {
  const back = [p.lilac, p.peach, p.mint, p.sky, '#ffd0e4', '#ffe3a3'][index] ?? p.lilac;
  const top = [p.purple, p.coral, p.leaf, p.blue, p.pink, p.honey][index] ?? p.purple;
  const hair = (['short', 'long', 'short', 'bun', 'long', 'short'] as const)[index];
  const skin = ['#d99a6c', '#f0b98d', '#a86c45', '#c98656', '#e3a77a', '#8f5a38'][index];
  // The person is 138 high and stands at y 148, far below the picture's 64, so the disc shows
  // little more than head and shoulders.
  return drawing(
    64,
    64,
    circle(32, 32, 32, back),
    clipped(circle(32, 32, 32, p.white), put(person({ top, hair, skin }), { x: 32, y: 148, height: 138 })),
  );
};

/** Two friends, one of whom has something to give. */
const friends = (): Drawing =>
  drawing(
    290,
    220,
    circle(176, 122, 92, p.violet, { opacity: 0.35 }),
    circle(176, 122, 66, p.lilac, { opacity: 0.2 }),
    ellipse(176, 212, 104, 7, p.night, { opacity: 0.4 }),
    put(person({ top: p.amber, hair: 'long', right: [52, 56, 64, 44] }), { x: 128, y: 212, height: 166 }),
    put(person({ top: p.green, hair: 'short', left: [8, 56, -4, 46] }), { x: 226, y: 212, height: 172 }),
    put(parcel(), { x: 177, y: 122, height: 44 }),
    put(sparkle(), { x: 178, y: 66, height: 20 }),
    put(coin(), { x: 262, y: 44, height: 18 }),
    put(star(), { x: 218, y: 34, height: 14 }),
  );

/** A dark page after a party. */
const confetti = (): Drawing => {
  // Every third piece is a circle, and with six colours those indices hit just the first and the
  // fourth, so circles are pink or violet. Reordering the list changes that.
  const colours = [p.pink, p.amber, p.green, p.violet, p.sky, p.coral];
  return drawing(
    360,
    640,
    times(54, (index) => {
      // Remainders scatter the pieces over the whole page. Index 1 lands on 172, 108 as a strip
      // turned by 47 degrees around its own corner.
      const [x, y] = [(index * 149 + 23) % 360, (index * 97 + 11) % 640];
      const colour = colours[index % colours.length] ?? p.pink;
      // Pieces fade towards the bottom, from about 0.5 at the top to about 0.12, so index 1 at y
      // 108 gets roughly 0.44.
      const more = { opacity: 0.5 - (y / 640) * 0.38, transform: `rotate(${index * 47} ${x} ${y})` };
      return index % 3 ? rect(x, y, 7, 3.4, colour, 1, more) : circle(x, y, 2.2, colour, more);
    }),
  );
};

const FOLDER = 'packages/Velto/fintech/base/assets';

/**
 * The wide type lets a second folder be added by assignment further down. The winner files count
 * from 1 while avatar counts from 0, so winner1 is avatar(0).
 */
export const pictures: Record<string, Record<string, Drawing>> = {
  [`${FOLDER}/img/rewards`]: {
    'hero.webp': hero(),
    'cashbackBg.webp': cashbackPlate(),
    'cashbackCircle.webp': cashbackRing(),
    'seeAllCardsBg.webp': seeAllCards(),
    'jackpotPay.webp': jackpotBanner(196, '#3b1486', '#1d0d47'),
    'jackpotPayLow.webp': jackpotBanner(164, '#3b1486', '#1d0d47'),
    'jackpotPaid.webp': jackpotBanner(140, '#3a2a63', '#1c1533'),
    'jackpotPaidLow.webp': jackpotBanner(112, '#3a2a63', '#1c1533'),
    'jackpotWinners.webp': winnersHeader(),
    'jackpot9999.webp': bigAmount(),
    'curveLine.webp': drawing(19, 15, stroke('M2 3q7.5 6 15 0M5 9q4.500 4 9 0', p.white, 1.6)),
    'wallet.webp': drawing(
      56,
      56,
      circle(28, 28, 28, p.violet, { opacity: 0.3 }),
      put(wallet(), { x: 28, y: 42, height: 30 }),
    ),
    'invite.webp': drawing(
      56,
      56,
      circle(28, 28, 28, p.violet, { opacity: 0.3 }),
      put(parcel(), { x: 28, y: 43, height: 32 }),
    ),
    'friends.webp': friends(),
    'confetti.webp': confetti(),
    'gift.webp': lineIcon('gift', GOLD.warm),
    'clock.webp': lineIcon('clock', p.steel),
    ...Object.fromEntries(
      Array.from({ length: 6 }, (_, index) => [`winner${index + 1}.webp`, avatar(index)]),
    ),
  },
};

// The back end's
pictures['host/backend/data/pictures/referral'] = {
  'send.webp': lineIcon('send', p.lilac),
  'pay.webp': lineIcon('house', p.lilac),
  'earn.webp': lineIcon('hand-coins', p.lilac),
};

// Animations

type Point = readonly [number, number];
/**
 * Taken from what shapes returns, so it follows the helper if that changes.
 */
type Shape = ReturnType<typeof shapes>;

/**
 * Gives a real array, which the animations spread into their lists of shapes.
 */
const range = <Value>(count: number, make: (index: number) => Value): Value[] =>
  Array.from({ length: count }, (_, index) => make(index));

/**
 * Flat lists of x, y pairs around 0, 0. They carry no colour of their own: goldCoin puts them in
 * one group with a single line, which strokes them all.
 */
const RUPEE = [
  outline([-6, -8, 6, -8]),
  outline([-6, -4, 6, -4]),
  outline([-2, -8, 1, -7.2, 2, -4, 1, -0.8, -2, 0, -6, 0, 2, 8]),
];

/** Around 0, 0, and 40 wide. */
const goldCoin = (): Shape =>
  shapes([
    shapes([...RUPEE, line('#a85f00', 2.6)], { grow: [125, 125] }),
    shapes([oval(0, 0, 30), fill(GOLD.warm)]),
    shapes([oval(0, 0, 40), fill('#f2a51f')]),
    shapes([oval(0, 1.5, 41), fill(GOLD.deep)]),
  ]);

const BRIGHT = [p.pink, p.amber, p.green, p.lilac, p.sky, p.coral];

/**
 * A burst lasts 58 frames from start, so start + 58 must stay below the animation's length.
 * Callers set start to the moment something happens: in shareStory 176, just after the ticket
 * arrives at 172.
 */
const sparks = (from: Point, start: number, reach: number, colours: readonly string[] = BRIGHT): Shape[] =>
  range(18, (index) => {
    // The sparks stand 20 degrees apart, and each odd one is pushed on by about 7 more, so the
    // ring looks less regular.
    const angle = (index / 18) * 2 * Math.PI + (index % 2) * 0.12;
    // Every third spark flies just two thirds as far. With a reach of 130 that is 85.8, so index 0
    // from 150, 170 goes to 235.8, 170 and then sinks by 26.
    const far = reach * (index % 3 ? 1 : 0.66);
    const to: Point = [from[0] + Math.cos(angle) * far, from[1] + Math.sin(angle) * far];
    // Opacity jumps from 0 to 100 in the one frame before start; without that key the sparks would
    // lie in a heap at the origin from frame 0.
    return shapes(
      [index % 2 ? oval(0, 0, 9) : box(-5, -3, 10, 6, 1), fill(colours[index % colours.length] ?? p.amber)],
      {
        move: { [start]: from, [start + 34]: to, [start + 58]: [to[0], to[1] + 26] },
        turn: { [start]: 0, [start + 58]: index % 2 ? 320 : -280 },
        opacity: { [start - 1]: 0, [start]: 100, [start + 38]: 100, [start + 58]: 0 },
      },
    );
  });

/** The chest opens, and coins spring out of it. */
const jackpotChest = (): Animation => {
  // The place where the chest comes to rest, at frames 30 and 50, with a dip of 8 between. The lid
  // has its own move with the same four frames, so a change to one must be made to the other, or
  // they come apart.
  const heart: Point = [150, 250];
  // The chest has landed by frame 50, the lid swings open until 62, coins leave from 52 and sparks
  // from 56. Coins stand in the list after the body and before the lid, so they rise from behind
  // the front yet pass before the lid.
  return {
    width: 300,
    height: 400,
    frames: 180,
    shapes: [
      ...sparks([150, 170], 56, 130, [GOLD.light, GOLD.warm, p.white, p.lilac]),
      shapes(
        [
          shapes([box(-13, -6, 26, 28, 6), fill(GOLD.warm)]),
          shapes([box(-70, 0, 140, 10, 4), fill(GOLD.warm)]),
          shapes([box(-70, 0, 140, 72, 10), blend([0, 0], [0, 72], { 0: p.violet, 1: p.deep })]),
        ],
        {
          move: { 0: [150, 440], 30: heart, 40: [150, 258], 50: heart },
          grow: { 46: [100, 100], 54: [106, 92], 64: [100, 100] },
        },
      ),
      ...range(11, (index) => {
        // Coins start 4 frames apart, from 52 to 92, and the last one settles at 132, well within
        // the 180 frames.
        const begin = 52 + index * 4;
        const side = (index - 5) * 22;
        // The tops form an arch that is lower at the sides, with odd coins 22 lower still. Index 0
        // has side -110 and ends its rise at 40, 158.2; index 5 has side 0 and gets 150, 134.
        const top: Point = [150 + side, 112 + Math.abs(side) * 0.42 + (index % 2) * 22];
        // Each coin grows from 40 to 112 percent on its way up, then sinks by 10 and shrinks to
        // its full size.
        return shapes([goldCoin()], {
          move: { [begin]: [150, 262], [begin + 24]: top, [begin + 40]: [top[0], top[1] + 10] },
          turn: { [begin]: -60, [begin + 40]: (index % 3) * 14 - 14 },
          grow: { [begin]: [40, 40], [begin + 24]: [112, 112], [begin + 40]: [100, 100] },
          opacity: { [begin - 1]: 0, [begin]: 100 },
        });
      }),
      shapes([box(-72, -44, 144, 50, 22), blend([0, -44], [0, 6], { 0: '#a98bff', 1: p.purple })], {
        around: [-70, 4],
        move: { 0: [80, 438], 30: [80, 250], 40: [80, 258], 50: [80, 250] },
        turn: { 50: 0, 62: -38, 70: -32 },
      }),
      shapes([oval(0, 0, 290), glow([0, 0], 145, { 0: [GOLD.warm, 0.55], 1: [GOLD.warm, 0] })], {
        move: [150, 190],
        opacity: { 50: 0, 72: 100, 179: 80 },
      }),
    ],
  };
};

/** In place of the tab's icon: a gift that shakes, opens for a coin, and closes again. */
const tabGift = (): Animation => {
  // Box and lid share these keys, so they rock as one until frame 38. The lid adds its own from 44
  // on, which is why the shaking has to end at 0 before that.
  const shake = { 0: 0, 8: -9, 18: 9, 28: -9, 38: 0 };
  const ribbon = '#ffe9a8';
  // The lid is up from 56 to 96 and back in its first place at 108, so the last frame matches the
  // first. The coin lies under the lid but over the box, which therefore can't hide it: opacity
  // brings it in at 46 and takes it away by 100.
  return {
    width: 100,
    height: 100,
    frames: 132,
    shapes: [
      ...sparks([50, 30], 58, 42, [GOLD.light, GOLD.warm, p.white, p.pink]),
      shapes(
        [
          shapes([box(-4, -7, 8, 14, 1), fill(ribbon)]),
          shapes([outline([0, -7, -13, -17, -15, -8], true), line(ribbon, 4)]),
          shapes([outline([0, -7, 13, -17, 15, -8], true), line(ribbon, 4)]),
          shapes([box(-29, -7, 58, 14, 3), fill(p.violet)]),
        ],
        {
          move: { 44: [50, 45], 56: [50, 22], 96: [50, 22], 108: [50, 45] },
          turn: { ...shake, 44: 0, 56: -14, 96: -14, 108: 0 },
        },
      ),
      shapes([goldCoin()], {
        move: { 46: [50, 60], 66: [50, 38], 84: [50, 38], 100: [50, 62] },
        grow: { 46: [40, 40], 66: [72, 72], 84: [72, 72], 100: [40, 40] },
        opacity: { 45: 0, 46: 100, 98: 100, 100: 0 },
      }),
      shapes(
        [
          shapes([box(-4, -18, 8, 36, 1), fill(ribbon)]),
          shapes([box(-25, -18, 50, 36, 4), blend([0, -18], [0, 18], { 0: p.purple, 1: p.deep })]),
        ],
        { move: [50, 70], turn: shake },
      ),
    ],
  };
};

/**
 * Fills the whole 360 by 640 and is opaque, so it must stay last in the list or it hides what
 * comes after it.
 */
const night = (colour: string): Shape =>
  shapes([box(0, 0, 360, 640), blend([0, 0], [0, 640], { 0: colour, 0.7: '#1d0d47', 1: '#120a2b' })]);

/** Around 0, 0: a phone, 110 wide. */
const screenOf = (colour: string): Shape =>
  shapes([
    shapes([box(-14, -88, 28, 5, 2), fill('#120a2b')]),
    shapes([box(-48, -92, 96, 184, 10), blend([-48, -92], [48, 92], { 0: colour, 1: p.white })]),
    shapes([box(-55, -99, 110, 198, 16), fill('#0f0826')]),
  ]);

/** Around 0, 0: the code that one friend gives the other. */
const ticket = (): Shape =>
  shapes([
    shapes([outline([-34, -8, 34, -8]), line('#a85f00', 5)]),
    shapes([outline([-34, 8, 10, 8]), line('#a85f00', 5)]),
    shapes([box(-54, -27, 108, 54, 10), blend([-54, -27], [54, 27], { 0: GOLD.light, 1: '#f2a51f' })]),
  ]);

/** The code goes from one phone to another. */
const shareStory = (): Animation => ({
  width: 360,
  height: 640,
  frames: 270,
  shapes: [
    ...sparks([252, 250], 176, 120),
    shapes([ticket()], {
      move: { 66: [108, 412], 96: [108, 352], 126: [112, 346], 172: [252, 250] },
      turn: { 96: 0, 140: -18, 172: 0 },
      grow: { 66: [20, 20], 96: [112, 112], 126: [100, 100], 172: [82, 82], 186: [96, 96], 200: [82, 82] },
      opacity: { 65: 0, 70: 100 },
    }),
    shapes([screenOf(p.lilac)], { move: { 6: [108, 780], 44: [108, 404], 56: [108, 412] }, turn: -6 }),
    shapes([screenOf(p.mint)], { move: { 30: [252, -140], 74: [252, 258], 86: [252, 250] }, turn: 6 }),
    shapes([oval(0, 0, 320), glow([0, 0], 160, { 0: [p.green, 0.5], 1: [p.green, 0] })], {
      move: [252, 250],
      opacity: { 168: 0, 190: 100, 269: 70 },
    }),
    night(p.deep),
  ],
});

/** Around 0, 0: somebody who is glad. */
const friend = (colour: string, skin: string): Shape =>
  shapes([
    shapes([outline([-8, -46, 0, -43, 8, -46]), line(p.white, 4)]),
    shapes([oval(-10, -58, 5), oval(10, -58, 5), fill('#2b1a14')]),
    shapes([box(-30, -90, 60, 24, 12), fill('#2b1a14')]),
    shapes([oval(0, -58, 58), fill(skin)]),
    shapes([box(-46, -22, 92, 120, 40), fill(colour)]),
  ]);

/** Both get something of it. */
const bothSaveStory = (): Animation => {
  // Drops a coin from above the picture: it hits at begin + 34, bounces up by 22 and rests at
  // begin + 58. The sparks start with the hit, so 62 goes with 96 and 102 with 136.
  const falling = (x: number, begin: number): Shape =>
    shapes([goldCoin()], {
      move: { [begin]: [x, -40], [begin + 34]: [x, 258], [begin + 46]: [x, 236], [begin + 58]: [x, 250] },
      turn: { [begin]: -120, [begin + 58]: 0 },
      grow: [170, 170],
    });
  // The friend comes up from below by frame 44 and hops two frames after the coin's hit. With
  // begin 62 the hit is at 96 and the hop runs from 98 over 112 to 126. A begin under 8 would mix
  // the hop into the arrival.
  const jumping = (x: number, begin: number): Record<number, Point> => ({
    0: [x, 780],
    34: [x, 392],
    44: [x, 404],
    [begin + 36]: [x, 404],
    [begin + 50]: [x, 378],
    [begin + 64]: [x, 404],
  });
  // Both halves use the same x for coin, friend and sparks, 108 and 252, which lie 72 to either
  // side of the middle. The right one runs 40 frames later.
  return {
    width: 360,
    height: 640,
    frames: 270,
    shapes: [
      ...sparks([108, 250], 96, 90),
      ...sparks([252, 250], 136, 90),
      falling(108, 62),
      falling(252, 102),
      shapes([friend(p.violet, '#d99a6c')], { move: jumping(108, 62) }),
      shapes([friend(p.green, '#a86c45')], { move: jumping(252, 102) }),
      shapes([oval(0, 0, 420), glow([0, 0], 210, { 0: [GOLD.warm, 0.4], 1: [GOLD.warm, 0] })], {
        move: [180, 260],
        opacity: { 90: 0, 150: 100, 269: 80 },
      }),
      night('#5a2a86'),
    ],
  };
};

/**
 * Unlike the pictures, which are grouped by folder, these are keyed by their full path.
 */
export const animations: Record<string, Animation> = {
  [`${FOLDER}/lottie/jackpotChest.lottie`]: jackpotChest(),
  [`${FOLDER}/lottie/rewardsTab.lottie`]: tabGift(),
  [`${FOLDER}/lottie/referralStory1.lottie`]: shareStory(),
  [`${FOLDER}/lottie/referralStory2.lottie`]: bothSaveStory(),
};
