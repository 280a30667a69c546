import { initUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import { createSignOutEpics } from '@tavreno/common/domain/accounts/createSignOutEpics';
import { createTokenCheck } from '@tavreno/common/domain/accounts/createTokenCheck';
import { setFcmToken } from '@tavreno/common/domain/shell/push/pushNotificationDetails';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { trackEvent } from '../shared/analytics';
import { openOnboarding } from '../shared/openOnboarding';
import type { SellerState } from '../shared/state/SellerState';

/** How a login ends: because its person wants it, or because the back end has ended it already. */
export const signOutEpics: readonly AppEpic<SellerState>[] = [
  ...createSignOutEpics<SellerState>({
    trackEvent,
    // From now on this device's pushes are a guest's.
    afterSignOut: ({ pushNotificationDetails: { fcmToken } }) => (fcmToken ? [setFcmToken(fcmToken)] : []),
    openNext: openOnboarding,
  }),
  createTokenCheck<SellerState>({ trackEvent, afterCheck: (token) => [initUserDetails(token)] }),
];
