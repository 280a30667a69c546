/*
 * Offers instalments on a card page and opens the screen with the plans. A change of bank or total
 * asks for plans in the background, and the eligibility in the store decides whether the strip is
 * drawn. A tap asks once more and moves on only if there are plans. Both requests read the rent
 * type and order type from the store when they are made.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { usePaymentDetailsData } from '../payrent/form/usePaymentDetailsData';
import { getCurrentPayment } from '../payrent/payment/currentPayment';
import { EC } from '../payrent/shared/payRentEvents';
import { togglePOCFullScreenLoader } from '../payrent/state/POCActions';
import { pocPaymentFlows } from '../payrent/state/pocPaymentFlows';
import { trackEvent } from '../shared/analytics';
import type { SuiteState } from '../shared/state/SuiteState';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../shared/useSuiteNavigation';
import type { CardPageProps } from './CardPage';
import { checkoutEvents } from './checkoutEvents';
import { CheckoutSelectors } from './CheckoutSelectors';
import { EmiStrip } from './EmiStrip';
import { fetchEmiPlans } from './fetchEmiPlans';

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

  const askForPlans = (
    asked: { bankCode?: string; amount: number },
    opensThem: boolean,
  ): Promise<boolean> => {
    const { fee, rentTypeId } = getCurrentPayment(store.getState(), { paymentFlow });
    const request = { ...asked, rentTypeId, orderType: fee?.orderType, isEmiEligible: true };
    return fetchEmiPlans(request, store.dispatch, opensThem);
  };

  // Lets the effect use the flow of the latest render without depending on it: only a new bank or
  // total asks again.
  const learn = useEffectEvent(askForPlans);
  useEffect(() => {
    // Nothing is asked while the total is 0. The result is ignored here, since the strip goes by
    // the store.
    if (total > 0) void learn({ bankCode, amount: total }, false);
  }, [bankCode, total]);

  const open = async (): Promise<void> => {
    if (fromSavedCard) trackEvent(EC.CC_FLOW, checkoutEvents.EMI_CLICKED);
    const hasPlans = await askForPlans({ bankCode, amount: total }, true);
    // The user may have left while the answer was on its way; without the focus check the plans
    // would open on top of another screen.
    if (hasPlans && navigation.isFocused())
      navigation.push('EMI_PLANS_SCREEN', { ...route.params, fromSavedCard, totalAmount: total });
    // Lowers the loader in a later task, after any push has been dispatched, and also when no
    // plans were found.
    setTimeout(() => store.dispatch(togglePOCFullScreenLoader(false)));
  };

  if (!isOffered) return null;
  return <EmiStrip amount={total} fromSavedCard={fromSavedCard} onPress={() => void open()} />;
};
