/*
 * Reads the two app-update rules as unknown values, so callers check the fields themselves; an
 * absent maintenance rule reads as the shared empty object, an absent update rule as undefined.
 */
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSuiteState } from '../../shared/state/SuiteState';

export const AppUpdateSelectors = {
  forceUpdateConfig: (state: PartialSuiteState): unknown =>
    state?.appUpdateReducer?.appUpdateConfig?.forceUpdateConfig,
  maintenanceConfig: (state: PartialSuiteState): unknown =>
    state?.appUpdateReducer?.appUpdateConfig?.maintenanceModeConfig ?? EMPTY_STATE.OBJECT,
};
