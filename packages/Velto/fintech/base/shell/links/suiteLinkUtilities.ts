/*
 * Supplies the shared link utilities with the suite's own parts: its tracking, its search and city
 * actions, and the names of its front, place picker and login screens. Push handling uses the
 * result to report a viewed push and to switch city and service.
 */
import { setSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import { citiesOf } from '@tavreno/common/domain/cities/cityRecords';
import { setCityUuid } from '@tavreno/common/domain/places/placeActions';
import { setSearchCount, switchService } from '@tavreno/common/domain/search/searchActions';
import { serviceNamed } from '@tavreno/common/domain/search/serviceNamed';
import { sendScreenViewEvent } from '@tavreno/common/domain/search/sendScreenViewEvent';
import { createLinkUtilities } from '@tavreno/common/frame/links/createLinkUtilities';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';

export const suiteLinkUtilities = createLinkUtilities<SuiteState>({
  trackEvent,
  sendScreenViewEvent,
  switchService,
  serviceNamed,
  // Selecting a city takes both actions, as in selectDefaultCity.
  selectCity: (city) => [setCityUuid({ uuid: city.uuid }), setSelectedCity(city)],
  getCities: ({ citySelect }, service) => citiesOf(citySelect, service),
  endSearch: () => [setSearchCount(0)],
  homes: ['VELTO_LANDING_SCREEN'],
  placePickers: ['localitySelect'],
  logins: ['LOGIN_GATEWAY', 'LOGIN_OTP_VIEW'],
});
