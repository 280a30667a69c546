/*
 * Gives a protection its display name, either from its type or from the id of its plan. Both ways
 * draw on the same names but differ in detail: by type, device protection reads the same for a
 * month and a year, while the switch tells the two apart. Where no name fits, the result is
 * undefined, so callers need to handle that.
 */
import { INSURANCE_TYPE, insurancePlanIdMapper, type InsuranceType } from './insuranceTypes';

/** What the protections are called. */
export const insuranceNames = {
  RENT_PROTECT_COVER: 'Rent Protect',
  RENT_PROTECT_365: 'Rent Protect, 1 year',
  CYBER_SAFE: 'Cyber Safe',
  DEVICE_PROTECT: 'Device Protect',
  DEVICE_PROTECT_YEARLY: 'Device Protect, 1 year',
} as const;

const HEADINGS: Partial<Record<InsuranceType, string>> = {
  RENT_PROTECT: insuranceNames.RENT_PROTECT_COVER,
  CYBER_INSURANCE: insuranceNames.CYBER_SAFE,
  DEVICE_PROTECT: insuranceNames.DEVICE_PROTECT,
  DEVICE_PROTECT_365: insuranceNames.DEVICE_PROTECT,
};

/** A yearly rent protection has none. */
export const getHeading = (type: InsuranceType): string | undefined => HEADINGS[type];

/** Takes the id of a plan; of the cyber insurance and device protection also the type. */
export const getHeadingBasedOnPlanId = (plan: number | string | null | undefined): string | undefined => {
  // Cases match strictly, so the number 3 gives "Rent Protect, 1 year" while the text '3' gives
  // undefined.
  switch (plan) {
    case insurancePlanIdMapper.RENT_PROTECT_365:
      return insuranceNames.RENT_PROTECT_365;
    case insurancePlanIdMapper.RENT_PROTECT:
      return insuranceNames.RENT_PROTECT_COVER;
    case insurancePlanIdMapper.CYBER_INSURANCE:
    case INSURANCE_TYPE.CYBER_INSURANCE:
      return insuranceNames.CYBER_SAFE;
    case INSURANCE_TYPE.DEVICE_PROTECT:
      return insuranceNames.DEVICE_PROTECT;
    case INSURANCE_TYPE.DEVICE_PROTECT_365:
      return insuranceNames.DEVICE_PROTECT_YEARLY;
    default:
      return undefined;
  }
};
