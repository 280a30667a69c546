import { setCampaignDetails, type CampaignDetails } from '../network/campaign';
import { readLink } from './readLink';

const NAMES = ['utm_source', 'utm_medium', 'utm_campaign'] as const;

const LONE_SURROGATE = /[\ud800-\udfff]/gu;
const NOT_FOR_HEADERS = /[^\x21-\x7e]/gu;

/** They join the headers of every request, which take plain signs only. */
const forHeaders = (value: string): string =>
  value.replace(LONE_SURROGATE, '').replace(NOT_FOR_HEADERS, encodeURIComponent);

/** The pairs of a query as they stand there, the last of a name. Of a value, only what comes before another "=". */
export const rawPairs = (query: string): Readonly<Record<string, string | undefined>> =>
  Object.fromEntries(
    query
      .split('&')
      .filter(Boolean)
      .map((pair) => pair.split('=', 2)),
  ) as Record<string, string | undefined>;

const campaignIn = (pairs: ReturnType<typeof rawPairs>): CampaignDetails =>
  Object.fromEntries(
    [...NAMES, 'gclid'].flatMap((name) => (pairs[name] ? [[name, forHeaders(pairs[name])]] : [])),
  );

/** Where a link says that its reader comes from. */
export const getUTMParamsFromURL = (link: string): CampaignDetails =>
  campaignIn(rawPairs(readLink(link).rawQuery));

export const setUTMParams = (details: CampaignDetails): void => setCampaignDetails(details);

export const setUTMParamsFromURL = (link: string): void => {
  const details = getUTMParamsFromURL(link);
  if (Object.keys(details).length) setUTMParams(details);
};

const PUSH = 'tavreno://push?';

export const isPush = (link: string): boolean => link.startsWith(PUSH);

/** What a push carries. An escape that means nothing stays as it is. */
export const decoded = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

export type PushPayload = Readonly<Record<string, string | undefined>>;

/** A campaign counts only when the push names all of it. */
export const parseMoEUrl = (url: string): { payload?: PushPayload; campaignDetails?: CampaignDetails } => {
  if (!url) return {};
  const payload = rawPairs(url.split('?')[1] ?? '');
  const campaign = campaignIn(payload);
  return {
    payload,
    campaignDetails: {
      ...(NAMES.every((name) => campaign[name]) && campaign),
      ...(payload.gcm_webUrl && { moengage_url: decoded(payload.gcm_webUrl) }),
    },
  };
};
