import type { FluxAction } from '../../frame/state/action';
import type { Slice } from '../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import { digestOf } from './digestOf';
import type { IntroBoxStatus } from './introBoxActions';
import { SET_INTRO_BOX_STATUS } from './introBoxActions';

export interface IntroBoxState {
  /** The coach marks that the user of `authId` has seen. */
  introBoxEntries: readonly string[];
  /** A digest of the login token: the token itself is nobody's to store here. */
  authId: string;
}

const withStatus = (
  { introBoxEntries }: IntroBoxState,
  { payload: { boxName = '', id = '', isOveride = false } = {} }: FluxAction<IntroBoxStatus>,
): IntroBoxState => ({
  introBoxEntries: isOveride ? [boxName] : [...new Set([...introBoxEntries, boxName])],
  authId: digestOf(id),
});

/** The row `introBox` of a store. */
export const introBox: Slice<IntroBoxState> = {
  reducer: createImmutableReducer<IntroBoxState>(
    { introBoxEntries: [], authId: '' },
    { [SET_INTRO_BOX_STATUS]: withStatus },
  ),
  stored: { key: 'introBox' },
  onSignOut: 'clear',
};
