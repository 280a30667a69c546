import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { createAction } from '@reduxjs/toolkit';

export const TOAST_POSITIONS = { TOP: 1, BOTTOM: 2, CENTER: 3 } as const;
export type ToastPosition = (typeof TOAST_POSITIONS)[keyof typeof TOAST_POSITIONS];

export const SHOW_NEW_TOAST = 'SHOW_NEW_TOAST';
export const SHOW_TOAST_ADVANCE = 'SHOW_TOAST_ADVANCE';
export const SHOW_TOAST_COMPONENT = 'SHOW_TOAST_COMPONENT';
export const HIDE_TOAST_COMPONENT = 'HIDE_TOAST_COMPONENT';
export const SHOW_TOAST_ADVANCE_COMPONENT = 'SHOW_TOAST_ADVANCE_COMPONENT';
export const HIDE_TOAST_ADVANCE_COMPONENT = 'HIDE_TOAST_ADVANCE_COMPONENT';

/** What the pay-rent screens call the same toasts. Only the request has a type of its own. */
export const ToastActionTypes = {
  SHOW_NEW_TOAST_FIN: 'SHOW_NEW_TOAST_FIN',
  SHOW_TOAST_COMPONENT_FIN: SHOW_TOAST_COMPONENT,
  HIDE_TOAST_COMPONENT_FIN: HIDE_TOAST_COMPONENT,
} as const;

/** What the toast inside the app shows. */
export interface ToastContent {
  message: string;
  longTimeToast: boolean;
  position: ToastPosition;
  showBtnAtRight: boolean;
  rightBtnText: string;
  handlePressRightBtn?: () => void;
  containerStyle: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

export interface ToastPayload extends Partial<ToastContent> {
  /** `yOffset` takes the place of the position's own offset in Android's toast. */
  config?: { yOffset?: number };
  /** The toast inside the app, with its button and styles, in place of the phone's. */
  showCustomToast?: boolean;
}

export interface AdvancedToastContent {
  heading1: string;
  heading2: string;
  image?: ImageSourcePropType | string | null;
  containerStyle: StyleProp<ViewStyle>;
  heading1Style: StyleProp<TextStyle>;
  heading2Style: StyleProp<TextStyle>;
}

export type AdvancedToastPayload = Partial<AdvancedToastContent>;

export const showNewToast = createAction(
  SHOW_NEW_TOAST,
  (message?: string, position: ToastPosition = TOAST_POSITIONS.BOTTOM) => ({
    payload: { message, position },
  }),
);
export const showNewAdvancedToast = createAction<ToastPayload>(SHOW_NEW_TOAST);
export const showToastAdvance = createAction<AdvancedToastPayload>(SHOW_TOAST_ADVANCE);

export const showToastComponent = createAction<ToastContent>(SHOW_TOAST_COMPONENT);
export const hideToastComponent = createAction(HIDE_TOAST_COMPONENT);
export const showToastAdvanceComponent = createAction<AdvancedToastContent>(SHOW_TOAST_ADVANCE_COMPONENT);
export const hideToastAdvanceComponent = createAction(HIDE_TOAST_ADVANCE_COMPONENT);
