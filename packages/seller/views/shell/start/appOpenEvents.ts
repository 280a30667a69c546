import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import type { OnboardingState } from '@tavreno/common/frame/state/common/commonReducers';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { trackEvent } from '../../shared/analytics';
import { sellerLinkUtilities } from '../sellerLinkUtilities';

type Onboarding = Pick<OnboardingState, 'showProfiling'> | undefined;

interface AppEvent {
  category: string;
  action: string;
  label?: Label;
}

const { sendScreenEvent } = sellerLinkUtilities;

export const getOnBoardingStatus = (onboarding: Onboarding): string =>
  onboarding?.showProfiling ? 'Not Complete' : 'Complete';

export const sendEventForAppOpened = ({ category, action, label }: AppEvent, onboarding: Onboarding): void =>
  trackEvent(category, action, { ...label, onBoardingStatus: getOnBoardingStatus(onboarding) });

let openedAt: number | undefined;

export const setLastAppOpenEventTime = (): void => {
  openedAt = Date.now();
};
export const getLastAppOpenEventTime = (): number | undefined => openedAt;

/** The app has come into sight. The seller app has one look, by day and by night. */
export const sendAppOpened = (onboarding: Onboarding, more: Label = {}): void => {
  const label = { screen_name: 'MainActivity', mode: 'light', ...more };
  sendEventForAppOpened({ category: 'app_open', action: 'app_opened', label }, onboarding);
  setLastAppOpenEventTime();
};

let experiments: object = {};
let areExperimentsDue = true;

export const setExperiments = (value: object): void => {
  experiments = value;
};
export const enableExperimentVariable = (): void => {
  areExperimentsDue = true;
};

/** Tells once which new ways of the app are on. */
export const sendExperimentEvent = (): void => {
  if (areExperimentsDue && !isEmpty(experiments)) trackEvent('experiment', 'values', { ...experiments });
  areExperimentsDue = false;
};

/** The screens that were seen before the app has said that it is open. */
export const ScreenEventQueue = Object.seal({
  screens: [] as string[],
  addScreen: (screen: string): void => {
    ScreenEventQueue.screens.push(screen);
  },
  clear: (): void => {
    ScreenEventQueue.screens = [];
  },
});

/** What analytics hears at each start, in its order. */
export const AppOpenEventSender = Object.seal({
  data: {} as { onboarding?: Onboarding },
  firstEventSent: false,
  shouldSendExperimentEvent: false,
  initialize: (data: { onboarding?: Onboarding }): void => {
    Object.assign(AppOpenEventSender, { data, firstEventSent: false, shouldSendExperimentEvent: false });
  },
  sendEvents: (): void => {
    ScreenEventQueue.screens.forEach(sendScreenEvent);
    ScreenEventQueue.clear();
    sendAppOpened(AppOpenEventSender.data.onboarding);
    if (AppOpenEventSender.shouldSendExperimentEvent) sendExperimentEvent();
    AppOpenEventSender.firstEventSent = true;
  },
});

/** Of a route that has come on screen. */
export const followScreen = (screen: string): void => {
  if (AppOpenEventSender.firstEventSent) sendScreenEvent(screen);
  else ScreenEventQueue.addScreen(screen);
};
