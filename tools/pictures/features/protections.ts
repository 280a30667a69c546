/*
 * Draws the pictures for insurance: plain white marks made from a table, and scenes in which a
 * thing stands before a shield. The shield gets an empty drawing as its own content, so that
 * shielded can lay the thing over it at a height of its choice.
 */
import { drawing, lineIcon, put, type Drawing } from '../drawing';
import { ink } from '../icons';
import { house, padlock, shield, sparkle } from '../objects';
import { palette as p } from '../palette';

const SIZE = 120;

/** What is protected, within a shield. */
export const shielded = (thing: Drawing, height: number, colour: string): Drawing =>
  drawing(
    SIZE,
    SIZE,
    put(shield(drawing(24, 24), colour), { x: SIZE / 2, y: 114, height: 108 }),
    put(thing, { x: SIZE / 2, y: 84, height }),
    put(sparkle(), { x: 106, y: 30, height: 20 }),
    put(sparkle(p.lilac), { x: 14, y: 104, height: 14 }),
  );

/**
 * The keys become file names and the values name line icons: job gives job.webp.
 */
const benefits = {
  job: 'briefcase-business',
  health: 'heart-pulse',
  home: 'flame',
  card: 'credit-card',
  phone: 'smartphone',
  identity: 'fingerprint-pattern',
};

export const pictures = {
  'host/backend/data/pictures/insurance': Object.fromEntries(
    Object.entries(benefits).map(([name, mark]) => [`${name}.webp`, lineIcon(mark, ink.white)]),
  ),
  'packages/Velto/fintech/base/assets/img/insurance': {
    'rentProtect.webp': shielded(house(), 50, p.violet),
    'cyberInsurance.webp': shielded(padlock(), 48, p.blue),
  },
};
