/** Points that the box has to be pulled. */
const ENOUGH = 220;

/** Whether the box opens where it is let go. */
export const opensCodeBox = (offset: number, travel: number): boolean => {
  'worklet';
  return offset > ENOUGH && offset <= travel;
};
