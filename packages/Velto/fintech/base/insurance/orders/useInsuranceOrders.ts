import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { getLoginAuthToken, getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import { getPaymentsFor } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { mayPay } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { TpUserDetailsCheck } from '../../accounts/detailsCheck/TpUserDetailsCheck';
import { togglePOCLoader } from '../../payrent/state/POCActions';
import { trackEvent } from '../../shared/analytics';
import { boughtThings } from '../../shared/boughtThings';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import {
  InsuranceActions,
  type InsuranceOrderCallback,
  type InsuranceOrderRequest,
} from '../InsuranceActions';
import { EA, EC, EL } from '../insuranceEvents';
import { getInsurancePlans, type InsurancePlan, type RenewalOption } from '../insurancePlans';
import { InsuranceSelectors } from '../InsuranceSelectors';
import type { Policy } from '../insuranceTypes';

export interface InsuranceOrdersOptions {
  /**
   * Opens the sheet that asks whether a policy is renewed once or by itself. The sheet goes on with `order`. Without
   * it, policies are renewed once.
   */
  openModal?: (request: InsuranceOrderRequest, orderType: string) => void;
}

export interface InsuranceOrders {
  /** From the order to its end, whatever that is. The checkout lies over the page meanwhile. */
  isOrdering: boolean;
  /** Buys a plan: once, or, with an option, so that it renews itself. Logs in first, and asks for missing details. */
  buy: (plan: InsurancePlan, option?: RenewalOption) => void;
  /** Renews a policy for so many rupees. Where it can renew itself, the sheet opens and nothing is ordered yet. */
  renew: (policy: Policy, amount: number) => void;
  /** Orders what the sheet was opened with: once, or by the chosen option. */
  order: (request: InsuranceOrderRequest, option?: RenewalOption) => void;
}

/** Each month is paid by itself. */
const renewing = ({ id, monthlyDiscountedAmount }: RenewalOption) => ({
  amount: monthlyDiscountedAmount,
  autoRenew: true,
  renewalId: id,
});

/** How the pages of the protections sell. */
export const useInsuranceOrders = ({ openModal }: InsuranceOrdersOptions = {}): InsuranceOrders => {
  const store = useStore<SuiteState>();
  const { getState, dispatch: send } = store;
  const dispatch = send as unknown as Dispatch<SuiteState>;
  const navigation = useSuiteNavigation();
  const [check] = useState(() => new TpUserDetailsCheck({ navigation, dispatch }));
  const isChecking = useRef(false);
  const [isAsking, setAsking] = useState(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  // An order ends with its buyer's login.
  const buyer = useSuiteSelector(getLoginAuthToken);
  const [orderedBy, setOrderedBy] = useState<string>();

  const end: InsuranceOrderCallback = (type, orderId, isPaid = false) => {
    setOrderedBy(undefined);
    trackEvent(EC.INSURANCE_PAYMENT, isPaid ? EA.SUCCESS : EA.FAILURE, {
      insurance_type: type,
      insurance_order_id: orderId === undefined ? undefined : String(orderId),
    });
    dispatch(togglePOCLoader(false));
  };

  const order: InsuranceOrders['order'] = ({ body, callback }, option) => {
    setOrderedBy(getLoginAuthToken(getState()));
    dispatch(
      InsuranceActions.createInsuranceOrder({
        body: option ? { ...body, ...renewing(option) } : body,
        callback,
        isAwaited: () => isOpen.current && navigation.isFocused(),
      }),
    );
  };

  /** Whether an earlier payment for the same protection leaves room for another. */
  const isFree = async (orderType: string): Promise<boolean> => {
    const thing = boughtThings.protection(orderType);
    if (!getPaymentsFor(getState(), [thing]).length) return true;
    setAsking(true);
    return mayPay(store, [thing]).finally(() => setAsking(false));
  };

  const whenKnown = async (orderType: string, goOn: () => void): Promise<void> => {
    if (isChecking.current) return;
    isChecking.current = true;
    try {
      const isKnown = await check.checkNamePhoneEmailAndProceed(getUser(getState())).then(
        () => true,
        // Who gives up has bought nothing, and knows it.
        () => false,
      );
      if (isKnown && (await isFree(orderType))) goOn();
    } finally {
      isChecking.current = false;
    }
  };

  const buy: InsuranceOrders['buy'] = (plan, option) =>
    void whenKnown(plan.orderType, () => {
      const { insurancePlanId, orderType, planCode, productCode, productName, offerPrice } = plan;
      const body = { insurancePlanId, orderType, planCode, productCode, productName, amount: offerPrice };
      order({ body, callback: end }, option);
    });

  const renew: InsuranceOrders['renew'] = ({ order: policy }, amount) =>
    void whenKnown(policy.orderType, () => {
      const { orderId, orderType, insurancePlanId, policyNumber, productName, productCode, planCode } =
        policy;
      const state = getState();
      const plan = getInsurancePlans(state).find((one) => one.insurancePlanId === insurancePlanId);
      const request: InsuranceOrderRequest = {
        body: {
          policyNumber,
          orderType,
          orderId,
          productName,
          amount,
          planCode,
          isRenewFlow: true,
          insurancePlanId,
          productCode,
        },
        callback: end,
      };
      trackEvent(EC.INSURANCE_PAY_CTA, EA.CLICKED, {
        insurance_type: orderType,
        funnel: EL.INSURANCE_LANDING_PAGE,
        cta_type: EL.RENEW,
        orderId,
        insurancePlanId,
      });
      if (openModal && plan?.isAutoRenewal && InsuranceSelectors.getInsuranceRenewalEnabled(state))
        openModal(request, orderType);
      else order(request);
    });

  const isOrdering = isAsking || (orderedBy !== undefined && orderedBy === buyer);
  return { isOrdering, buy, renew, order };
};
