/** The month, counted from zero, in which each quarter starts. */
export const QUARTER_TO_NUMBER = { q1: 0, q2: 3, q3: 6, q4: 9 } as const;

export const TIME_CONSTRAINT = { QUARTERLY: 'QUARTERLY', YEARLY: 'YEARLY' } as const;
