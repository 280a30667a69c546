/*
 * Maps each insurance route to its screen component and its look in the stack. The four share one
 * set of options, a fade over a dark card.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { InsuranceRoutes } from './insuranceRoutes';
import { InsurancePageScreen } from './landing/InsurancePageScreen';
import { EditPersonalDetailsScreen } from './policies/EditPersonalDetailsScreen';
import { InsuranceQuickLinksScreen } from './policies/InsuranceQuickLinksScreen';
import { InsuranceSuccessScreen } from './success/InsuranceSuccessScreen';

/**
 * Shared by the rows below, so a change here reaches all four screens.
 */
const options: StackNavigationOptions = {
  animation: 'fade',
  cardStyle: { flex: 1, backgroundColor: VELTO_COLORS.black2 },
};

export const insuranceScreens: ScreenRows<InsuranceRoutes> = {
  InsuranceLandingPage: { getComponent: () => InsurancePageScreen, options },
  INSURANCE_QUICK_LINKS: {
    // Spreads the shared options first and then turns off the swipe back, for this screen alone.
    getComponent: () => InsuranceQuickLinksScreen,
    options: { ...options, gestureEnabled: false },
  },
  EDIT_PERSONAL_DETAILS: { getComponent: () => EditPersonalDetailsScreen, options },
  INSURANCE_SCUCCESS_SCREEN: { getComponent: () => InsuranceSuccessScreen, options },
};
