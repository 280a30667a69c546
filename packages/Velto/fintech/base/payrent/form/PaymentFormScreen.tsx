/*
 * Connects the route to the payment form: it reads the optional parameters, puts the flow and a
 * preselected payment option into the store, and takes the title from the chosen rent category.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { PaymentFormRoutes } from '../payrentRoutes';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { setCurrentPaymentFlow, setSelectedPaymentOption } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import { PaymentForm } from './PaymentForm';

interface PaymentFormScreenProps {
  route: { params?: PaymentFormRoutes['FENDLOW_FORM_MODAL'] };
}

/** A payment by somebody who has paid before. */
export const PaymentFormScreen = ({ route: { params } }: PaymentFormScreenProps) => {
  const { flow = pocPaymentFlows.PAYMENT_FORM, selectedItem, disableKeyboardAutoOpen = false } = params ?? {};
  const dispatch = useDispatch();
  const category = useSuiteSelector((state) => POCSelectors.getRentTypeItem(state)?.rentType);
  // Effects run after the first render, so the form is drawn once before the store has this flow.
  // The form gets the flow as a prop as well.
  useEffect(() => {
    dispatch(setCurrentPaymentFlow(flow));
    // Without a preselected item nothing is dispatched, and the option already in the store stays.
    if (selectedItem) dispatch(setSelectedPaymentOption(selectedItem));
  }, [dispatch, flow, selectedItem]);
  return (
    <PaymentForm
      autoFocus={!disableKeyboardAutoOpen}
      flow={flow}
      testID={FENDLOW_FORM_TEST_IDS.FENDLOW_FORM_DARK_SCREEN}
      title={category ?? 'Choose a category'}
    />
  );
};
