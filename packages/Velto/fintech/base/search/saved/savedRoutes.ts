type Ids = readonly string[];

export interface SavedRoutes {
  /** The homes that a person has saved, and those whose sellers they have contacted. */
  savedHomes: { tab?: 'saved' | 'contacted' } | undefined;
  /** Homes that somebody else has sent a link to. */
  sharedHomes: { title: string; rent: Ids; resale: Ids; project: Ids };
}
