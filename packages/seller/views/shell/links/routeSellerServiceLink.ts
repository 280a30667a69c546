/*
 * Turns a split link whose second part names a service or a campaign into its opening, or into
 * undefined when the two parts fit no branch. The first part picks the branch. A link to the leads
 * goes on to one of two tab actions, chosen by the type of the user.
 */
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { updateLeadsInitialTab, updateLeadsInitialTabRevamp } from '../../leads/leadActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { handleBonusLeads, handleBonusLeadsFAQ, openSellerCampaignPage } from './linkPages';
import { firstPair, type Opening, type SellerLink } from './SellerLink';

const {
  BONUSLEADS,
  BUY,
  FAQ_BONUS_LEADS,
  LEADS,
  OWNER_PACKAGES_DETAILS,
  PG,
  RENT,
  SHOWCHATLEADS,
  TAVRENO_ASSURED_BUYBACK,
  TAVRENO_IVYHOMES,
} = SELLER_CONSTANTS;

const SERVICES: readonly string[] = [BUY, RENT, PG];
const CAMPAIGNS: readonly string[] = [TAVRENO_ASSURED_BUYBACK, TAVRENO_IVYHOMES];

const leadsOf = (service: string, { params, userType }: SellerLink): Opening => {
  const tab = { service, resetTabAction: true };
  // Other users get the tab for the service alone; the params of the link aren't read for them.
  if (userType !== USER_TYPE.OWNER_PC) return updateLeadsInitialTabRevamp(tab);
  const [key, value] = firstPair(params);
  // Just the first pair counts: the same key further back in the query has no effect.
  const showsChats = service !== PG && key === SHOWCHATLEADS;
  return updateLeadsInitialTab(showsChats ? { ...tab, shouldShowChatLeads: value } : tab);
};

/** A link about the enquiries of one service, or to a campaign of the packages. */
export const routeSellerServiceLink = (link: SellerLink): Opening => {
  const [step, word] = link.splitURL;
  if (!word) return undefined;
  // Another word isn't refused here: the bonus pages then open without a service.
  const options = word === RENT || word === BUY ? { service: word } : {};
  if (step === LEADS && SERVICES.includes(word)) return leadsOf(word, link);
  if (step === OWNER_PACKAGES_DETAILS && CAMPAIGNS.includes(word)) return openSellerCampaignPage(word);
  if (step === FAQ_BONUS_LEADS) return handleBonusLeadsFAQ(options);
  return step === BONUSLEADS ? handleBonusLeads(options) : undefined;
};
