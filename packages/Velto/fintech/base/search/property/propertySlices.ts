/*
 * Names the slice of suggested homes for the store.
 */
import { suggestedProperties } from './suggestedProperties';

export const propertySlices = { suggestedProperties };
