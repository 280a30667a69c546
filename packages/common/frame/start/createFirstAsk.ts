/**
 * What a bundle's first screen asks for when it appears. The bundle may ask ahead, before anything is drawn: then the
 * screen doesn't ask again.
 */
export const createFirstAsk = <Args extends unknown[]>(ask: (...args: Args) => void) => {
  let isAsked = false;
  return {
    ahead: (...args: Args): void => {
      isAsked = true;
      ask(...args);
    },
    now: (...args: Args): void => {
      if (!isAsked) ask(...args);
      isAsked = false;
    },
  };
};
