import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsWindowOpen } from '@tavreno/common/ui/topLayer/TopLayer';
import type { NpsRatingSheetHandle } from './NpsRatingSheet';

const SETTLED = 1000;

/**
 * Opens the rating sheet, once, a second after its options have come, and never over something else: it waits for its
 * turn. `load` asks for the options.
 */
export const useNpsAsking = (load: (successCallback: () => void) => void) => {
  const sheet = useRef<NpsRatingSheetHandle>(null);
  const [isDue, setDue] = useState(false);
  const hasAsked = useRef(false);
  const isCovered = useIsWindowOpen();
  const isFocused = useIsFocused();
  const ask = useEffectEvent(load);

  useEffect(() => {
    let isHere = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    ask(() => {
      if (isHere) timer = setTimeout(() => setDue(true), SETTLED);
    });
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, []);

  useEffect(() => {
    if (!isDue || isCovered || !isFocused || hasAsked.current) return;
    hasAsked.current = true;
    sheet.current?.openModal();
  }, [isDue, isCovered, isFocused]);

  return sheet;
};
