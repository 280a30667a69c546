import { startStore, type Answer } from 'test-kit';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { sellerSlices } from '../../slices';
import { LqsSelectors } from './lqs';
import { fetchLQSSummary, homeCoachmarkShown } from './lqsActions';
import { lqsSummaryEpic } from './lqsEpic';

test('a score that doesn’t come leaves the last one, and the next seller sees nothing of it', async () => {
  let instead: Answer | undefined;
  const { send, getState, dispatch } = await startStore({
    slices: sellerSlices,
    epics: [lqsSummaryEpic],
    person: 'farah-siddiqui',
    instead: () => instead,
  });
  await send(fetchLQSSummary());
  const summary = LqsSelectors.getLqsSummary(getState());
  expect(summary.score).toBeGreaterThan(0);
  for (const answer of [{ status: 500 }, { body: { data: { lqs_summary: {} } } }]) {
    instead = answer;
    dispatch(fetchLQSSummary());
    expect(LqsSelectors.getLqsLoading(getState())).toBe(true);
    await send();
    expect(LqsSelectors.getLqsLoading(getState())).toBe(false);
    expect(LqsSelectors.getLqsSummary(getState())).toBe(summary);
  }
  await send(homeCoachmarkShown(), { type: RESET_REDUCER });
  expect(LqsSelectors.getLqsSummary(getState())).toEqual({});
  expect(LqsSelectors.getHomeCoachmark(getState())).toBe(true);
});
