export const MASK = '*****';

const SECRET = new RegExp(
  [
    'token|password|authori[sz]ation|verifier|signature|signed_agreement|auth_?code|encrypted_?info',
    '(^|_)(otp|cvv|cvc)(_|$)',
    '(^|_)pan(_?(number|no|card))?$',
    '(card|acc(oun)?t?)s?_?(number|no)(_|$)',
  ].join('|'),
);

/** The tax office's name for a payer shows by its looks, wherever it stands. */
const PAN = /\b[a-z]{3}[abcfghjlpt][a-z]\d{4}[a-z]\b/gi;

/** An account, a card, a phone: so many digits are left of it. */
const LONG_NUMBER = /(\d{6})\d{3,}/g;

/** By the words of a name, however it joins them: `loginOtp`, `login_otp`, `card[number]`. */
const isSecret = (name: string): boolean =>
  SECRET.test(
    name
      .replace(/([a-z\d])([A-Z])/g, '$1_$2')
      .replace(/[^a-z\d]+/gi, '_')
      .toLowerCase(),
  );

/**
 * An address with the secrets of its path and its query hidden. A cookie or a form, whose pairs look alike, is masked
 * too, and so is what a sentence says.
 */
export const maskUrl = (text: string): string =>
  text
    .replace(/(^|[?&;]\s*)([^\s=?&;]+)=([^&;#]*)/g, (whole, mark: string, name: string) =>
      isSecret(name) ? `${mark}${name}=${MASK}` : whole,
    )
    .replace(LONG_NUMBER, `$1${MASK}`)
    .replace(PAN, MASK);

const maskJson = (text: string): string | undefined => {
  if (!/^\s*[[{]/.test(text)) return undefined;
  try {
    return JSON.stringify(maskSecrets(JSON.parse(text)));
  } catch {
    return undefined;
  }
};

const maskText = (text: string): string => {
  // A mere number is told by its name: most are an order's.
  if (/^\d+$/.test(text)) return text;
  return maskJson(text) ?? maskUrl(text);
};

/** `owner` is the name under which a value lies: `card` makes a secret of its `number`. */
const maskIn = (value: unknown, owner: string): unknown => {
  if (Array.isArray(value)) return value.map((entry) => maskIn(entry, owner));
  if (typeof value === 'string') return maskText(value);
  if (value === null || typeof value !== 'object') return value;
  if (Object.getPrototypeOf(value) !== Object.prototype && Object.getPrototypeOf(value) !== null)
    return `[${value.constructor?.name ?? 'object'}]`;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [
      name,
      isSecret(`${owner}_${name}`) ? MASK : maskIn(inner, name),
    ]),
  );
};

/** A copy in which the value of every token, password, one-time code, card and account is hidden, however deep it lies. */
export const maskSecrets = (value: unknown): unknown => maskIn(value, '');
