import { drawing, lineIcon, put } from '../drawing';
import { circle, ellipse, fade } from '../shapes';

const PINK = '#ff8fc4';

/** What the subscription brings, each on a coin of its own light. */
const benefit = (mark: string) => {
  const ground = fade({ 0: '#5a2a4a', 1: '#2c2030' });
  return drawing(
    48,
    48,
    ground.defs,
    circle(24, 24, 23, ground.fill, { stroke: PINK, 'stroke-opacity': 0.35, 'stroke-width': 1 }),
    put(lineIcon(mark, PINK, { stroke: 1.8 }), { x: 24, y: 36, height: 24 }),
  );
};

/** Light that falls into the payment form's card from below. */
const formCorner = () =>
  drawing(
    133,
    78,
    `<radialGradient id="formCorner" cx="0.75" cy="0.85" r="0.7">
      <stop offset="0" stop-color="${PINK}" stop-opacity="0.45"/>
      <stop offset="1" stop-color="${PINK}" stop-opacity="0"/>
    </radialGradient>`,
    ellipse(82, 52, 72, 44, 'url(#formCorner)'),
  );

export const pictures = {
  'packages/Velto/fintech/base/assets/img/subscription': {
    'calendar.webp': benefit('calendar-check'),
    'fee.webp': benefit('badge-percent'),
    'formCorner.webp': formCorner(),
    'reward.webp': benefit('wallet-cards'),
  },
};
