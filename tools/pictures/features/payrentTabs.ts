/*
 * Makes two icons for each tab from one table: payment gives paymentActive.webp in white and
 * paymentInactive.webp in light grey with a stroke of 1.6. A new entry in marks adds both files.
 */
import { lineIcon, type Drawing } from '../drawing';
import { ink } from '../icons';

const marks = {
  payment: 'credit-card',
  loans: 'hand-coins',
  insurance: 'shield-check',
  rewards: 'gift',
  profile: 'user-round',
  support: 'headset',
};

/** The tabs of paying rent, on a dark bar. */
const payrentTabPictures: Record<string, Drawing> = Object.fromEntries(
  Object.entries(marks).flatMap(([tab, mark]) => [
    [`${tab}Active.webp`, lineIcon(mark, ink.white)],
    [`${tab}Inactive.webp`, lineIcon(mark, ink.lightGrey, { stroke: 1.6 })],
  ]),
);

export const pictures = { 'packages/Velto/fintech/base/assets/img/payrent/tabs': payrentTabPictures };
