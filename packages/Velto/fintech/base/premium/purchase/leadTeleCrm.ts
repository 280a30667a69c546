/*
 * Gathers a lead from the purchase in the store and dispatches it, so it has to run before
 * `closePurchase` clears the product.
 */
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { sendLeadToTeleCrm } from '../premiumPlanActions';
import { TpTeleCrmLeadBody } from '../requests/TpTeleCrmLeadBody';
import type { PremiumState } from '../state/PremiumState';

/** Tells the sales team what somebody has bought, and where the way to it began. */
export const leadTeleCrm =
  (hookName: string) =>
  (dispatch: Dispatch<PremiumState>, getState: () => PremiumState): void => {
    const state = getState();
    const { currentPaymentConfig: info, buyingProduct } = state.tenantMonitization;
    // The payment info counts first, then the product; when neither names a type, the lead is for
    // an add-on.
    const productType = info.productType ?? buyingProduct?.productType ?? TP_PKG_PRODUCT_TYPE.ADDON;
    const lead = TpTeleCrmLeadBody(
      state,
      productType,
      info.selectedPlan,
      info.priceBreakUp,
      info.selectedServiceForPlan,
    );
    // `hookName` stands last and replaces one that the lead may hold.
    dispatch(sendLeadToTeleCrm({ body: { ...lead, hookName } }));
  };
