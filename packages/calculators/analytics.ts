import { createTracker } from '@tavreno/common/frame/analytics/createTracker';
import { getNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';

export const tracker = createTracker(getNavigationRef);
export const { trackEvent, AnalyticsEventBuffer } = tracker;
