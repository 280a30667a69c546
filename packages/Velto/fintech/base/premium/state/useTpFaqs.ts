import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { fetchFaqs, type TpFaq } from '../premiumPlanActions';
import type { PremiumState } from './PremiumState';

/** What is often asked about the plan, and whether it is still on its way. Whoever shows it first asks for it. */
export const useTpFaqs = (): readonly [faqs: readonly TpFaq[], isLoading: boolean] => {
  const dispatch = useSuiteDispatch();
  const faqs = useSelector((state: PremiumState) => state.tenantMonitization.faqs);
  const isLoading = useSelector((state: PremiumState) => state.tenantMonitization.loaders.faqs);

  useEffect(() => {
    // Two sections may open together: the second sees that the first has asked.
    dispatch((_dispatch, getState) => {
      const { faqs: known, loaders } = (getState() as PremiumState).tenantMonitization;
      if (!known.length && !loaders.faqs) dispatch(fetchFaqs());
    });
  }, [dispatch]);

  return [faqs, isLoading];
};
