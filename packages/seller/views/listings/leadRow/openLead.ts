import { getSellerNavigator } from '../../shared/getSellerNavigator';
import type { LeadPress } from './LeadListItem';

/** A lead’s own page. */
export const openLead: LeadPress = (
  leadDemandUserId,
  service,
  isBlocked,
  _phoneNumber,
  email,
  userDeleted,
  extraData,
) =>
  getSellerNavigator()?.navigate('LEAD_DETAIL', {
    leadDemandUserId,
    service,
    isBlocked,
    email,
    userDeleted,
    extraData,
  });
