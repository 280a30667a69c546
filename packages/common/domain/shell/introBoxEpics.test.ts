/*
 * Runs the intro box epic and its reducer in a real store, asking through the action's two
 * callbacks as a screen would.
 */
import { createBundleStore } from '../../frame/state/createBundleStore';
import { introBox } from '../../ui/coachMarks/introBox';
import { checkIntroBoxVisibility } from '../../ui/coachMarks/introBoxActions';
import { introBoxEpics } from './introBoxEpics';

const store = createBundleStore({ slices: { introBox }, epics: introBoxEpics });

const mayShow = (boxName: string): boolean => {
  let answer: boolean | undefined;
  store.dispatch(
    checkIntroBoxVisibility({
      boxName,
      resolve: () => {
        answer = true;
      },
      reject: () => {
        answer = false;
      },
    }),
  );
  // The epic must answer within `dispatch` itself; a late answer would leave `answer` undefined
  // and end up here.
  if (answer === undefined) throw new Error('Nobody answered');
  return answer;
};

test('each box is shown once a login, and to nobody else', () => {
  expect(mayShow('A')).toBe(false);
  store.dispatch({ type: 'SET_USER_DATA', payload: { login_auth_token: 't1' } });
  // The second 'A' is refused because the first was recorded before its `resolve` ran.
  expect(['A', 'A', 'B'].map(mayShow)).toEqual([true, false, true]);
  store.dispatch({ type: 'SET_USER_DATA', payload: { login_auth_token: 't2' } });
  expect(mayShow('A')).toBe(true);
  // Under the new token only 'A' is listed: what the login 't1' had seen is gone.
  expect(store.getState().introBox.introBoxEntries).toEqual(['A']);
});
