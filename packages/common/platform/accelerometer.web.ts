import { useEffect, useEffectEvent } from 'react';
import { nativeModule } from './nativeModule';

export interface Accelerometer {
  /** Until the answer is called. */
  listen(onReading: (x: number) => void): () => void;
}

export const useSidewaysPush = (onReading: (x: number) => void): void => {
  const hear = useEffectEvent(onReading);
  useEffect(() => nativeModule<Accelerometer>('Accelerometer')?.listen((x) => hear(x)), []);
};
