import { createContext, use, useEffect, useState, type ReactNode } from 'react';

type Listener = () => void;

const createGoBackListeners = () => {
  const listeners = new Map<string, Listener>();
  return {
    /** The one way back from a step: a second replaces the first. */
    regiesterGoBackListener: (screenName: string, listener: Listener): void => {
      listeners.set(screenName, listener);
    },
    goBackByScreenName: (screenName = ''): void => listeners.get(screenName)?.(),
    clear: (): void => listeners.clear(),
  };
};

type GoBackListeners = Omit<ReturnType<typeof createGoBackListeners>, 'clear'>;

/** How the header, which stands over all steps, leads back from each of them. */
export const UploadPropertyContext = createContext<GoBackListeners>({
  regiesterGoBackListener: () => {},
  goBackByScreenName: () => {},
});

export const useUploadPropertyContext = (): GoBackListeners => use(UploadPropertyContext);

export const UploadPropertyProvider = ({ children }: { children: ReactNode }) => {
  const [listeners] = useState(createGoBackListeners);
  useEffect(() => listeners.clear, [listeners]);
  return <UploadPropertyContext value={listeners}>{children}</UploadPropertyContext>;
};
