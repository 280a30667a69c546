// The words of rewards in analytics. Reports are built on the values, so a value never changes.

export const EC = {
  POC_REWARDS_PAGE: 'poc_rewards_page',
  REWARDS_PAGE: 'rewards_page',
  WALLET_PAGE: 'wallet_page',
  POC_INVITE_NOW_PAGE: 'poc_invite_now_page',
} as const;

export const EA = {
  OPENED: 'opened',
  CTA_CLICKED: 'cta_clicked',
  VIEW_ALL_REWARDS_CTA: 'view_all_rewards_cta',
  OFFER_CLAIMED: 'offer_claimed',
  INVITE_NOW_OPENED: 'invite_now_opened',
  JACKPOT_BANNER_PAYCTA: 'jackpot_banner_pay_cta',
  JACKPOT_BANNER_PASTCTA: 'jackpot_banner_past_cta',
  JACKPOT_WINNER_SEEN: 'jackpot_winner_seen',
  JACKPOT_POPUP_SEEN: 'jackpot_popup_seen',
} as const;

export const EL = { COUPON_CODE: 'coupon_code' } as const;
