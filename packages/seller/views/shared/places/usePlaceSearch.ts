import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { useTryOnline } from '@tavreno/common/frame/network/useTryOnline';
import type { FoundPlace } from './placesRoutes';

interface Found {
  /** This was looked for. */
  text: string;
  places: readonly FoundPlace[];
  hasFailed?: boolean;
}

const NOTHING: Found = { text: '', places: [] };

/** What has the typed name. Until it is known, what was found before stays, as far as it fits. */
export const usePlaceSearch = (search: (text: string) => Promise<readonly FoundPlace[]>, text: string) => {
  const [found, setFound] = useState(NOTHING);
  /** An answer to an older question counts no more. */
  const awaited = useRef<object>(undefined);

  const look = (): void => {
    const question = {};
    awaited.current = question;
    const take = (answer: Omit<Found, 'text'>): void => {
      if (awaited.current === question) setFound({ text, ...answer });
    };
    search(text).then(
      (places) => take({ places }),
      (error: unknown) => {
        if (!(error instanceof RequestDropped)) take({ places: [], hasFailed: true });
      },
    );
  };
  const begin = useEffectEvent(look);
  useEffect(() => {
    if (text) begin();
    return () => {
      awaited.current = undefined;
    };
  }, [text]);

  const isLoading = found.text !== text;
  const fits = ({ name, full_name }: FoundPlace): boolean =>
    `${name ?? ''} ${full_name ?? ''}`.toLowerCase().includes(text.toLowerCase());
  const hasFailed = !isLoading && found.hasFailed === true;
  const tryAgain = (): void => {
    setFound(NOTHING);
    look();
  };
  useTryOnline(hasFailed, tryAgain);
  return {
    places: isLoading ? found.places.filter(fits) : found.places,
    isLoading,
    hasFailed,
    tryAgain,
  };
};
