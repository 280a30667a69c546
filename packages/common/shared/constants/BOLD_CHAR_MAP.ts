const inOrder = (characters: string, firstBold: number): [string, string][] =>
  Array.from(characters, (character, at) => [character, String.fromCodePoint(firstBold + at)]);

/** Characters that look bold without any styling, by their plain form. */
export const BOLD_CHAR_MAP: Readonly<Record<string, string>> = Object.fromEntries([
  ...inOrder('0123456789', 0x1d7ce),
  ...inOrder('abcdefghijklmnopqrstuvwxyz', 0x1d41a),
  ...inOrder('ABCDEFGHIJKLMNOPQRSTUVWXYZ', 0x1d400),
  ['!', '\u2757'],
  ['?', '\u2753'],
]);
