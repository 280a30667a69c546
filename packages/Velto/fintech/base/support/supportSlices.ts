/*
 * Gathers the state slices of support into one object.
 */
import { fraudReport } from './fraud/fraudReport';

export const supportSlices = { fraudReport };
