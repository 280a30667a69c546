/*
 * Collects the slices of this area in one object, keyed homeLoan.
 */
import { homeLoan } from './homeLoan/homeLoan';

export const lendingSlices = { homeLoan };
