/*
 * Builds the place and the city requests from one set of options, which tells the shared code how
 * to read this suite's store and which further actions to send. Both get the same object, so a
 * change to an option reaches both.
 */
import { createCityEpics } from '@tavreno/common/domain/cities/createCityEpics';
import { createPlaceEpics } from '@tavreno/common/domain/places/createPlaceEpics';
import type { PlaceOptions } from '@tavreno/common/domain/places/PlaceOptions';
import { updateLessOwnerPropFilter, TM_SHOW_LESS_FILTER_CONFIG } from '../../premium/premiumPlanActions';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import type { PlacesState } from './PlacesState';
import { getServiceUrlTable } from '@tavreno/common/domain/search/searchUrls';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { trackEventAction } from '@tavreno/common/frame/analytics/trackEventAction';

const placeOptions: PlaceOptions<PlacesState> = {
  getUrls: getServiceUrlTable,
  getService: ServiceSelectors.getService,
  getCity: SelectedCitySelectors.getCurrentSelectedCity,
  // Any status other than "online" counts as not being online.
  isOnline: ({ netInfo }) => netInfo.status === 'online',
  afterCity: () => [updateLessOwnerPropFilter(TM_SHOW_LESS_FILTER_CONFIG.NOT_APPLIED)],
  // Gives a list of actions, here one analytics event with the text that was searched.
  foundNothing: (searchString) => [trackEventAction('search', 'no_results_found', { searchString })],
};

export const placeRequests = createPlaceEpics(placeOptions);
export const cityRequests = createCityEpics(placeOptions);
