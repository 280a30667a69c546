import { createContext, use, useEffect, useState, type ReactNode } from 'react';

type Listener = () => void;

const createFlow = () => {
  const listeners = new Map<string, Listener>();
  let wasNudged = false;
  return {
    /** The one way back from a step: a second replaces the first. */
    regiesterGoBackListener: (screenName: string, listener: Listener): void => {
      listeners.set(screenName, listener);
    },
    goBackByScreenName: (screenName = ''): void => listeners.get(screenName)?.(),
    /** The owner may be asked for the place once: true for the first who wants to. */
    takeNudge: (): boolean => {
      const isFirst = !wasNudged;
      wasNudged = true;
      return isFirst;
    },
    clear: (): void => listeners.clear(),
  };
};

type Flow = Omit<ReturnType<typeof createFlow>, 'clear'>;

/** What the steps share beside the store: the header, which stands over all of them, leads back from each. */
export const UploadPropertyContext = createContext<Flow>({
  regiesterGoBackListener: () => {},
  goBackByScreenName: () => {},
  takeNudge: () => false,
});

export const useUploadPropertyContext = (): Flow => use(UploadPropertyContext);

export const UploadPropertyProvider = ({ children }: { children: ReactNode }) => {
  const [flow] = useState(createFlow);
  useEffect(() => flow.clear, [flow]);
  return <UploadPropertyContext value={flow}>{children}</UploadPropertyContext>;
};
