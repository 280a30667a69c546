/*
 * Turns four fetch actions of the seller home into requests and their answers into actions that
 * fill the home state. Each epic picks its request from action and state, then reads the answer
 * field by field, so that odd values become empty ones before they reach the store. News and cards
 * also say what follows a failure: news are emptied and marked as failed, while cards are left
 * alone and the offers are still fetched. The other two leave the state as it is when the answer
 * is empty.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import {
  fetchOwnerDiscountAndVouchers,
  fetchOwnerDiscountAndVouchersSegmented,
} from '../packages/offers/offerActions';
import {
  fetchDashboardCards,
  fetchedDashboardCardsSuccess,
  fetchingNews,
  fetchListingUploadTrainingVideo,
  fetchRegionalLanguageText,
  HomeSelectors,
  setListingUploadTrainingVideo,
  setRegionalLanguageText,
  setSellerNews,
  setShowTutorialVideoTooltips,
} from './home';
import { loginCookie } from './loginHeader';
import { getAPIUrl, SERVICE } from './sellerHosts';
import { sellerRequest } from './state/sellerRequest';
import type { SellerState } from './state/SellerState';
import { UserSelectors } from './UserSelectors';

const { getIsOwner, getProfileUuid, getSalesCityDetails, getUserPhoneNos } = UserSelectors;

const homeContentUrls = {
  /** `[{ id, title, thumbnail, url, category, published_at, minutes_to_read }]` */
  news: (city: string) => `${SERVICE.seo}/news/get_news_by_slug${queryOf({ slug: city.toLowerCase() })}`,
  /**
   * `{ monetization: [{ key, theme, … }], actionCards: [{ theme: [{ key, title, text, label, url }] }],
   * renewal: { isEligibleForRenewal, opportunityStatus } }`
   */
  dashboardCards: () => getAPIUrl('gostrin', 'dashboard-cards'),
  getListingUploadTrainingVideo: () => getAPIUrl('supply', 'training-video'),
  /** `{ texts: [{ key, text }] }` */
  getRegionalLanguageText: () => getAPIUrl('supply', 'regional-texts'),
};

/**
 * Without a city no request is made and `skipped` stores an empty list with no error, so "no city"
 * can be told apart from "failed".
 */
const newsEpic = sellerRequest({
  on: fetchingNews,
  overlap: 'latest',
  request: ({ payload: { cityName } }, _state, { ajax }) =>
    cityName ? ajax.get(homeContentUrls.news(cityName)) : undefined,
  skipped: () => setSellerNews({ error: false, data: [] }),
  // An answer that is no list counts as an error even when the request succeeded: `{ posts: [] }`
  // gives `error: true` and no data.
  done: (answer) => setSellerNews({ error: !Array.isArray(answer), data: recordsIn(answer) }),
  failed: () => setSellerNews({ error: true, data: [] }),
});

/** What an owner is offered depends on what they were told last. */
const offersFor = (state: SellerState) =>
  getIsOwner(state) ? [fetchOwnerDiscountAndVouchers(), fetchOwnerDiscountAndVouchersSegmented()] : [];

const cardsEpic = sellerRequest({
  on: fetchDashboardCards,
  overlap: 'latest',
  // The request carries the login both as a header and as a cookie, taken from the state.
  request: (_action, state, { ajax }) =>
    ajax.get(`${homeContentUrls.dashboardCards()}?newActionCards=true`, loginCookie(state)),
  done: (answer, _action, state) => {
    // `fieldsOf` comes before each destructuring, so a missing `renewal` gives undefined fields
    // rather than an exception.
    const { monetization, actionCards, renewal } = fieldsOf(answer);
    const { isEligibleForRenewal, opportunityStatus } = fieldsOf(renewal);
    // The order counts: the cards are stored first, then the offers are asked for. Eligibility has
    // to be exactly `true`; a string "true" is stored as false.
    return [
      fetchedDashboardCardsSuccess({
        monetization: recordsIn(monetization),
        actionCards: recordsIn(actionCards),
        renewal: {
          isEligibleForRenewal: isEligibleForRenewal === true,
          opportunityStatus: textOf(opportunityStatus),
        },
      }),
      ...offersFor(state),
    ];
  },
  // Those that were there stay.
  failed: (_error, _action, state) => offersFor(state),
});

const trainingVideoEpic = sellerRequest({
  on: fetchListingUploadTrainingVideo,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(
      homeContentUrls.getListingUploadTrainingVideo() + queryOf({ profile_uuid: getProfileUuid(state) }),
    ),
  done: (answer, _action, state) => {
    const video = fieldsOf(fieldsOf(answer).data);
    // Returning no actions keeps whatever video was stored before.
    if (isEmpty(video)) return [];
    const videoUrl = textOf(video.video_url);
    // Both conditions are needed: `show_video: true` without an address is stored as `showVideo:
    // false`, and the tooltip action is then left out.
    const showVideo = video.show_video === true && videoUrl !== '';
    return [
      setListingUploadTrainingVideo({ showVideo, videoUrl }),
      ...(showVideo ? [setShowTutorialVideoTooltips(HomeSelectors.getAutoPlayVideoShown(state))] : []),
    ];
  },
});

const regionalTextsEpic = sellerRequest({
  on: fetchRegionalLanguageText,
  overlap: 'latest',
  // The texts depend on the seller's sales city and phone numbers, both read when the action
  // arrives.
  request: (_action, state, { ajax }) =>
    ajax.post(homeContentUrls.getRegionalLanguageText(), {
      bounding_box_uuid: getSalesCityDetails(state).uuid,
      phone_number: getUserPhoneNos(state),
    }),
  // An empty answer writes nothing. Otherwise the list becomes one object: `[{ key: 'a', text: 'x'
  // }, { key: '', text: 'y' }]` gives `{ a: 'x' }`. Entries without a key are dropped, and of two
  // with the same key the later one wins.
  done: (answer) =>
    isEmpty(answer)
      ? []
      : setRegionalLanguageText(
          Object.fromEntries(
            recordsIn(fieldsOf(answer).texts).flatMap(({ key, text }) =>
              textOf(key) ? [[textOf(key), textOf(text)]] : [],
            ),
          ),
        ),
});

/** What the back end writes on a seller’s home. */
export const homeContentEpics = [newsEpic, cardsEpic, trainingVideoEpic, regionalTextsEpic];
