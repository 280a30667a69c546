/*
 * Runs the score's actions, epics and selectors together in a started store. The first test covers
 * failed and empty answers and then a reset; the second covers a remote switch that is turned on
 * late.
 */
import { startStore, type Answer } from 'test-kit';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { sellerSlices } from '../../slices';
import { LqsSelectors } from './lqs';
import { fetchLQSSummary, homeCoachmarkShown } from './lqsActions';
import { lqsEpics } from './lqsEpic';

test('a score that doesn’t come leaves the last one, and the next seller sees nothing of it', async () => {
  // The store asks for this through a function, so giving it a value later changes the answers
  // from then on. While it is undefined, the first fetch gets a score.
  let instead: Answer | undefined;
  const { send, getState, dispatch } = await startStore({
    slices: sellerSlices,
    epics: lqsEpics,
    person: 'farah-siddiqui',
    instead: () => instead,
  });
  await send(fetchLQSSummary());
  const summary = LqsSelectors.getLqsSummary(getState());
  expect(summary.score).toBeGreaterThan(0);
  // A server error goes through `failed`, and an empty summary through `done`. Both must end in
  // the same state.
  for (const answer of [{ status: 500 }, { body: { data: { lqs_summary: {} } } }]) {
    instead = answer;
    // Dispatched without waiting, so that the loading flag can be seen before `send` lets the
    // answer in.
    dispatch(fetchLQSSummary());
    expect(LqsSelectors.getLqsLoading(getState())).toBe(true);
    await send();
    expect(LqsSelectors.getLqsLoading(getState())).toBe(false);
    // `toBe` asks for the very same object, so even an equal copy of the summary would fail.
    expect(LqsSelectors.getLqsSummary(getState())).toBe(summary);
  }
  await send(homeCoachmarkShown(), { type: RESET_REDUCER });
  expect(LqsSelectors.getLqsSummary(getState())).toEqual({});
  expect(LqsSelectors.getHomeCoachmark(getState())).toBe(true);
});

test('a broker whose home has begun before the score was switched on sees it all the same', async () => {
  const { send, getState, sent } = await startStore({
    slices: sellerSlices,
    epics: lqsEpics,
    person: 'farah-siddiqui',
  });
  await send(setTypeOfUser({ userType: 'Broker' }), saveRemoteConfig({ lqsExp: false }));
  expect(sent).toEqual([]);
  await send(saveRemoteConfig({ lqsExp: true }));
  expect(LqsSelectors.getLqsSummary(getState()).score).toBeGreaterThan(0);
  // By now there is a score, so the switch coming again must not lead to a second request.
  await send(saveRemoteConfig({ lqsExp: true }));
  expect(sent).toHaveLength(1);
});
