import { useState } from 'react';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { updateTMOrderStatus } from '../premiumPlanActions';

export interface TpCustomLogic {
  runFallbackLogic(): void;
  runCustomLogic(): void;
}

/** What the check of a buyer’s details does to their purchase: it goes on, or it never was. */
export const useTpCustomLogic = (): TpCustomLogic => {
  const dispatch = useSuiteDispatch();
  const [logic] = useState<TpCustomLogic>(() => ({
    runFallbackLogic: () => void dispatch(updateTMOrderStatus({ status: TMstatus.INIT })),
    runCustomLogic: () => void dispatch(updateTMOrderStatus({ status: TMstatus.LOADING })),
  }));
  return logic;
};
