import { Linking } from 'react-native';

/** The links that the phone asks the app to open. */
export const phoneLinks = {
  /** The one that started the app: the phone tells it for as long as the app runs. */
  initial: async (): Promise<string | undefined> => (await Linking.getInitialURL()) ?? undefined,
  onLink: (listener: (link: string) => void): void => {
    Linking.addEventListener('url', ({ url }) => listener(url));
  },
};

/** Where a web link ends that leads on to others. */
export const followLink = async (link: string): Promise<string> =>
  (await fetch(link, { credentials: 'omit' })).url;
