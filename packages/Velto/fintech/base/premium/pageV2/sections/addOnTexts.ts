/*
 * Turns the raw fields of an add-on into what the page shows; the price and the contents come out
 * empty when their field is missing.
 */
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { capitalizeFirstLetter } from '@tavreno/common/shared/utilities/textCases';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { tpV2Selectors } from '../state/tpV2Selectors';

/**
 * Follows the return type of the selector, so a change there shows up here at compile time.
 */
type AddOn = ReturnType<typeof tpV2Selectors.getTpV2PromiseBundling>;

/** "₹249/-", or nothing. */
export const priceOfAddOn = ({ displayAmount }: AddOn, space: string = ''): string =>
  displayAmount === undefined || displayAmount === ''
    ? ''
    : `${SYMBOLS.RUPEE_SYMBOL}${space}${displayAmount}/-`;

export const nameOfAddOn = ({ label }: AddOn): string => capitalizeFirstLetter(textOf(label));

/** What it brings. */
export const contentsOfAddOn = ({ infoIcon }: AddOn): readonly AnswerFields[] =>
  Array.isArray(infoIcon) ? infoIcon.map(fieldsOf) : [];
