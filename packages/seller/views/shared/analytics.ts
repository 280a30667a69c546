/*
 * Creates the seller app's shared tracker and exports two members directly.
 */
import { createTracker } from '@tavreno/common/frame/analytics/createTracker';

export const tracker = createTracker('SELLER', { afterInteractions: true });
export const { trackEvent, AnalyticsEventBuffer } = tracker;
