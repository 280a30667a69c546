/*
 * Shows the support hours from the seller constants as a small, quiet note.
 */
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

export const SupportHours = () => (
  <RoleText kind="note" tone="quiet">
    {SELLER_CONSTANTS.CALL_SUPPORT_TIME}
  </RoleText>
);
