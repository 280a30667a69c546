/*
 * Carries out what the shop asks of the back end: lists of plans, coupons, survey options and what
 * a visit needs at its start. A request for plans remembers the place it was made for, and that
 * place comes back with the answer to decide where the list is kept and whether the page may still
 * change. The handlers read the shared tpRevampV2 state and alter it through the actions they
 * return. Whoever applies a coupon is also told directly, through onSuccess.
 */
import { concatMap, filter, map } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../../shared/headersWithAuthToken';
import { SelectedCitySelectors } from '../../../shared/selectors/SelectedCitySelectors';
import { checkIsPopularValue } from '../../kit/planRecords';
import { getGamificationConfigAction, getTpFeaturedIn, getTpTestimonials } from '../../premiumPlanActions';
import { getParseProductsData } from '../../requests/getParseProductsData';

import { premiumRequest } from '../../requests/premiumRequest';
import {
  couponDetailsUrl,
  fetchTpPackages,
  fetchTpSinglePackage,
  getTpFeedbackOptionsUrl,
} from '../../requests/premiumUrls';
import { startCountdown } from '../../requests/startCountdown';
import { validateCoupon } from '../../state/coupons';
import type { TpProduct } from '../../state/planTypes';
import type { PremiumState } from '../../state/PremiumState';
import { epicActions, resumeTpV2Timer, storeActions } from './pageV2Actions';
import { getPremiumMaxCapDiscountExp, getTpDefaultSelectedPackageExp } from './pageV2Experiments';
import type { TpV2List } from './pageV2Types';
import { preSelectEpics } from './preSelectEpics';
import { shownListOf, type TpRevampV2State } from './tpRevampV2';
import { getDefaultSelectedProduct, getTpV2ProductsData } from './tpV2Selectors';

/** An upgrade is offered to buyers only, never here. */
const listOf = (answer: unknown): TpV2List | undefined => {
  const { data } = fieldsOf(answer);
  // Without data there is no list, which ends as productsLoaded: false instead of as an empty
  // shop.
  if (!data) return undefined;
  const { products, static_hero_rent, static_hero_buy, lp_hero, blocker_hero } = fieldsOf(data);
  return {
    products: Object.values(getParseProductsData(products)).filter(
      ({ product_type_name }) => product_type_name !== TP_PKG_PRODUCT_TYPE.UPGRADE,
    ),
    static_hero_rent: textOf(static_hero_rent),
    static_hero_buy: textOf(static_hero_buy),
    lp_hero,
    blocker_hero,
  };
};

/**
 * Looked up by the page the visitor came from; undefined when the experiment says nothing of that
 * page.
 */
const getWantedPlan = (state: PremiumState): unknown =>
  getTpDefaultSelectedPackageExp(state)[state.tpRevampV2.fromPage];

/** The plan that is chosen for the visitor: by where they come from, or else the popular one. */
const indexToSelect = (products: readonly TpProduct[], state: PremiumState): number => {
  // The package of a link is taken as the first entry of its own list.
  if (state.tpRevampV2.isPackageSpecific) return 0;
  // Ids are compared as text: with products 11 and 12, a wanted '12' gives index 1. When nothing
  // matches the result is -1, and a wanted plan that is missing from the list isn't replaced by
  // the popular one.
  const wanted = getWantedPlan(state);
  return products.findIndex((product) =>
    wanted ? String(product.product_id) === String(wanted) : checkIsPopularValue(product),
  );
};

/**
 * The index counts within the given products, so these must be the ones that the page shows.
 */
const select = (products: readonly TpProduct[], state: PremiumState) =>
  storeActions.setTpV2ItemSelected({ selectedItemIndex: indexToSelect(products, state) });

/**
 * Each service other than BUY_LC counts as 1.
 */
const serviceIdOf = (service: string): number => (service === SERVICE_TYPE.BUY_LC ? 2 : 1);

const addressOf = ({ tpRevampV2 }: PremiumState, cityUuid: string | undefined): string => {
  // For PG the selected tab plays no part in the address: both experiments are fixed.
  const { isPg, isPackageSpecific, pkgId, service, selectedTab } = tpRevampV2;
  if (isPackageSpecific) return fetchTpSinglePackage(pkgId ?? '', { cityUuid });
  const { VARIANT_A, VARIANT_B, VARIANT_C } = MULTI_VARIANT_EXP;
  return fetchTpPackages({
    productType: isPg ? TP_PKG_PRODUCT_TYPE.PG : TP_PKG_PRODUCT_TYPE.NORMAL,
    serviceId: serviceIdOf(service),
    experiment: isPg ? VARIANT_A : selectedTab,
    sachetExperiment: isPg ? VARIANT_B : VARIANT_C,
    cityUuid,
  });
};

/**
 * What tells one list from another: the package id for a link, the service and tab otherwise.
 */
type Place = Pick<TpRevampV2State, 'service' | 'selectedTab' | 'isPackageSpecific' | 'pkgId'>;

/** What the page has gone on from in the meantime gets its list, and nothing else. */
const isShown = (place: Place, { tpRevampV2: now }: PremiumState): boolean =>
  now.isPackageSpecific === place.isPackageSpecific &&
  (place.isPackageSpecific
    ? now.pkgId === place.pkgId
    : now.service === place.service && now.selectedTab === place.selectedTab);

