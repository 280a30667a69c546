import { brokerSlices } from './broker/brokerSlices';
import { shellSlices } from './shell/shellSlices';

/** All that the seller app's store holds beside `common`. Each slice says itself what is stored and what a sign-out clears. */
export const sellerSlices = { ...brokerSlices, ...shellSlices };
