/*
 * Builds the suite's sign-out epics from the shared factory, supplying this app's tracking, the
 * push token to set again after a sign-out (none if it is empty) and the loader to lower.
 */
import { createSignOutEpics } from '@tavreno/common/domain/accounts/createSignOutEpics';
import { setFcmToken } from '@tavreno/common/domain/shell/push/pushNotificationDetails';
import { togglePOCSmallLoader } from '../payrent/state/POCActions';
import { trackEvent } from '../shared/analytics';
import type { SuiteState } from '../shared/state/SuiteState';

export const signOutEpics = createSignOutEpics<SuiteState>({
  trackEvent,
  // From now on this device's pushes are a guest's.
  afterSignOut: ({ pushNotificationDetails: { fcmToken } }) => (fcmToken ? [setFcmToken(fcmToken)] : []),
  lowerLoaders: () => [togglePOCSmallLoader(false)],
});
