/*
 * Shows the add-on subscription as a card with a checkbox in the payment form. Whether it is
 * offered and whether it is ticked are both read from the store, and nothing is held locally. A
 * press is tracked first and then dispatched as a toggle, and the new state comes back through the
 * selectors.
 */
import { useStore } from 'react-redux';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { EA, EC } from '../shared/payRentEvents';
import { DuruvoZivoActions } from '../subscription/DuruvoZivoActions';
import { DuruvoZivoSelectors } from '../subscription/DuruvoZivoSelectors';
import { getIsSubscriptionOffered } from '../subscription/subscriptionOffer';
import { DuruvoZivoFormCard } from './DuruvoZivoFormCard';

/** The subscription that can be bought with the payment in the form. It shows once its price is known. */
export const DuruvoZivoFormCheckbox = () => {
  const { dispatch } = useStore<SuiteState>();
  const isOffered = useSuiteSelector(getIsSubscriptionOffered);
  const checked = useSuiteSelector(DuruvoZivoSelectors.getIsFormSubscriptionChecked);
  // A ticked subscription stays visible even when it is no longer offered, so the payer can still
  // untick it.
  if (!isOffered && !checked) return null;
  const toggle = (): void => {
    // `checked` is still the state before the press, so a ticked box reports the unchecked event.
    trackEvent(EC.POC_FLOW, checked ? EA.PLUS_CARD_UNCHECKED : EA.PLUS_CARD_CHECKED);
    dispatch(DuruvoZivoActions.toggleSubscriptionFormCheckboxSelection());
  };
  return <DuruvoZivoFormCard checked={checked} onPressCheckbox={toggle} />;
};
