/*
 * Turns the actions of the broker shop into calls to the back end, and the answers into actions
 * for the store. The action starts its epic, request builds the call from payload and state, and
 * done reads the answer and returns what to save. Cities, packages, localities and the chosen
 * price report a failure by an action of their own, while orders, renewals and callbacks show an
 * error message. A purchase takes two steps: createOpportunityBroker yields an id, and the body of
 * updateOpportunityBroker is then built with it.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { addExtraQueryParamsGostrin } from '@tavreno/common/frame/host/addExtraQueryParamsGostrin';
import type { EpicDependencies } from '@tavreno/common/frame/state/epics';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, numberIn, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { packageUrls } from '../packageUrls';
import {
  brokerCallRequested,
  brokerCitiesFailed,
  brokerLocalitiesFailed,
  brokerPackagePriceFailed,
  brokerPackagesListFailed,
  brokerRequestCallback,
  createOpportunityBroker,
  fetchBrokerCitiesList,
  fetchBrokerPackagesList,
  fetchBrokerProductDetails,
  getBrokerProductInfo,
  getLocalitiesList,
  renewBrokerPackage,
  saveBrokerCitiesList,
  saveBrokerPackagePrice,
  saveBrokerPackagesList,
  saveLocalitiesList,
  setBrokerDigitizationKey,
  setBrokerOpportunityId,
  setBrokerPackagePrice,
  setBrokerPropOpportunityId,
  setShowBrokerOnboardingPkgs,
  showBrokerDigitizationPackages,
  updateOpportunityBroker,
  type Id,
} from './brokerShopActions';
import {
  parseBrokerPacksResponse,
  parsebrokerPacksHeaderColor,
  parseDaysConfig,
  readBrokerCities,
  readBrokerLocalities,
  SALE,
} from './readBrokerShop';

const {
  SOURCE_NAME,
  BROKER_SELECT_PACK_1,
  BROKER_SELECT_PLUS_PACK1_VALIDITY,
  BROKER_OPP_STAGENAME_DISC,
  BROKER_CLIENT_TYPE_ID,
} = SELLER_CONSTANTS;

/**
 * Platform and source come after the given fields, so a caller can't override them.
 */
const asked = (fields: Parameters<typeof queryOf>[0] = {}): string =>
  queryOf({ ...fields, platform: phoneOS(), source_name: SOURCE_NAME });

/** This service looks for the login under a name of its own. */
const brokerHeaders = (state: SellerState) => ({
  'Content-Type': 'application/json',
  'login-auth-token': UserSelectors.getLoginAuthToken(state) ?? '',
});

const askForOffer = (state: SellerState, { ajax }: EpicDependencies) =>
  ajax.get(packageUrls.showBrokerDigitizationPackages(), brokerHeaders(state));

/** Nothing when the answer doesn't say. */
const offerIn = (answer: unknown): boolean | undefined => {
  // The type is checked, not the truthiness: a text "true" or a 1 counts as an answer that doesn't
  // say.
  const { data } = fieldsOf(answer);
  return typeof data === 'boolean' ? data : undefined;
};

const keepOffer = (isOffered: boolean) =>
  setBrokerDigitizationKey({ showBrokerDigitizationCard: isOffered, brokerCategory: isOffered ? 1 : 2 });

const offerEpic = sellerRequest({
  on: showBrokerDigitizationPackages,
  overlap: 'latest',
  request: (_action, state, dependencies) => askForOffer(state, dependencies),
  done: (answer) => {
    const isOffered = offerIn(answer);
    // An unclear answer leaves the card as it was, where taking it for a no would hide it.
    return isOffered === undefined ? undefined : keepOffer(isOffered);
  },
});

/** A new broker sees the packages first. Whatever happens, they get on to their first listing. */
const onboardingEpic = sellerRequest({
  on: setShowBrokerOnboardingPkgs,
  overlap: 'first',
  resumes: false,
  request: (_action, state, dependencies) => askForOffer(state, dependencies),
  done: (answer, { payload: { navigateToUploadListing } }) => {
    const isOffered = offerIn(answer);
    // An unclear answer leads on to the listing just as a no does. With a yes the callback travels
    // along as goOn, so that the packages screen can continue the same way.
    if (isOffered)
      getSellerNavigator()?.navigate('BROKER_ONBOARDING_PKG_SCREEN', { goOn: navigateToUploadListing });
    else navigateToUploadListing?.();
    // The newcomer's answer also settles the card, as offerEpic would do.
    return isOffered === undefined ? undefined : keepOffer(isOffered);
  },
  // Nothing is shown or stored on a failure, as the offer mustn't hold up the first listing.
  failed: (_error, { payload }) => payload.navigateToUploadListing?.(),
});

