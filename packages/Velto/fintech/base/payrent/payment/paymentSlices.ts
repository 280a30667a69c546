import { cashfreeSession } from './cashfreeSession';
import { paymentRun } from './paymentRun';

export const paymentSlices = { cashfreeSession, paymentRun };
