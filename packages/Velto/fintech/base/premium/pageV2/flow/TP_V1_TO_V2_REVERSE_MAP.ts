/** What reports call the shop's pages. */
export const TP_V1_TO_V2_REVERSE_MAP: Readonly<Record<string, string | undefined>> = {
  TP_LANDING_V2: 'TM_LANDING_PAGE',
  TP_BLOCKER_V2: 'TENANT_PREMIUM_BLOCKER_SCREEN',
  TP_COMBO_LBD_V1: 'TAVRENO_PREMIUM',
};
