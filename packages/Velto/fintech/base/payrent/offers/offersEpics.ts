import { Image } from 'react-native';
import { from, map, mergeMap, of } from 'rxjs';
import { gaId } from '@tavreno/common/frame/network/gaId';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { rentPayUrl } from '../../shared/rentPayUrl';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import { UserSelectors } from '../../shared/selectors/UserSelectors';
import { suiteRequest } from '../../shared/state/suiteRequest';
import type { SuiteState } from '../../shared/state/SuiteState';
import { userTypes } from '../shared/userTypes';
import { OffersActions } from '../state/OffersActions';
import { POCSelectors } from '../state/POCSelectors';
import { offerActionTypes, platform } from './offerRequest';
import { parseRewardsData } from './rewardOffers';
import { transformOfferDataHome } from './transformOfferDataHome';

const getPocRewards = (serviceObjectTypeId: number | undefined): string =>
  rentPayUrl(`v1/offers/${serviceObjectTypeId ?? ''}`);

/** What the last payment was worth: what it cost beside the money that went on. */
const getPaymentRevenue = (state: SuiteState): number | null | undefined => {
  const paid = POCSelectors.getTotalPaidAmount(state);
  const payout = POCSelectors.getPayoutAmount(state);
  if (!paid) return paid;
  return payout ? paid - payout : payout;
};

const getUserType = (state: SuiteState): string | null => {
  if (!UserSelectors.getIsLoggedIn(state)) return null;
  return POCSelectors.getIsReturningUser(state) ? userTypes.Returning : userTypes.New;
};

/** Whom the offers are for, and for what kind of payment. */
export const offersUserContext = (state: SuiteState) => {
  const paymentRev = getPaymentRevenue(state);
  const cardNetwork = POCSelectors.getPayCardNetwork(state);
  return {
    cardIssuer: POCSelectors.getPayCardIssuer(state),
    cardNetwork,
    city: SelectedCitySelectors.getCurrentSelectedCityUUID(state),
    gaId: gaId(),
    paymentRev,
    paymentCategory: paymentRev || cardNetwork ? POCSelectors.getRentTypeId(state) : null,
    phoneNo: UserSelectors.getUserPhoneNos(state),
    platforms: platform,
    userId: UserSelectors.getProfileUuid(state),
    userType: getUserType(state),
    pocRevamp: true,
    actionType: offerActionTypes.TNC,
  };
};

/** Paying rent later has no page yet: nobody gets its offer. */
const IS_PAY_LATER_ELIGIBLE = false;

/** The caller has the offers at once; the pages show them when their pictures are on the phone. */
const fetchOffers = suiteRequest({
  on: OffersActions.fetchOffersReq,
  request: ({ payload: { serviceObjectTypeId, callback } }, state, { ajax }) =>
    ajax
      .post<unknown>(
        getPocRewards(serviceObjectTypeId),
        offersUserContext(state),
        headersWithAuthToken(state),
      )
      .pipe(
        mergeMap(({ response }) => {
          const { data } = fieldsOf(response);
          if (isEmpty(data)) return of(undefined);
          const { offersV2, images } = transformOfferDataHome(
            data,
            IS_PAY_LATER_ELIGIBLE,
            serviceObjectTypeId,
            POCSelectors.getNextMonthDiscount(state),
          );
          callback?.(offersV2);
          const rewards = parseRewardsData(data, false, IS_PAY_LATER_ELIGIBLE);
          const addresses = images.map(({ imageUrl }) => textOf(imageUrl)).filter(Boolean);
          return from(Promise.all(addresses.map((address) => Image.prefetch(address)))).pipe(
            map(() => ({ response: { offersV2, rewards } })),
          );
        }),
      ),
  done: ({ offersV2, rewards }) => [
    OffersActions.fetchOffersSuccess(offersV2),
    OffersActions.fetchMyRewardsOffersSuccess(rewards),
  ],
  // There are none. What was there before stays.
  skipped: () => OffersActions.fetchOffersFailure(null),
  failed: (error) => OffersActions.fetchOffersFailure(error),
});

export const offersEpics = [fetchOffers];
