/*
 * Draws small pictures for a dark card, two of them wordmarks, and lists them by folder and file
 * name. Each drawing is built once, while the module loads. A gradient from fade comes in two
 * halves, and both are needed: its defs go into the drawing, its fill onto the shapes.
 */
import { drawing, lineIcon } from '../drawing';
import { ink } from '../icons';
import { palette as p } from '../palette';
import { circle, ellipse, fade, rect, stroke } from '../shapes';

// The cards of the fee subscription.

const MINT = '#7fe3bf';

/**
 * The y is the baseline, not the top, and the text goes into the markup unescaped, so it must hold
 * no & or <.
 */
const word = (text: string, x: number, y: number, size: number, fill: string): string =>
  `<text x="${x}" y="${y}" font-family="Rubik" font-size="${size}" font-weight="700" fill="${fill}">${text}</text>`;

const logo = () => {
  const shine = fade({ 0: MINT, 1: '#ffe922' }, { x2: 1, y2: 0 });
  return drawing(
    46,
    26,
    shine.defs,
    word('DURUVO', 1, 9, 10, p.white),
    word('ZIVO', 1, 25, 17.5, shine.fill),
  );
};

/**
 * Both words share one baseline. The 29 is set by hand to clear the first word at size 6.6, so a
 * new text or size needs a new x.
 */
const logoLine = () => drawing(47, 9, word('DURUVO', 0, 7, 6.6, p.white), word('ZIVO', 29, 7, 6.6, MINT));

/** Light that falls into a card from its corner. */
const corner = () =>
  drawing(
    85,
    135,
    `<radialGradient id="cornerLight" cx="0.1" cy="0.5" r="0.8">
      <stop offset="0" stop-color="${MINT}" stop-opacity="0.55"/>
      <stop offset="1" stop-color="${MINT}" stop-opacity="0"/>
    </radialGradient>`,
    ellipse(8, 68, 77, 67, 'url(#cornerLight)'),
  );

const savings = () => {
  const ground = fade({ 0: '#20322b', 1: p.ink }, { x2: 1, y2: 0 });
  // Even the smallest ring reaches 290 + 26 = 316, past the width of 312, so the right edge cuts
  // them all.
  const rings = [26, 42, 58].map((radius) =>
    circle(290, 30, radius, 'none', { stroke: MINT, 'stroke-opacity': 0.14, 'stroke-width': 6 }),
  );
  return drawing(312, 60, ground.defs, rect(0, 0, 312, 60, ground.fill), ...rings);
};

const deadline = () =>
  drawing(24, 24, circle(12, 12, 11, '#ffb938'), stroke('M12 6.5V12l3.5 2.5', p.ink, 2.6));

export const pictures = {
  'packages/Velto/fintech/base/assets/img/rewards/promos': {
    'corner.webp': corner(),
    'deadline.webp': deadline(),
    'expiry.webp': lineIcon('clock', ink.white, { stroke: 2.4 }),
    'logo.webp': logo(),
    'logoLine.webp': logoLine(),
    'savings.webp': savings(),
  },
};
