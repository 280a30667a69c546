/*
 * Turns the rows of the configuration service into one object keyed by camel-cased names. Each
 * row's value is read according to its `valueType`, and on request wrapped together with a text
 * for display. The error handling sits inside the loop, so a failure is logged and costs one
 * entry.
 */
import { consoleLine } from '@tavreno/common/platform/consoleLine';
import { addRupeeSymbol } from '@tavreno/common/shared/format/amountText';

export const configTypes = { JSON: 'JSON', PERCENT: 'PERCENT', ABSOLUTE: 'ABSOLUTE', TEXT: 'TEXT' } as const;

/** A row of the configuration service. */
export interface ReferralConfigRow {
  readonly value: string | boolean;
  readonly valueType: string;
  readonly configMapping: { readonly configName: string; readonly configGroup?: string };
}

interface DisplayedValue {
  readonly value: unknown;
  readonly valueType: string;
  readonly valueToDisplay: string;
}

/** "max_coin_value" as "maxCoinValue". */
const camelCase = (name: string): string =>
  name.toLowerCase().replace(/[_-]([a-z])/g, (_match, letter: string) => letter.toUpperCase());

/**
 * Throws on broken JSON or on text that doesn't start with a number, and counts on
 * `parseConfigData` to catch it. An unknown type is no failure: its value passes through
 * unchanged.
 */
const read = ({ value, valueType }: ReferralConfigRow): unknown => {
  switch (valueType) {
    case configTypes.JSON:
      return JSON.parse(String(value));
    case configTypes.PERCENT:
    case configTypes.ABSOLUTE: {
      // Cuts off decimals and trailing text: '12.5' gives 12.
      const number = parseInt(String(value), 10);
      if (Number.isNaN(number)) throw new Error(`“${String(value)}” is no number`);
      return number;
    }
    case 'BOOLEAN':
      // The comparison is exact, so 'TRUE' reads as false.
      return value === true || value === 'true';
    default:
      return value;
  }
};

const displayed = (value: unknown, valueType: string): DisplayedValue => ({
  value,
  valueType,
  valueToDisplay: valueType === configTypes.PERCENT ? `${value}%` : addRupeeSymbol(String(value), false),
});

/** Rows as one record. What can't be read is null, and stops no other row. */
export const parseConfigData = (
  rows: readonly ReferralConfigRow[] = [],
  isToDisplay = false,
): Record<string, unknown> => {
  const config: Record<string, unknown> = {};
  for (const row of rows) {
    // Lower-casing comes first, so capitals in a name are lost: 'CoinValue' becomes `coinvalue`,
    // while 'max_coin_value' becomes `maxCoinValue`. If two names end up the same, the later row
    // wins.
    const name = camelCase(row.configMapping.configName);
    try {
      const value = read(row);
      config[name] = isToDisplay ? displayed(value, row.valueType) : value;
    } catch (error) {
      consoleLine('parseConfigDataFailure', error);
      config[name] = null;
    }
  }
  return config;
};
