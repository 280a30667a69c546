import type { Slice } from '../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import { digestOf } from './digestOf';
import { setIntroBoxStatus } from './introBoxActions';

export interface IntroBoxState {
  /** The coach marks that the user of `authId` has seen. */
  introBoxEntries: readonly string[];
  /** A digest of the login token: the token itself is nobody's to store here. */
  authId: string;
}

/** The row `introBox` of a store. */
export const introBox: Slice<IntroBoxState> = {
  reducer: createImmutableReducer<IntroBoxState>({ introBoxEntries: [], authId: '' }, (on) => {
    on(setIntroBoxStatus, ({ introBoxEntries }, { boxName = '', id = '', isOveride = false }) => ({
      introBoxEntries: isOveride ? [boxName] : [...new Set([...introBoxEntries, boxName])],
      authId: digestOf(id),
    }));
  }),
  stored: { key: 'introBox' },
  onSignOut: 'clear',
};
