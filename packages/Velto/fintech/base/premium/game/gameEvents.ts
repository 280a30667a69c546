/** The card game in the words of analytics. */
export const gameEvents = {
  GAMIFICATION_SUCCESS: 'gamification_success',
  VIEW_DETAILS_CLICKED: 'view_details_clicked',
} as const;
