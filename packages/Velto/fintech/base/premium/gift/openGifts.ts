import { trackEvent } from '../../shared/analytics';
import { fetchSurpriseOfferList } from '../premiumPlanActions';
import type { Id } from '../state/planTypes';

const events = { ARPU_GIFT: 'arpu_gift', UNLOCKED: 'unlocked', TOUCH_POINT: 'touch_point' } as const;

/** Where a gift is opened, and what analytics call the place. */
const TOUCH_POINTS = {
  TP_DASHBOARD: 'post_purchase_dashboard',
  TP_ACK_MODAL: 'success_acknowledgment',
} as const;

export type GiftSource = keyof typeof TOUCH_POINTS;

/** Asks for the gifts of an order. Their sheet opens once they have come. */
export const openGifts = (entityId: Id, from: GiftSource): ReturnType<typeof fetchSurpriseOfferList> => {
  trackEvent(events.ARPU_GIFT, events.UNLOCKED, { [events.TOUCH_POINT]: TOUCH_POINTS[from] });
  return fetchSurpriseOfferList({ entityId, from });
};
