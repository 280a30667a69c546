/*
 * Fetches how listings do, and the highlights to choose from, and turns the answers into actions
 * for the listingExtras and highlights slices. Each epic names the action it listens to, builds a
 * request or returns undefined to send none, and reads the answer with fieldsOf, since its shape
 * isn't known beforehand. The requests about a seller's own listings carry the login cookie; the
 * one for highlights doesn't.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { addExtraQueryParamsGostrin } from '@tavreno/common/frame/host/addExtraQueryParamsGostrin';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { addDefaultQueryParams } from '../../shared/addDefaultQueryParams';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  fetchHighlightsList,
  fetchListingImpression,
  getDetailPropertInsiteData,
  getPerformanceInsightsData,
  getPropertInsiteData,
} from '../listingActions';
import { listingUrls } from '../listingUrls';
import { loginCookie } from '../../shared/loginHeader';
import {
  fetchHighlights,
  highlightsFailed,
  setDetailPropertInsightData,
  setImpressionLoadingState,
  setListingImpression,
  setPerformanceInsightData,
  setPropertInsightData,
} from './extraActions';
import { getHighlightsMapping } from './highlights';

const { getLoginAuthToken, getProfileUuid } = UserSelectors;

const leadsEpic = sellerRequest({
  on: getPropertInsiteData,
  // Without a login token or a listing id nothing is requested.
  request: ({ payload: { listingId } }, state, { ajax }) =>
    getLoginAuthToken(state) && listingId
      ? ajax.get(
          addDefaultQueryParams(
            listingUrls.sellerListingLeadsCount() + queryOf({ service_object_id: listingId }),
          ),
          loginCookie(state),
        )
      : undefined,
  done: (answer: unknown, { payload: { listingId } }) => {
    const response = fieldsOf(fieldsOf(answer).data);
    // Passed on only if it holds something for the listing that was asked about; otherwise no
    // action follows, and what the store has stays.
    return response[listingId] ? setPropertInsightData({ response }) : [];
  },
});

/**
 * Needs the seller's profile as well as the token and the listing, because the query names both
 * profile and listing.
 */
const detailsEpic = sellerRequest({
  on: getDetailPropertInsiteData,
  request: ({ payload: { listingId } }, state, { ajax }) => {
    const profileUuid = getProfileUuid(state);
    if (!getLoginAuthToken(state) || !listingId || !profileUuid) return undefined;
    const query = queryOf({ profileUuid, serviceObjectId: listingId });
    const url = addDefaultQueryParams(listingUrls.fetchPropertyInsights() + query);
    return ajax.get(addExtraQueryParamsGostrin(url), loginCookie(state));
  },
  done: (answer: unknown, { payload: { listingId } }) => {
    const response = fieldsOf(fieldsOf(answer).data);
    return response[listingId] ? setDetailPropertInsightData({ response }) : [];
  },
});

const performanceEpic = sellerRequest({
  on: getPerformanceInsightsData,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(listingUrls.getPerformanceInsights(), loginCookie(state)),
  done: (answer: unknown) => setPerformanceInsightData(fieldsOf(fieldsOf(answer).data)),
});

const impressionEpic = sellerRequest({
  on: fetchListingImpression,
  overlap: 'latest',
  request: ({ payload: { id } }, state, { ajax }) =>
    id && getLoginAuthToken(state)
      ? ajax.get(listingUrls.fetchImpressionInsights() + queryOf({ flat_id: id }), loginCookie(state))
      : undefined,
  done: (answer: unknown, { payload: { id } }) => {
    const { views_list: views } = fieldsOf(answer);
    // The views come as a bare list, so they are put under the listing's id here for the reducer
    // to merge. An answer without a list leaves earlier views untouched.
    return Array.isArray(views) ? setListingImpression({ [id]: views }) : [];
  },
  // Takes down the flag that the listingExtras reducer raises on fetchListingImpression.
  ended: () => setImpressionLoadingState(false),
});

/** The selling points to choose from are the same for everybody. */
const highlightsEpic = sellerRequest({
  on: fetchHighlightsList,
  overlap: 'latest',
  public: true,
  request: (_action, _state, { ajax }) => ajax.get(listingUrls.highlights(), { Accept: 'application/json' }),
  // An answer without a single readable highlight counts as a failure, so an empty choice isn't
  // stored as if it had come. The raw response is passed on, and the highlights reducer maps it
  // again.
  done: (response: unknown, { payload }) =>
    getHighlightsMapping(response).length
      ? fetchHighlights({ response, serpId: payload?.serpId ?? 1 })
      : highlightsFailed(),
  failed: () => highlightsFailed(),
});

/** How listings do. */
export const insightEpics = [leadsEpic, detailsEpic, performanceEpic, impressionEpic, highlightsEpic];
