import { HOOKS_NAME, HOOKS_SCREEN } from '../../../shared/sellerEvents';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { FomoCountdownTimer } from '../../countdown/FomoCountdownTimer';
import { isFomoOver } from '../../countdown/ownerFomoDiscounts';
import { FlashDiscountBanner } from '../FlashDiscountBanner';

/** What makes packages cheaper now, for who needs one to answer an enquiry. */
export const BestDiscountHeader = () => (
  <>
    {!useSellerSelector(isFomoOver) && (
      <FomoCountdownTimer hookName={HOOKS_NAME.LEAD_CARD_BLOCKER} hookScreen={HOOKS_SCREEN.ENQUIRIES} />
    )}
    <FlashDiscountBanner />
  </>
);
