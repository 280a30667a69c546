import { setSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import { citiesOf } from '@tavreno/common/domain/cities/cityRecords';
import { setCityUuid } from '@tavreno/common/domain/places/placeActions';
import { setSearchCount } from '@tavreno/common/domain/search/searchActions';
import { sendScreenViewEvent } from '@tavreno/common/domain/search/sendScreenViewEvent';
import { createLinkUtilities } from '@tavreno/common/frame/links/createLinkUtilities';
import { switchService } from '../../search/filters/filterActions';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';

export const suiteLinkUtilities = createLinkUtilities<SuiteState>({
  trackEvent,
  sendScreenViewEvent,
  switchService,
  selectCity: (city) => [setCityUuid({ uuid: city.uuid }), setSelectedCity(city)],
  getCities: ({ citySelect }, service) => citiesOf(citySelect, service),
  endSearch: () => [setSearchCount(0)],
  homes: ['VELTO_LANDING_SCREEN'],
  placePickers: ['localitySelect'],
  logins: ['LOGIN_GATEWAY', 'LOGIN_OTP_VIEW'],
});
