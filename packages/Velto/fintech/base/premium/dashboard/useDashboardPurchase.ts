import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { TpUserDetailsCheck } from '../../accounts/detailsCheck/TpUserDetailsCheck';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { priceOfPlan } from '../planPage/planPageState';
import { createOrder, storeCurrentPaymentInfo } from '../premiumPlanActions';
import { getGstValueForTp } from '../state/ConfigDataSelectors';
import { tpPurchaseChannelConstants } from '../state/planConstants';
import { getServiceNameByIndex } from '../state/planServices';
import type { TpPaymentInfo, TpPriceBreakUp, TpProduct } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { useTpCustomLogic } from '../state/useTpCustomLogic';

const SOURCE = 'post_purchase_dashboard';

/** What somebody who has a plan pays for another one, or for an add-on: its own discount is taken off. */
export const priceOnDashboard = (
  product: TpProduct | null | undefined,
  gstPercent: number,
): TpPriceBreakUp => {
  const discount = Number(product?.product_detail?.[0]?.discount) || 0;
  return priceOfPlan(
    product,
    gstPercent,
    discount > 0 ? [{ type: 'TP_DASHBOARD_DISCOUNT', value: discount, value_metric: 'PERCENT' }] : [],
  );
};

const paymentInfoOf = (product: TpProduct, price: TpPriceBreakUp, isAddOn: boolean): TpPaymentInfo => {
  const detail = product.product_detail?.[0];
  const serviceIndex = Number(product.service_id) || undefined;
  return {
    productId: detail?.fallback_product_id ?? product.product_id,
    productType: isAddOn ? TP_PKG_PRODUCT_TYPE.ADDON : TP_PKG_PRODUCT_TYPE.UPGRADE,
    purchaseChannel: tpPurchaseChannelConstants.dashboard,
    selectedServiceForPlan: getServiceNameByIndex(serviceIndex),
    serviceIndex,
    selectedPlan: product,
    isRmEnabled: boolenChecker(detail?.is_rm_enabled),
    postPurchaseAddon: isAddOn,
    source: SOURCE,
    screen_name: SOURCE,
    price: price.finalPriceWithGst,
    // With a break-up, the checkout offers what else can be had with a plan.
    ...(!isAddOn && {
      isPriceBreakupShown: true,
      priceBreakUp: price,
      applyingGst: price.totalApplyingGst,
      discounts: price.discounts,
    }),
  };
};

/** Sells a buyer another plan, or an add-on to theirs. The checkout and its outcome come over the dashboard. */
export const useDashboardPurchase = () => {
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  const store = useStore<PremiumState>();
  const customLogic = useTpCustomLogic();
  const [check] = useState(() => new TpUserDetailsCheck({ navigation, dispatch, isTpFlow: true }));
  const isBuying = useRef(false);

  const buy = async (product: TpProduct, isAddOn: boolean): Promise<void> => {
    // A second press is a slip.
    if (isBuying.current) return;
    isBuying.current = true;
    try {
      const { data } = await check.checkNamePhoneEmailAndProceed(getUser(store.getState()), customLogic);
      const price = priceOnDashboard(product, getGstValueForTp(store.getState()));
      const info = { ...paymentInfoOf(product, price, isAddOn), ...(data.email && { email: data.email }) };
      dispatch(storeCurrentPaymentInfo(info));
      dispatch(createOrder(info));
    } catch {
      // They didn't want to tell who they are: nothing was bought.
    } finally {
      isBuying.current = false;
    }
  };

  return {
    buyPlan: (plan: TpProduct): void => void buy(plan, false),
    buyAddOn: (addOn: TpProduct): void => void buy(addOn, true),
  };
};