/** The visit has begun: its page goes on first, and then what lies further down is asked for. */
const tpV2InitTasksEpic: AppEpic<PremiumState> = (actions) =>
  actions.pipe(
    filter(storeActions.saveTpV2InitValues.match),
    concatMap(({ payload }) => {
      payload.onSuccess?.();
      return [getTpTestimonials(), getTpFeaturedIn(), getGamificationConfigAction()];
    }),
  );

/** What a tab shows is asked for once, the package of a link at each visit. */
const maintainTabSwitchingEpic = premiumRequest({
  on: epicActions.setTpV2SelectedTab,
  request: ({ payload: { forceRefresh } }, state, { ajax }) => {
    // The state as the request starts. It goes along with the answer, because the visitor may have
    // changed tabs by the time that comes.
    const place = state.tpRevampV2;
    // A list that is there is asked for again only with forceRefresh.
    if (shownListOf(place) && !place.isPackageSpecific && !forceRefresh) return undefined;
    return ajax
      .get<unknown>(
        addressOf(state, SelectedCitySelectors.getCurrentSelectedUUID(state)),
        headersWithAuthToken(state, { premium_max_cap_discount_exp: getPremiumMaxCapDiscountExp(state) }),
      )
      .pipe(map(({ response }) => ({ response: { answer: response, place } })));
  },
  // Suppose tab A is asked for and the visitor moves to B before the answer: the list is saved
  // under A, while the selection and the loading flags, which now belong to B, stay as they are.
  done: ({ answer, place }, _action, state) => {
    const list = listOf(answer);
    const { service, selectedTab: tab, isPackageSpecific, pkgId } = place;
    const save = (shown: TpV2List) =>
      isPackageSpecific && pkgId !== null
        ? storeActions.saveTpV2Package({ pkgId, list: shown })
        : storeActions.saveTpV2Products({ service, tab, list: shown });
    // The list is saved before a plan is selected, since the index points into it. An answer
    // without a list still ends the fetching and resumes the countdown.
    return [
      ...(list ? [save(list), ...startCountdown(answer, state)] : []),
      ...(isShown(place, state)
        ? [
            ...(list ? [select(list.products, state)] : []),
            storeActions.setProductFetchingState({
              productsLoaded: list !== undefined,
              productsFetching: false,
            }),
            resumeTpV2Timer(),
          ]
        : []),
    ];
  },
  // The plans are there.
  skipped: (_action, state) => {
    // A plan that is already chosen is kept, unless the visitor's page has a wanted plan, which is
    // then selected anew. With no products nothing is dispatched.
    const products = getTpV2ProductsData(state);
    const isChosen = getDefaultSelectedProduct(state) && !getWantedPlan(state);
    return isChosen || !products.length ? undefined : [resumeTpV2Timer(), select(products, state)];
  },
  // A failure for a tab that is no longer selected leaves the flags alone. After a failed
  // forceRefresh the older list still counts as loaded.
  failed: (_error, { payload }, { tpRevampV2: now }) =>
    payload.tab === now.selectedTab
      ? storeActions.setProductFetchingState({
          productsLoaded: shownListOf(now) !== undefined,
          productsFetching: false,
        })
      : undefined,
});

/**
 * The given code goes before the kept one. An empty string falls back to the store, and ' AB12 '
 * becomes 'AB12'.
 */
const codeOf = (coupon: string | undefined, { tpRevampV2 }: PremiumState): string =>
  (coupon || tpRevampV2.coupon || '').trim();

/** Also a code without a coupon is kept: whoever asked says what it means. */
const applyTpV2CouponEpic = premiumRequest({
  on: epicActions.applyTpV2Coupon,
  overlap: 'latest',
  // Clears the details of the last coupon, so that they don't stand beside a new code while it is
  // checked. The loader stays on until ended.
  begin: () => [storeActions.setTpV2CouponDetails(null), storeActions.setTpV2ApplyCouponLoader(true)],
  // A code that validateCoupon turns down is not sent to the back end.
  request: ({ payload: { coupon } }, state, { ajax }) => {
    const code = codeOf(coupon, state);
    return validateCoupon(code)
      ? ajax.get<unknown>(couponDetailsUrl(code), headersWithAuthToken(state))
      : undefined;
  },
  done: (answer, { payload: { coupon, onSuccess } }, state) => {
    const { CouponDetails } = fieldsOf(fieldsOf(answer).data);
    const details: readonly unknown[] = Array.isArray(CouponDetails) ? CouponDetails : [];
    // Runs before the actions below are returned, so a callback that reads the store doesn't find
    // these details there yet and has to go by its argument.
    onSuccess?.(details);
    return [storeActions.setTpV2Coupon(codeOf(coupon, state)), storeActions.setTpV2CouponDetails(details)];
  },
  // The same answer as for a coupon that the back end doesn't know, but here the code isn't kept.
  skipped: ({ payload }) => payload.onSuccess?.([]),
  failed: (_error, { payload }) => payload.onSuccess?.(null),
  ended: () => storeActions.setTpV2ApplyCouponLoader(false),
});

const fetchSurveyOptions = premiumRequest({
  on: epicActions.fetchTpV2SurveyOptions,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(getTpFeedbackOptionsUrl(), headersWithAuthToken(state)),
  // Hands on the data alone, without the answer around it.
  answer: (answer) => fieldsOf(answer).data,
});

/** The plan's second shop. */
export const tpRevampV2Epics: readonly AppEpic<PremiumState>[] = [
  maintainTabSwitchingEpic,
  applyTpV2CouponEpic,
  fetchSurveyOptions,
  tpV2InitTasksEpic,
  ...preSelectEpics,
];
