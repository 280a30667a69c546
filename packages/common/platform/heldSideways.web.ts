/*
 * Starts as sideways and then follows what the page reports; without a `HeldPhone` module it stays
 * true. Unmounting calls what `listen` returned.
 */
import { useEffect, useState } from 'react';
import { nativeModule } from './nativeModule';

export interface HeldPhone {
  /** Until the answer is called. */
  listen(onTurn: (isSideways: boolean) => void): () => void;
}

export const useIsHeldSideways = (): boolean => {
  const [isSideways, setIsSideways] = useState(true);
  useEffect(() => nativeModule<HeldPhone>('HeldPhone')?.listen(setIsSideways), []);
  return isSideways;
};
