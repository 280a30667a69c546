export const MASK = '*****';

const SECRET =
  /token|password|authori[sz]ation|verifier|auth_?code|(^|_)(otp|cvv|cvc)(_|$)|card_?(number|no)(_|$)/;

/** By the words of a name, however it joins them: `loginOtp`, `login_otp`, `card[number]`. */
const isSecret = (name: string): boolean =>
  SECRET.test(
    name
      .replace(/([a-z\d])([A-Z])/g, '$1_$2')
      .replace(/[^a-z\d]+/gi, '_')
      .toLowerCase(),
  );

/** An address with the secrets of its query hidden. A cookie or a form, whose pairs look alike, is masked too. */
export const maskUrl = (text: string): string =>
  text.replace(/(^|[?&;]\s*)([^\s=?&;]+)=([^&;#]*)/g, (whole, mark: string, name: string) =>
    isSecret(name) ? `${mark}${name}=${MASK}` : whole,
  );

const maskJson = (text: string): string | undefined => {
  if (!/^\s*[[{]/.test(text)) return undefined;
  try {
    return JSON.stringify(maskSecrets(JSON.parse(text)));
  } catch {
    return undefined;
  }
};

/** A copy in which the value of every token, password and one-time code is hidden, however deep it lies. */
export const maskSecrets = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(maskSecrets);
  if (typeof value === 'string') return maskJson(value) ?? maskUrl(value);
  if (value === null || typeof value !== 'object') return value;
  if (Object.getPrototypeOf(value) !== Object.prototype && Object.getPrototypeOf(value) !== null)
    return `[${value.constructor?.name ?? 'object'}]`;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [name, isSecret(name) ? MASK : maskSecrets(inner)]),
  );
};
