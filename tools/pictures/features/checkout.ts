/*
 * Draws two shields for the checkout, a plain line icon and a large shaded one, and exports them
 * for draw.ts.
 */
import { drawing, lineIcon } from '../drawing';
import { palette as p } from '../palette';
import { circle, ellipse, fade, path, stroke } from '../shapes';

const SHIELD = 'M46 6c11 8 22 11 32 11v21c0 18-12 30-32 38C26 68 14 56 14 38V17c10 0 21-3 32-11z';
/**
 * Repeats the first curves of SHIELD and closes down the middle at x 46, so both have to change
 * together.
 */
const RIGHT_HALF = 'M46 6c11 8 22 11 32 11v21c0 18-12 30-32 38z';

/** It stands on a faint light of its own. */
const largeShield = () => {
  // Both gradients need their defs in the drawing, or the fills find nothing.
  const body = fade({ 0: p.violet, 1: p.purple }, { x2: 1 });
  const light = fade({ 0: p.violet, 1: p.night });
  return drawing(
    92,
    92,
    body.defs,
    light.defs,
    ellipse(46, 85, 40, 5, light.fill, { opacity: 0.35 }),
    path(SHIELD, body.fill),
    path(RIGHT_HALF, p.deep, { opacity: 0.25 }),
    circle(46, 40, 17, p.white, { opacity: 0.16 }),
    stroke('M37 40.5l6.5 6.5L56 34.5', p.white, 5),
  );
};

export const pictures = {
  'packages/Velto/fintech/base/assets/img/checkout': {
    'secure.webp': lineIcon('shield-check', p.mint),
    'secureLarge.webp': largeShield(),
  },
};
