const textOf = (value: unknown): string => (value == null ? '' : String(value));

export const removeNonNumeric = (value: unknown): string => textOf(value).replace(/\D/g, '');

/** Keeps letters and blanks. */
export const filterAlphabets = (value: unknown): string => textOf(value).replace(/[^A-Za-z ]/g, '');

/** Puts one blank in place of whatever stands between the letters. */
export const removeNonCharacters = (value: unknown): string => textOf(value).replace(/[^A-Za-z]+/g, ' ');

/** A phone number without the country's code. */
export const formatPhoneNumber = <Phone extends string | null | undefined>(phone: Phone): Phone | string =>
  phone == null ? phone : phone.replace('+91', '');

/** Shows the first two and the last three digits of a phone number. */
export const maskNumber = (text: string): string => `${text.slice(0, 2)}*****${text.slice(7)}`;
