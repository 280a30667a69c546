export const HTTP_SCHEME = 'http://';
export const HTTPS_SCHEME = 'https://';
/** The scheme of the app's own links. */
export const TAVRENO_SCHEME = 'tavreno://';

type MaybeText = string | null | undefined;

export const isValidHttpUrl = (text: MaybeText): boolean =>
  !!text && (text.startsWith(HTTP_SCHEME) || text.startsWith(HTTPS_SCHEME));

/** An address that the app itself can open. */
export const isValidTavrenoUrl = (text: MaybeText): boolean =>
  isValidHttpUrl(text) || !!text?.startsWith(TAVRENO_SCHEME);

export const isUrlInText = (text: MaybeText): boolean =>
  !!text && (text.includes(HTTP_SCHEME) || text.includes(HTTPS_SCHEME));
