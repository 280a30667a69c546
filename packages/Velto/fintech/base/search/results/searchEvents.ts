/*
 * Sends the analytics events of searches and of a home's details. The details trackers build on
 * trackDetailsEvent, which returns a thunk: they do nothing until dispatched, and then wait for
 * idle time. sendMarketingEvents needs no dispatch and sends at once, to the app's own tracking
 * and to Branch.
 */
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { gaToBranchConversion, sendEventToBranchIo } from '@tavreno/common/frame/analytics/branchEvents';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { trackEventAction } from '@tavreno/common/frame/analytics/trackEventAction';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { trackEvent } from '../../shared/analytics';
import type { FilterState } from '../filters/filterState';
import {
  buildFilterAnalytics,
  constructLabel,
  FLAG_SEARCH_INFO,
  getFilterParams,
  type NotifiedCity,
} from './searchLabels';

const DETAILS = 'details_page';
const REMARKETING = 'app_remarketing';

export const EVENT_ACTIONS = {
  OPEN_PAGE: 'open',
  VIEW_IMAGE: 'image_viewed',
  FILL_CRF: 'filled_crf',
} as const;

/**
 * The two slices that the label is built from; a store that has them can run these thunks.
 */
type State = Pick<FilterState, 'common' | 'filterParams'>;

/** Tracks an event once nothing moves any more. With `FLAG_SEARCH_INFO` it tells what was searched, too. */
export const trackDetailsEvent =
  (category: string, action: string, label: Label, flag?: string, propertyData: Listing = {}) =>
  (dispatch: Dispatch, getState: () => State): void =>
    whenIdle(() => {
      // Read inside the idle callback, so the event tells the filters as they are when it goes
      // out, not as they were at dispatch.
      const { common, filterParams } = getState();
      // Without a flag the label goes out unchanged, with no service, screen name or filters
      // added.
      const told = flag
        ? constructLabel(
            getFilterParams(filterParams),
            label,
            common.service.name ?? '',
            undefined,
            flag,
            // The page that the event names goes before the one in sight.
            label.screen_name ? { ...propertyData, screen_name: label.screen_name } : propertyData,
          )
        : label;
      dispatch(trackEventAction(category, action, told));
    });

/**
 * The dealsCached argument counts for the one source checked below; with any other it is ignored.
 */
export const trackOpenEvent = (label: Label = {}, propertyData: Listing = {}, dealsCached?: unknown) =>
  trackDetailsEvent(
    DETAILS,
    EVENT_ACTIONS.OPEN_PAGE,
    // Spelled so in the reports.
    label.from === 'home_page_caraousel' ? { ...label, deals_cached: dealsCached } : label,
    FLAG_SEARCH_INFO,
    propertyData,
  );

export const trackImageViewedEvent = (source: string, index: number) =>
  trackDetailsEvent(DETAILS, EVENT_ACTIONS.VIEW_IMAGE, { source, index });

/**
 * Shares the 'open' action with trackOpenEvent but passes no flag, so the label holds the source
 * alone.
 */
export const trackAdditionalPropertiesEvents = (source: string) =>
  trackDetailsEvent(DETAILS, EVENT_ACTIONS.OPEN_PAGE, { source });

export const trackCrfFilledEvent = (label: Label = {}, propertyData: Listing = {}) =>
  trackDetailsEvent('conversion', EVENT_ACTIONS.FILL_CRF, label, FLAG_SEARCH_INFO, propertyData);

/** For campaigns that speak to people who have searched. */
export const sendMarketingEvents = (
  eventName: string,
  service: string,
  city: NotifiedCity,
  filters: FilterParams,
): void => {
  // The filters travel as one JSON string, under the same report names that constructLabel uses.
  const told = { city, filters: JSON.stringify(buildFilterAnalytics(filters, service)) };
  trackEvent(REMARKETING, eventName, { service, ...told });
  // Branch gets the service alone, without city or filters, under a name derived from
  // 'app_remarketing_' plus the event name.
  sendEventToBranchIo(gaToBranchConversion(`${REMARKETING}_${eventName}`), { service });
};
