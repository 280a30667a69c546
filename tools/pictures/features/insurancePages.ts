/*
 * Draws the insurance pictures: wide scenes, coloured glows, a dashed connector and a set of
 * rings. The glows come from one function that takes the colour, and the pictures map calls it
 * three times. They share the gradient id "light", which works as long as each stays a document of
 * its own; put together in one SVG, the ids would clash. The connector starts at 4, 2, bends into
 * a level line at y 18 and ends at 236, 34, so it fits its 240 by 36 canvas.
 */
import { boxed, drawing, put, type Drawing } from '../drawing';
import { agreement, bankCard, house, padlock, phone, shield, sofa, umbrella } from '../objects';
import { palette as p } from '../palette';
import { ground, sparkles } from '../scenery';
import { circle, ellipse, rect, stroke } from '../shapes';
import { shielded } from './protections';

/** Everything under one umbrella. */
const landing = (): Drawing =>
  drawing(
    312,
    150,
    ellipse(156, 92, 150, 56, p.violet, { opacity: 0.22 }),
    ground(156, 142, 130),
    put(umbrella(), { x: 164, y: 108, height: 104 }),
    put(house(), { x: 96, y: 142, height: 70 }),
    put(sofa(), { x: 168, y: 142, height: 36 }),
    put(phone(rect(4, 4, 56, 40, p.blue), rect(12, 54, 40, 6, p.lilac, 3)), { x: 222, y: 142, height: 58 }),
    put(bankCard(p.coral, p.night), { x: 262, y: 138, height: 30, turn: -12 }),
    put(shield(), { x: 44, y: 142, height: 46 }),
    sparkles([40, 62, 14], [280, 64, 16], [250, 24, 10, p.lilac], [84, 26, 10, p.coral]),
  );

/** Behind a title, strongest in its middle. */
const light = (colour: string): Drawing =>
  drawing(
    360,
    180,
    `<radialGradient id="light">
      <stop offset="0" stop-color="${colour}" stop-opacity="0.45"/>
      <stop offset="1" stop-color="${colour}" stop-opacity="0"/>
    </radialGradient>`,
    ellipse(180, 90, 180, 90, 'url(#light)'),
  );

/** Papers that lead to money. */
const claim = (): Drawing =>
  drawing(
    160,
    100,
    ellipse(80, 56, 76, 40, p.violet, { opacity: 0.22 }),
    ground(80, 94, 60),
    put(agreement(), { x: 58, y: 94, height: 80 }),
    put(shield(), { x: 108, y: 94, height: 54 }),
    sparkles([132, 26, 14], [22, 34, 10, p.lilac]),
  );

/** From a step on the left down to the next one on the right. */
const claimPath = (): Drawing =>
  drawing(240, 36, stroke('M4 2v4q0 12 12 12h208q12 0 12 12v4', p.steel, 1.5, { 'stroke-dasharray': '5 4' }));

/** A payment behind its lock. */
const hook = (): Drawing =>
  drawing(
    100,
    100,
    circle(52, 50, 44, '#55D6A7', { opacity: 0.16 }),
    ground(52, 94, 36),
    put(bankCard(p.coral, p.night), { x: 30, y: 58, height: 26, turn: -14 }),
    put(phone(rect(4, 4, 56, 40, p.purple), rect(12, 54, 40, 6, p.lilac, 3)), { x: 54, y: 94, height: 80 }),
    put(padlock(), { x: 76, y: 94, height: 40 }),
    sparkles([84, 24, 12], [14, 30, 8, p.lilac]),
  );

/** Rings that lie in the hook's corner. */
const hookMask = (): Drawing =>
  drawing(
    312,
    130,
    ...[34, 62, 90, 118].map((radius) =>
      circle(280, 20, radius, 'none', { stroke: '#55D6A7', 'stroke-opacity': 0.1, 'stroke-width': 10 }),
    ),
  );

/**
 * The drawings are made while the module loads, so the functions have to be defined above. The
 * folder for landing pictures is also a key in homeLoan.ts, with another file name; a shallow
 * merge of both maps would keep one of the two entries. The rings of hookMask grow by 28 and are
 * 10 wide, which leaves gaps of 18.
 */
export const pictures = {
  'host/backend/data/pictures/landing': { 'service-protect.webp': boxed(umbrella(), 50) },
  'packages/Velto/fintech/base/assets/img/insurance': {
    'deviceProtect.webp': shielded(phone(rect(4, 4, 56, 40, p.sky)), 58, p.leaf),
    'violetLight.webp': light(p.violet),
    'blueLight.webp': light(p.blue),
    'greenLight.webp': light(p.leaf),
    'landing.webp': landing(),
    'claim.webp': claim(),
    'claimPath.webp': claimPath(),
    'hook.webp': hook(),
    'hookMask.webp': hookMask(),
  },
};
