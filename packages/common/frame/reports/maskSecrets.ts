export const MASK = '*****';

const isSecret = (name: string): boolean => /token|password|(^|_)otp(_|$)/i.test(name);

/** A copy in which the value of every token, password and one-time code is hidden, however deep it lies. */
export const maskSecrets = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(maskSecrets);
  if (typeof value === 'string') return maskJsonText(value);
  if (value === null || typeof value !== 'object') return value;
  if (Object.getPrototypeOf(value) !== Object.prototype && Object.getPrototypeOf(value) !== null)
    return `[${value.constructor?.name ?? 'object'}]`;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [name, isSecret(name) ? MASK : maskSecrets(inner)]),
  );
};

const maskJsonText = (text: string): string => {
  if (!/^\s*[[{]/.test(text)) return text;
  try {
    return JSON.stringify(maskSecrets(JSON.parse(text)));
  } catch {
    return text;
  }
};

/** The address with the secrets of its query hidden. */
export const maskUrl = (url: string): string =>
  url.replace(/([?&])([^=&#]+)=([^&#]*)/g, (whole, mark: string, name: string) =>
    isSecret(name) ? `${mark}${name}=${MASK}` : whole,
  );
