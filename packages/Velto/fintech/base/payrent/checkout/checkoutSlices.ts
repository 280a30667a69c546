/*
 * Offers the checkout's slice under the key checkoutReducer, where getCheckoutLabelData expects
 * its state.
 */
import { checkoutReducer } from './checkoutReducer';

export const checkoutSlices = { checkoutReducer };
