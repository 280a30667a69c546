import { lineIcon } from '../drawing';
import { ink } from '../icons';

const marks = { secure: 'shield-check', quick: 'zap', discount: 'badge-percent' };

/** Why to give the PAN of whom one pays. */
export const pictures = {
  'packages/Velto/fintech/base/assets/img/payrent/pan': Object.fromEntries(
    Object.entries(marks).map(([benefit, mark]) => [`${benefit}.webp`, lineIcon(mark, ink.white)]),
  ),
};
