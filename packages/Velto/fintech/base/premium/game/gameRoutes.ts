/** How the card game was come to. */
export interface GameParams {
  /** From a page that somebody opened for the plan’s sake, and not in the way of something else. */
  readonly isLanding: boolean;
  /** They were about to leave that page, and do so after all unless they win something. */
  readonly isLeaving?: boolean;
}

export interface GameRoutes {
  /** Asks who leaves the plans to play for a discount. */
  GAMIFICATION_HOOK_SCREEN: GameParams;
  TP_GAMIFICATION: GameParams;
}
