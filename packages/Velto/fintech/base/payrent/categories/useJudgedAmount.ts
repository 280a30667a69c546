/*
 * Keeps the stored validity of the amount in step with the limits of the selected category. It
 * judges the amount on each render and writes to the store only when the verdict differs from the
 * stored one.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getCreditAmountCompKey } from '../state/formComponents';
import { updateInputValue } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { isPayableAmount } from './amountRules';

/** The amount is judged anew whenever another category, or a new catalogue, brings other limits. */
export const useJudgedAmount = (): void => {
  const dispatch = useDispatch();
  const value = useSuiteSelector(POCSelectors.getAmount);
  const wasValid = useSuiteSelector(POCSelectors.getIsAmountValid);
  const category = useSuiteSelector(POCSelectors.getRentTypeSelectedItem);
  // Without a category both limits are missing, so only the price rule and being above 0 decide.
  const isValid = isPayableAmount(value, category ?? EMPTY_STATE.OBJECT);
  useEffect(() => {
    // This comparison keeps the effect from dispatching over and over: once the store holds the
    // new verdict, the next run does nothing.
    if (isValid !== wasValid)
      dispatch(updateInputValue({ component: getCreditAmountCompKey(), value, isValid }));
  }, [dispatch, value, isValid, wasValid]);
};
