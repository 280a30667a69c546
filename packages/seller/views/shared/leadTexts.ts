import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { formatPrice, type PriceParts } from './formatPrice';

type Amount = number | null | undefined;

/** From, to, or between both, as far as they are told. */
const rangeText = (min: Amount, max: Amount, write: (...bounds: number[]) => string): string => {
  const told = [min, max].filter((bound): bound is number => typeof bound === 'number' && bound > 0);
  return told.length ? write(...new Set(told)) : '';
};

interface PriceOptions {
  withRupee?: boolean;
  format?: (value: number, precision: number) => PriceParts;
}

/** What somebody wants to pay: "45 L - 1.2 Cr", or with the sign "₹45 L - ₹1.2 Cr". */
export const getStringForPriceRange = (
  min: Amount,
  max: Amount,
  { withRupee = false, format = formatPrice }: PriceOptions = {},
): string =>
  rangeText(min, max, (...bounds) =>
    bounds
      .map((bound) => {
        const { value, suffix } = format(bound, 2);
        return `${withRupee ? SYMBOLS.RUPEE_SYMBOL : ''}${[value, suffix].filter(Boolean).join(' ')}`;
      })
      .join(' - '),
  );

/** "1000 - 1500 sq.ft" */
export const getStringForAreaRange = (min: Amount, max: Amount): string =>
  rangeText(min, max, (...bounds) => `${bounds.join(' - ')} sq.ft`);

/** "Green Park, Baner", and a comma if something follows. */
export const getStringForBuilding = (
  name?: string | null,
  fallbackName?: string | null,
  place?: string | null,
  continues?: string | null,
): string => [name || fallbackName, place].filter(Boolean).join(', ') + (continues ? ', ' : '');

/** Somebody's name, or else their number. */
export const getTitle = (name: string | null | undefined, fallback: string | number): string =>
  name || String(fallback);
