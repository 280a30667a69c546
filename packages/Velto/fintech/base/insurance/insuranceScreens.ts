import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { InsuranceRoutes } from './insuranceRoutes';
import { InsurancePageScreen } from './landing/InsurancePageScreen';
import { EditPersonalDetailsScreen } from './policies/EditPersonalDetailsScreen';
import { InsuranceQuickLinksScreen } from './policies/InsuranceQuickLinksScreen';
import { InsuranceSuccessScreen } from './success/InsuranceSuccessScreen';

export const insuranceScreens: ScreenRows<InsuranceRoutes> = {
  InsuranceLandingPage: { getComponent: () => InsurancePageScreen },
  INSURANCE_QUICK_LINKS: { getComponent: () => InsuranceQuickLinksScreen },
  EDIT_PERSONAL_DETAILS: { getComponent: () => EditPersonalDetailsScreen },
  INSURANCE_SCUCCESS_SCREEN: { getComponent: () => InsuranceSuccessScreen },
};
