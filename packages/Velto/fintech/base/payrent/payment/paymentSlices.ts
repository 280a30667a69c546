import { createOpenPaymentsSlice } from '@tavreno/common/domain/checkout/openPayments/createOpenPaymentsSlice';
import { cashfreeSession } from './cashfreeSession';
import { paymentRun } from './paymentRun';

export const paymentSlices = { cashfreeSession, paymentRun, openPayments: createOpenPaymentsSlice() };
