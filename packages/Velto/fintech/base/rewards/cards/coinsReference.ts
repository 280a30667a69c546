/** Views that others set in motion, in the order in which they came. */
const createRefHandler = <Handle extends object>() => {
  const refs = new Set<Handle>();
  return {
    setRefs: (ref: Handle | null | undefined): void => {
      if (ref) refs.add(ref);
    },
    getRefs: (): readonly Handle[] => [...refs],
    clearRefs: (): void => refs.clear(),
  };
};

export interface CoinCardHandle {
  /** Ends when the card has been shown. */
  startAnimation: () => Promise<void>;
}

/** The coin cards on the page. */
export const coinsReference = createRefHandler<CoinCardHandle>();
