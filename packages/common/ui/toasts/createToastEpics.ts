import { EMPTY, ignoreElements, mergeMap, of, tap, timer } from 'rxjs';
import { ofType } from 'redux-observable';
import type { FluxAction } from '../../frame/state/action';
import type { AppEpic } from '../../frame/state/epics';
import { joinEpics } from '../../frame/state/epics';
import { isAndroid } from '../../platform/platform';
import { showAndroidToast, showIosToast } from '../../platform/toast';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { TOAST_MESSAGES } from '../../shared/strings/TOAST_MESSAGES';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { BUTTON_LABELS } from '../buttons/BUTTON_LABELS';
import { isSheetOpen } from '../sheets/openSheets';
import { getToastConfig } from './getToastConfig';
import type { AdvancedToastPayload, ToastPayload } from './toastActions';
import {
  SHOW_NEW_TOAST,
  SHOW_TOAST_ADVANCE,
  TOAST_POSITIONS,
  ToastActionTypes,
  showToastAdvanceComponent,
  showToastComponent,
} from './toastActions';

/** Lets a closing screen or alert go first: the host's toast would vanish with it. */
const IOS_DELAY = 300;

const toastEpic =
  (drawsToasts: boolean): AppEpic =>
  (actions) =>
    actions.pipe(
      ofType(SHOW_NEW_TOAST, ToastActionTypes.SHOW_NEW_TOAST_FIN),
      mergeMap(({ payload }: FluxAction) => {
        const {
          message = TOAST_MESSAGES.DEFAULT_TOAST_MESSAGE,
          position = TOAST_POSITIONS.BOTTOM,
          longTimeToast = false,
          config,
          showCustomToast = false,
          showBtnAtRight = false,
          rightBtnText = BUTTON_LABELS.OKAY,
          handlePressRightBtn = EMPTY_STATE.METHOD,
          containerStyle = EMPTY_STATE.OBJECT,
          textStyle = EMPTY_STATE.OBJECT,
        } = (payload ?? {}) as ToastPayload;
        if (isEmpty(message)) return EMPTY;

        const { android, custom } = getToastConfig(position, config, longTimeToast);
        // The phone's own would cover the sheet's buttons, and Android no longer lets an app move it.
        const isOverSheet = isSheetOpen();
        if ((showCustomToast || isOverSheet) && drawsToasts) {
          return of(
            showToastComponent({
              message,
              longTimeToast,
              position: isOverSheet ? TOAST_POSITIONS.TOP : custom.position,
              showBtnAtRight,
              rightBtnText,
              handlePressRightBtn,
              containerStyle,
              textStyle,
            }),
          );
        }
        if (isAndroid()) {
          showAndroidToast(message, android.duration, android.position, android.xOffset, android.yOffset);
          return EMPTY;
        }
        return timer(IOS_DELAY).pipe(
          tap(() => showIosToast(message)),
          ignoreElements(),
        );
      }),
    );

/** A heading's text; absent when something else was sent in its place. */
const headingText = (heading: unknown): string | undefined => {
  if (isEmpty(heading)) return EMPTY_STATE.STRING;
  return typeof heading === 'string' ? heading : undefined;
};

const advancedToastEpic: AppEpic = (actions) =>
  actions.pipe(
    ofType(SHOW_TOAST_ADVANCE),
    mergeMap(({ payload }: FluxAction) => {
      const asked = (payload ?? {}) as AdvancedToastPayload;
      const heading1 = headingText(asked.heading1);
      const heading2 = headingText(asked.heading2);
      if (heading1 === undefined || heading2 === undefined) return EMPTY;
      const {
        image,
        containerStyle = EMPTY_STATE.OBJECT,
        heading1Style = EMPTY_STATE.OBJECT,
        heading2Style = EMPTY_STATE.OBJECT,
      } = asked;
      return of(
        showToastAdvanceComponent({
          heading1,
          heading2,
          image,
          containerStyle,
          heading1Style,
          heading2Style,
        }),
      );
    }),
  );

/**
 * Shows what the toast actions ask for. A bundle that holds `toastV1` and draws it says `drawsToasts`; in the others
 * each toast is the phone's, also where a screen would rather have had one inside the app.
 */
export const createToastEpics = ({ drawsToasts }: { drawsToasts: boolean }): AppEpic =>
  joinEpics([toastEpic(drawsToasts), advancedToastEpic]);
