// A sheet's place is how far it is moved down from the highest one that it can have.

const TOP = [0];

/** Where a sheet rests at each of its heights, in their order. Without heights it rests at the top only. */
export const restingPlaces = (heights: readonly number[] = []): readonly number[] =>
  heights.length > 0 ? heights.map((height) => Math.max(...heights) - height) : TOP;

/** Where a sheet goes that is let go at `place`: to the nearest resting place, or away, which is undefined. */
export const placeAfterRelease = (
  place: number,
  rests: readonly number[],
  closeDistance: number,
): number | undefined => {
  'worklet';
  if (place - Math.max(...rests) > closeDistance) return undefined;
  return rests.reduce((nearest, rest) =>
    Math.abs(rest - place) < Math.abs(nearest - place) ? rest : nearest,
  );
};

/** A movement so short that the system may take it away without a trace. */
const SLIP = 5;

/**
 * How far a drag counts that the system took away: so much on this platform, however far it went. A slip counts as no
 * drag at all, which is undefined.
 */
export const distanceTakenAway = (moved: number, counted: number): number | undefined => {
  'worklet';
  return moved > SLIP ? counted : undefined;
};
