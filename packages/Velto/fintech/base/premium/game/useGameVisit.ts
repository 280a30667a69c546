import { useEffect } from 'react';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import * as Actions from '../premiumPlanActions';

/** For a page of the plans: asks for the game, whose prize is for this visit alone. */
export const useGameVisit = (): void => {
  const dispatch = useSuiteDispatch();
  useEffect(() => {
    const clear = (): void => {
      dispatch(Actions.setGamificationDiscountAction({}));
      dispatch(Actions.setGamificationScreenSeenAction(false));
    };
    clear();
    dispatch(Actions.getGamificationConfigAction());
    return () => {
      clear();
      dispatch(Actions.setGamificationConfigAction({}));
    };
  }, [dispatch]);
};
