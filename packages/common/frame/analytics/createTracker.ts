import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { whenIdle } from '../../platform/whenIdle';
import type { NavigationHolder } from '../navigation/navigationRefs';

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
 * One bundle's way to analytics. What is tracked before its screens are ready waits, and `replay` sends it in order.
 */
export const createTracker = (
  topNavigation: () => NavigationHolder,
  { afterInteractions = false, extra }: TrackerOptions = {},
) => {
  const events: AnalyticsEvent[] = [];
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
    const { current } = topNavigation();
    if (!current) return AnalyticsEventBuffer.addEvent({ category, action, label });
    const screen = (label.screen as string | undefined) || current.getCurrentRoute()?.name || '';
    NewBridgeModule.logAnalyticsEvent(screen, action, category, extra ? { ...label, ...extra } : label);
  };

  const trackEvent = (category = '', action = '', label: Label = {}): void => {
    if (afterInteractions) whenIdle(() => send(category, action, label));
    else send(category, action, label);
  };

  const replay = (): void => {
    const waiting = [...events];
    AnalyticsEventBuffer.clear();
    for (const { category, action, label } of waiting) send(category, action, label);
  };

  return { trackEvent, replay, AnalyticsEventBuffer };
};

export type Tracker = ReturnType<typeof createTracker>;
