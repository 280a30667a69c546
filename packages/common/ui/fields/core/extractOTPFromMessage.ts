import { removeNonNumeric } from '../../../shared/utilities/textCleaners';
import { isNumeric } from '../../../shared/utilities/valueChecks';

const SHORTEST_MESSAGE = 3;

/** The one-time code in a text message: the word at `position`, counted from 0, if that is a number. */
export const extractOTPFromMessage = (message: string, position: number): string => {
  const words = message.split(' ');
  const word = words[position] ?? '';
  // A full stop right behind the number isn't part of the code.
  return words.length >= SHORTEST_MESSAGE && isNumeric(word) ? removeNonNumeric(word) : '';
};
