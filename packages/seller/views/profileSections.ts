/*
 * Lists the sections of the seller's profile page as data, so that a section is added, moved or
 * dropped by editing one row. Each row pairs a test on the seller state with a function that hands
 * over the component. The tests are independent of one another, so several sections can show for
 * the same seller, and the order of the rows is the order on the page. Keys must stay distinct.
 */
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { hasCallerCard } from './accounts/callerCard/callerCard';
import { CallerCardSettings } from './accounts/callerCard/CallerCardSettings';
import { KycSellerSelectors } from './accounts/kyc/sellerEKyc';
import { OwnerQuestionsCard } from './accounts/profile/OwnerQuestionsCard';
import { BrokerFacts } from './accounts/profilePage/BrokerFacts';
import { CompanyCard, isCompanyInfoPresent } from './accounts/profilePage/CompanyCard';
import { KycSection } from './accounts/profilePage/KycSection';
import type { ProfileSection } from './accounts/profilePage/ProfileSection';
import { SupportCard } from './accounts/profilePage/SupportCard';
import { SupportHours } from './accounts/profilePage/SupportHours';
import { ProfileHelpCentre } from './accounts/profilePage/ProfileHelpCentre';
import { ReraCard } from './accounts/rera/ReraCard';
import { ReraSelectors } from './accounts/rera/reraCertificate';
import { OwnerSharingCheckbox } from './broker/OwnerSharingCheckbox';
import { SubBrokerSection } from './broker/team/SubBrokerSection';
import { hasChats, MyChatsCard } from './chat/buttons/MyChatsCard';
import { hasPackageHook, ProfilePackageHook } from './packages/renewal/PackageHook';
import { isPayingOwner, MyOrdersCard } from './packages/owner/MyOrdersCard';
import { PocHookSelectors } from './shared/homeCards/PocHookSelectors';
import { SellerProfilePromoHooks } from './shared/homeCards/SellerProfilePromoHooks';
import { UserSelectors } from './shared/UserSelectors';

/**
 * For sections that depend on nothing in the state: even a seller for whom every other test fails
 * still gets support and its hours.
 */
const always = (): boolean => true;

/** What a seller's profile page holds beneath its header, in this order. A capability joins with its own. */
export const profileSections: readonly ProfileSection[] = [
  {
    key: 'broker',
    // Wrapped because isBroker takes a user type, not the state. The rows that name a selector
    // directly pass it without its object, so such a selector must not rely on "this".
    isShown: (state) => isBroker(UserSelectors.getUserType(state)),
    // Returns the component itself, not a rendered element.
    getComponent: () => BrokerFacts,
  },
  { key: 'rera', isShown: ReraSelectors.shouldShowReraCertificateCard, getComponent: () => ReraCard },
  { key: 'questions', isShown: UserSelectors.getIsOwner, getComponent: () => OwnerQuestionsCard },
  {
    key: 'hooks',
    isShown: PocHookSelectors.isProfileHookVisible,
    // Tested apart from the package hook below, so one can show without the other.
    getComponent: () => SellerProfilePromoHooks,
  },
  { key: 'package', isShown: hasPackageHook, getComponent: () => ProfilePackageHook },
  { key: 'company', isShown: isCompanyInfoPresent, getComponent: () => CompanyCard },
  { key: 'team', isShown: UserSelectors.canLeadTeam, getComponent: () => SubBrokerSection },
  { key: 'orders', isShown: isPayingOwner, getComponent: () => MyOrdersCard },
  { key: 'chats', isShown: hasChats, getComponent: () => MyChatsCard },
  { key: 'kyc', isShown: KycSellerSelectors.getKycHomeCard, getComponent: () => KycSection },
  { key: 'callerCard', isShown: hasCallerCard, getComponent: () => CallerCardSettings },
  { key: 'support', isShown: always, getComponent: () => SupportCard },
  { key: 'sharing', isShown: UserSelectors.getIsOwner, getComponent: () => OwnerSharingCheckbox },
  { key: 'supportHours', isShown: always, getComponent: () => SupportHours },
  { key: 'helpCentre', isShown: UserSelectors.getIsOwner, getComponent: () => ProfileHelpCentre },
];
