/*
 * Draws a gift box, a background for an offer and a row of boxes among scattered paper. The row
 * reuses the box as a whole, so a change to giftBox shows in both files. Positions that look
 * random come from multiplying the index and taking the remainder, so they are the same in each
 * run.
 */
import { drawing, put, type Drawing } from '../drawing';
import { gem, sparkle } from '../objects';
import { circle, fade, path, rect, stroke, times } from '../shapes';

const COLOURS = ['#f955a3', '#ffc979', '#66e6c4', '#8f7bff', '#ffffff'];

/** A box whose lid is just coming off. */
const giftBox = (): Drawing => {
  const front = fade({ 0: '#f955a3', 1: '#a8336b' });
  const lid = fade({ 0: '#ff8ac4', 1: '#d63a86' });
  const ribbon = fade({ 0: '#ffe3a8', 1: '#f7a93b' });
  const light = fade({ 0: 'rgba(255,227,168,0)', 1: 'rgba(255,227,168,0.75)' });
  // The lid, its ribbon and the bow stand between an opening and a closing g tag written as plain
  // strings, so they tilt together by 9 degrees. Keep the two tags paired, and put what should
  // tilt between them.
  return drawing(
    130,
    135,
    front.defs,
    lid.defs,
    ribbon.defs,
    light.defs,
    path('M22 66L6 8h118L108 66z', light.fill),
    rect(24, 64, 82, 62, front.fill, 5),
    rect(57, 64, 16, 62, ribbon.fill),
    rect(24, 64, 82, 7, '#2f0e2d', 0, { opacity: 0.25 }),
    `<g transform="rotate(-9 65 50)">`,
    rect(17, 42, 96, 19, lid.fill, 5),
    rect(57, 42, 16, 19, ribbon.fill),
    stroke('M65 41c-8-22-34-24-32-10 1 9 18 11 32 10c14 1 31-1 32-10c2-14-24-12-32 10z', '#f7b955', 6),
    circle(65, 40, 6, ribbon.fill),
    `</g>`,
    put(sparkle(), { x: 18, y: 42, height: 16 }),
    put(sparkle('#ffffff'), { x: 114, y: 30, height: 12 }),
  );
};

/** Behind a gift: light from its left. */
const giftOffer = (): Drawing => {
  const ground = fade({ 0: '#c2508f', 0.35: '#8a2358', 1: '#4a1a5e' }, { x2: 1, y2: 0 });
  // The remainders keep the dots between x 130 and 309, on the right of the picture. Index % 3
  // varies the opacity between 0.12, 0.2 and 0.28.
  return drawing(
    320,
    110,
    ground.defs,
    rect(0, 0, 320, 110, ground.fill),
    times(10, (index) =>
      circle(130 + ((index * 67) % 180), 8 + ((index * 41) % 96), 1 + (index % 3) * 0.6, '#ffffff', {
        opacity: 0.12 + (index % 3) * 0.08,
      }),
    ),
  );
};

/** Boxes of all sizes, side by side. */
const giftRow = (): Drawing => {
  // Made once and placed three times; the boxes differ just in size, turn and flip.
  const box = giftBox();
  return drawing(
    360,
    150,
    times(30, (index) => {
      // Index 5 gives x 415 % 360 = 55 and y 4 + 185 % 90 = 9. As 83 and 360 share no divisor, the
      // 30 pieces have different x values.
      const [x, y] = [(index * 83) % 360, 4 + ((index * 37) % 90)];
      // The remainder stays within the list, so the white fallback isn't reached while COLOURS has
      // entries.
      return rect(x, y, 7, 3.2, COLOURS[index % COLOURS.length] ?? '#ffffff', 1, {
        transform: `rotate(${(index * 47) % 180} ${x} ${y})`,
        opacity: 0.75,
      });
    }),
    put(box, { x: 52, y: 154, height: 82, turn: -6 }),
    put(box, { x: 308, y: 156, height: 92, turn: 7, flip: true }),
    put(box, { x: 180, y: 156, height: 128 }),
    put(gem(), { x: 116, y: 146, height: 30, turn: -12 }),
    put(gem(), { x: 246, y: 146, height: 26, turn: 10 }),
  );
};

export const pictures = {
  'packages/Velto/fintech/base/assets/img/premiumPlan': {
    'giftBox.webp': giftBox(),
    'giftOffer.webp': giftOffer(),
    'giftRow.webp': giftRow(),
  },
};
