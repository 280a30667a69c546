/*
 * Ties the three owner routes to the components that draw them.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { transparentModalScreenOption } from '../../shared/screenOptions';
import { OwnerAuthWebView } from './OwnerAuthWebView';
import { OwnerLoginScreen } from './OwnerLoginScreen';
import type { OwnerRoutes } from './ownerRoutes';
import { SellerLoginGateway } from './SellerLoginGateway';

export const ownerScreens: ScreenRows<OwnerRoutes> = {
  OWNER_LOGIN_SCREEN: {
    getComponent: () => OwnerLoginScreen,
    // Transparent, so that the page which wanted the login can still be seen behind the sheet.
    options: () => transparentModalScreenOption,
  },
  LOGIN_GATEWAY: { getComponent: () => SellerLoginGateway },
  TNC_AND_PP_SCREEN: { getComponent: () => OwnerAuthWebView },
};
