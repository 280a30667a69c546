import { numberWithCommas, type Amount } from '@tavreno/common/shared/format/numberWithCommas';
import { replaceAll } from '@tavreno/common/shared/strings/replaceAll';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { STRINGS as SHOP_STRINGS } from '../pageV2/state/STRINGS';
import type { TpProductDetail } from '../state/planTypes';
import { strings } from './strings';

/** The last words each get a line of their own. All others stay on the first. */
export const getBreakedString = (text?: string | null, lines: number = 1): string => {
  const words = (text ?? '').split(' ');
  const first = Math.max(1, words.length - lines + 1);
  return [words.slice(0, first).join(' '), ...words.slice(first)].join('\n');
};

/** How long a plan lasts. The back end sends the number of days, or says it in words. */
export const getValidityText = ({ duration, validity }: TpProductDetail = {}): string => {
  const told = validity ?? duration;
  return Number(told) ? `${told} days` : textOf(told);
};

/** Says why the plans of another validity don't show. */
export const getSachetMessage = ({ duration, validity = '' }: TpProductDetail = {}): string =>
  replaceAll(SHOP_STRINGS.DISABLE_TAB_MSG, { '<validity>': String(duration ?? validity) });

export const getGSTString = (percent: number | string): string => `${strings.GST} (${percent}%)`;

export const priceWithSymbol = (amount: Amount): string =>
  `${strings.RUPEE_SYMBOL}${numberWithCommas(amount) || 0}`;
