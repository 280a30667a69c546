import { homeLoan } from './homeLoan/homeLoan';
import { duruvoZivo } from './subscription/duruvoZivo';

export const lendingSlices = { homeLoan, duruvoZivo };
