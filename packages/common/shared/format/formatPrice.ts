import { addRupeeSymbol } from './amountText';
import { numberWithCommas, ungrouped, type Amount } from './numberWithCommas';
import { CRORE, LAKH, THOUSAND } from './scales';

interface PriceOptions {
  /** Decimals of the units that have no precision of their own. */
  precision?: number;
  kPrecision?: number;
  lPrecision?: number;
  cPrecision?: number;
  /** "L" in place of "Lac" and "Lacs". */
  useUnitCharacter?: boolean;
  /** Thousands as 5.0 K, not as 5,000. */
  showUnit?: boolean;
  /** As in 1.5cr. */
  showUnitInLowercase?: boolean;
  /** All digits, whatever the amount. */
  noNotation?: boolean;
  noCurrency?: boolean;
}

const shorten = (amount: number, options: PriceOptions): { figure: string; unit?: string } => {
  const { precision = 1, kPrecision = precision, lPrecision = precision, cPrecision = precision } = options;
  if (amount >= CRORE) return { figure: (amount / CRORE).toFixed(cPrecision), unit: 'Cr' };
  if (amount >= LAKH) {
    const figure = (amount / LAKH).toFixed(lPrecision);
    if (options.useUnitCharacter) return { figure, unit: 'L' };
    return { figure, unit: Number(figure) === 1 ? 'Lac' : 'Lacs' };
  }
  if (amount < THOUSAND) return { figure: String(Math.trunc(amount)) };
  if (options.showUnit) return { figure: (amount / THOUSAND).toFixed(kPrecision), unit: 'K' };
  return { figure: numberWithCommas(amount) };
};

/** ₹ 1.5 Cr, ₹ 50.0 Lacs, ₹ 5,000. A text that holds no number comes back as it is. */
export const formatPrice = (value: Amount, options: PriceOptions = {}): string => {
  if (value == null || value === '' || Number.isNaN(value)) return '';
  const amount = Number(ungrouped(value));
  if (Number.isNaN(amount)) return String(value);

  const withSign = (figure: string, space: boolean) =>
    options.noCurrency ? figure : addRupeeSymbol(figure, space);
  if (options.noNotation) return withSign(numberWithCommas(value), false);

  const { figure, unit } = shorten(amount, options);
  const price = withSign(figure, true);
  if (!unit) return price;
  return options.showUnitInLowercase ? price + unit.toLowerCase() : `${price} ${unit}`;
};
