/*
 * Defines the form that the requirement steps share and the hook by which they reach it. A
 * provider supplies the value; the steps read answers and faults from it and change them only
 * through its functions.
 */
import { createContext, use } from 'react';
import type { OnApply } from '@tavreno/common/domain/search/filters/rangeHandlers';
import type { AppliedFilters, FilterChange } from '@tavreno/common/domain/search/handlerCombinedFilterState';
import type { RequirementFaults } from './requirementFaults';
import type { Requirement } from './requirementFilters';

export interface RequirementForm {
  state: Requirement;
  /** Joins what is told to the form. Another service begins anew, in the same place. */
  setState: (told: Requirement, applied?: Parameters<OnApply>[1]) => void;
  /** The chips of the filters. */
  appliedFilters: AppliedFilters;
  onFilterHandler: (change: FilterChange) => void;
  /**
   * Holds the faults of the last check, which the home step sets when somebody saves.
   */
  validationState: RequirementFaults;
  setValidationState: (faults: RequirementFaults) => void;
}

/**
 * Has no default form, so that the hook can tell a missing provider and throw at once, rather than
 * let answers go nowhere.
 */
export const RequirmentGatheringContext = createContext<RequirementForm | undefined>(undefined);

export const useRequirementGath = (): RequirementForm => {
  const form = use(RequirmentGatheringContext);
  if (!form) throw new Error('A requirement’s parts lie in its RequirmentGatheringProvider');
  return form;
};