const citiesEpic = sellerRequest({
  on: fetchBrokerCitiesList,
  overlap: 'latest',
  request: (_action, _state, { ajax }) =>
    ajax.get(addExtraQueryParamsGostrin(packageUrls.fetchBrokerCitiesList() + asked())),
  done: (answer) => {
    const { allowedPackagesCitiesList, daysConfig } = fieldsOf(answer);
    // An empty answer counts as a failure, so that it isn't taken for a shop without cities.
    if (isEmpty(answer)) return brokerCitiesFailed();
    return saveBrokerCitiesList({
      allowedPackagesCitiesList: readBrokerCities(allowedPackagesCitiesList),
      daysConfig: parseDaysConfig(daysConfig),
    });
  },
  failed: () => brokerCitiesFailed(),
});

const packagesEpic = sellerRequest({
  on: fetchBrokerPackagesList,
  // The city chosen last counts.
  overlap: 'latest',
  once: false,
  request: ({ payload: { cityUUID, durationList } }, _state, { ajax }) =>
    ajax.post(addExtraQueryParamsGostrin(packageUrls.fetchBrokerPackagesList() + asked()), {
      duration: { durationList },
      pricingParameters: { cityUUID },
    }),
  // The reader leaves out packages without an id or a discounted price, so a group can arrive with
  // fewer packages than were sent, or with none.
  done: (answer) =>
    isEmpty(answer)
      ? brokerPackagesListFailed()
      : saveBrokerPackagesList({
          brokerPackagesList: parseBrokerPacksResponse(answer),
          headerColors: parsebrokerPacksHeaderColor(answer),
        }),
  failed: () => brokerPackagesListFailed(),
});

const localitiesEpic = sellerRequest({
  on: getLocalitiesList,
  // The newest text counts.
  overlap: 'latest',
  // Without a text there is nothing to look for, and the reducer has already emptied the list on
  // the same action.
  request: ({ payload: { cityUUID, typeahead } }, _state, { ajax }) =>
    typeahead
      ? ajax.get(addExtraQueryParamsGostrin(packageUrls.getLocalitiesList() + asked({ cityUUID, typeahead })))
      : undefined,
  // Unlike with cities and packages, an empty answer isn't turned into a failure here: a text may
  // simply have no hits.
  done: (answer) => saveLocalitiesList(readBrokerLocalities(answer)),
  failed: () => brokerLocalitiesFailed(),
});

const priceEpic = sellerRequest({
  on: fetchBrokerProductDetails,
  overlap: 'latest',
  once: false,
  request: ({ payload: { packageId, cityUUID = '' } }, _state, { ajax }) =>
    ajax.post(packageUrls.fetchBrokerProductDetails() + asked({ modal: false }), {
      packageIds: [packageId],
      duration: [BROKER_SELECT_PLUS_PACK1_VALIDITY],
      pricingParameters: { cityUUID },
    }),
  done: (answer) => {
    // One package was asked for with one duration, so the first price is taken. Without one
    // nothing is saved, and an earlier price stays.
    const [price] = recordsIn(fieldsOf(fieldsOf(answer)[BROKER_SELECT_PACK_1]).prices);
    return (
      price &&
      setBrokerPackagePrice({
        brokerPackageDiscountedPrice: numberOf(price.discountedPrice),
        brokerPackagePrice: numberOf(price.markupPrice),
      })
    );
  },
});

const chosenPriceEpic = sellerRequest({
  on: getBrokerProductInfo,
  overlap: 'latest',
  once: false,
  // Both products are asked for in one call, whatever the sale type is. The choice between them is
  // made in done, which gets the same payload back.
  request: ({ payload: { cityUUID = '', localityId, durationList, rentId, resaleId } }, _state, { ajax }) =>
    ajax.post(packageUrls.fetchBrokerProductDetails() + asked({ modal: true }), {
      packageIds: [rentId, resaleId],
      duration: durationList,
      pricingParameters: { cityUUID, localityId },
    }),
  done: (answer, { payload: { saleType, rentId, resaleId, packageValidity } }) => {
    if (isEmpty(answer)) return brokerPackagePriceFailed();
    // The answer is read by product and then by days. For "Sale" with resaleId 7, rentId 5 and a
    // validity of 30 it is the entry 30 of product 7. Any other sale type takes product 5.
    const prices = fieldsOf(fieldsOf(answer)[saleType === SALE ? resaleId : rentId]);
    // A product or duration that the answer leaves out ends up as 0, which the state takes as not
    // to be had.
    return saveBrokerPackagePrice(numberOf(fieldsOf(prices[packageValidity]).discountedPrice));
  },
  failed: () => brokerPackagePriceFailed(),
});

/**
 * Reads the id for done as well as for the promise, so the store and the caller agree on whether
 * there is an order.
 */
