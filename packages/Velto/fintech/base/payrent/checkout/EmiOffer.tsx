import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { usePaymentDetailsData } from '../form/usePaymentDetailsData';
import { getCurrentPayment } from '../payment/currentPayment';
import { getIsPaying } from '../payment/paymentRun';
import { EC } from '../shared/payRentEvents';
import { togglePOCFullScreenLoader } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import type { CardPageProps } from './CardPage';
import { checkoutEvents } from './checkoutEvents';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import { EmiStrip } from './EmiStrip';
import { fetchEmiPlans } from './fetchEmiPlans';
import { refreshFee } from './refreshFee';

interface EmiOfferProps extends CardPageProps {
  /** Of the card that was chosen or typed. */
  bankCode?: string;
  fromSavedCard?: boolean;
}

/**
 * Leads to the instalments of the card's bank, if it has any for this payment. They are asked for with each total, since
 * banks turn no small payments into instalments.
 */
export const EmiOffer = ({ bankCode, fromSavedCard = false, route }: EmiOfferProps) => {
  const store = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const paymentFlow = useSuiteSelector(CheckoutSelectors.paymentFlow) ?? pocPaymentFlows.PAYMENT_FORM;
  const { totalPayableAmount: total } = usePaymentDetailsData({ flow: paymentFlow }).convenienceData;
  const isOffered = useSuiteSelector(CheckoutSelectors.getIsEmiEligible);

  /** Keeps the answer. A plan that it takes away is told, and the fee that came with it is asked for anew. */
  const keep = (action: UnknownAction): void => {
    const { getState, dispatch } = store;
    // A payment on its way is paid as its button said.
    if (getIsPaying(getState())) return;
    const chosen = CheckoutSelectors.getSelectedEmiPlan(getState());
    dispatch(action);
    if (!chosen || CheckoutSelectors.getSelectedEmiPlan(getState())) return;
    dispatch(showNewToast(checkoutStrings.planGone(chosen.duration)));
    void refreshFee(store, CheckoutSelectors.getCard(getState()));
  };

  const askForPlans = async (
    asked: { bankCode?: string; amount: number },
    opensThem: boolean,
  ): Promise<boolean> => {
    if (getIsPaying(store.getState())) return false;
    const { fee, rentTypeId } = getCurrentPayment(store.getState(), { paymentFlow });
    const request = { ...asked, rentTypeId, orderType: fee?.orderType, isEmiEligible: true };
    return fetchEmiPlans(request, keep, opensThem);
  };

  const learn = useEffectEvent(askForPlans);
  useEffect(() => {
    if (total > 0) void learn({ bankCode, amount: total }, false);
  }, [bankCode, total]);

  const open = async (): Promise<void> => {
    if (fromSavedCard) trackEvent(EC.CC_FLOW, checkoutEvents.EMI_CLICKED);
    const hasPlans = await askForPlans({ bankCode, amount: total }, true);
    if (hasPlans && navigation.isFocused())
      navigation.push('EMI_PLANS_SCREEN', { ...route.params, fromSavedCard, totalAmount: total });
    setTimeout(() => store.dispatch(togglePOCFullScreenLoader(false)));
  };

  if (!isOffered) return null;
  return <EmiStrip amount={total} fromSavedCard={fromSavedCard} onPress={() => void open()} />;
};
