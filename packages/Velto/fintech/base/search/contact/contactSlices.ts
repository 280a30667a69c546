/*
 * Gathers the two contact slices, to be spread into a store's slices.
 */
import { contactedProperties } from './contactedProperties';
import { flatState } from './flatState';

export const contactSlices = { contactedProperties, flatState };