const orderIdIn = (answer: unknown): Id | undefined => {
  const { opportunityId: id } = fieldsOf(answer);
  // An empty text or a 0 is no usable id, and || turns both into undefined.
  return (typeof id === 'string' ? id : numberIn(id)) || undefined;
};

const createEpic = sellerRequest({
  on: createOpportunityBroker,
  // The order is for the city chosen last.
  overlap: 'latest',
  // Orders are told apart by their stage and not by their city, so one for a new city takes the
  // place of the former one at the same stage.
  key: ({ payload }) => payload.stageName,
  once: true,
  request: ({ payload: { cityUUID, stageName = BROKER_OPP_STAGENAME_DISC } }, state, { ajax }) =>
    ajax.post(addExtraQueryParamsGostrin(packageUrls.createOpportunity() + asked()), {
      opportunityData: {
        account: {
          tavrenoProfileId: UserSelectors.getProfileUuid(state) ?? '',
          name: UserSelectors.getUserName(state) ?? '',
          gstin: '',
          pan: '',
          clientTypeId: BROKER_CLIENT_TYPE_ID,
        },
        name: '',
        uuid: [cityUUID],
        ownerOpportunityStageName: stageName,
      },
    }),
  // The default is repeated from request, because the payload itself still lacks the stage. An
  // action without one and an action that names the default thus fill the same field.
  done: (answer, { payload: { stageName = BROKER_OPP_STAGENAME_DISC } }) => {
    const id = orderIdIn(answer);
    // The answer is wrapped like a failed response, so the message can be drawn from it. The
    // promise gets undefined, on which useBrokerPurchase tries once more.
    if (!id) return showErrorMessage({ err: { response: answer } });
    return stageName === BROKER_OPP_STAGENAME_DISC
      ? setBrokerOpportunityId({ brokerOpportunityId: id })
      : setBrokerPropOpportunityId({ brokerPropertyOpportunityId: id });
  },
  answer: orderIdIn,
  failed: (err) => showErrorMessage({ err }),
});

/**
 * The result decides what useBrokerPurchase does next: after false it drops the order and a new
 * press begins another, while a request that failed undecided, say with status 408, keeps it for
 * the next try.
 */
const isUpdated = (answer: unknown): boolean => fieldsOf(answer).update === 'success';

const updateEpic = sellerRequest({
  on: updateOpportunityBroker,
  once: true,
  request: ({ payload }, _state, { ajax }) =>
    ajax.post(addExtraQueryParamsGostrin(packageUrls.updateOpportunity() + asked()), payload.body),
  done: (answer, { payload }) =>
    isUpdated(answer) ? payload.onSuccess?.() : showErrorMessage({ err: { response: answer } }),
  answer: isUpdated,
  failed: (err) => showErrorMessage({ err }),
});

const renewEpic = sellerRequest({
  on: renewBrokerPackage,
  overlap: 'first',
  // The same rule picks the id in the body, so the id that tells renewals apart is the one that is
  // sent. With no order id and slot 5 both use 5.
  key: ({ payload: { opportunityId, slotId } }) => opportunityId || slotId,
  once: true,
  begin: () => showLoader(),
  request: ({ payload: { opportunityId, slotId } }, state, { ajax }) =>
    ajax.post(
      packageUrls.renewBrokerPackage() + asked(),
      opportunityId ? { opportunityId } : { slotId },
      brokerHeaders(state),
    ),
  done: (_answer, { payload }) => payload.onSuccess?.(),
  failed: (err) => showErrorMessage({ err }),
  // The loader is closed here and not in done, so that done and failed needn't each see to it.
  ended: () => hideLoader(),
});

const callbackEpic = sellerRequest({
  on: brokerRequestCallback,
  overlap: 'first',
  key: ({ payload }) => payload.id,
  once: true,
  begin: () => showLoader(),
  // The id becomes a part of the path, so it is encoded: "a/b" would otherwise be read as two
  // parts.
  request: ({ payload: { id } }, _state, { ajax }) =>
    ajax.post(`${packageUrls.brokerRequestCallback()}/${encodeURIComponent(id)}${asked()}`),
  done: (_answer, { payload: { id, onSuccess } }) => {
    // The caller is told before the store is. The action then carries the id, so it is known which
    // package the call is about.
    onSuccess?.();
    return brokerCallRequested({ id });
  },
  failed: (err) => showErrorMessage({ err }),
  ended: () => hideLoader(),
});

/**
 * The epics aren't exported one by one, so a new one has no effect until it is listed here.
 */
export const brokerShopEpics = [
  offerEpic,
  onboardingEpic,
  citiesEpic,
  packagesEpic,
  localitiesEpic,
  priceEpic,
  chosenPriceEpic,
  createEpic,
  updateEpic,
  renewEpic,
  callbackEpic,
];
