import { createTracker } from '@tavreno/common/frame/analytics/createTracker';
import { createHookEvents } from '@tavreno/common/frame/analytics/hookEvents';
import { getNavigationRef } from './navigationRefs';
import { veltoHooksConfig } from './veltoHooksConfig';

export const tracker = createTracker(getNavigationRef, {
  afterInteractions: true,
  extra: { department: 'Payments' },
});
export const { trackEvent, AnalyticsEventBuffer } = tracker;

export const { eventHelper, gaEventUtility, spotlightEventUtility } = createHookEvents(
  trackEvent,
  veltoHooksConfig,
);
