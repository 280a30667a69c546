/** The rules of a password, which must meet them all. Fields show them one by one. */
export const passwordValidationMap = {
  uppercase: /[A-Z]/,
  lowercase: /[a-z]/,
  digit: /\d/,
  /** ASCII punctuation; digits count too. */
  espChar: /[!-@[-`{-~]/,
  length: /^.{8,16}$/,
  spChar: /[^a-zA-Z\d]/,
} as const;
