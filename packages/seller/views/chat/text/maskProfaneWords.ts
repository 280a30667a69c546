import { badWords, payments } from './CHAT_WORDS';

export interface MaskedText {
  parsedMsg: string;
  isMasked: boolean;
}

/** So many digits in a row, whatever stands between them, are somebody’s number. */
const NUMBER_LENGTHS = [10, 8];
const SHORTEST_MIX = 4;

const NUMBER_WORDS =
  'zero|one|two|three|four|five|six|seven|eights|eight|nine|ek|do|teen|chaar|char|panch|che|saath|aath|nau';
// Each gap is read in one way only: long texts would else take for ever.
const SPOKEN_NUMBER = new RegExp(`\\s*(?:(?:${NUMBER_WORDS})\\s*){${SHORTEST_MIX},}`, 'gi');
const MIXED_NUMBER = new RegExp(
  [
    `\\s*\\d{${SHORTEST_MIX},}\\s*(?:${NUMBER_WORDS})+\\d*`,
    `(?:\\s*(?:(?:${NUMBER_WORDS})+\\s*)?\\d){${SHORTEST_MIX},}`,
  ].join('|'),
  'gi',
);

const stars = (text: string): string => '*'.repeat(text.length);
const digitsIn = (text: string): number => text.replace(/\D/g, '').length;
const withoutDigits = (text: string): string => text.replace(/\d/g, '*');

/** Finds the profane words, and those about payments also within others. */
export const getProfaneWordRegex = (): string =>
  [...badWords.map((word) => `\\b${word}\\b`), ...payments].join('|');

/** Hides the digits of whole numbers, the first ones first. What is left over at the end stays. */
const maskLongNumbers = (text: string): string => {
  const count = digitsIn(text);
  let hidden = 0;
  for (;;) {
    const left = count - hidden;
    const length = NUMBER_LENGTHS.find((most) => left >= most);
    if (!length) break;
    hidden += length;
  }
  let seen = 0;
  return text.replace(/\d/g, (digit) => {
    seen += 1;
    return seen <= hidden ? '*' : digit;
  });
};

const maskMixedNumbers = (text: string): string =>
  text.replace(MIXED_NUMBER, (found) =>
    digitsIn(found) >= SHORTEST_MIX && !/^\d+$/.test(found.trim()) ? withoutDigits(found) : found,
  );

/** Hides numbers that are written in words. */
export const maskNumberInWords = (text: string, isMasked = false): MaskedText => {
  const parsedMsg = text.replace(SPOKEN_NUMBER, stars);
  return { parsedMsg, isMasked: isMasked || parsedMsg !== text };
};

/** What goes out of a message: no profane word, nor a number by which somebody can be reached outside the app. */
export const maskProfaneWords = (
  text: string,
  profaneWords: string = getProfaneWordRegex(),
  skipsNumbers = false,
): MaskedText => {
  if (/http/i.test(text)) return { parsedMsg: text, isMasked: false };
  const polite = text.replace(new RegExp(profaneWords, 'gi'), stars);
  if (skipsNumbers) return { parsedMsg: polite, isMasked: polite !== text };
  const parsedMsg = maskMixedNumbers(maskLongNumbers(polite));
  return maskNumberInWords(parsedMsg, parsedMsg !== text);
};
