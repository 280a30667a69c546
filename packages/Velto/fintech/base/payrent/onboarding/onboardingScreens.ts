/*
 * Ties each route of the first payment to its component, which is handed over by a function and so
 * looked up when that is called. The names needn't match: UPI_SCREEN opens PayeeScreen, for
 * example.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { OnboardingRoutes } from '../payrentRoutes';
import { AmountScreen } from './AmountScreen';
import { LoginScreen } from './LoginScreen';
import { OnboardingNameScreen } from './OnboardingNameScreen';
import { PayeeScreen } from './PayeeScreen';
import { SummaryScreen } from './SummaryScreen';

export const onboardingScreens: ScreenRows<OnboardingRoutes> = {
  AMOUNT_SCREEN: { getComponent: () => AmountScreen },
  UPI_SCREEN: { getComponent: () => PayeeScreen },
  LOGIN_SCREEN: { getComponent: () => LoginScreen },
  NAME_SCREEN: { getComponent: () => OnboardingNameScreen },
  SUMMARY_SCREEN: { getComponent: () => SummaryScreen },
};
