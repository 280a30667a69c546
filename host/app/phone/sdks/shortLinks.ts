import { SHORT_LINKS } from '../../links';
import type { Sdk, SdkPhone } from '../Sdk';

/** Where the links lead that this phone has shortened. */
const made = new Map<string, string>();

/** The same short address for the same long one. */
const shorten = (url: string): string => {
  const number = [...url].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) % 36 ** 6, 7);
  const short = `https://tvrn.example/${number.toString(36)}`;
  made.set(short, url);
  return short;
};

/** A browser doesn't tell a script where links of another site end. */
export const followShort = async (url: string, choice: SdkPhone['choice']): Promise<string> => {
  const how = choice('shortLinks');
  if (how === 'silent') await new Promise(() => {});
  if (how === 'slow') await new Promise((resolve) => void setTimeout(resolve, 5000));
  const end = SHORT_LINKS[url] ?? made.get(url);
  if (how === 'broken' || !end) throw new TypeError('Network request failed');
  return end;
};

export const shortLinks: Sdk = {
  choices: {
    shortLinks: {
      title: 'Short links',
      options: { '': 'lead on', slow: 'take five seconds', silent: 'never answer', broken: 'lead nowhere' },
    },
  },
  modules: () => ({
    NewBridgeModule: {
      shareShortenedUrl: (
        url: string,
        _text: string,
        _title: string,
        _extra: string,
        answer: (short: string) => void,
      ) => answer(shorten(url)),
    },
  }),
};
