import { ignoreElements, tap } from 'rxjs';
import { ofType } from 'redux-observable';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import {
  CHECK_INTRO_BOX_VISIBILITY,
  type IntroBoxQuestion,
} from '@tavreno/common/ui/coachMarks/introBoxActions';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { toastV1 } from '@tavreno/common/ui/toasts/toastV1';

/** Here a coach mark is there to be looked at, however often. */
const showCoachMarks: AppEpic = (actions) =>
  actions.pipe(
    ofType(CHECK_INTRO_BOX_VISIBILITY),
    tap(({ payload }) => (payload as IntroBoxQuestion).resolve()),
    ignoreElements(),
  );

/** As a bundle has one, for the toasts. Nothing of it is stored. */
export const galleryStore = createBundleStore({
  slices: { toastV1: { reducer: toastV1, onSignOut: 'keep' } },
  epics: [createToastEpics({ drawsToasts: true }), showCoachMarks],
});
