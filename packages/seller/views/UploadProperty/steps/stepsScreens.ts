/*
 * Ties the form’s stack and the sheet for returning owners to their route names, each with its
 * screen options. The sheet is a transparent modal, so the form stays visible behind it.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { transparentModalScreenOption, uploadScreenStackOptions } from '../../shared/screenOptions';
import { LeftOffSheet } from './LeftOffSheet';
import type { StepsRoutes } from './stepsRoutes';
import { UploadPropertyStack } from './UploadPropertyStack';

export const stepsScreens: ScreenRows<StepsRoutes> = {
  UPLOAD_PROPERTY_STACK: { getComponent: () => UploadPropertyStack, options: () => uploadScreenStackOptions },
  SELF_OWNER_LAST_LEFT_OFF: {
    getComponent: () => LeftOffSheet,
    options: () => transparentModalScreenOption,
  },
};
