/*
 * Turns rows of property details into short phrases for places where a value has to make sense
 * without its title. A summary takes the rows in the order of the keys it is given, leaves out
 * what is missing or zero, joins the titles into one heading and has a suffix put behind each
 * value.
 */
import type { FieldRows } from './fieldRows';
import { PROPERTY_FIELDS as FIELDS } from './PROPERTY_FIELDS';

/** One, and several. */
const COUNTED: Readonly<Record<string, readonly [string, string]>> = {
  [FIELDS.BATHROOMS_COUNT]: [' Bathroom', ' Bathrooms'],
  [FIELDS.BALCONIES]: [' Balcony', ' Balconies'],
  [FIELDS.BEDROOMS_COUNT]: [' Bedroom', ' Bedrooms'],
};

/**
 * These suffixes don't change with the number, and each begins with its own space because it is
 * appended as it stands.
 */
const SUFFIXES: Readonly<Record<string, string>> = {
  [FIELDS.POWER_BACKUP]: ' Backup',
  [FIELDS.PRICE]: ' / Month',
  [FIELDS.SECURITY_DEPOSIT]: ' Security Deposit',
  [FIELDS.MAINTENANCE_CHARGE]: ' / Month Maintenance',
  [FIELDS.BROKERAGE]: ' Brokerage',
  [FIELDS.SERVANT_ROOM]: ' Servant Room',
  [FIELDS.PROPERTY_AGE]: ' old property',
  [FIELDS.FACING]: ' Facing',
};

/** What stands behind a value where its title isn’t beside it. */
export const fieldValueSuffix = (key: string, value: string | number): string => {
  // "3 of 10"
  if (key === FIELDS.FLOOR) return Number(String(value).split(' ')[2]) > 1 ? ' Floors' : ' Floor';
  // A key outside COUNTED gives an empty pair, so both forms are undefined and the lookup moves on
  // to SUFFIXES. "2" bathrooms gives " Bathrooms", "1" gives " Bathroom".
  const [one, several] = COUNTED[key] ?? [];
  return (Number(value) > 1 ? several : one) ?? SUFFIXES[key] ?? '';
};

const valueOf = (key: string, value: string): string[] => {
  // A servant room is told as "1 Servant Room" for 'YES'; any other value adds nothing to the
  // list.
  if (key !== FIELDS.SERVANT_ROOM) return [value + fieldValueSuffix(key, value)];
  return value === 'YES' ? [`1${fieldValueSuffix(key, value)}`] : [];
};

/** Several rows in one: "Bedrooms, Bathrooms & Balconies", and what each of them says. */
export const fieldsSummary = (
  rows: FieldRows,
  keys: readonly string[],
  isAdditional = false,
): { title: string; value: string[] } => {
  // Keeps the key beside the row, since the suffix is chosen by key and not by title.
  const told = keys.flatMap((key) => {
    const row = rows[key];
    return row && row.value && row.value !== '0' ? [{ key, ...row }] : [];
  });
  const titles = told.map(({ title }) => title).join(', ');
  return {
    title: isAdditional ? 'Additional Details' : titles.replace(/,(?=[^,]*$)/, ' &'),
    value: told.flatMap(({ key, value }) => valueOf(key, value)),
  };
};
