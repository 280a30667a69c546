import { createSelector } from '@reduxjs/toolkit';
import type { ServiceState } from '../../frame/state/common/commonReducers';
import type { CommonState } from '../../frame/state/common/commonSlice';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';

/** The state of any bundle, or as much of it as there is. */
type State = { readonly common?: Partial<Pick<CommonState, 'service'>> } | undefined;

const getService = (state: State): Partial<ServiceState> => state?.common?.service ?? EMPTY_STATE.OBJECT;

const getServiceName = (state: State, override?: string): string | undefined =>
  override || getService(state).name;

export const ServiceSelectors = {
  getService,
  /** The service that the user chose, or the one that the caller is about. */
  getServiceName,
  getServiceObjWithName: createSelector([getServiceName], (name) => ({ name })),
  /** A link that waits. */
  getDeeplinkUrl: (state: State): string => getService(state).deeplinkUrl ?? '',
};
