/*
 * Carries out what follows from a broker's steps in the owner search: it counts homes, closes
 * lists that no longer fit, turns typed words into filters and keeps the recent searches. The
 * epics meet only through the store: each waits for certain actions, reads the current state where
 * it needs it, and sends actions on. A typed search, for example, ends in
 * `setBrokerOwnerFilterData`, which `forgetHomes` hears as well.
 */
import { filter, map, mergeMap, switchMap, take } from 'rxjs';
import { createTextSearchEpics } from '@tavreno/common/domain/search/createTextSearchEpics';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { questionOf } from '@tavreno/common/domain/search/questionOf';
import { readsNothing } from '@tavreno/common/domain/search/readsNothing';
import {
  changeLastSearchFilter,
  fetchedTextSearchResults,
  storeRecentSearch,
  textSearch,
} from '@tavreno/common/domain/search/searchActions';
import { getServiceUrlTable } from '@tavreno/common/domain/search/searchUrls';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import {
  fetchOwnerSearchCount,
  resetContactedListings,
  setBrokerOwnerFilterData,
  setOwnerSearchCount,
} from '../brokerOwnerActions';
import {
  getBrokerService,
  getOwnerSearchFilters,
  getSlotData,
  isExclusive,
  UNCOUNTED,
} from '../brokerOwnerSubscription';
import { contactedOwnersActions, contactedOwnersEpic } from './contactedOwners';
import { ownerHomesActions, ownerHomesEpic, toldIn } from './ownerHomes';
import { ownerCountAddress } from './ownerSearchQuery';

type OwnerEpic = AppEpic<SellerState>;

/**
 * Quick changes of the filters are gathered for 300 ms, and only the latest request counts.
 */
const countHomes = sellerRequest({
  on: fetchOwnerSearchCount,
  overlap: 'latest',
  debounce: 300,
  request: ({ payload: { params } }, state, { ajax }) => {
    const { searchCount } = getServiceUrlTable(
      params.serviceName === SERVICE_TYPE.RENT_LC ? SERVICE_TYPE.RENT_LC : SERVICE_TYPE.BUY_LC,
    );
    return ajax.get<unknown>(ownerCountAddress(searchCount, params, isExclusive(getSlotData(state))));
  },
  // `??` steps in only when no number can be read, so a counted 0 stays 0 and isn't taken for
  // `UNCOUNTED`.
  done: (answer) => setOwnerSearchCount(numberIn(fieldsOf(toldIn(answer)).total) ?? UNCOUNTED),
  // The number of another search would keep a broker from the homes of this one.
  failed: () => setOwnerSearchCount(UNCOUNTED),
});

/** Homes of another service or city would pass for those of the search. The contacted owners come anew, too. */
const forgetHomes: OwnerEpic = (actions) =>
  actions.pipe(
    mergeMap((action) => {
      if (setBrokerOwnerFilterData.match(action)) {
        const { brokerOwnerListings, service, selectedCity } = action.payload;
        // The first of the three that is set decides. An empty `brokerOwnerListings` array is
        // truthy and closes the list too, while a payload with nothing but `filterParams` leaves
        // the homes in place.
        return (brokerOwnerListings ?? service ?? selectedCity) ? [ownerHomesActions.close()] : [];
      }
      return resetContactedListings.match(action)
        ? [contactedOwnersActions.close('buy'), contactedOwnersActions.close('rent')]
        : [];
    }),
  );

/** All are owners, and none of them is looked for around a point. */
const amongOwners = ({ prop_by: _sellers, radius: _radius, ...found }: FilterParams): FilterParams => found;

/** The search becomes what a typed text asks for. Without a place in the text, it stays where it was. */
const applyTypedSearch: OwnerEpic = (actions, state) => {
  const searched = (): FilterParams => getOwnerSearchFilters(state.value);
  return actions.pipe(
    filter(textSearch.match),
    switchMap(() => {
      // Taken when the text is sent, to be compared once the answer is there. A newer text makes
      // `switchMap` drop the wait for the older one.
      const asked = questionOf(searched());
      return actions.pipe(
        filter(fetchedTextSearchResults.match),
        take(1),
        // Who has chosen another city, service or filter meanwhile has moved on.
        filter(() => questionOf(searched()) === asked),
        map(({ payload }) => {
          if (payload.status === 'failure')
            return showNewToast('Your search could not be read. Please try again.');
          const { filters } = payload;
          // Read before the spread below, because these fields of the current search have to
          // outlive what the text brings.
          const { base, prop_by, radius, serviceName } = searched();
          if (readsNothing(filters, serviceName))
            return showNewToast('We found no place or filter in your words. Try “2 BHK under 80 L”.');
          // The order matters: the filters from the text come first, and the search's own sellers,
          // radius and service are laid over them. An empty `base` from the text counts as no
          // place, so “2 bhk” alone changes the rooms and keeps the localities.
          return setBrokerOwnerFilterData({
            filterParams: {
              ...amongOwners(filters),
              prop_by,
              radius,
              serviceName,
              base: filters.base?.length ? filters.base : base,
            },
          });
        }),
      );
    }),
  );
};

/**
 * Two searches are the same here when service, city and places agree in the same order; [a, b] and
 * [b, a] count as different. Price or rooms play no part.
 */
const placesOf = ({ serviceName, city_uuid: city, base = [] }: FilterParams): string =>
  JSON.stringify([serviceName, city, base.map(({ uuid, id }) => uuid ?? id)]);

/** A search that was only narrowed down takes the place of the last one. */
const rememberSearch: OwnerEpic = (actions, state) =>
  actions.pipe(
    filter(ownerHomesActions.open.match),
    map(({ payload: { filter: filters } }) => {
      const { serviceName: service = SERVICE_TYPE.BUY_LC } = filters;
      // With no search remembered yet `last` is undefined, and the search is stored as a new one.
      const [last] = state.value.recentSearches.list ?? [];
      return last && placesOf(last) === placesOf(filters)
        ? changeLastSearchFilter({ changedFilters: filters, service })
        : storeRecentSearch({ filterParams: filters, service });
    }),
  );

export const ownerSearchEpics: readonly OwnerEpic[] = [
  countHomes,
  forgetHomes,
  ownerHomesEpic,
  contactedOwnersEpic,
  ...createTextSearchEpics<SellerState>({
    getUrls: getServiceUrlTable,
    // Until a service is chosen, typed words are read as a search for homes to buy.
    getServiceName: (state) => getBrokerService(state)?.name ?? SERVICE_TYPE.BUY_LC,
  }),
  applyTypedSearch,
  rememberSearch,
];
