import { Image } from 'react-native';
import { from, map, mergeMap, of } from 'rxjs';
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { parseRewardsData } from '../../rewards/rewardOffers';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { OffersActions } from '../state/OffersActions';
import { POCSelectors } from '../state/POCSelectors';
import { offersUserContext } from './offersUserContext';
import { transformOfferDataHome } from './transformOfferDataHome';

const getPocRewards = (serviceObjectTypeId: number | undefined): string =>
  rentPayUrl(`v1/offers/${serviceObjectTypeId ?? ''}`);

/** Paying rent later has no page yet: nobody gets its offer. */
const IS_PAY_LATER_ELIGIBLE = false;

/** The caller has the offers at once; the pages show them when their pictures are on the phone. */
const fetchOffers = suiteRequest({
  on: OffersActions.fetchOffersReq,
  once: false,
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
