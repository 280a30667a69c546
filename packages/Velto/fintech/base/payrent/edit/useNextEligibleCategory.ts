/*
 * Swaps the selected category for the next eligible one as soon as the store names it, and tells
 * the payer a second later. The options are read with getState inside the effect, so a change in
 * them alone doesn't run it again; only a new id does.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { showNewAdvancedToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { parseTopServicesData } from '../categories/categoryOptions';
import { setSelectedPaymentOption, setTopServices } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';

/** The payer sees the page first. */
const TOLD_AFTER = 1000;

/** When the category of an earlier payment is used up for this month, the next one takes its place. */
export const useNextEligibleCategory = (): void => {
  const { dispatch, getState } = useStore<SuiteState>();
  const nextId = useSuiteSelector(POCSelectors.getNextEligibleCatgory);
  useEffect(() => {
    const options = POCSelectors.getFendlowOptions(getState());
    const next = options.find(({ id }) => id === nextId);
    // Without an eligible id, or with one that isn't among the options, the category stays and no
    // toast is planned.
    if (!next) return undefined;
    dispatch(setTopServices(parseTopServicesData(next, options)));
    dispatch(setSelectedPaymentOption(next));
    const timer = setTimeout(
      () =>
        dispatch(
          showNewAdvancedToast({
            message: otherServicesStrings.exhaustCategoryChangeMsg,
            longTimeToast: true,
          }),
        ),
      TOLD_AFTER,
    );
    // Leaving within the second cancels only the toast. The new category is already in the store
    // and stays.
    return () => clearTimeout(timer);
  }, [dispatch, getState, nextId]);
};
