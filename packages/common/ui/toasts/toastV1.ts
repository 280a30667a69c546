import type { FluxAction } from '../../frame/state/action';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import { BUTTONS_TXT } from '../../shared/strings/BUTTONS_TXT';
import type { AdvancedToastContent, ToastContent } from './toastActions';
import {
  HIDE_TOAST_ADVANCE_COMPONENT,
  HIDE_TOAST_COMPONENT,
  SHOW_TOAST_ADVANCE_COMPONENT,
  SHOW_TOAST_COMPONENT,
  TOAST_POSITIONS,
} from './toastActions';

export interface ToastState extends ToastContent, Partial<AdvancedToastContent> {
  isVisible: boolean;
  isAdvanceVisible?: boolean;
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
export const toastV1 = createImmutableReducer<ToastState>(hidden, {
  [SHOW_TOAST_COMPONENT]: (state, { payload = {} as ToastContent }: FluxAction<ToastContent>) => ({
    ...state,
    isVisible: true,
    message: payload.message,
    position: payload.position,
    longTimeToast: payload.longTimeToast,
    showBtnAtRight: payload.showBtnAtRight,
    rightBtnText: payload.rightBtnText,
    handlePressRightBtn: payload.handlePressRightBtn,
    containerStyle: payload.containerStyle,
    textStyle: payload.textStyle,
  }),
  [HIDE_TOAST_COMPONENT]: (state) => ({ ...state, ...hidden }),
  [SHOW_TOAST_ADVANCE_COMPONENT]: (
    state,
    { payload = {} as AdvancedToastContent }: FluxAction<AdvancedToastContent>,
  ) => ({
    ...state,
    isAdvanceVisible: true,
    heading1: payload.heading1,
    heading2: payload.heading2,
    image: payload.image,
    containerStyle: payload.containerStyle,
    heading1Style: payload.heading1Style,
    heading2Style: payload.heading2Style,
  }),
  [HIDE_TOAST_ADVANCE_COMPONENT]: (state) => ({
    ...state,
    isAdvanceVisible: false,
    heading1: '',
    heading2: '',
    image: null,
    containerStyle: {},
  }),
});
