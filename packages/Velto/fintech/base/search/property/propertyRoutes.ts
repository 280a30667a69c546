type Id = string | number;

/** Which home a page shows. */
export interface PropertyParams {
  id: Id;
  /** "project", "resale", "rent", "pg", "flatmate", or that of a commercial home. */
  type: string;
  /** What is known of it already: it shows until the rest has come. */
  item?: Readonly<Record<string, unknown>>;
  source?: string;
  analyticsData?: Readonly<Record<string, unknown>>;
  /** Asks for all of it again, though it is known. */
  forceFetch?: boolean;
  shareData?: Readonly<Record<string, unknown>>;
  isProjectListing?: boolean;
  projectListingId?: Id;
  isComm?: boolean;
  /** The page of results that it was opened from. */
  serpId?: number;
}

export interface PropertyRoutes {
  /** A home's own page. */
  dedicated: PropertyParams;
}
