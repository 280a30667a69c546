import { hostPage } from './hostPage';

export const phoneLinks = {
  initial: async (): Promise<string | undefined> => hostPage().links.initial(),
  onLink: (listener: (link: string) => void): void => void hostPage().links.onLink(listener),
};

/** A browser doesn't tell where links of other sites end, so the page does. */
export const followLink = (link: string): Promise<string> => hostPage().links.follow(link);
