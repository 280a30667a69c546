import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { editScreens } from './edit/editScreens';
import { formScreens } from './form/formScreens';
import { payrentHomeScreens } from './navigator/payrentHomeScreens';
import { onboardingScreens } from './onboarding/onboardingScreens';
import { outcomeScreens } from './outcome/outcomeScreens';
import type { PayrentRoutes } from './payrentRoutes';

/** All pages of paying rent. */
export const payrentScreens: ScreenRows<PayrentRoutes> = {
  ...payrentHomeScreens,
  ...onboardingScreens,
  ...formScreens,
  ...editScreens,
  ...outcomeScreens,
};
