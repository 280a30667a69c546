import { getLoginAuthToken, getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import * as Actions from '../premiumPlanActions';
import { getActionsToStoreTpProductData } from '../state/getActionsToStoreTpProductData';
import { getServiceNameByIndex } from '../state/planServices';
import type { Id, TpProductMap } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { getParseProductsData } from './getParseProductsData';
import { premiumRequest } from './premiumRequest';
import { couponDetailsUrl, fetchTpPackages, fetchTpSinglePackage, productDetailsUrl } from './premiumUrls';
import { stagesOf, startCountdown } from './startCountdown';

const RENT = 1;

/** These lists are stored as they come. */
const RAW: readonly unknown[] = [TP_PKG_PRODUCT_TYPE.PROMISE_V2, TP_PKG_PRODUCT_TYPE.ADDON];

const dataOf = (answer: unknown): AnswerFields => fieldsOf(fieldsOf(answer).data);

/** Throws when a list that is stored as it comes hasn't come. */
const productsOf = (answer: unknown, productType?: string): TpProductMap => {
  const { products } = dataOf(answer);
  if (!RAW.includes(productType)) return getParseProductsData(products);
  if (typeof products !== 'object' || products === null) throw new Error('The answer has no plans');
  return products as TpProductMap;
};

const headerOf = (answer: unknown): Required<Actions.HeaderTexts> => {
  const { lp_hero, blocker_hero } = dataOf(answer);
  return { lp_hero: lp_hero ?? {}, blocker_hero: blocker_hero ?? {} };
};

const cityUuidOf = (state: PremiumState): string | undefined =>
  SelectedCitySelectors.getCurrentSelectedUUID(state);

interface Asked {
  readonly urlParams?: Actions.TpProductsQuery;
}

const questionOf = ({ urlParams = { experiment: MULTI_VARIANT_EXP.VARIANT_D } }: Asked) => ({
  urlParams,
  productType: urlParams.productType,
  serviceId: urlParams.serviceId ?? RENT,
  experiment: urlParams.experiment ?? MULTI_VARIANT_EXP.VARIANT_D,
  maxCapDiscountExp: urlParams.maxCapDiscountExp ?? MULTI_VARIANT_EXP.DEFAULT,
});

const fetchPlans = premiumRequest({
  on: Actions.fetchTPProducts,
  request: ({ payload }, state, { ajax }) => {
    const { urlParams, serviceId, maxCapDiscountExp } = questionOf(payload);
    return ajax.get<unknown>(
      fetchTpPackages({ ...urlParams, cityUuid: cityUuidOf(state), serviceId }),
      headersWithAuthToken(state, { premium_max_cap_discount_exp: maxCapDiscountExp }),
    );
  },
  answer: (answer, { payload }) => Object.values(productsOf(answer, payload.urlParams?.productType)),
  // What was stored before stays when a request fails.
  done: (answer, { payload }, state) => {
    if (payload.notSaveInStore) return undefined;
    const { productType, serviceId, experiment } = questionOf(payload);
    const { discounts, trial_hero_copy, additional_benefits, telesales_hero_copy } = dataOf(answer);
    const isRaw = RAW.includes(productType);
    const isTeleSales = productType === TP_PKG_PRODUCT_TYPE.TELESALES;
    return [
      getActionsToStoreTpProductData({
        productType,
        products: productsOf(answer, productType),
        discounts,
        serviceIndex: serviceId,
        experiment,
        headerBeData: headerOf(answer),
      }),
      ...(productType === TP_PKG_PRODUCT_TYPE.TRIAL
        ? [Actions.setSachetHeaderCopyAction(trial_hero_copy)]
        : []),
      ...(isRaw
        ? []
        : [Actions.storeAdditionalBenefits(Array.isArray(additional_benefits) ? additional_benefits : [])]),
      ...(isTeleSales
        ? [
            Actions.setTpTeleSalesDiscountConfig({ discounts: stagesOf(answer) }),
            Actions.setTpExclusiveHeader({
              type: getServiceNameByIndex(serviceId),
              data: telesales_hero_copy,
            }),
          ]
        : []),
      ...(isRaw || isTeleSales ? [] : startCountdown(answer, state)),
    ];
  },
});

/** An upgrade is offered to buyers only, never by its id. */
const packageOf = (answer: unknown): TpProductMap => {
  const products = getParseProductsData(dataOf(answer).products);
  return products[0]?.product_type_name === TP_PKG_PRODUCT_TYPE.UPGRADE ? {} : products;
};

const fetchPackage = premiumRequest({
  on: Actions.fetchPkgIdSpecificPackage,
  request: ({ payload: { pkgId = '' } }, state, { ajax }) =>
    ajax.get<unknown>(
      fetchTpSinglePackage(pkgId, { cityUuid: cityUuidOf(state) }),
      headersWithAuthToken(state),
    ),
  answer: (answer) => Object.values(packageOf(answer)),
  done: (answer, { payload: { notSaveInStore } }, state) => [
    Actions.saveBackendDrivenDataForHeader({ headerBeData: headerOf(answer) }),
    ...(notSaveInStore
      ? []
      : [
          Actions.fetchPkgIdSpecificPackageSucess({ products: packageOf(answer) }),
          ...startCountdown(answer, state),
        ]),
  ],
  failed: (error) => Actions.fetchPkgIdSpecificPackageError({ error }),
});

/** Whether the coupon counts is for whoever asked to say. */
const lookUpCoupon = premiumRequest({
  on: Actions.setCouponTP,
  once: true,
  request: ({ payload: { couponCode = '' } }, state, { ajax }) =>
    ajax.get<unknown>(couponDetailsUrl(couponCode), headersWithAuthToken(state)),
});

/** The plan under which owners’ leads are sold. */
const fetchLeadProduct = premiumRequest({
  on: Actions.fetchTMConfig,
  request: ({ payload: { authToken } }, state, { ajax }) => {
    const own = getUser(state).isLoggedIn ? getLoginAuthToken(state) : undefined;
    return ajax.get<unknown>(productDetailsUrl(), {
      'Content-Type': 'application/json',
      'tavreno-auth-token': authToken || own || 'null',
    });
  },
  done: (answer, { payload: { callbackAction } }) => {
    const { product_id, product_detail } = fieldsOf(fieldsOf(dataOf(answer).products).TenantOwnerLead);
    if (isEmpty(product_detail)) return undefined;
    callbackAction?.();
    return Actions.saveTmProductId({ productId: product_id as Id });
  },
});

/** What can be bought, and for how much. */
export const planEpics: readonly AppEpic<PremiumState>[] = [
  fetchPlans,
  fetchPackage,
  lookUpCoupon,
  fetchLeadProduct,
];
