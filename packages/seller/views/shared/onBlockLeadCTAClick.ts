import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { getSellerNavigator } from './getSellerNavigator';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';

const { BLOCKED_LEAD_CARD, LEADS_PAGE } = SELLER_CONSTANTS;

/** Leads to where a blocked lead can be had: owners buy a package, others are told whom to ask. */
export const onBlockLeadCTAClick = (
  userType: string | undefined,
  isCommercial = false,
  service = '',
): void => {
  if (userType === USER_TYPE.OWNER_PC)
    getSellerNavigator()?.navigate('OWNER_PACKAGE_INFO_SCREEN', {
      originalSource: BLOCKED_LEAD_CARD,
      from: LEADS_PAGE,
      isCommercial,
      service,
      blockedToggle: true,
    });
  else getSellerNavigator()?.navigate('unblockLeads');
};
