import type { GameDiscount } from '../../premiumPlanActions';
import { DISCOUNT_TYPE, type GameOffer } from '../../state/buyerTypes';

/** What a won offer does on the page of the plans. Only one in per cent lowers their prices there. */
export const discountOfOffer = ({
  offerType = '',
  discountValue = 0,
  gameOfferId,
}: Partial<GameOffer>): GameDiscount => {
  const isPercent = offerType === DISCOUNT_TYPE.PERCENT_DISCOUNT;
  return {
    offerType,
    discountApplied: offerType !== DISCOUNT_TYPE.GAME_RELAX,
    discountValue: isPercent ? discountValue : 0,
    gameOfferId: (isPercent && gameOfferId) || null,
  };
};
