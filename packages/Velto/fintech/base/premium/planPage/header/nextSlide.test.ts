/*
 * Feeds nextSlide its own answers and checks the walk: 0, 1, 2, then back down.
 */
import { nextSlide } from './nextSlide';

test.each([
  [2, [0, 1, 2, 1, 0, 1]],
  [0, [0, 0, 0]],
])('with %p as the last slide, they come as %p', (last, places) => {
  const shown = [0];
  while (shown.length < places.length) shown.push(nextSlide(shown.at(-1) ?? 0, shown.at(-2) ?? 0, last));
  expect(shown).toEqual(places);
});
