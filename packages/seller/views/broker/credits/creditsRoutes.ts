export interface CreditsRoutes {
  /** From where somebody comes. */
  EARN_CREDITS_CARD_INFO_SCREEN: { source: string };
}
