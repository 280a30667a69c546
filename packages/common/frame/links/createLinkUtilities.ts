import { isIos } from '../../platform/platform';
import { whenIdle } from '../../platform/whenIdle';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { getQueryParams } from '../../shared/utilities/queryParams';
import type { Tracker } from '../analytics/createTracker';
import { getCampaignDetails, type CampaignDetails } from '../network/campaign';
import type { FluxAction } from '../state/action';
import { cleanUpAuthState } from '../state/common/auth';
import type { CityState } from '../state/common/commonReducers';
import type { CommonState } from '../state/common/commonSlice';
import type { Dispatch } from '../state/epics';
import { firstOf } from './readLink';

export interface LinkState {
  readonly common: Pick<CommonState, 'city' | 'service'>;
}

interface LinkUtilitiesOptions<Root extends LinkState> {
  trackEvent: Tracker['trackEvent'];
  sendScreenViewEvent: (screen: string) => void;
  switchService: (chosen: { service: string; isFlatmates: boolean }) => FluxAction;
  /** The service that a push names; nothing for a name that no search has. */
  serviceNamed: (name: string) => { name: string; isFlatmates: boolean } | undefined;
  /** The search moves to another city. */
  selectCity: (city: CityState) => readonly FluxAction[];
  /** The cities of a service, the big ones first. */
  getCities: (state: Root, service: string) => readonly CityState[];
  /** A search that was left is over. */
  endSearch: (state: Root) => readonly FluxAction[];
  /** The pages at which a search ends: coming there from a modal doesn't. */
  homes: readonly string[];
  placePickers: readonly string[];
  logins: readonly string[];
}

type Thunk<Root> = (dispatch: Dispatch<Root>, getState: () => Root) => void;

const MODAL = 'modal';
/** They tell themselves that they were seen, or are none. */
const UNSEEN: readonly string[] = [MODAL, 'localitySelect', 'onboarding'];
const SOURCE = 'deeplink';

/** Which home a link's page shows. */
export const getParamsForDetailPage = (id: string, type: string, url: string, shareData: object = {}) => {
  const projectListingId = firstOf(getQueryParams(url).multiCardId);
  return {
    id,
    url,
    type,
    projectListingId,
    isProjectListing: projectListingId !== '',
    item: { id, type, forceFetch: true },
    forceFetch: true,
    shareData: { ...shareData },
    source: SOURCE,
    analyticsData: { source: SOURCE },
  };
};

/** What links, pushes and the navigator of one bundle share. */
export const createLinkUtilities = <Root extends LinkState>(options: LinkUtilitiesOptions<Root>) => {
  const switchService = (service: string, isFlatmates = false): FluxAction =>
    options.switchService({ service, isFlatmates });

  return {
    switchService,

    /** The search goes on among the homes that a link is about. */
    handleServiceAndCityChange:
      (city: CityState | undefined, service: string): Thunk<Root> =>
      (dispatch, getState) => {
        const state = getState();
        const { service: current } = state.common;
        const wanted = options.serviceNamed(service);
        if (!wanted) return;
        if (wanted.name !== current.name || (wanted.isFlatmates && !current.isFlatmates))
          dispatch(switchService(wanted.name, wanted.isFlatmates));
        const uuid = city?.city_uuid;
        if (!uuid || uuid === state.common.city.city_uuid) return;
        const chosen = options.getCities(state, service).find((known) => known.uuid === uuid);
        if (chosen) options.selectCity(chosen).forEach(dispatch);
      },

    /** At each change of route, from one to the next. */
    cleanUpState:
      (from: string | undefined, to: string): Thunk<Root> =>
      (dispatch, getState) => {
        const isOver = (options.homes.includes(to) && from !== MODAL) || options.placePickers.includes(to);
        if (isOver) options.endSearch(getState()).forEach(dispatch);
        else if (options.logins.includes(to)) dispatch(cleanUpAuthState());
      },

    sendScreenEvent: (screen: string): void => {
      if (!UNSEEN.includes(screen)) options.sendScreenViewEvent(screen);
    },

    /** Colours the status bar for screens that don't do so themselves. Only iOS leaves that to the app. */
    setStatusBarView: (
      from: string | undefined,
      to: string,
      show: (style: 'dark-content' | 'light-content') => void,
    ): void => {
      if (isIos() && from !== to) show(to === MODAL ? 'dark-content' : 'light-content');
    },

    sendNotificationViewedEvent: (category: string, details?: CampaignDetails): void => {
      const campaign = isEmpty(details) ? getCampaignDetails() : details;
      whenIdle(() =>
        options.trackEvent(category, 'viewed_notification', {
          screen_name: 'notification',
          cta: 'clicked_notification',
          ...campaign,
          onBoardingStatus: '',
        }),
      );
    },
  };
};

export type LinkUtilities<Root extends LinkState> = ReturnType<typeof createLinkUtilities<Root>>;
