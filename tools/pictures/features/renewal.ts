/*
 * Draws the small scenes and the warning sign around renewing a seller's package. The scenes are
 * built alike: a pale disc first, then the things from back to front, with sparkles last where
 * there are some.
 */
import { drawing, lineIcon, put } from '../drawing';
import * as it from '../objects';
import { palette as p } from '../palette';
import { ground, sparkles } from '../scenery';
import { circle } from '../shapes';

/** Somebody calls the seller. */
const callback = () =>
  drawing(
    200,
    130,
    circle(100, 66, 62, p.mist),
    ground(100, 118, 70),
    put(it.person({ top: p.coral, hair: 'long' }), { x: 78, y: 118, height: 76 }),
    put(it.phone(), { x: 132, y: 112, height: 62 }),
    sparkles([160, 40, 8], [40, 34, 6]),
  );

/** A package that is to go on. */
const request = () =>
  drawing(
    200,
    130,
    circle(100, 66, 62, p.mist),
    ground(100, 118, 70),
    put(it.agreement(), { x: 90, y: 116, height: 84 }),
    put(it.clock(), { x: 138, y: 116, height: 42 }),
    sparkles([158, 34, 8], [36, 44, 6]),
  );

/**
 * The wallet reaches from 30 to 72 and the coin from 14 to 40, so the coin overlaps its upper edge
 * by 10 and, being placed later, lies in front.
 */
const credits = () =>
  drawing(
    96,
    80,
    circle(48, 40, 38, p.mist),
    put(it.wallet(), { x: 44, y: 72, height: 42 }),
    put(it.coin(), { x: 66, y: 40, height: 26 }),
    sparkles([18, 20, 6]),
  );

const fraudAlert = () =>
  drawing(
    96,
    88,
    circle(48, 44, 40, p.mist),
    put(it.phone(), { x: 40, y: 80, height: 62 }),
    put(it.shield(), { x: 66, y: 78, height: 42 }),
  );

/**
 * The functions run here, while the module loads.
 */
export const pictures = {
  'packages/seller/views/assets/img/renewal': {
    'callback.webp': callback(),
    'credits.webp': credits(),
    'fraudAlert.webp': fraudAlert(),
    'request.webp': request(),
    // It is tinted: a filled one would lose its mark.
    'warning.webp': lineIcon('triangle-alert', p.amber, { stroke: 2.2 }),
  },
};
