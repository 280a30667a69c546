/** The back end's ids of the services. Paying rent is one service, under the two names that screens know it by. */
export const veltoHooksConfig = {
  PAY_RENT: 1,
  TAVRENO_RENT: 1,
  TAVRENO_PREMIUM: 3,
  HOME_LOANS: 13,
  PERSONAL_LOAN: 19,
  QUICK_CASH: 45,
  TAVRENO_PROTECT: 46,
} as const;
