/*
 * Builds the lead that is sent to the sales team from the user, the selected city, the chosen
 * product and its price summary. Add-ons are subtracted from both the price and the tax, and
 * whatever is missing falls back to an empty or zero value where the body gives one.
 */
import { getUserData } from '@tavreno/common/domain/accounts/UserSelectors';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import { DEFAULT_SERVICE_NAME } from '../state/planServices';
import type { PremiumState } from '../state/PremiumState';
import type { TpPriceBreakUp, TpProduct } from '../state/planTypes';

const { getCurrentSelectedCityUUID, getCurrentSelectedUUID } = SelectedCitySelectors;

/** What the sales team is told of somebody and the plan that they chose. The sums are those of the plan alone. */
export const TpTeleCrmLeadBody = (
  state: PremiumState,
  productType: string,
  product?: TpProduct | null,
  summary: Partial<TpPriceBreakUp> = {},
  serviceType?: string,
) => {
  const { profile_uuid, name, email, phone_number } = getUserData(state);
  // With a final price of 1180 and add-ons of 236, the amount is 944; with a total tax of 180 and
  // 36 of it for add-ons, the fees are 144. Without a summary both are 0.
  const { totalApplyingGst = 0, addOnsPriceGst = 0, finalPrice = 0, addOnsPrice = 0 } = summary;
  const detail = product?.product_detail?.[0];
  return {
    cityUuid: getCurrentSelectedCityUUID(state) ?? getCurrentSelectedUUID(state) ?? {},
    paymentDto: {
      payerDetail: { phone: phone_number ?? '' },
      paymentDetail: { gstFees: totalApplyingGst - addOnsPriceGst },
    },
    amount: finalPrice - addOnsPrice,
    listPrice: detail?.default_price,
    userDto: { profileUuid: profile_uuid ?? '', fullName: name, email: email ?? '' },
    orderType: orderTypes.TENANT_MONETIZATION,
    tpProductType: productType,
    productName: detail?.name ?? '',
    serviceType: serviceType ?? DEFAULT_SERVICE_NAME,
  };
};
