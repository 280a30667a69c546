/*
 * Builds the functions through which the filter screen reports to analytics. Each tracked event
 * passes through send, which picks the category by source and adds the service and the filter
 * types in use to the event's own label. Some steps also send a screen view. Nothing is remembered
 * between calls, so the caller has to say whether a search is the first.
 */
import { sendScreenViewEvent } from '@tavreno/common/domain/search/sendScreenViewEvent';
import { getFiltersArray, type AnyFilters, type PriceBounds } from '../../listings/filters/getFiltersArray';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { FiltersTarget } from './editedFilters';

/**
 * These are also the names of the filter fields that the pickers fill.
 */
export type PickerName = 'localities' | 'subBrokers' | 'projects';

const { LEADS_FILTERS, LISTINGS_FILTERS } = Analytics.EVENT_CATEGORY;
const { APPLIED_FILTERS, LISTING_FILTERS_RESET, LOCALITY_SEARCHED, SUB_BROKER_SEARCHED, VIEWED_FILTERS } =
  Analytics.EVENT_ACTION;
const { applyFiltersLabel, localityFiltersLabel, localitySearchLabel, resetFiltersLabel } =
  Analytics.EVENT_LABEL;

/** What analytics hear of the filter screen. */
export const createFilterEvents = (
  { source, service, isCommercial = false }: FiltersTarget,
  bounds: PriceBounds,
) => {
  const isOfLeads = source === SELLER_CONSTANTS.FILTERS_SOURCE_LEADS;
  const send = (action: string, filters: AnyFilters, label: object): void => {
    // The bounds go along with the filters to getFiltersArray. Two types are sent as one text
    // joined by a comma, with a count of 2.
    const types = getFiltersArray(filters, bounds);
    trackEvent(isOfLeads ? LEADS_FILTERS : LISTINGS_FILTERS, action, {
      ...label,
      service_type: service,
      filter_types: types.join(','),
      filter_count: types.length,
    });
  };
  const see = (): void => sendScreenViewEvent(isOfLeads ? 'lead filters' : 'listing filters');
  // The label of the opening event for each picker.
  const openings = {
    localities: localityFiltersLabel,
    subBrokers: { cta: 'sub_broker_filter' },
    projects: { cta: 'project_filter', isComm: isCommercial },
  };

  return {
    pickerOpened: (picker: PickerName, filters: AnyFilters): void => {
      // Opening the localities sends the tracked event but no screen view.
      if (picker !== 'localities') see();
      send(VIEWED_FILTERS, filters, openings[picker]);
    },
    pickerDone: (picker: PickerName, filters: AnyFilters, localities: readonly string[]): void => {
      see();
      // Later spreads win, so for sub-brokers their cta replaces one from the locality label. The
      // locality fields are filled for every picker; with none chosen they are an empty text and
      // 0.
      send(APPLIED_FILTERS, filters, {
        ...localityFiltersLabel,
        ...(picker === 'subBrokers' && openings.subBrokers),
        locality: localities.join(','),
        locality_count: localities.length,
      });
    },
    searched: (picker: PickerName, filters: AnyFilters, isFirst: boolean): void => {
      see();
      // Every search counts as a screen view, but only the first is tracked as an action.
      if (!isFirst) return;
      const isTeam = picker === 'subBrokers';
      send(isTeam ? SUB_BROKER_SEARCHED : LOCALITY_SEARCHED, filters, {
        ...localitySearchLabel,
        ...(isTeam && { cta: 'sub_brokers_searched' }),
      });
    },
    /** With the filters that were in force. */
    reset: (applied: AnyFilters): void => send(LISTING_FILTERS_RESET, applied, resetFiltersLabel),
    applied: (filters: AnyFilters): void => send(APPLIED_FILTERS, filters, applyFiltersLabel),
  };
};
