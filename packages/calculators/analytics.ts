/*
 * Makes the one tracker that all the calculators' code shares.
 */
import { createTracker } from '@tavreno/common/frame/analytics/createTracker';

export const tracker = createTracker('CALCULATOR');
export const { trackEvent, AnalyticsEventBuffer } = tracker;
