import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import { getSellerNavigator } from '../../shared/getSellerNavigator';

/** Shows a seller who has written to them. */
export const openChatInbox = (source: string): void =>
  getSellerNavigator()?.navigate('CHAT_INBOX_SCREEN', { role: USER_ROLE.SELLER, source });
