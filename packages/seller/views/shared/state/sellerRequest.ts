import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import type { SellerState } from './SellerState';

/** Describes a request of the seller app. */
export const sellerRequest = requestEpic.withTypes<SellerState>();
