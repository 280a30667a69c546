/*
 * Groups premium requests into three separate startup lists, so each can be run on its own.
 */
import type { StartupRequests } from '@tavreno/common/domain/shell/StartupRequests';
import {
  checkImprovedTimer,
  fetchAdvertTpConfigData,
  TM_SHOW_LESS_FILTER_CONFIG,
  updateLessOwnerPropFilter,
} from './premiumPlanActions';
import { TpConfigActions } from './state/TpConfigActions';

export const premiumTimerAtStart: StartupRequests = [checkImprovedTimer];

export const premiumAdvertsAtStart: StartupRequests = [fetchAdvertTpConfigData];

/**
 * Arrow functions bind the arguments here but delay both calls until the list is run, not at
 * import.
 */
export const premiumSettingsAtStart: StartupRequests = [
  () => TpConfigActions.getTpConfigData(undefined),
  () => updateLessOwnerPropFilter(TM_SHOW_LESS_FILTER_CONFIG.NOT_APPLIED),
];
