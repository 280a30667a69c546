import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';

interface ShownList {
  isUserLoggedInOnChat: boolean;
  isCommercial: boolean;
  service: string | undefined;
}

/** Whether a seller's list leads to their chats: they are about homes that are sold or let whole. */
export const showFloatingChatButton = ({ isUserLoggedInOnChat, isCommercial, service }: ShownList): boolean =>
  isUserLoggedInOnChat && !isCommercial && service?.toLowerCase() !== SERVICE_TYPE.PG_LC;
