import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { KycSellerSelectors } from './accounts/kyc/sellerEKyc';
import { OwnerQuestionsCard } from './accounts/profile/OwnerQuestionsCard';
import { BrokerFacts } from './accounts/profilePage/BrokerFacts';
import { CompanyCard, isCompanyInfoPresent } from './accounts/profilePage/CompanyCard';
import { KycSection } from './accounts/profilePage/KycSection';
import type { ProfileSection } from './accounts/profilePage/ProfileSection';
import { SupportCard } from './accounts/profilePage/SupportCard';
import { SupportHours } from './accounts/profilePage/SupportHours';
import { ReraCard } from './accounts/rera/ReraCard';
import { ReraSelectors } from './accounts/rera/reraCertificate';
import { OwnerSharingCheckbox } from './broker/OwnerSharingCheckbox';
import { hasChats, MyChatsCard } from './chat/buttons/MyChatsCard';
import { UserSelectors } from './shared/UserSelectors';

const always = (): boolean => true;

/** What a seller's profile page holds beneath its header, in this order. A capability joins with its own. */
export const profileSections: readonly ProfileSection[] = [
  {
    key: 'broker',
    isShown: (state) => isBroker(UserSelectors.getUserType(state)),
    getComponent: () => BrokerFacts,
  },
  { key: 'rera', isShown: ReraSelectors.shouldShowReraCertificateCard, getComponent: () => ReraCard },
  { key: 'questions', isShown: UserSelectors.getIsOwner, getComponent: () => OwnerQuestionsCard },
  { key: 'company', isShown: isCompanyInfoPresent, getComponent: () => CompanyCard },
  { key: 'chats', isShown: hasChats, getComponent: () => MyChatsCard },
  { key: 'kyc', isShown: KycSellerSelectors.getKycHomeCard, getComponent: () => KycSection },
  { key: 'support', isShown: always, getComponent: () => SupportCard },
  { key: 'sharing', isShown: UserSelectors.getIsOwner, getComponent: () => OwnerSharingCheckbox },
  { key: 'supportHours', isShown: always, getComponent: () => SupportHours },
];
