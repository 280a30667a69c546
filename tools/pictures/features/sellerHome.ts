/*
 * Draws a single picture, a tower and a person on one ground line at about y 82 before a pale
 * disc, and lists it by folder and file name.
 */
import { drawing, put } from '../drawing';
import * as it from '../objects';
import { palette as p } from '../palette';
import { sparkles } from '../scenery';
import { circle, ellipse } from '../shapes';

/** A house full of rooms, and somebody who moves in. */
const pgPackage = () =>
  drawing(
    110,
    88,
    circle(52, 44, 40, p.mist),
    ellipse(54, 82, 48, 4, p.violet, { opacity: 0.2 }),
    put(it.tower({ floors: 4, columns: 4 }), { x: 46, y: 82, height: 70 }),
    put(it.person({ top: p.coral }), { x: 90, y: 83, height: 44 }),
    sparkles([88, 22, 6], [12, 26, 5]),
  );

export const pictures = { 'packages/seller/views/assets/img/home': { 'pgPackage.webp': pgPackage() } };
