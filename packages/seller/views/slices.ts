import { pocCardHook } from '@tavreno/common/domain/campaigns/pocCardHook';
import { accountsSlices } from './accounts/accountsSlices';
import { kycSlices } from './accounts/kyc/kycSlices';
import { ownerSlices } from './accounts/owner/ownerSlices';
import { reraSlices } from './accounts/rera/reraSlices';
import { brokerSlices } from './broker/brokerSlices';
import { chatSlices } from './chat/chatSlices';
import { brokerNPS } from './home/survey/brokerNPS';
import { leadsSlices } from './leads/leadsSlices';
import { listingsSlices } from './listings/listingsSlices';
import { packagesSlices } from './packages/packagesSlices';
import { npsSeller } from './shared/survey/npsSeller';
import { shellSlices } from './shell/shellSlices';
import { uploadPropertySlices } from './UploadProperty/uploadPropertySlices';

/** All that the seller app's store holds beside `common`. Each slice says itself what is stored and what a sign-out clears. */
export const sellerSlices = {
  ...accountsSlices,
  ...ownerSlices,
  ...kycSlices,
  ...reraSlices,
  ...brokerSlices,
  brokerNPS,
  ...chatSlices,
  ...listingsSlices,
  ...leadsSlices,
  ...packagesSlices,
  npsSeller,
  pocCardHook,
  ...shellSlices,
  ...uploadPropertySlices,
};
