/*
 * Sets up the common link utilities for the seller's state, with the seller's own tracking, its
 * way to choose cities and the route names that count as homes, place pickers and logins.
 */
import { getOperatingCities } from '@tavreno/common/domain/accounts/UserSelectors';
import { listOfCities } from '@tavreno/common/domain/cities/cityRecords';
import { setSearchCount, switchService } from '@tavreno/common/domain/search/searchActions';
import { serviceNamed } from '@tavreno/common/domain/search/serviceNamed';
import { setSelectedCityData } from '@tavreno/common/frame/state/common/commonActions';
import { createLinkUtilities } from '@tavreno/common/frame/links/createLinkUtilities';
import { sendScreenViewEvent } from '@tavreno/common/domain/search/sendScreenViewEvent';
import { trackEvent } from '../shared/analytics';
import type { SellerState } from '../shared/state/SellerState';

export const sellerLinkUtilities = createLinkUtilities<SellerState>({
  trackEvent,
  sendScreenViewEvent,
  switchService,
  serviceNamed,
  // The answer is an array of actions, even for one; endSearch below keeps the same form.
  selectCity: (city) => [setSelectedCityData(city)],
  // Read from the state passed in at each call, so the list follows the operating cities.
  getCities: (state) => listOfCities(getOperatingCities(state)),
  endSearch: () => [setSearchCount(0)],
  homes: ['homeTab'],
  placePickers: ['allLocalities'],
  logins: ['login', 'signIn', 'enterNumber', 'signWithOTP', 'signUp', 'forgotPassword'],
});
