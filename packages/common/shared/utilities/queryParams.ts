import { isValidHttpUrl } from './urlSchemes';

export type QueryParams = Record<string, string | string[]>;

/** Links come from everywhere: an escape that means nothing stays as it was typed. */
const decoded = (part: string): string => {
  const text = part.replaceAll('+', ' ');
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** The query of a web link. A key that comes twice has the list of its values. */
export const getQueryParams = (url: string | null | undefined): QueryParams => {
  if (!url || !isValidHttpUrl(url)) return {};
  const [address = ''] = url.split('#', 1);
  const start = address.indexOf('?');
  const found = new Map<string, string | string[]>();
  for (const pair of start < 0 ? [] : address.slice(start + 1).split('&')) {
    if (!pair) continue;
    const equals = pair.indexOf('=');
    const key = decoded(equals < 0 ? pair : pair.slice(0, equals));
    const value = equals < 0 ? '' : decoded(pair.slice(equals + 1));
    const earlier = found.get(key);
    found.set(key, earlier === undefined ? value : [earlier, value].flat());
  }
  return Object.fromEntries(found);
};

/** Adds pairs to a query, or starts one. Nothing is escaped here: encode what people typed before it comes. */
export const parameterMerger = (
  prefix = '',
  parameters: Readonly<Record<string, string | number | boolean>> = {},
): string => {
  const pairs = Object.entries(parameters).map(([key, value]) => `${key}=${value}`);
  return prefix ? [prefix, ...pairs].join('&') : `?${pairs.join('&')}`;
};
