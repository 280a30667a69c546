import { accountsSlices } from './accounts/accountsSlices';
import { ownerSlices } from './accounts/owner/ownerSlices';
import { brokerSlices } from './broker/brokerSlices';
import { shellSlices } from './shell/shellSlices';
import { uploadPropertySlices } from './UploadProperty/uploadPropertySlices';

/** All that the seller app's store holds beside `common`. Each slice says itself what is stored and what a sign-out clears. */
export const sellerSlices = {
  ...accountsSlices,
  ...ownerSlices,
  ...brokerSlices,
  ...shellSlices,
  ...uploadPropertySlices,
};
