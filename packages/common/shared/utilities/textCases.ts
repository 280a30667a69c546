import { BOLD_CHAR_MAP } from '../constants/BOLD_CHAR_MAP';

const capitalized = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** Whatever isn't a text comes back as it is. */
export const capitalizeFirstLetter = <Value>(value: Value): Value | string =>
  typeof value === 'string' ? capitalized(value) : value;

export const convertToLowercase = (value: unknown): string =>
  typeof value === 'string' ? value.toLowerCase() : '';

/** "hELLO wORLD" becomes "Hello World". Whatever isn't a text comes back as it is. */
export const convertToPascalCase = <Value>(value: Value): Value | string =>
  typeof value === 'string' ? value.toLowerCase().split(' ').map(capitalized).join(' ') : value;

export const convertToSnakeCase = (text: string): string => text.toLowerCase().replaceAll(' ', '_');

/** "USER_ID-no" becomes "userIdNo". */
export const snakeToCamel = (text: string): string =>
  text.toLowerCase().replace(/[-_]([a-z])/g, (_match, letter: string) => letter.toUpperCase());

/** Looks bold wherever the text goes, without any styling. */
export const toBold = (value: unknown): string =>
  typeof value === 'string'
    ? Array.from(value, (character) => BOLD_CHAR_MAP[character] ?? character).join('')
    : '';
