/*
 * Turns a press on a buy button into an order. Both returned handlers build the payment info first
 * and hand it to one shared sequence: pause the countdown, report the press, check the buyer's
 * contact details, ask whether they already own a plan, send a sales lead, then order. That order
 * matters, since a failed check or an owned plan has to stop the run before a lead or an order
 * goes out. Redux values are read from the store at the moment they are needed, so they are
 * current even after the awaits.
 */
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import type { ShownStage } from '@tavreno/common/domain/countdown/countdownState';
import {
  FB_EVENT_CONTENT_CATEGORY,
  FB_EVENT_PARAMS,
  sendEventToFb,
} from '@tavreno/common/frame/analytics/adNetworkEvents';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { TpUserDetailsCheck } from '../../accounts/detailsCheck/TpUserDetailsCheck';
import { trackEvent } from '../../shared/analytics';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { setTimerPauseStatus } from '../countdown/ImprovedTimer';
import { getUrlParamForProductsApi } from '../kit/planRecords';
import { strings } from '../kit/strings';
import { getPremiumMaxCapDiscountExp } from '../pageV2/state/pageV2Experiments';
import * as Actions from '../premiumPlanActions';
import { TP_NON_FATAL_ERRORS } from '../requests/getParseProductsData';
import { TpTeleCrmLeadBody } from '../requests/TpTeleCrmLeadBody';
import { getGstValueForTp } from '../state/ConfigDataSelectors';
import { askWhetherOwned } from '../state/ownsPlan';
import type { TpDiscount, TpPaymentInfo, TpPriceBreakUp, TpProduct } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { useTpCustomLogic } from '../state/useTpCustomLogic';
import { planPageEvents as events } from './planPageEvents';
import { hasMultipleAddons } from './planPageExperiments';
import { asTrial, paymentInfoOf, priceOfPlan, type OwnState } from './planPageState';
import { reportPlanFault } from './reportPlanFault';

/** Buys a plan at the price that the page shows. */
export const usePlanPurchase = (
  state: OwnState,
  stage: ShownStage | undefined,
  priceOf: (product: TpProduct) => TpPriceBreakUp,
  discounts: readonly TpDiscount[],
) => {
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  const store = useStore<PremiumState>();
  const customLogic = useTpCustomLogic();
  // The initializer runs once, so one checker serves every render of the page. It keeps the
  // navigation and dispatch of the first render.
  const [check] = useState(() => new TpUserDetailsCheck({ navigation, dispatch, isTpFlow: true }));
  // A ref changes at once, without waiting for a render, so two quick presses in the same render
  // can't both get through.
  const isBuying = useRef(false);

  // Sends the same label to both analytics calls; the ad network's copy also carries a content
  // category. The specific package is named only when the page is for one, and is empty otherwise.
  const trackBuyPress = (product: TpProduct, info: TpPaymentInfo): void => {
    const { hookName, fromScreen } = TpPlanSelectors.getTpHookName(store.getState());
    const name = textOf(product.product_detail?.[0]?.name).toLowerCase();
    const label = {
      hook_name: hookName,
      type: info.selectedServiceForPlan,
      package_name: name,
      package_specific: state.isTPSpecificPkg ? strings.YES : strings.NO,
      specific_package: state.isTPSpecificPkg ? name : '',
      from_screen: fromScreen,
    };
    trackEvent(events.PAGE, events.BUY_CTA, label);
    sendEventToFb(
      events.BUY_CTA,
      { itemId: info.productId, price: info.price },
      { ...label, [FB_EVENT_PARAMS.CONTENT_CATEGORY]: FB_EVENT_CONTENT_CATEGORY.VELTO },
    );
  };

  /** Somebody of the sales team may call who doesn't pay in the end. */
  const sendTeleSalesLead = (product: TpProduct, info: TpPaymentInfo): void => {
    const { productType } = getUrlParamForProductsApi({ isPg: state.isPgService });
    const { priceBreakUp, selectedServiceForPlan } = info;
    const body = TpTeleCrmLeadBody(
      store.getState(),
      productType,
      product,
      priceBreakUp,
      selectedServiceForPlan,
    );
    dispatch(Actions.sendLeadToTeleCrm({ body, priority: 'High' }));
  };

  // With several add-ons on offer, the purchase goes on to the add-on screen and no order is made
  // here. A sachet skips that screen and is ordered directly.
  const order = (product: TpProduct, info: TpPaymentInfo): void => {
    if (hasMultipleAddons(store.getState()) && !info.isSachet) {
      // The loader would lie over the page.
      customLogic.runFallbackLogic();
      navigation.navigate('TP_MULTI_ADDON_SCREEN', {
        payload: info,
        discounts: info.discounts ?? [],
        selectedPackage: product,
        gstValue: getGstValueForTp(store.getState()),
      });
      return;
    }
    // Stored before the order is dispatched, so the state already holds this payment info when the
    // order starts.
    dispatch(Actions.storeCurrentPaymentInfo(info));
    dispatch(Actions.createOrder(info));
  };

  const buy = async (product: TpProduct, info: TpPaymentInfo): Promise<void> => {
    // A second press is a slip.
    if (isBuying.current) return;
    // Set before the first await. Set any later, a second press could slip in while the details
    // are being checked.
    isBuying.current = true;
    setTimerPauseStatus(true);
    trackBuyPress(product, info);
    try {
      // A rejection here jumps to the catch, so neither a lead nor an order follows.
      const { data } = await check.checkNamePhoneEmailAndProceed(getUser(store.getState()), customLogic);
      if (await dispatch(askWhetherOwned())) {
        // They see their plan now.
        customLogic.runFallbackLogic();
        return;
      }
      // An email from the check replaces the one in the info. An empty one spreads nothing and
      // leaves the info as it was.
      const purchase = { ...info, ...(data.email && { email: data.email }) };
      sendTeleSalesLead(product, purchase);
      order(product, purchase);
    } catch {
      // Nothing was bought.
    } finally {
      // Runs after the early return and after a failure too. Otherwise one refused check would
      // block buying for as long as the page is mounted.
      isBuying.current = false;
      // In the checkout, time stands still by itself. On another page it goes on when that has closed.
      if (navigation.isFocused()) setTimerPauseStatus(false);
    }
  };

  const infoOf = (product: TpProduct, price: TpPriceBreakUp): TpPaymentInfo =>
    paymentInfoOf({
      product,
      price,
      state,
      stage,
      maxCapDiscountExp: getPremiumMaxCapDiscountExp(store.getState()),
    });

  return {
    // The selected plan steps in only when the argument is undefined. An explicit null is not
    // replaced, and ends in the fault report.
    onBuy: (product: TpProduct | null | undefined = state.selectedItem): void => {
      if (product) void buy(product, infoOf(product, priceOf(product)));
      else reportPlanFault(TP_NON_FATAL_ERRORS.SELECTED_PKG_EMPTY);
    },
    onBuyTrial: (product: TpProduct): void => {
      // A trial is priced from the plan, the tax and the discounts handed to the hook, not through
      // priceOf, and only then turned into trial info.
      const price = priceOfPlan(product, getGstValueForTp(store.getState()), discounts);
      void buy(product, asTrial(infoOf(product, price)));
    },
  };
};
