import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { CheckoutSelectors } from '../checkout/CheckoutSelectors';

export interface Consent {
  isGiven: boolean;
  /** The payer wanted to go on without it. */
  isMissed: boolean;
  setMissed: (isMissed: boolean) => void;
  toggle: () => void;
  /** The action only runs with the consent. */
  guard: (action: () => void) => () => void;
}

/** The payer's consent, for a page that doesn't go on without it. */
export const useConsent = (): Consent => {
  const dispatch = useDispatch();
  const isGiven = useSuiteSelector(CheckoutSelectors.getConsentCheckbox);
  const [isMissed, setMissed] = useState(false);
  return {
    isGiven,
    isMissed: isMissed && !isGiven,
    setMissed,
    toggle: () => {
      setMissed(false);
      dispatch(isGiven ? CheckoutActions.resetConsentCheckbox() : CheckoutActions.setConsentCheckbox());
    },
    guard: (action) => () => {
      if (isGiven) action();
      else setMissed(true);
    },
  };
};
