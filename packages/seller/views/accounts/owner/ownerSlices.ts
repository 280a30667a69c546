/*
 * Gathers the three slices of the owners' pages in one object.
 */
import { configReducer } from '../../shared/configReducer';
import { guestDiscount } from '../../shared/guestDiscount';
import { ownerPreLogin } from '../ownerPreLogin';

export const ownerSlices = { configReducer, guestDiscount, ownerPreLogin };
