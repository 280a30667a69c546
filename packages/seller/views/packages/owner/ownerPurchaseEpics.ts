/*
 * Connects five owner actions with the server: packages already paid for, benefits in a city,
 * package cards, a payment left incomplete and the wish for a callback. Each is described to
 * sellerRequest by its starting action, its overlap rule, the call and what the answer becomes.
 * What a call needs comes from the action's payload or the seller state, and nothing is kept here
 * between calls. The four reads take 'latest' as their overlap, while the callback, which posts,
 * takes 'first'.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { loginCookie, loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { packageUrls } from '../packageUrls';
import { withSource } from '../withSource';
import {
  fetchBenifitsByCities,
  fetchOwnerPackageCardData,
  fetchOwnerPaidPackages,
  getPaymentStatus,
  requestCallbackOwner,
  resetPaymentDetails,
  setBenifitsByCities,
  setOwnerPackageCardData,
  setOwnerPaidPackages,
  setPaymentDetails,
} from './ownerPackageActions';
import { getPricingCities } from './pricingCities';
import { readBoughtPackages } from './readBoughtPackages';

/** These services want the token under yet another name. */
const headersOf = (state: SellerState) => ({
  ...loginCookie(state),
  'login-auth-token': UserSelectors.getLoginAuthToken(state) ?? '',
});

/** Where the owner sells first of all. */
const cityOf = (state: SellerState): string =>
  textOf(fieldsOf(UserSelectors.getOperatingCities(state)?.[0]).uuid);

const paidPackagesEpic = sellerRequest({
  on: fetchOwnerPaidPackages,
  overlap: 'latest',
  begin: () => showLoader(),
  request: (_action, state, { ajax }) => ajax.get(packageUrls.ownerPaidPackagesList(), loginHeader(state)),
  // An answer without data sends nothing, so the packages stored before stay. An empty list is
  // truthy, though, and does go through to the store.
  done: (answer) => {
    const { data } = fieldsOf(answer);
    return data ? setOwnerPaidPackages({ myOrderPaidPackages: readBoughtPackages(data) }) : [];
  },
  ended: () => hideLoader(),
});

const benefitsEpic = sellerRequest({
  on: fetchBenifitsByCities,
  overlap: 'latest',
  begin: () => showLoader(),
  // Asks for the first operating city alone. The same cityOf labels the result as benefitsCity, so
  // the two have to change together.
  request: (_action, state, { ajax }) =>
    ajax.get(withSource(packageUrls.fetchPkgDynamicBenefits(cityOf(state))), headersOf(state)),
  done: (answer, _action, state) => {
    // The benefits lie three levels of data below the answer. If nothing is found there, no action
    // goes out and the stored benefits stay.
    const benefitsData = fieldsOf(fieldsOf(fieldsOf(fieldsOf(answer).data).data).data);
    return isEmpty(benefitsData)
      ? []
      : setBenifitsByCities({ benefits: { benefitsCity: cityOf(state), benefitsData } });
  },
  failed: (err) => showErrorMessage({ err }),
  ended: () => hideLoader(),
});

const packageCardsEpic = sellerRequest({
  on: fetchOwnerPackageCardData,
  overlap: 'latest',
  request: ({ payload }, state, { ajax }) => {
    // The listing's own city goes first. With || an empty uuid falls back as well, to the uuids of
    // the operating cities joined by commas: two cities "a" and "b" become "a,b".
    const cities = payload?.listingCityUUID || getPricingCities(UserSelectors.getOperatingCities(state));
    return ajax.get(
      withSource(packageUrls.fetchOwnerPackageCardsData(), {
        cities,
        destination: SELLER_CONSTANTS.SOURCE_NAME,
      }),
      loginCookie(state),
    );
  },
  done: (answer) => {
    // Each card gets its packageBenefits as a list of records, so that readers needn't check the
    // raw field. The card's other fields pass through unchanged.
    const cards = recordsIn(fieldsOf(fieldsOf(answer).data).packageCards).map((card) => ({
      ...card,
      packageBenefits: recordsIn(card.packageBenefits),
    }));
    return cards.length ? setOwnerPackageCardData({ data: cards }) : [];
  },
});

const incompletePaymentEpic = sellerRequest({
  on: getPaymentStatus,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(packageUrls.getIncompletePaymentDetails(), headersOf(state)),
  done: (answer) => {
    const { data } = fieldsOf(answer);
    // What was left unpaid may have been paid since.
    if (isEmpty(data)) return resetPaymentDetails();
    const { packageData, listingId } = fieldsOf(data);
    // With ?? a numeric listing id of 0 is kept, while || turns an empty text into null, so that
    // readers have one value for "no listing".
    return setPaymentDetails({
      paymentDetails: {
        packageData: fieldsOf(packageData),
        listingId: numberIn(listingId) ?? (textOf(listingId) || null),
      },
    });
  },
});

const callbackEpic = sellerRequest({
  on: requestCallbackOwner,
  overlap: 'first',
  request: ({ payload: { id } }, state, { ajax }) =>
    ajax.post(withSource(packageUrls.ownerRequestCallback(), { opportunityId: id }), {}, loginCookie(state)),
  // Just the bare text 'success' counts. Anything else is thrown before onSuccess can run, so the
  // caller isn't told of a callback that wasn't confirmed.
  done: (answer, { payload: { onSuccess } }) => {
    if (answer !== 'success') throw new Error('Nobody will call');
    onSuccess?.();
  },
  failed: (err) => showErrorMessage({ err }),
});

/**
 * The epics above aren't exported one by one: one that is left out of this list never runs.
 */
export const ownerPurchaseEpics = [
  paidPackagesEpic,
  benefitsEpic,
  packageCardsEpic,
  incompletePaymentEpic,
  callbackEpic,
];
