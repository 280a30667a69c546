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
  const [step, setStep] = useState<'waiting' | 'due' | 'asked'>('waiting');
  const isFree = !useIsWindowOpen() && useIsFocused();
  const ask = useEffectEvent(load);

  useEffect(() => {
    let isHere = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    ask(() => {
      if (isHere) timer = setTimeout(() => setStep('due'), SETTLED);
    });
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, []);

  useEffect(() => {
    if (step !== 'due' || !isFree) return;
    setStep('asked');
    sheet.current?.openModal();
  }, [step, isFree]);

  return sheet;
};
