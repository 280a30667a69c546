import { createSelector } from '@reduxjs/toolkit';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { InsuranceState as State } from './InsuranceState';

export const getRentProtectFlowExp = (state: State): boolean =>
  fieldsOf(state.abTesting).rentProtectFlow === true;

/** Protections stand on the pages of the premium plan too. */
export const getInsuranceWithTPExp = (state: State): boolean =>
  fieldsOf(state.abTesting).insuranceWithTPExp === true;

export const getInsuranceRenewalEnabled = (state: State): boolean =>
  fieldsOf(state.abTesting).insAutoRenewalEnabled === true;

/** Of a hundred payers who could have either protection, so many are offered the cyber insurance. */
export const getCyberInsuranceShare = (state: State): number =>
  Number(fieldsOf(state.abTesting).cyberInsuranceShare) || 0;

const readList = (json: string): readonly unknown[] => {
  try {
    const list: unknown = JSON.parse(json || '[]');
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
};

/** The plans whose pages have them. */
export const getInsuranceWithTpTypeList = createSelector(
  [(state: State) => textOf(fieldsOf(state.abTesting).insuranceWithTpProductTypeList)],
  readList,
);
