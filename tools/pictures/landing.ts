/*
 * Gathers the pictures of services and people into one flat record from file name to Drawing. Two
 * tables hold the drawings under short names, and files turns each table into named entries that
 * are merged at the end. Everything is drawn once, as the module loads.
 */
import type { Drawing } from './drawing';
import { boxed, drawing, put } from './drawing';
import * as it from './objects';
import { palette as p } from './palette';
import { cardScene } from './scenes';
import { circle, clipped, fade, group, rect, stroke, times } from './shapes';

/**
 * The panel is drawn flat at the origin, then turned by 40 degrees about its top left corner and
 * only then moved onto the roof, since SVG applies the last transform first.
 */
const solarHome = (): Drawing =>
  drawing(
    50,
    50,
    circle(41, 10, 7, p.amber),
    put(it.house(), { x: 23, y: 50, height: 42 }),
    group(
      { transform: 'translate(24.5 12.5) rotate(40)' },
      rect(0, 0, 20, 9, p.night, 1.4),
      times(3, (index) => stroke(`M${5 + index * 5} 0.8v7.4`, p.sky, 0.8)),
      stroke('M0.8 4.5h18.4', p.sky, 0.8),
    ),
  );

/**
 * A key becomes part of a file name, so 'quick-cash' ends up as service-quick-cash.webp.
 */
const services = {
  rent: cardScene.rent,
  movers: cardScene.moving,
  agreement: boxed(it.agreement(), 50),
  furniture: cardScene.furniture,
  cleaning: cardScene.cleaning,
  painting: boxed(it.roller(), 50),
  repairs: boxed(it.wrench(), 50, 50, 3),
  verification: cardScene.verification,
  inspection: cardScene.inspection,
  interiors: cardScene.interiors,
  management: cardScene.management,
  legal: cardScene.legal,
  solar: solarHome(),
  'personal-loan': cardScene.personalLoan,
  'quick-cash': cardScene.quickCash,
  'credit-line': boxed(it.bankCard(), 50),
} satisfies Record<string, Drawing>;

/** A head and shoulders on a coloured round. */
const portrait = (ground: string, look: Parameters<typeof it.person>[0]): Drawing => {
  // Laid thinly over the plain ground. The figure is 156 high with its foot at 164, so it starts
  // at 8 and the round cuts it off below the shoulders.
  const light = fade({ 0: p.white, 1: ground }, { x2: 0.6, y2: 1.4 });
  return drawing(
    64,
    64,
    light.defs,
    clipped(
      circle(32, 32, 32, ground),
      rect(0, 0, 64, 64, ground),
      rect(0, 0, 64, 64, light.fill, 0, { opacity: 0.35 }),
      put(it.person(look), { x: 32, y: 164, height: 156 }),
    ),
  );
};

/**
 * A look names only what differs; the rest is left to person.
 */
const people = {
  ananya: portrait(p.lilac, { top: p.coral, hair: 'long', kurta: true }),
  rohit: portrait(p.peach, { top: p.purple }),
  farhan: portrait(p.mint, { top: p.night, skin: '#a4683f' }),
  meera: portrait('#ffd0e4', { top: p.green, hair: 'bun', kurta: true, skin: '#c98a5e' }),
  karthik: portrait('#cfe0ff', { top: p.amber, skin: '#8d5637' }),
} satisfies Record<string, Drawing>;

/**
 * The prefix keeps the groups apart, because in fromEntries a later entry replaces an earlier one
 * with the same name.
 */
const files = (kind: string, drawings: Readonly<Record<string, Drawing>>): [string, Drawing][] =>
  Object.entries(drawings).map(([name, picture]) => [`${kind}-${name}.webp`, picture]);

/** The pictures that the suite's services of the stand-in back end hand out. */
export const landingPictures: Record<string, Drawing> = Object.fromEntries([
  ...files('service', services),
  ...files('person', people),
]);
