import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { checkIntroBoxVisibility, setIntroBoxStatus } from '@tavreno/common/ui/coachMarks/introBoxActions';
import { getIntroBoxStatus } from '@tavreno/common/ui/coachMarks/introBoxSelectors';
import { getLoginAuthToken } from '../../shared/selectors/UserSelectors';
import type { SuiteState } from '../../shared/state/SuiteState';

/** Answers whether a coach mark may be shown, and remembers it at once: the next question may ask for the same one. */
const introBoxVisibilityHandler: AppEpic<SuiteState> = (actions, state, { dispatch }) =>
  actions.pipe(
    filter(checkIntroBoxVisibility.match),
    tap(({ payload: { boxName, resolve, reject } }) => {
      const status = getIntroBoxStatus(state.value, boxName, getLoginAuthToken(state.value));
      if (!status) return reject();
      dispatch(setIntroBoxStatus(status));
      resolve();
    }),
    ignoreElements(),
  );

export const introBoxEpics = [introBoxVisibilityHandler];
