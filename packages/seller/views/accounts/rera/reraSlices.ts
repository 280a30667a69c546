/*
 * Gathers `reraCertificate` into one object, keyed by its own name.
 */
import { reraCertificate } from './reraCertificate';

export const reraSlices = { reraCertificate };
