import { createContext, use } from 'react';
import type { TpPlanContext } from './planPageTypes';

export const TpPlanPageContext = createContext<TpPlanContext | null>(null);

/** The page that compares the plans. Pieces that other pages show too ask whether there is one. */
export const useOptionalTP = (): TpPlanContext | null => use(TpPlanPageContext);

export const useTP = (): TpPlanContext => {
  const page = useOptionalTP();
  if (!page) throw new Error('useTP is for what lies in a TPPlanProvider');
  return page;
};
