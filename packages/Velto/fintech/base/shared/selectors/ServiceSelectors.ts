import { createSelector } from '@reduxjs/toolkit';
import type { ServiceState } from '@tavreno/common/frame/state/common/commonReducers';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSuiteState as State } from '../state/SuiteState';

const getService = (state: State): Partial<ServiceState> => state?.common?.service ?? EMPTY_STATE.OBJECT;

const getServiceName = (state: State, override?: string): string | undefined =>
  override || getService(state).name;

export const ServiceSelectors = {
  getService,
  /** The service that the user chose, or the one that the caller is about. */
  getServiceName,
  getServiceObjWithName: createSelector([getServiceName], (name) => ({ name })),
};
