/*
 * Draws the decorations of the premium plan: faces of plans, a sad face, a heart, and paper and
 * lines of light. The faces of the plans share one function and differ in icon and gradient. Paper
 * is scattered by remainders of the index, so a run gives the same picture as the last one. The
 * drawings are made when the map at the end is evaluated, so the functions and colours have to be
 * defined before it.
 */
import { boxed, drawing, lineIcon, put, type Drawing } from '../drawing';
import { gem } from '../objects';
import { circle, ellipse, fade, path, rect, stroke, times } from '../shapes';

const PINK = '#f43193';
const GOLD = '#ffc979';

/** Somebody who would have liked to stay. */
const sadFace = (): Drawing => {
  const skin = fade({ 0: '#ffe27a', 1: '#f7a93b' });
  return drawing(
    64,
    64,
    skin.defs,
    circle(32, 32, 30, skin.fill),
    ellipse(22, 28, 3.6, 4.8, '#5b3210'),
    ellipse(42, 28, 3.6, 4.8, '#5b3210'),
    stroke('M15 20q5-5 10-4M49 20q-5-5-10-4', '#5b3210', 2.6),
    stroke('M21 47q11-10 22 0', '#5b3210', 3.2),
    path('M47 34q6 9 0 12-6-3 0-12z', '#63b8f5'),
  );
};

/** The face of a plan: the better, the more light. */
const plan = (mark: string, light: string, dark: string): Drawing => {
  const ground = fade({ 0: light, 1: dark });
  return drawing(
    120,
    120,
    ground.defs,
    circle(60, 60, 56, ground.fill),
    circle(60, 60, 48, 'none', { stroke: '#ffffff', 'stroke-opacity': 0.35, 'stroke-width': 2 }),
    put(lineIcon(mark, '#ffffff', { stroke: 1.7 }), { x: 60, y: 88, height: 56 }),
  );
};

const COLOURS = [PINK, GOLD, '#66e6c4', '#8f7bff', '#ffffff'];

/** Paper falls from the top, less and less. */
const confetti = (): Drawing =>
  drawing(
    360,
    180,
    times(46, (index) => {
      // The second term shifts the row by the index's place in a group of seven, which breaks up
      // the even steps. Index 10 gives 830 + 57 = 887, and 887 % 360 = 167.
      const x = (index * 83 + (index % 7) * 19) % 360;
      // The square makes the steps uneven. Two pieces of three are pulled up to 70 percent, so the
      // upper part gets more paper: index 5 gives 175 % 170 = 5, then 3.5, and lands at 9.5.
      const y = 6 + ((index * index * 7) % 170) * (index % 3 ? 0.7 : 1);
      const colour = COLOURS[index % COLOURS.length] ?? PINK;
      const turn = `rotate(${(index * 47) % 180} ${x} ${y})`;
      // Lower pieces are fainter, down to 0.25, which is reached at y 142.5. Without that floor a
      // piece near y 175 would almost vanish.
      const opacity = Math.max(0.25, 1 - y / 190);
      // The index picks a dot for multiples of 4 and a strip otherwise. A strip is shifted by
      // about half its size, so it turns around its middle; a dot needs no turn.
      return index % 4
        ? rect(x - 3, y - 1.5, 7, 3.4, colour, 1, { transform: turn, opacity })
        : circle(x, y, 2.4, colour, { opacity });
    }),
  );

/**
 * Fourteen steps of 8 lead from x 4 to 116. Even ones go up from y 9 to 3 and odd ones back, so
 * the line stays within the height of 12.
 */
const zigzag = (): Drawing =>
  drawing(120, 12, stroke(`M4 9${times(14, (index) => `l8 ${index % 2 ? 6 : -6}`)}`, GOLD, 2));

/** Lines of light behind a sheet. */
const curve = (): Drawing =>
  drawing(
    250,
    200,
    times(9, (index) =>
      stroke(`M-10 ${40 + index * 14}q90-${70 - index * 5} 150 10t120 ${20 - index * 4}`, '#ffffff', 1, {
        opacity: 0.05 + (index % 3) * 0.03,
      }),
    ),
  );

const heart = (): Drawing => {
  const glow = fade({ 0: '#ff8ac4', 1: PINK });
  return drawing(
    64,
    64,
    glow.defs,
    path('M32 56C12 42 6 32 8 21 10 10 24 7 32 19 40 7 54 10 56 21 58 32 52 42 32 56z', glow.fill),
    stroke('M16 24q1-7 8-8', '#ffffff', 3, { opacity: 0.7 }),
  );
};

/** Paper that flies to the right of a heart. */
const streamers = (): Drawing =>
  drawing(
    60,
    60,
    times(12, (index) => {
      const x = 6 + ((index * 17) % 50);
      const y = 6 + ((index * 23) % 48);
      const colour = COLOURS[index % COLOURS.length] ?? PINK;
      // Strips turn around their own corner here, not their middle. The angle may pass 360, as
      // with 11 * 37 = 407, which SVG accepts.
      return index % 3
        ? rect(x, y, 7, 3, colour, 1, { transform: `rotate(${index * 37} ${x} ${y})` })
        : circle(x, y, 2, colour);
    }),
  );

/** Light from behind the plan's name. */
const promo = (): Drawing => {
  const light = fade({ 0: '#ff8ac4', 1: '#731241' });
  // Three rhombi around 80, 28, from 160 by 56 down to 80 by 32. Where they overlap their
  // opacities add up to about 0.53, so the light is strongest in the middle.
  return drawing(
    160,
    56,
    light.defs,
    ...[80, 60, 40].map((half, index) =>
      path(`M${80 - half} 28L80 ${index * 6}L${80 + half} 28L80 ${56 - index * 6}z`, light.fill, {
        opacity: 0.22,
      }),
    ),
  );
};

/**
 * The same folder is a key in premiumGift.ts, so file names must differ between the two, and a
 * shallow merge of both maps would drop one set.
 */
export const pictures = {
  'packages/Velto/fintech/base/assets/img/premiumPlan': {
    'assisted.webp': plan('headset', '#ffb35c', '#c0145f'),
    'basic.webp': plan('key-round', '#8f7bff', '#4a2a9c'),
    'confetti.webp': confetti(),
    'curve.webp': curve(),
    'gem.webp': boxed(gem(), 48),
    'heart.webp': heart(),
    'premium.webp': plan('crown', '#ff6db0', '#8a1a86'),
    'promo.webp': promo(),
    'sadFace.webp': sadFace(),
    'streamers.webp': streamers(),
    'zigzag.webp': zigzag(),
  },
};
