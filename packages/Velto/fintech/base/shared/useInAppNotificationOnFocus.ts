/*
 * Narrows the common hook to the screen names of the suite and of `IN_APP_SCREENS`; at run time it
 * is the same function.
 */
import {
  useInAppNotificationOnFocus as useNotification,
  type InAppNotification,
} from '@tavreno/common/frame/host/useInAppNotificationOnFocus';
import type { IN_APP_SCREENS } from '@tavreno/common/shared/constants/IN_APP_SCREENS';
import type { inAppNotifScreens } from './inAppNotifScreens';

type SuiteScreen = keyof typeof inAppNotifScreens | keyof typeof IN_APP_SCREENS;

/** Takes the suite's screens only. */
export const useInAppNotificationOnFocus: (given: InAppNotification<SuiteScreen>) => void = useNotification;
