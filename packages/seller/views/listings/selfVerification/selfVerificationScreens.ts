/*
 * Registers the verification flow's single route, typed against its params, and gives it a screen
 * with neither a header nor the swipe-back gesture.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { SelfVerificationScreen } from './flow/SelfVerificationScreen';
import type { SelfVerificationRoutes } from './selfVerificationRoutes';

export const selfVerificationScreens: ScreenRows<SelfVerificationRoutes> = {
  SELF_VERIFICATION_FLOW: {
    getComponent: () => SelfVerificationScreen,
    // A swipe would lose the photos without a question.
    options: () => ({ headerShown: false, gestureEnabled: false }),
  },
};
