let originalSource = '';

/** What first brought the user into the suite; later sources don't count, unless they are forced. */
export const setOriginalSource = (source: string, force = false): void => {
  if (force || !originalSource) originalSource = source;
};
export const getOriginalSource = (): string => originalSource;
