import { lineIcon } from '../drawing';
import { ink } from '../icons';
import { palette as p } from '../palette';

/** Coupons, and how cashback comes and goes. */
export const pictures = {
  'packages/Velto/fintech/base/assets/img/payrent/cashback': {
    'coupon.webp': lineIcon('ticket-percent', p.mint),
    'coinPaid.webp': lineIcon('house', ink.white),
    'coinInvited.webp': lineIcon('user-plus', ink.white),
    'coinOffer.webp': lineIcon('badge-percent', ink.white),
    'coinFromCoins.webp': lineIcon('coins', ink.white),
    'coinCashback.webp': lineIcon('hand-coins', ink.white),
  },
};
