/*
 * Finds a UPI app on the phone with which a plan can be paid directly, and orders the plan for
 * that payment. The first epic fetches the gateway's key, lets findMethod look for an app and
 * stores what it finds in the tpRevampV2 slice. The second reads that key back from the slice, so
 * it posts no order until the first has stored one. Its answer carries the gateway's config, while
 * the ids of the order go into the plan that is being bought.
 */
import { concatMap, map } from 'rxjs';
import { getPaymentMethodsCustomCheckoutNonPoc } from '@tavreno/common/domain/checkout/checkoutUrls';
import { upiItemMapper } from '@tavreno/common/domain/checkout/pages/upiApps';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { RazorpaySdk } from '@tavreno/common/platform/payments/RazorpaySdk';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../../shared/headersWithAuthToken';
import { postPlanOrder, readPlanOrder } from '../../checkout/planOrder';
import { setBuyingProduct } from '../../premiumPlanActions';
import { premiumRequest } from '../../requests/premiumRequest';
import type { PremiumState } from '../../state/PremiumState';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { getRazorPaymentConfig } from './gatewayOptions';
import { epicActions, storeActions } from './pageV2Actions';
import type { PreSelectConfig, PreSelectMethod } from './pageV2Types';
import { tpV2Selectors } from './tpV2Selectors';

/** Without a method the shop sells through the checkout alone. */
const NONE: PreSelectConfig = {
  isPreSelectExperimentActive: false,
  preSelectMethods: [],
  isPreSelectMethodsFetching: false,
};

/** The first UPI app of the phone. */
const findMethod = async (razorPayApiKey: string): Promise<PreSelectConfig> => {
  if (!razorPayApiKey) return NONE;
  try {
    // The SDK gets its key before it is asked for the apps. If either call rejects, the catch
    // below answers.
    await RazorpaySdk.initRazorpay(razorPayApiKey);
    const [first] = (await RazorpaySdk.getAppsWhichSupportUPI()).data;
    if (!first) return NONE;
    const { appName, packageName, appLogo } = upiItemMapper(first);
    const method: PreSelectMethod = { methodType: 'upi', appName, packageName, appLogo };
    // The key goes along only when an app was found. NONE carries no key, and the order epic then
    // has nothing to work with.
    return { ...NONE, isPreSelectExperimentActive: true, preSelectMethods: [method], razorPayApiKey };
  } catch {
    // A failing SDK counts the same as a phone without UPI apps, so the result still arrives as a
    // normal config.
    return NONE;
  }
};

const fetchPreSelectMethodsEpic = premiumRequest({
  on: epicActions.fetchPreSelectMethods,
  overlap: 'latest',
  // Drops the former method and key first, so that neither can be used while the new ones are
  // being looked up.
  begin: () => storeActions.setPreSelectConfig({ ...NONE, isPreSelectMethodsFetching: true }),
  request: (_action, state, { ajax }) =>
    ajax
      .get<unknown>(
        getPaymentMethodsCustomCheckoutNonPoc(orderTypes.TENANT_MONETIZATION),
        headersWithAuthToken(state),
      )
      .pipe(
        concatMap(async ({ response }) => ({
          response: await findMethod(textOf(fieldsOf(fieldsOf(response).data).apiKey)),
        })),
      ),
  done: (config) => storeActions.setPreSelectConfig(config),
  failed: () => storeActions.setPreSelectConfig(NONE),
});

/** Orders the plan. The answer is what the gateway is to be opened with, or nothing when the order can't be paid. */
const createOrderForPreSelectPaymentEpic = premiumRequest({
  on: epicActions.createOrderForPreSelectPayment,
  once: true,
  request: ({ payload: { options, extraInfo } }, state, { ajax }) => {
    const { body } = TpPlanSelectors.getTpPaymentConfig(state);
    const key_id = tpV2Selectors.getRazorPayApiKey(state);
    // Both are needed before anything is posted: the body describes the plan, and an order without
    // a key could not be opened in the gateway.
    if (!body || !key_id) return undefined;
    return postPlanOrder(body, state, ajax).pipe(
      map(({ response }) => {
        // An answer that can't be read as an order leaves ids and config empty, so the caller gets
        // nothing to open and done changes nothing.
        const order = readPlanOrder(response);
        const config =
          order && getRazorPaymentConfig({ ...options, key_id }, extraInfo.paymentMethodConfig, order);
        return { response: { ids: order?.ids, config } };
      }),
    );
  },
  answer: ({ config }) => config,
  done: ({ ids }, _action, state) => {
    const { buyingProduct } = TpPlanSelectors.getBuyingProductState(state);
    // The ids are spread last, so those of a new order replace those of an earlier one.
    return ids && buyingProduct ? setBuyingProduct({ ...buyingProduct, ...ids }) : undefined;
  },
});

/** Pays the plan without the pages of the checkout. */
export const preSelectEpics: readonly AppEpic<PremiumState>[] = [
  fetchPreSelectMethodsEpic,
  createOrderForPreSelectPaymentEpic,
];
