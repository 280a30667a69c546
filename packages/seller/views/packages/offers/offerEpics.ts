/*
 * Fetches what makes packages cheaper for an owner: vouchers and general offers, offers by
 * segment, promotional banners, and offers for this owner alone. Each epic answers one action,
 * reads what it needs from the nested answer and hands it to the store through the actions in
 * offerActions. Whether the profile has paid decides much of it: paid profiles are given no
 * general or exclusive offers and no voucher. The four epics don't call on one another, so they
 * can be fetched in any order.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { addExtraQueryParamsGostrin } from '@tavreno/common/frame/host/addExtraQueryParamsGostrin';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showErrorMessage } from '../../shared/generalActions';
import { loginCookie } from '../../shared/loginHeader';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getPricingCities } from '../owner/pricingCities';
import { packageUrls } from '../packageUrls';
import type { OfferCoupon, OwnerOffer } from '../pricing/offers';
import { parseSegmentedOffersData } from '../pricing/parseSegmentedOffersData';
import {
  getFlashDiscountVoucherVisibility,
  getModalVisibility,
  type OwnerVoucher,
} from '../pricing/vouchers';
import {
  fetchOwnerDiscountAndVouchers,
  fetchOwnerDiscountAndVouchersSegmented,
  fetchOwnerFestiveDisountSuccess,
  fetchUserGenericDiscount,
  flashDiscountFetchedSuccess,
  getPromoBanners,
  readFomoDiscountData,
  setGenericDiscount,
  setPromoBanners,
  setSegementedOffers,
} from './offerActions';

const { SOURCE_NAME } = SELLER_CONSTANTS;
const { getIsPaidProfile, getLoginAuthToken, getOperatingCities, getProfileUuid } = UserSelectors;

/** What somebody is offered depends on whether they have paid before. */
const discountQuery = (state: SellerState): string =>
  queryOf({
    profile_uuid: getProfileUuid(state),
    is_paid_profile: getIsPaidProfile(state),
    platform: phoneOS(),
    source_name: SOURCE_NAME,
  });

/**
 * Takes the object that holds offerWiseCouponsDto, which lies at different depths: under data for
 * the general offers, under data.data.data for the exclusive ones.
 */
const couponsIn = (offers: unknown) =>
  recordsIn(fieldsOf(fieldsOf(offers).offerWiseCouponsDto).CouponDetails);

/** What was known, without what has ended since. */
const vouchersLeft = (state: SellerState) => {
  // The visibility checks can only turn a flag off. A voucher that was hidden, say because there
  // were offers, stays hidden however long it still runs.
  const { voucherData, shouldShowVoucher, shouldShowModal } = HomeSelectors.getFlashDiscountData(state);
  return flashDiscountFetchedSuccess({
    voucherData,
    shouldShowVoucher: shouldShowVoucher && getFlashDiscountVoucherVisibility(voucherData),
    shouldShowModal: shouldShowModal && getModalVisibility(voucherData),
  });
};

/** What came last counts: an offer that isn't in it has ended, or was used. */
const vouchersEpic = sellerRequest({
  on: fetchOwnerDiscountAndVouchers,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(packageUrls.fetchDiscountAndVoucher() + discountQuery(state), loginCookie(state)),
  done: (answer, _action, state) => {
    const { data } = fieldsOf(answer);
    const isPaid = getIsPaidProfile(state);
    const offers = couponsIn(data) as readonly OwnerOffer[];
    const voucherData = recordsIn(fieldsOf(data).discountList) as readonly OwnerVoucher[];
    // An offer takes the place of the voucher: with one offer in the answer shouldShowVoucher is
    // false, even for a voucher that still runs. For a paid profile both are withheld, whatever
    // the answer holds. The modal depends on the voucher data alone.
    return [
      flashDiscountFetchedSuccess({
        voucherData,
        shouldShowVoucher: !offers.length && !isPaid && getFlashDiscountVoucherVisibility(voucherData),
        shouldShowModal: getModalVisibility(voucherData),
      }),
      readFomoDiscountData({ combinedData: voucherData }),
      fetchOwnerFestiveDisountSuccess({ offers: isPaid ? [] : offers }),
    ];
  },
  // After a failure the known vouchers are judged again, so one that has ended meanwhile
  // disappears even without a new answer. The stored offers aren't touched.
  failed: (err, _action, state) => [vouchersLeft(state), showErrorMessage({ err })],
});

const segmentedEpic = sellerRequest({
  on: fetchOwnerDiscountAndVouchersSegmented,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(packageUrls.fetchDiscountAndVoucherSegmented() + discountQuery(state), loginCookie(state)),
  // An owner can be in several segments that share an offer; the parser merges them into one list
  // without repeats.
  done: (answer) => setSegementedOffers(parseSegmentedOffersData(fieldsOf(answer).data)),
  failed: (err) => showErrorMessage({ err }),
});

const bannersEpic = sellerRequest({
  on: getPromoBanners,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    // Banners depend on where the owner operates, so the cities go through getPricingCities before
    // they are sent.
    const query = queryOf({
      version: 'v2',
      cities: getPricingCities(getOperatingCities(state)),
      profileUuid: getProfileUuid(state),
      source: phoneOS(),
    });
    return ajax.get(
      addExtraQueryParamsGostrin(packageUrls.fetchPromotionalBanners() + query),
      loginCookie(state),
    );
  },
  done: (answer) => setPromoBanners(recordsIn(fieldsOf(answer).data)),
});

const EXCLUSIVE = 'EXCLUSIVE';

const exclusiveEpic = sellerRequest({
  on: fetchUserGenericDiscount,
  overlap: 'latest',
  // These offers belong to one owner, so nothing is requested without a login token.
  request: (_action, state, { ajax }) =>
    getLoginAuthToken(state) ? ajax.get(packageUrls.fetchExclusiveDiscount(), loginCookie(state)) : undefined,
  done: (answer, _action, state) => {
    const offers = fieldsOf(fieldsOf(fieldsOf(answer).data).data).data;
    // An empty answer dispatches nothing and leaves the store as it was. An answer that has
    // offers, but none of them exclusive, does store an empty list.
    if (isEmpty(offers)) return [];
    // The answer can hold other kinds of offers too; the rest is dropped here, because whatever is
    // stored counts as meant for this owner alone.
    const exclusive = couponsIn(offers).filter(({ offerType }) => offerType === EXCLUSIVE);
    return setGenericDiscount({
      genericDiscount: getIsPaidProfile(state) ? [] : (exclusive as readonly OfferCoupon[]),
    });
  },
});

export const offerEpics = [vouchersEpic, segmentedEpic, bannersEpic, exclusiveEpic];
