/*
 * Draws the things that can be paid and turns each category into two files, one in colour and one
 * greyed. The key in categories becomes the file name, so houseRent gives houseRent.webp and
 * houseRentExhausted.webp, and renaming a key renames both. The grey version wraps the finished
 * svg in a filter that takes out the colour and in a lower opacity, so it follows changes to the
 * original by itself. With eleven categories and anyPayment, which has no grey version, there are
 * 23 files.
 */
import type { Drawing } from '../drawing';
import { boxed, drawing, put } from '../drawing';
import * as it from '../objects';
import { palette as p } from '../palette';
import { circle, group, path, rect, stroke, times } from '../shapes';

/**
 * The dark strip over the right third goes in before the pocket, so it shades the bag but not the
 * pocket that reaches into it.
 */
const bag = (): Drawing =>
  drawing(
    72,
    80,
    stroke('M24 20V14a12 12 0 0 1 24 0v6', p.honey, 5),
    rect(0, 18, 72, 62, p.purple, 14),
    rect(48, 18, 24, 62, p.night, 14, { opacity: 0.14 }),
    rect(12, 46, 48, 26, p.violet, 7),
    rect(12, 46, 48, 9, p.amber, 4),
    rect(31, 50, 10, 9, p.coral, 3),
  );

const books = (): Drawing =>
  drawing(
    84,
    72,
    rect(4, 52, 76, 20, p.purple, 5),
    rect(12, 56, 68, 12, p.cream, 3),
    rect(0, 30, 70, 20, p.coral, 5),
    rect(8, 34, 62, 12, p.white, 3),
    group(
      { transform: 'rotate(-7 42 18)' },
      rect(12, 8, 66, 20, p.green, 5),
      rect(20, 12, 58, 12, p.cream, 3),
    ),
  );

/**
 * The second rhombus half lies over the right side of the board to darken it, so both paths must
 * keep the same corners.
 */
const mortarboard = (): Drawing =>
  drawing(
    100,
    72,
    path('M24 34h52v22q-26 14-52 0z', p.deep),
    path('M50 2 98 26 50 50 2 26z', p.purple),
    path('M50 2 98 26 50 50z', p.night, { opacity: 0.16 }),
    stroke('M50 26 84 33v22', p.amber, 3.4),
    path('M80 53h8l3 15H77z', p.honey),
  );

const brokersHouse = (): Drawing =>
  drawing(
    60,
    60,
    put(it.house(), { x: 27, y: 48, height: 46 }),
    put(it.percent(), { x: 45, y: 60, height: 28 }),
  );

/**
 * The notches have radius 9 and run from y 21 to 39, which centres them at 30, half the height.
 * The last of the four dashes starts at 7 + 3 * 13 = 46 and ends at 53.
 */
const ticket = (): Drawing =>
  drawing(
    96,
    60,
    path(
      'M8 0h80a8 8 0 0 1 8 8v13a9 9 0 0 0 0 18v13a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V39a9 9 0 0 0 0-18V8a8 8 0 0 1 8-8z',
      p.coral,
    ),
    times(4, (index) => rect(62, 7 + index * 13, 3.4, 7, p.white, 1.7)),
    put(it.key(), { x: 32, y: 54, height: 48, turn: 90 }),
    circle(80, 30, 6, p.amber),
  );

const square = (...parts: readonly string[]): Drawing => drawing(50, 50, ...parts);

/**
 * With satisfies the values are checked as drawings while the names of the keys stay known to the
 * compiler.
 */
const categories = {
  houseRent: boxed(it.house(), 50, 50, 2),
  officeRent: boxed(it.tower({ floors: 3 }), 50, 50, 1),
  securityDeposit: square(
    put(it.coinStack(3), { x: 15, y: 49, height: 24 }),
    put(it.shield(), { x: 30, y: 49, height: 43 }),
  ),
  bookingToken: boxed(ticket(), 50, 50, 1),
  maintenance: boxed(it.bucket(), 50, 50, 2),
  brokerage: boxed(brokersHouse(), 50, 50, 1),
  educationFee: boxed(bag(), 50, 50, 3),
  tuitionFee: boxed(books(), 50, 50, 2),
  collegeFee: boxed(mortarboard(), 50, 50, 1),
  painting: boxed(it.roller(), 50, 50, 2),
  repairs: boxed(it.wrench(), 50, 50, 4),
} satisfies Record<string, Drawing>;

/** The same picture without its colours: the category can't be paid in this month. */
const exhausted = ({ width, height, svg }: Drawing): Drawing =>
  drawing(
    width,
    height,
    '<filter id="grey"><feColorMatrix type="saturate" values="0"/></filter>',
    group({ filter: 'url(#grey)', opacity: 0.55 }, svg),
  );

/** What can be paid like rent. */
const categoryPictures: Record<string, Drawing> = {
  'anyPayment.webp': boxed(it.banknotes(), 50, 50, 2),
  ...Object.fromEntries(
    Object.entries(categories).flatMap(([name, picture]) => [
      [`${name}.webp`, picture],
      [`${name}Exhausted.webp`, exhausted(picture)],
    ]),
  ),
};

export const pictures = { 'packages/Velto/fintech/base/assets/img/payrent/categories': categoryPictures };
