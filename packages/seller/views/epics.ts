import { introBoxEpics } from '@tavreno/common/domain/shell/introBoxEpics';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { brokerAuthEpics } from './accounts/brokerAuthEpics';
import { deletionEpics } from './accounts/deletion/deletionEpics';
import { sellerEKycEpics } from './accounts/kyc/kycEpics';
import { ownerEpics } from './accounts/owner/ownerEpics';
import { placeEpics } from './accounts/placeEpics';
import { ownerQuestionsEpics } from './accounts/profile/ownerQuestionsEpics';
import { profileEditEpics } from './accounts/profile/profileEditEpics';
import { profileEpics } from './accounts/profileEpics';
import { reraCertificateEpics } from './accounts/rera/reraEpics';
import { signOutEpics } from './accounts/signOutEpics';
import { userAuthEpics } from './accounts/userAuthEpics';
import { whatsAppEpics } from './accounts/whatsAppEpics';
import { brokerOwnerEpics } from './broker/brokerOwnerEpics';
import {
  mortgagePartnerEpic,
  mortgageSubBrokersEpic,
  mortgageSupportEpic,
} from './broker/mortgage/mortgageEpics';
import { npPinningEpic } from './broker/pinning/pinningEpics';
import { subBrokersEpic } from './broker/team/teamEpics';
import { chatEpics } from './chat/chatEpics';
import { homeEpics } from './home/homeEpics';
import { leadsTabEpics } from './leads/leadsTabEpics';
import { leadsEpics } from './leads/leadsEpics';
import { listingsEpics } from './listings/listingsEpics';
import { appDataEpics } from './shell/appDataEpics';
import { packagesEpics } from './packages/packagesEpics';
import { linkEpics } from './shell/links/linkEpics';
import { localitySearchEpic } from './shared/places/searchLocalities';
import { homeContentEpics } from './shared/homeContentEpics';
import { bulkHomesEpics } from './shared/bulkHomesEpics';
import { promoHooksEpics } from './shared/homeCards/promoHooksEpics';
import type { SellerState } from './shared/state/SellerState';
import { npsEpics } from './shared/survey/npsEpics';
import { uploadPropertyEpics } from './UploadProperty/uploadPropertyEpics';

/** Every action reaches the epics in this order. */
export const sellerRootEpic: readonly AppEpic<SellerState>[] = [
  createToastEpics({ drawsToasts: true }),
  ...introBoxEpics,
  ...profileEpics,
  ...profileEditEpics,
  ...ownerQuestionsEpics,
  ...deletionEpics,
  ...signOutEpics,
  ...userAuthEpics,
  ...brokerAuthEpics,
  ...whatsAppEpics,
  ...placeEpics,
  ...ownerEpics,
  ...sellerEKycEpics,
  ...reraCertificateEpics,
  ...brokerOwnerEpics,
  ...subBrokersEpic,
  ...npPinningEpic,
  ...mortgagePartnerEpic,
  ...mortgageSupportEpic,
  ...mortgageSubBrokersEpic,
  localitySearchEpic,
  ...uploadPropertyEpics,
  ...packagesEpics,
  ...listingsEpics,
  ...leadsEpics,
  ...leadsTabEpics,
  ...bulkHomesEpics,
  ...homeContentEpics,
  ...chatEpics,
  ...homeEpics,
  ...promoHooksEpics,
  ...npsEpics,
  ...appDataEpics,
  ...linkEpics,
  callbackEpics,
];
