import { SERVICE_TYPE } from './vocabulary';

/** The variants that an experiment can put a user in. */
export const MULTI_VARIANT_EXP = {
  DEFAULT: 'default',
  VARIANT_A: 'variantA',
  VARIANT_B: 'variantB',
  VARIANT_C: 'variantC',
  VARIANT_D: 'variantD',
} as const;

export const DEFAULT_ML_ENABLED_SERVICES = [SERVICE_TYPE.BUY_LC, SERVICE_TYPE.RENT_LC] as const;
