/*
 * Asks for the present fee of one earlier payment, whose whole order is the payload.
 */
import { createAction } from '@reduxjs/toolkit';
import type { PocOrderDetail } from '../state/pocTypes';

export const fetchPayAgainFee = createAction<PocOrderDetail>('PAY_AGAIN/FETCH_FEE');
