import { digestOf } from './digestOf';
import type { IntroBoxState } from './introBox';
import type { IntroBoxStatus } from './introBoxActions';

/**
 * Each coach mark is shown once a login, and to nobody else. Answers what to store before it is shown, or nothing when
 * it may not be shown.
 */
export const getIntroBoxStatus = (
  { introBox }: { introBox: IntroBoxState },
  boxName: string,
  token = '',
): IntroBoxStatus | undefined => {
  if (!token) return undefined;
  if (digestOf(token) !== introBox.authId) return { boxName, id: token, isOveride: true };
  return introBox.introBoxEntries.includes(boxName) ? undefined : { boxName, id: token };
};
