const SUFFIXES: Readonly<Record<number, string>> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** The ending of an ordinal number: 1st, 2nd, 3rd, 4th, 11th, 21st. */
export const getSuffix = (number: number): string => {
  const isTeen = number % 100 > 10 && number % 100 < 14;
  return (!isTeen && SUFFIXES[number % 10]) || 'th';
};

interface WordForms {
  SINGULAR: string;
  PLURAL: string;
}

export const getValueStringByCount = <Words extends Partial<WordForms>>(
  words: Words,
  count = 0,
): Words['SINGULAR'] | Words['PLURAL'] => (count === 1 ? words.SINGULAR : words.PLURAL);

export const padTo2Digits = (value: string | number): string => String(value).padStart(2, '0');
