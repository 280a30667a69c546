import { drawing } from '../drawing';
import { circle, stroke } from '../shapes';

const LIGHT = '#627af9';

/** The light behind the tab that is open, strongest in its middle. */
const glow = drawing(
  70,
  70,
  `<radialGradient id="tabGlow">
    <stop offset="0" stop-color="${LIGHT}" stop-opacity="0.5"/>
    <stop offset="0.5" stop-color="${LIGHT}" stop-opacity="0.16"/>
    <stop offset="1" stop-color="${LIGHT}" stop-opacity="0"/>
  </radialGradient>`,
  circle(35, 35, 35, 'url(#tabGlow)'),
);

/** A sign on a coin of the colour. */
const coin = (colour: string, sign: string) =>
  drawing(48, 48, circle(24, 24, 22, colour), circle(24, 24, 15, '#ffffff'), stroke(sign, colour, 3));

export const pictures = {
  'packages/Velto/fintech/base/assets/img/payrent/home': {
    'tabGlow.webp': glow,
    'payoutAhead.webp': coin(LIGHT, 'M24 15v9l6 4'),
    'payoutLate.webp': coin('#f2b01e', 'M24 16v10M24 32v.1'),
  },
};
