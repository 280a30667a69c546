/*
 * Sends actions through the suite's own store and checks what its slices hold afterwards. The
 * tests share that one store, so state left by one is still there in the next, and each dispatches
 * what its expectation rests on.
 */
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { store } from '../../store';
import { setContainerStyle } from './containerStyles';
import { PocConfigActions, type ConfigGroups } from './PocConfigActions';
import { VideoStoryActionTypes } from './videoStoryConfig';

const after = (...actions: FluxAction[]) => {
  for (const action of actions) store.dispatch(action);
  return store.getState();
};
const TP = 'TAVRENO_PREMIUM_CONFIG/GET_TP_CONFIG_DATA';

test('a group of settings replaces its namesake only', () => {
  // The second A replaces the first as a whole: { a: 1 } is gone instead of being merged with { c:
  // 1 }, while B stays.
  const groups: ConfigGroups[] = [{ A: { a: 1 } }, { B: { b: 1 } }, { A: { c: 1 } }];
  const { configData } = after(...groups.map((group) => PocConfigActions.fetchConfigGroupsSuccess(group)));
  expect(configData.configGroupData).toEqual({ A: { c: 1 }, B: { b: 1 } });
});

test.each<[string, FluxAction]>([
  ['in the payload', { type: `${TP}_FAIL`, payload: 'away' }],
  ['beside it', { type: `${TP}_FAIL`, error: 'away' }],
  ['in a marked payload', { type: `${TP}_FAIL`, payload: 'away', error: true }],
])('a failure told %s is kept beside the last answer', (_where, failure) => {
  // The bare type in the middle starts a second request, so the price has to outlast both the new
  // start and the failure.
  const { configData } = after({ type: `${TP}_SUCCESS`, payload: { price: 9 } }, { type: TP }, failure);
  expect(configData.tp).toEqual({ loading: false, data: { price: 9 }, error: 'away' });
});

test('a missing measure is the window’s', () => {
  expect(after(setContainerStyle({ width: 0, height: 450 })).containerStyles).toEqual({
    width: WINDOW_WIDTH,
    height: 450,
  });
});

test('a story player without stories is off', () => {
  // The slice starts out ACTIVE, so DISABLED here comes from the reducer's default for a payload
  // that names no state.
  const { videoStoryConfig } = after({ type: VideoStoryActionTypes.SET_STORY_CONFIG, payload: {} });
  expect(videoStoryConfig).toMatchObject({ data: [], storyState: 'DISABLED' });
});
