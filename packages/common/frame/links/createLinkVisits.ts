/**
 * Some links take a while to open. By then their reader may have opened another one, or gone on by themselves, and isn't
 * moved any more. `getPlace` tells where they are.
 */
export const createLinkVisits = (getPlace: () => unknown) => {
  let newest = 0;
  return {
    /** The answer tells whether this visit still counts. */
    begin: (): (() => boolean) => {
      newest += 1;
      const [own, place] = [newest, getPlace()];
      return () => own === newest && place === getPlace();
    },
  };
};
