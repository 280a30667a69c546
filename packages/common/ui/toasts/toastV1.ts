/*
 * Keeps both in-app toasts in one record, changed by four actions that show or hide either. Each
 * toast has a visibility flag of its own, but they share `containerStyle`.
 */
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import { BUTTONS_TXT } from '../../shared/strings/BUTTONS_TXT';
import type { AdvancedToastContent, ToastContent } from './toastActions';
import {
  TOAST_POSITIONS,
  hideToastAdvanceComponent,
  hideToastComponent,
  showToastAdvanceComponent,
  showToastComponent,
} from './toastActions';

export interface ToastState extends ToastContent, Partial<AdvancedToastContent> {
  isVisible: boolean;
  isAdvanceVisible?: boolean;
  /**
   * Declared again because the two parents disagree on whether it is optional, which TypeScript
   * rejects unless the interface settles it.
   */
  containerStyle: ToastContent['containerStyle'];
}

const hidden: ToastState = {
  isVisible: false,
  message: '',
  position: TOAST_POSITIONS.BOTTOM,
  longTimeToast: false,
  showBtnAtRight: false,
  rightBtnText: BUTTONS_TXT.OKAY,
  handlePressRightBtn: undefined,
  containerStyle: {},
  textStyle: {},
};

/** The toasts that a bundle draws itself: the simple one and the one with two headings. */
export const toastV1 = createImmutableReducer<ToastState>(hidden, (on) => {
  // `hidden` comes before the content so that nothing of the previous simple toast remains. It has
  // no advanced flag or headings, so a visible advanced toast keeps them.
  on(showToastComponent, (state, content) => ({ ...state, ...hidden, ...content, isVisible: true }));
  on(hideToastComponent, (state) => ({ ...state, ...hidden }));
  on(showToastAdvanceComponent, (state, content) => ({ ...state, ...content, isAdvanceVisible: true }));
  on(hideToastAdvanceComponent, (state) => ({
    ...state,
    isAdvanceVisible: false,
    heading1: '',
    heading2: '',
    image: null,
    containerStyle: {},
  }));
});
