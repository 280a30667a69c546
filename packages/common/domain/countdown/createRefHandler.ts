export interface RefHandler<Ref> {
  /** In the order in which they came. */
  getRefs(): readonly Ref[];
  setRefs(ref: Ref | null | undefined): void;
  removeRef(ref: Ref): void;
  clearRefs(): void;
}

/** Keeps what is mounted, for those who have to reach it from outside. */
export const createRefHandler = <Ref>(): RefHandler<Ref> => {
  const refs = new Set<Ref>();
  return {
    getRefs: () => [...refs],
    setRefs: (ref) => {
      if (ref) refs.add(ref);
    },
    removeRef: (ref) => void refs.delete(ref),
    clearRefs: () => refs.clear(),
  };
};
