import { drawing } from '../drawing';
import { circle } from '../shapes';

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

export const pictures = { 'packages/Velto/fintech/base/assets/img/payrent/home': { 'tabGlow.webp': glow } };
