import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { KycRoutes } from './kycRoutes';
import { SellerEKycWebView } from './SellerEKycWebView';

export const kycScreens: ScreenRows<KycRoutes> = {
  // A swipe would leave without asking how it has ended.
  SELLER_E_KYC: { getComponent: () => SellerEKycWebView, options: { gestureEnabled: false } },
};
