/** The local part takes the typographic apostrophe, not the ASCII one. */
export const isValidEmail = (text: string): boolean =>
  /^[a-zA-Z\d.!#$%&’*+/=?^_`{|}~-]+@[a-zA-Z\d-]+(?:\.[a-zA-Z\d-]+)+$/.test(text);
