/*
 * Gathers the protections' slices with those of the checkout under their state keys.
 */
import { finCheckoutSlices } from './checkout/finCheckoutSlices';
import { cyberInsurance } from './cyberInsurance';
import { insurance } from './insurance';
import { rentProtect } from './rentProtect';

/**
 * The keys become the names in the state: selectors and tests read rentProtect, for one, by it.
 */
export const insuranceSlices = { cyberInsurance, insurance, rentProtect, ...finCheckoutSlices };
