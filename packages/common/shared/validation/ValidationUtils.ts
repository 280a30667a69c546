/** Letters and white space only. */
export const letters = /^[a-zA-Z\s]+$/;

type Name = string | null | undefined;

const isNameFieldLengthValid = (name: Name): boolean => !!name && name.length >= 4;
const isNameFieldCharValid = (name: Name): boolean => letters.test(name ?? '');

/** The checks of a name field. */
export const ValidationUtils = {
  isNameFieldValid: (name: Name): boolean => isNameFieldLengthValid(name) && isNameFieldCharValid(name),
  isNameFieldLengthValid,
  isNameFieldCharValid,
};

/** Refuses blanks and the "null" that a missing name turns into; any other character makes a name. */
export const isValidName = (text: string): boolean => /[^\snul]/.test(text);
