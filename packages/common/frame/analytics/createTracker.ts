import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { whenIdle } from '../../platform/whenIdle';
import { getNavigationRef, type ModuleKey } from '../navigation/navigationRefs';

export type Label = Record<string, unknown>;

export interface AnalyticsEvent {
  category: string;
  action: string;
  label: Label;
}

interface TrackerOptions {
  /** Events wait for a quiet moment, so that tracking never makes an animation stutter. */
  afterInteractions?: boolean;
  /** Joins every label that goes out. */
  extra?: Label;
}

/**
 * One bundle's way to analytics, with its own screen also when another bundle lies over it. What is tracked before its
 * screens are ready waits, and `replay` sends it in order. A root that opens calls `hold`: until then an older root of the
 * bundle may stand, where these events didn't happen.
 */
export const createTracker = (
  module: ModuleKey,
  { afterInteractions = false, extra }: TrackerOptions = {},
) => {
  const events: AnalyticsEvent[] = [];
  let isHeld = false;
  const AnalyticsEventBuffer = Object.freeze({
    events: events as readonly AnalyticsEvent[],
    addEvent: (event: AnalyticsEvent): void => {
      events.push(event);
    },
    clear: (): void => {
      events.length = 0;
    },
  });

  const send = (category: string, action: string, label: Label): void => {
    const { current } = getNavigationRef(module);
    if (isHeld || !current) return AnalyticsEventBuffer.addEvent({ category, action, label });
    const screen = (label.screen as string | undefined) || current.getCurrentRoute()?.name || '';
    NewBridgeModule.logAnalyticsEvent(screen, action, category, extra ? { ...label, ...extra } : label);
  };

  const trackEvent = (category = '', action = '', label: Label = {}): void => {
    if (afterInteractions) whenIdle(() => send(category, action, label));
    else send(category, action, label);
  };

  const hold = (): void => {
    isHeld = true;
  };

  const replay = (): void => {
    isHeld = false;
    const waiting = [...events];
    AnalyticsEventBuffer.clear();
    for (const { category, action, label } of waiting) send(category, action, label);
  };

  return { trackEvent, hold, replay, AnalyticsEventBuffer };
};

export type Tracker = ReturnType<typeof createTracker>;
