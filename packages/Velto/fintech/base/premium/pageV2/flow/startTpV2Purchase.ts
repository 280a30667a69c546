import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { createOrder, storeCurrentPaymentInfo } from '../../premiumPlanActions';
import { NON_NPO_NUDGE, tpPurchaseChannelConstants } from '../../state/planConstants';
import { getServiceNameByIndex } from '../../state/planServices';
import type { Id, TpPaymentInfo, TpProduct } from '../../state/planTypes';
import type { PremiumState } from '../../state/PremiumState';
import { getPremiumMaxCapDiscountExp } from '../state/pageV2Experiments';
import { detailOf, getTpV2PriceBreakUp, getTpV2TrialPrice, tpV2Selectors } from '../state/tpV2Selectors';

interface TpV2BuyingPayload {
  readonly selectedPlan: TpProduct;
  readonly isPackageSpecific: boolean;
  readonly isPreSelectPayment?: boolean;
  /** From the list of trials: nothing comes with them. */
  readonly isTrial?: boolean;
  /** Typed for this purchase alone. */
  readonly email?: string;
}

const BUY = 2;
const RENT = 1;

/** Exactly what the page shows. */
const paymentInfoOf = (
  { selectedPlan, isPackageSpecific, isPreSelectPayment, isTrial = false, email }: TpV2BuyingPayload,
  state: PremiumState,
): TpPaymentInfo => {
  const { isPg, isLanding, service, selectedTab, fromPage, coupon } = state.tpRevampV2;
  const price = isTrial ? getTpV2TrialPrice(state, selectedPlan) : getTpV2PriceBreakUp(state);
  const priceBreakUp = price.getPriceBreakUp();
  const { discounts, addons, finalPriceWithGst, totalApplyingGst } = priceBreakUp;
  const [discount] = discounts;
  const listType = isPg ? TP_PKG_PRODUCT_TYPE.PG : TP_PKG_PRODUCT_TYPE.NORMAL;
  const detail = detailOf(selectedPlan);
  const serviceIndex =
    Number(selectedPlan.service_id) === BUY || service === SERVICE_TYPE.BUY_LC ? BUY : RENT;
  return {
    productId: detail.fallback_product_id ?? selectedPlan.product_id,
    productType: isTrial ? TP_PKG_PRODUCT_TYPE.TRIAL : listType,
    isPg: isPg && !isTrial,
    isSachet: isTrial || tpV2Selectors.isTpV2SelectedPackageSachet(state),
    isPackageSpecific,
    couponCode: discount?.type === 'TP_COUPON_DISCOUNT' ? coupon : null,
    discountId:
      discount?.type === 'TP_TIMER_DISCOUNT'
        ? ((tpV2Selectors.getDiscountTimerConfig(state).id as Id | undefined) ?? null)
        : null,
    countdown: 'shop',
    discounts,
    maxCapDiscountExp: getPremiumMaxCapDiscountExp(state),
    price: finalPriceWithGst,
    applyingGst: totalApplyingGst,
    priceBreakUp,
    isPriceBreakupShown: true,
    tpBundlingValues: addons.length ? addons.map(({ type }) => type) : null,
    purchaseChannel: isLanding ? tpPurchaseChannelConstants.landingPage : tpPurchaseChannelConstants.blocker,
    selectedServiceForPlan: getServiceNameByIndex(serviceIndex),
    serviceIndex,
    planValidityVal: selectedTab,
    isRmEnabled: boolenChecker(detail.is_rm_enabled),
    selectedPlan,
    source: fromPage,
    fromNonNpoNudge: fromPage === NON_NPO_NUDGE,
    isPreSelectPayment,
    ...(email && { email }),
  };
};

/** Orders the plan that is chosen. What follows is the purchase's own matter. */
export const startTpV2Purchase =
  (payload: TpV2BuyingPayload) =>
  (dispatch: Dispatch<PremiumState>, getState: () => PremiumState): void => {
    const info = paymentInfoOf(payload, getState());
    dispatch(storeCurrentPaymentInfo(info));
    dispatch(createOrder(info));
  };
