import type { BillData } from './setuAnswers';

/** By this Setu's redirect is known. */
export const SETU_MARKER = 'setu-tavreno-billpayment-link';

/** What follows the first "?", as it stands there. */
export const parseSetuUrl = (url: string): BillData => {
  const start = url.indexOf('?');
  if (start < 0) return {};
  return Object.fromEntries(
    url
      .slice(start + 1)
      .split('&')
      .filter(Boolean)
      .map((pair) => {
        const [key = '', value] = pair.split('=');
        return [key, value];
      }),
  );
};
