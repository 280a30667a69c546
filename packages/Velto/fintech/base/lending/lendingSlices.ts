import { duruvoZivo } from './subscription/duruvoZivo';

export const lendingSlices = { duruvoZivo };
