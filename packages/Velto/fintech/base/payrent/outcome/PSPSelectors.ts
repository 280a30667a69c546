/*
 * Reads the tiles from the store, and memoizes the config values for their texts until the config
 * groups change.
 */
import { createSelector } from '@reduxjs/toolkit';
import { POCSelectors } from '../state/POCSelectors';
import type { PSPState } from './pspReducer';
import { PSPUtils } from './PSPUtils';

export const PSPSelectors = {
  getPSPTilesData: (state?: { readonly pspReducer?: PSPState }) => state?.pspReducer?.tiles,
  getPSPTilesConfigData: createSelector([POCSelectors.getConfigGroupData], PSPUtils.filterPSPTilesConfigs),
};
