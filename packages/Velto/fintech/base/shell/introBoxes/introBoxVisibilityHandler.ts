/*
 * Listens for questions whether a coach mark may be shown and answers through the resolve and
 * reject functions that each question carries. ignoreElements keeps the questions from being
 * emitted again, which would dispatch them anew and loop.
 */
import { ignoreElements, tap } from 'rxjs';
import { ofType } from 'redux-observable';
import type { CommonState } from '@tavreno/common/frame/state/common/commonSlice';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { IntroBoxState } from '@tavreno/common/ui/coachMarks/introBox';
import {
  CHECK_INTRO_BOX_VISIBILITY,
  setIntroBoxStatus,
  type IntroBoxQuestion,
} from '@tavreno/common/ui/coachMarks/introBoxActions';
import { getIntroBoxStatus } from '@tavreno/common/ui/coachMarks/introBoxSelectors';
import { getLoginAuthToken } from '../../shared/selectors/UserSelectors';

/** Answers whether a coach mark may be shown, and remembers it at once: the next question may ask for the same one. */
export const introBoxVisibilityHandler: AppEpic<{ common: CommonState; introBox: IntroBoxState }> = (
  actions,
  state,
  { dispatch },
) =>
  actions.pipe(
    ofType(CHECK_INTRO_BOX_VISIBILITY),
    tap(({ payload }) => {
      const { boxName, resolve, reject } = payload as IntroBoxQuestion;
      const status = getIntroBoxStatus(state.value, boxName, getLoginAuthToken(state.value));
      // No status means no: the question is refused and nothing is stored.
      if (!status) return reject();
      // Stored before the answer, so that code run by resolve finds it already there.
      dispatch(setIntroBoxStatus(status));
      resolve();
    }),
    ignoreElements(),
  );
