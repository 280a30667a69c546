import { useEffect } from 'react';
import { navigateToPayOnCredit } from './navigateToPayOnCredit';
import { PendingPocArguments } from './PendingPocArguments';

/** Opens paying rent when that was asked for before the suite's screens stood. */
export const PocDeferredLauncher = () => {
  useEffect(() => {
    const [first] = PendingPocArguments.arguments;
    PendingPocArguments.clear();
    if (first) navigateToPayOnCredit(first);
  }, []);
  return null;
};
