/** So many turns of the hand shuffle the cards. */
export const TILTS = 8;

const LEAST = 1;

/** Whether a push to a side counts, after so many others: first to the right, then to the left, and so on. */
export const isNextTilt = (count: number, x: number): boolean => {
  'worklet';
  return count < TILTS && (count % 2 ? x < -LEAST : x > LEAST);
};
