import { drawing, put } from '../drawing';
import { line, oval, shapes, trim, type Animation } from '../lottie';
import * as it from '../objects';
import { palette as p } from '../palette';
import { circle, ellipse, fade, rect, times } from '../shapes';

/** Light behind the top of the sheet that asks for a PAN, which goes over into the sheet's own black. */
const light = () => {
  const glow = fade({ 0: p.deep, 0.55: p.ink, 1: p.ink }, { x2: 0, y2: 1 });
  return drawing(
    360,
    517,
    glow.defs,
    rect(0, 0, 360, 517, glow.fill),
    times(4, (index) =>
      circle(180, -40, 110 + index * 55, 'none', { stroke: p.lilac, 'stroke-opacity': 0.1 - index * 0.02 }),
    ),
  );
};

/** Who somebody is, and that it is safe to tell. */
const identity = () =>
  drawing(
    140,
    96,
    ellipse(70, 90, 56, 5, p.violet, { opacity: 0.25 }),
    put(it.idCard(), { x: 62, y: 84, height: 70, turn: -5 }),
    put(it.shield(), { x: 112, y: 92, height: 50 }),
  );

const SECONDS = 20;
const LAST = SECONDS * 60;

/** A ring that runs out in twenty seconds. */
const timer = (): Animation => ({
  width: 180,
  height: 180,
  frames: LAST,
  shapes: [
    shapes([oval(90, 90, 150), trim({ 0: 0, [LAST]: 100 }, 100), line(p.violet, 6)]),
    shapes([oval(90, 90, 150), line(p.violet, 6, 20)]),
  ],
});

const ASSETS = 'packages/Velto/fintech/base/assets';

/** What a payment stops for: the payee's PAN, and who the payer is. */
export const pictures = {
  [`${ASSETS}/img/payrent/pan`]: { 'background.webp': light() },
  [`${ASSETS}/img/payrent/kyc`]: { 'identity.webp': identity() },
};

export const animations = { [`${ASSETS}/lottie/panTimer.lottie`]: timer() };
