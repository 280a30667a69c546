import { rowsBehind } from '@tavreno/common/frame/navigation/rowsBehind';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { PocVersionWrapper } from '../shell/update/PocVersionWrapper';
import { billScreens } from './bills/billScreens';
import { editScreens } from './edit/editScreens';
import { formScreens } from './form/formScreens';
import { newPaymentScreens } from './home/homeScreens';
import { payrentHomeScreens } from './navigator/payrentHomeScreens';
import { onboardingScreens } from './onboarding/onboardingScreens';
import { outcomeScreens } from './outcome/outcomeScreens';
import type { PayrentRoutes } from './payrentRoutes';

/** All pages of paying rent. */
export const payrentScreens: ScreenRows<PayrentRoutes> = {
  // Of the home's tabs only the payments stand behind it.
  ...payrentHomeScreens,
  ...rowsBehind(PocVersionWrapper, {
    ...newPaymentScreens,
    ...billScreens,
    ...onboardingScreens,
    ...formScreens,
    ...editScreens,
  }),
  ...outcomeScreens,
};
