import { createAction } from '@reduxjs/toolkit';
import { AGAIN, queryOf } from '@tavreno/common/domain/places/placeUrls';
import { phoneOS } from '@tavreno/common/platform/platform';
import { recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { getAPIUrl } from '../sellerHosts';
import { sellerRequest } from '../state/sellerRequest';
import type { FoundPlace, PlaceQuery } from './placesRoutes';

interface LocalitySearch extends Answering<readonly FoundPlace[]> {
  params: PlaceQuery;
}

/** Localities by name. Whoever types on drops the search before. */
export const searchLocalities = createAction<LocalitySearch>('SEARCH_LOCALITIES');

const KINDS: readonly unknown[] = ['locality', 'sublocality', 'neighbourhood'];
const COUNTRY = /,\s*india,?\s?\d*$/i;

/** Those that lie in the city, named without their country and pin code. */
export const localitiesIn = (answer: unknown, city: unknown): FoundPlace[] =>
  recordsOf(answer).flatMap((place) => {
    const { uuid, name, full_name, type, bounding_box_uuids: around } = place;
    const isInCity = !city || (Array.isArray(around) && around.includes(city));
    if (!textOf(uuid) || !KINDS.includes(type) || !isInCity) return [];
    const fullName = (textOf(full_name) || textOf(name)).replace(COUNTRY, '');
    return [{ ...place, uuid: textOf(uuid), name: textOf(name), full_name: fullName }];
  });

export const localitySearchEpic = sellerRequest({
  on: searchLocalities,
  overlap: 'latest',
  debounce: 300,
  public: true,
  resumes: false,
  retry: AGAIN,
  request: ({ payload: { params } }, _state, { ajax }) =>
    ajax.get(
      getAPIUrl('regions', 'location-suggest') +
        queryOf({ source_name: SELLER_CONSTANTS.SOURCE_NAME, platform: phoneOS(), ...params }),
    ),
  answer: (answer, { payload: { params } }) => localitiesIn(answer, params.polygon_uuid),
});
