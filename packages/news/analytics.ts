/*
 * Makes the tracker that news shares, under the name `NEWS`.
 */
import { createTracker } from '@tavreno/common/frame/analytics/createTracker';

export const tracker = createTracker('NEWS');
export const { trackEvent, AnalyticsEventBuffer } = tracker;
