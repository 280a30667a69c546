/** A pager runs to its end, back to its start, and again. */
export const nextSlide = (current: number, previous: number, last: number): number => {
  if (last <= 0) return 0;
  const isForward = current >= previous;
  if (isForward) return current < last ? current + 1 : last - 1;
  return current > 0 ? current - 1 : 1;
};
