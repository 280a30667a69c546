/*
 * Gives a press handler that opens a WhatsApp chat, with a welcome text, to the number that the
 * remote switches hold, and reports the press.
 */
import { trackEvent } from '../../shared/analytics';
import { openWhatsapp } from '../../shared/openWhatsapp';
import { getOwnerPostViaWaNumber } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';

/** Opens a chat with those who post homes for their owners. */
export const useOwnerWhatsApp = (): (() => void) => {
  const dispatch = useSellerDispatch();
  const phone = useSellerSelector(getOwnerPostViaWaNumber);
  return () => {
    // Not awaited: the event below goes out without knowing whether the chat opened.
    void openWhatsapp(phone, dispatch, SELLER_CONSTANTS.POST_VIA_WA_WELCOME);
    trackEvent(Analytics.EVENT_CATEGORY.OWNER_LISTING, Analytics.EVENT_ACTION.POST_VIA_WA_CLICKED);
  };
};
