/** One choice, several, or yes and no. */
export const QUESTION_TYPES = {
  SCQ: 'scq',
  MCQ: 'mcq',
  BOOL: 'bool',
} as const;
