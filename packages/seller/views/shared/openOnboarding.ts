import { getSellerNavigator } from './getSellerNavigator';
import { overlays } from './overlays';

/** Where a guest begins, in place of all that was open. */
export const openOnboarding = (): void => {
  overlays.drop();
  getSellerNavigator()?.resetRoot({ index: 0, routes: [{ name: 'ONBOARDING' }] });
};
