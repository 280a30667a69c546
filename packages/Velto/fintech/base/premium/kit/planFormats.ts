import { numberWithCommas, type Amount } from '@tavreno/common/shared/format/numberWithCommas';
import { strings } from './strings';

/** The last words each get a line of their own. All others stay on the first. */
export const getBreakedString = (text?: string | null, lines: number = 1): string => {
  const words = (text ?? '').split(' ');
  const first = Math.max(1, words.length - lines + 1);
  return [words.slice(0, first).join(' '), ...words.slice(first)].join('\n');
};

export const getGSTString = (percent: number | string): string => `${strings.GST} (${percent}%)`;

export const priceWithSymbol = (amount: Amount): string =>
  `${strings.RUPEE_SYMBOL}${numberWithCommas(amount) || 0}`;
