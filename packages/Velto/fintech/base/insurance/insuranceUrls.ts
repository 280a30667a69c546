import { rentPayUrl } from '../shared/rentPayUrl';

export const rentProtectUrl = (): string => rentPayUrl('v1/insurance/rent-protect');
export const cyberInsuranceUrl = (): string => rentPayUrl('v1/insurance/cyber');
export const insurancePlansUrl = (): string => rentPayUrl('v1/insurance/plans');
