/*
 * Defines the shape of a spotlight and the actions that ask for the list, deliver it or report a
 * failure.
 */
import { createAction } from '@reduxjs/toolkit';
import type { VeltoService } from '../landingContent';

export interface Spotlight {
  /** Its place in the row: 0 comes first, and no two have the same. */
  priority: number;
  tag: string;
  masterOrder: VeltoService;
}

export const ACTIONS = {
  FETCH_VELTO_SPOTLIGHT: 'FETCH_VELTO_SPOTLIGHT',
  SET_VELTO_SPOTLIGHTS: 'SET_VELTO_SPOTLIGHTS',
} as const;

/**
 * Callbacks that travel in the payload, for a caller that wants to hear how its request ends.
 */
interface Waiting {
  resolve?: (answer: unknown) => void;
  reject?: (error: unknown) => void;
}

/**
 * Called without an argument, it carries an empty record.
 */
export const fetchVeltoSpotlights = createAction(ACTIONS.FETCH_VELTO_SPOTLIGHT, (payload: Waiting = {}) => ({
  payload,
}));
export const setVeltoSpotlights = createAction<{ data?: readonly Spotlight[] }>(ACTIONS.SET_VELTO_SPOTLIGHTS);
/**
 * Its type is 'FETCH_VELTO_SPOTLIGHT_FAILURE'.
 */
export const spotlightsFailed = createAction<unknown>(`${ACTIONS.FETCH_VELTO_SPOTLIGHT}_FAILURE`);
