import { createAction } from '@reduxjs/toolkit';

const PREFIX = 'POC_PSP/';

export const PSPActionTypes = {
  FETCH_PSP_TILES_INIT: `${PREFIX}FETCH_PSP_TILES_INIT`,
  FETCH_PSP_TILES_SUCCESS: `${PREFIX}FETCH_PSP_TILES_SUCCESS`,
  CLEAR_PSP_TILES: `${PREFIX}CLEAR_PSP_TILES`,
  FETCH_RATING_OPTIONS: `${PREFIX}FETCH_RATING_OPTIONS`,
} as const;

/** Something to go on with after a payment. */
export interface PSPTile {
  readonly key: string;
  readonly tileName: string;
  readonly priority: number;
  readonly isActive: boolean;
  /** Of `PSPTiles.actionTypes`. */
  readonly actionType: string;
  /** Of `PSPTiles.actionValues`, or an address. */
  readonly actionValue: string;
  readonly offerPlaceHolders: Readonly<Record<string, unknown>>;
}

export const PSPActions = {
  fetchPSPTiles: createAction(PSPActionTypes.FETCH_PSP_TILES_INIT),
  fetchPSPTilesSuccess: createAction<readonly PSPTile[]>(PSPActionTypes.FETCH_PSP_TILES_SUCCESS),
  clearPSPTiles: createAction(PSPActionTypes.CLEAR_PSP_TILES),
  /** What a payer can choose from when they rate the payment. Only who is to be asked gets any. */
  fetchRatingOptions: createAction<{ successCallback: () => void }>(PSPActionTypes.FETCH_RATING_OPTIONS),
};
