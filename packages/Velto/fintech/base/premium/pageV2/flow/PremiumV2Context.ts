import { createContext, use, type RefObject } from 'react';
import type { TpV2Params } from '../pageV2Routes';

interface PremiumV2Flow {
  /** What opened the shop. */
  readonly params: TpV2Params;
  /** A purchase is being started. Pages and sheets share it, so that two presses are one purchase. */
  readonly buyingRef: RefObject<boolean>;
}

export const PremiumV2Context = createContext<PremiumV2Flow | null>(null);

/** Only in the plan's second shop. */
export const usePremiumV2Flow = (): PremiumV2Flow => {
  const flow = use(PremiumV2Context);
  if (!flow) throw new Error('The shop lies in a PremiumV2Navigator');
  return flow;
};
