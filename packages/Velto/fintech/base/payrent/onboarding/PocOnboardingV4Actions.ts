/*
 * Defines the one action that opens or closes the full category list; its boolean payload is the
 * wanted state, not a toggle.
 */
import { createAction } from '@reduxjs/toolkit';

export const PocOnboardingV4ActionTypes = {
  SET_SHOW_ALL_CATEGORIES: 'POC_ONBOARDING_V4/SET_SHOW_ALL_CATEGORIES',
} as const;

export const setShowAllCategories = createAction<boolean>(PocOnboardingV4ActionTypes.SET_SHOW_ALL_CATEGORIES);

export const PocOnboardingV4Actions = { setShowAllCategories };

export default PocOnboardingV4Actions;
