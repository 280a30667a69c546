/*
 * Builds the suite's one tracker and hands its `trackEvent` to the hook events, so that both
 * report through the same tracker.
 */
import { createTracker } from '@tavreno/common/frame/analytics/createTracker';
import { createHookEvents } from '@tavreno/common/frame/analytics/hookEvents';
import { veltoHooksConfig } from './veltoHooksConfig';

export const tracker = createTracker('VELTO', {
  afterInteractions: true,
  extra: { department: 'Payments' },
});
export const { trackEvent, AnalyticsEventBuffer } = tracker;

export const { eventHelper, gaEventUtility, spotlightEventUtility } = createHookEvents(
  trackEvent,
  veltoHooksConfig,
);
