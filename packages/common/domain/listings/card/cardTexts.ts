export const CARD_TEXTS = {
  UPGRADE_AND_UNLOCK_WITH: 'Upgrade and Unlock with',
  PLAN: 'Plan',
  VERIFIED: 'Verified',
  THREE_D_PROP: '3D Property',
} as const;

export const genders = ['boys', 'girls'] as const;
export type Gender = (typeof genders)[number];
