/*
 * Draws three banners of one layout that lead to a rent agreement. An Offer carries what differs,
 * and hook sets it into the fixed frame: words on the left, the agreement and one more thing on
 * the right.
 */
import { drawing, put, type Drawing } from '../drawing';
import { text } from '../icons';
import * as it from '../objects';
import { palette as p } from '../palette';
import { circle, clipped, fade, rect } from '../shapes';

interface Offer {
  title: string;
  note: string;
  /**
   * The colours at the left and the right edge.
   */
  ground: readonly [from: string, to: string];
  thing: Drawing;
}

const hook = ({ title, note, ground, thing }: Offer): Drawing => {
  // With y2 at 0 the gradient runs straight across instead of downwards.
  const sky = fade({ 0: ground[0], 1: ground[1] }, { x2: 1, y2: 0 });
  // The clip gives the banner its round corners and cuts the pale circle, which reaches to x = 338
  // in a picture 328 wide.
  return drawing(
    328,
    82,
    sky.defs,
    clipped(
      rect(0, 0, 328, 82, p.white, 12),
      rect(0, 0, 328, 82, sky.fill),
      circle(282, 44, 56, p.white, { opacity: 0.1 }),
      put(it.agreement(), { x: 268, y: 78, height: 68, turn: -5 }),
      put(thing, { x: 303, y: 78, height: 42 }),
      text(title, 16, 36, 17, p.white, { anchor: 'start', weight: 500 }),
      text(note, 16, 58, 12.5, p.white, { anchor: 'start', weight: 400 }),
    ),
  );
};

/** Three ways to say under homes for rent that the agreement can be had here, too. */
export const pictures = {
  'packages/seller/views/assets/img/home': {
    'rentAgreement1.webp': hook({
      title: 'Found a tenant?',
      note: 'Get the rent agreement made online',
      ground: ['#2f5fd0', '#6f9dfb'],
      thing: it.key(),
    }),
    'rentAgreement2.webp': hook({
      title: 'Rent agreement at home',
      note: 'Stamped, signed and delivered to you',
      ground: [p.deep, '#7a3fe8'],
      thing: it.house(),
    }),
    'rentAgreement3.webp': hook({
      title: 'Let your home safely',
      note: 'Begin with a proper rent agreement',
      ground: ['#0f7d5c', '#1cb98a'],
      thing: it.shield(),
    }),
  },
};
