/*
 * Judges a new password by the shared patterns and keeps the words for each rule beside its
 * patterns, so what is shown and what is checked come from one list.
 */
import { passwordValidationMap } from '@tavreno/common/shared/validation/passwordValidationMap';

const { digit, espChar, length, lowercase, spChar, uppercase } = passwordValidationMap;

/** What a password needs, in the words that its person reads. */
export const PASSWORD_RULES: readonly { text: string; rules: readonly RegExp[] }[] = [
  { text: '8 to 16 characters', rules: [length] },
  { text: 'A capital letter', rules: [uppercase] },
  { text: 'A small letter', rules: [lowercase] },
  { text: 'A digit', rules: [digit] },
  { text: 'A special character, such as @ or #', rules: [espChar, spChar] },
];

export interface NewPassword {
  password: string;
  /** The same once more. */
  confirmation: string;
}

export const NO_PASSWORD: NewPassword = { password: '', confirmation: '' };

/**
 * The patterns are shared between calls, so none may carry the g or y flag: test would then go on
 * from its last match.
 */
export const isStrong = (password: string): boolean =>
  PASSWORD_RULES.every(({ rules }) => rules.every((rule) => rule.test(password)));

/**
 * Equality is exact, so case and spaces count.
 */
export const isPasswordRight = ({ password, confirmation }: NewPassword): boolean =>
  isStrong(password) && password === confirmation;
