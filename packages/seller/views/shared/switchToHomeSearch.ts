import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';

/** Leads to the part of the app in which people look for a home. */
export const switchToHomeSearch = (): void => {
  NewBridgeModule.setSellerOnboardingStatus();
  NewBridgeModule.sendNavigationEvent({
    action: 'navigateToHomeSearch',
    params: { fromSellerDashboard: true },
  });
};
