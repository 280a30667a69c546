import { followLink } from '../../platform/links';

/** Nobody waits longer for a page. */
const PATIENCE = 20_000;

/** The address at which a short link ends. Rejects when that can't be told, or not in time. */
export const followShortLink = (link: string): Promise<string> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The short link is silent')), PATIENCE);
    followLink(link)
      .then((end) => resolve(end ?? ''), reject)
      .finally(() => clearTimeout(timer));
  });
