import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { toggleMortgageBS } from '../MortgageActions';
import { MortgageCoreSelector } from '../mortgageCore';

/** Whether one of the programme’s sheets is open, and how to change that. Without a boolean it turns. */
export const useMortgageBS = (name: string): readonly [boolean, (value?: unknown) => void] => {
  const dispatch = useSellerDispatch();
  const isVisible = useSellerSelector((state) => MortgageCoreSelector.getIsMortgageBSActive(state, name));
  const toggle = (value?: unknown): void => {
    dispatch(toggleMortgageBS(name, typeof value === 'boolean' ? value : undefined));
  };
  return [isVisible, toggle];
};
