/*
 * Loads what an owner's home shows: the number of enquiries for a listing, and the languages in
 * which the owner can be called, along with the choice of one. Counts go to the slice in
 * `listingLeadTotals`, while languages are read as a whole and later patched with the choice once
 * the server has taken it.
 */
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { phoneOS } from '@tavreno/common/platform/platform';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { listingUrls } from '../../listings/listingUrls';
import { showErrorMessage } from '../../shared/generalActions';
import { loginCookie } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { leadUrls } from '../leadUrls';
import {
  fetchLanguagesList,
  fetchListingSpecificLeads,
  postOwnerLanguage,
  resetLeadsLoader,
  setLanguagesData,
  setListingSpecificLeads,
  type OwnerLanguages,
} from './ownerLeadActions';

const { ERROR_MESSAGE, SOURCE_NAME } = SELLER_CONSTANTS;

const asked = (fields: Parameters<typeof queryOf>[0] = {}): string =>
  queryOf({ ...fields, platform: phoneOS(), source_name: SOURCE_NAME });

const totalEpic = sellerRequest({
  on: fetchListingSpecificLeads,
  overlap: 'latest',
  // A newer request replaces only one for the same listing, so counts for several listings can
  // load side by side. The flag keeps office 1, `true 1`, apart from home 1, `false 1`.
  key: ({ payload: { listing, isCommercial = false } }) => `${isCommercial} ${listing.id}`,
  request: ({ payload: { listing, isCommercial } }, state, { ajax }) => {
    const query = asked({
      service_object_id: listing.id,
      property_category_id: isCommercial ? PROPERTY_CATEGORY_TYPES.COMMERCIAL.id : undefined,
    });
    return ajax.get(listingUrls.sellerListingLeadsCount() + query, loginCookie(state));
  },
  done: (answer, { payload: { listing, isCommercial } }) => {
    // Its total may count those who have only looked.
    const { leads, total: all } = fieldsOf(fieldsOf(fieldsOf(answer).data)[listing.id]);
    // With 4 leads and a total of 90 this gives 4; the 90 is used only when `leads` holds no
    // number.
    const total = numberIn(leads) ?? numberIn(all);
    // Without a number the earlier total stays, and the loading flag is lowered by
    // `resetLeadsLoader` below.
    return total === undefined ? [] : setListingSpecificLeads({ id: listing.id, isCommercial, total });
  },
  failed: (err) => showErrorMessage({ err }),
  ended: ({ payload }) => resetLeadsLoader(payload),
});

const readLanguages = (answer: unknown): OwnerLanguages => {
  const { preferred_language: preferred, languages } = fieldsOf(answer);
  return {
    preferred_language: textOf(preferred),
    languages: recordsIn(languages).flatMap(({ id, name }) =>
      textOf(name) ? [{ id: wordOf(id), name: textOf(name) }] : [],
    ),
  };
};

const languagesEpic = sellerRequest({
  on: fetchLanguagesList,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(leadUrls.fetchLanguageList() + asked(), loginCookie(state)),
  done: (answer) => (isEmpty(answer) ? [] : setLanguagesData(readLanguages(answer))),
});

const chooseLanguageEpic = sellerRequest({
  on: postOwnerLanguage,
  overlap: 'latest',
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post(leadUrls.fetchLanguageList() + asked(), body, loginCookie(state)),
  done: (answer, { payload: { body, callback } }, { ownerListingLeads: { languageData } }) => {
    // An empty answer means that the choice wasn't kept, so the caller isn't called back and the
    // stored language stays.
    if (isEmpty(answer)) return showErrorMessage({ errorMessage: ERROR_MESSAGE });
    callback?.();
    // The body holds only what was chosen; spreading it last changes that and keeps the list of
    // languages.
    return setLanguagesData({ ...languageData, ...body });
  },
  failed: () => showErrorMessage({ errorMessage: ERROR_MESSAGE }),
});

/** What an owner’s home says of the enquiries, and of who answers them. */
export const ownerHomeEpics = [totalEpic, languagesEpic, chooseLanguageEpic];
