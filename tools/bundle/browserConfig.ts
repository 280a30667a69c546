import values from 'tavreno-build-config';

/** In a browser the services may be on the page's own host. The app needs whole addresses all the same: it opens some. */
const whole = (_name: string, value: unknown): unknown =>
  typeof value === 'string' && /^\/[a-z]+\//.test(value) ? globalThis.location.origin + value : value;

/** The page says which app it plays. */
const played = { ...values, ...globalThis.tavrenoHost?.build };

export default JSON.parse(JSON.stringify(played), whole) as typeof values;
