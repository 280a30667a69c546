import { filter, ignoreElements, tap } from 'rxjs';
import type { CommonState } from '../../frame/state/common/commonSlice';
import type { AppEpic } from '../../frame/state/epics';
import type { IntroBoxState } from '../../ui/coachMarks/introBox';
import { checkIntroBoxVisibility, setIntroBoxStatus } from '../../ui/coachMarks/introBoxActions';
import { getIntroBoxStatus } from '../../ui/coachMarks/introBoxSelectors';

interface WithIntroBox {
  common: Pick<CommonState, 'user'>;
  introBox: IntroBoxState;
}

/** Answers whether a coach mark may be shown, and remembers it at once: the next question may ask for the same one. */
const introBoxVisibilityHandler: AppEpic<WithIntroBox> = (actions, state, { dispatch }) =>
  actions.pipe(
    filter(checkIntroBoxVisibility.match),
    tap(({ payload: { boxName, resolve, reject } }) => {
      const { login_auth_token } = state.value.common.user.data;
      const status = getIntroBoxStatus(state.value, boxName, login_auth_token);
      if (!status) return reject();
      dispatch(setIntroBoxStatus(status));
      resolve();
    }),
    ignoreElements(),
  );

export const introBoxEpics = [introBoxVisibilityHandler];
