/** A listing that somebody else is to look after. */
export interface HandedListing {
  readonly id: number | string;
  readonly service: string;
  readonly isCommercial: boolean;
}

export interface TeamRoutes {
  SUB_BROKER_MANAGEMENT: undefined;
  /** Without a listing somebody leaves, and gives all of theirs. */
  TEAM_TAKEOVER: { from: { uuid: string; name?: string }; listing?: HandedListing };
}
