/*
 * Draws the pictures of a landing page and sorts them into two folders, one in the seller package
 * and one in the back end's data. Larger scenes are composed by hand from shared objects standing
 * on a common ground line, while small helpers give each set of icons one look. All of it is built
 * while the module loads.
 */
import { boxed, drawing, lineIcon, put, type Drawing } from '../drawing';
import * as it from '../objects';
import { palette as p } from '../palette';
import { ground, sparkles } from '../scenery';
import { circle, ellipse, fade, rect, times } from '../shapes';

/** Evening over a town, behind the head of the page. */
const evening = (): Drawing => {
  // Four filled discs share a centre, each at opacity 0.1 with radii 50, 96, 142 and 188. They add
  // up inwards, so the light is about 0.34 in the middle and fades outwards in steps.
  const sky = fade({ 0: p.night, 0.7: p.deep, 1: p.purple });
  return drawing(
    360,
    420,
    sky.defs,
    rect(0, 0, 360, 420, sky.fill),
    times(4, (index) => circle(330, 60, 50 + index * 46, p.violet, { opacity: 0.1 })),
    sparkles([330, 120, 7, p.lilac], [300, 190, 8, p.lilac], [344, 82, 6]),
  );
};

/** A home with a sign in front: it is online. */
const property = (): Drawing =>
  drawing(
    328,
    150,
    rect(0, 0, 328, 150, p.mist, 12),
    put(it.cloud(p.white), { x: 60, y: 46, height: 18 }),
    put(it.cloud(p.white), { x: 272, y: 38, height: 14 }),
    ellipse(164, 136, 150, 10, p.violet, { opacity: 0.18 }),
    put(it.tree(), { x: 84, y: 136, height: 56 }),
    put(it.house(), { x: 164, y: 136, height: 96 }),
    put(it.bush(), { x: 226, y: 136, height: 22 }),
    put(it.key(), { x: 264, y: 132, height: 48, turn: 14 }),
    sparkles([238, 60, 8], [106, 52, 6]),
  );

/**
 * The name is a plain string, so the compiler won't notice a misspelt icon.
 */
const kind = (name: string): Drawing => lineIcon(name, p.purple);

/** A man who answers every question of owners. */
const avatar = (): Drawing =>
  drawing(
    44,
    44,
    circle(22, 22, 22, p.lilac),
    put(lineIcon('user-round', p.deep, { fill: p.white }), { x: 22, y: 38, height: 32 }),
  );

/**
 * Puts each thing into the same 100 by 100 frame, so that they line up whatever their own
 * proportions.
 */
const reason = (thing: Drawing): Drawing => boxed(thing, 100, 100, 12);

/** A house that many see. */
const seen = (): Drawing =>
  drawing(
    320,
    119,
    rect(0, 0, 320, 119, p.mist, 10),
    ground(160, 106, 120),
    put(it.house(), { x: 160, y: 106, height: 78 }),
    put(it.person({ top: p.coral, hair: 'long' }), { x: 70, y: 106, height: 62 }),
    put(it.person({ top: p.green }), { x: 250, y: 106, height: 62 }),
    sparkles([110, 34, 7], [214, 30, 7]),
  );

const IMAGES = 'packages/seller/views/assets/img/landing';

/** Where owners begin to post. */
export const pictures = {
  [IMAGES]: {
    'background.webp': evening(),
    'property.webp': property(),
    'avatar.webp': avatar(),
    'showroom.webp': kind('store'),
    'office.webp': kind('briefcase-business'),
    'shop.webp': kind('shopping-bag'),
    'warehouse.webp': kind('warehouse'),
    'plot.webp': kind('land-plot'),
    'others.webp': kind('building-2'),
  },
  'host/backend/data/pictures/sellers': {
    'seen.webp': seen(),
    'free.webp': reason(it.coin()),
    'fast.webp': reason(it.bolt()),
    'safe.webp': reason(it.shield()),
  },
};
