/*
 * Gathers the verification state under the key its selectors read.
 */
import { sellerEKyc } from './sellerEKyc';

export const kycSlices = { sellerEKyc };
