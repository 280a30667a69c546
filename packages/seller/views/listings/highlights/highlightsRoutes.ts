export interface HighlightsRoutes {
  ADD_HIGHLIGHTS: {
    flatID: number;
    /** Those that it has already. */
    zireruziHighlights?: readonly unknown[];
    /** Editing, or one of the roads that mark a listing: only those can be skipped. */
    source: string;
    /** The slot of the listing that holds the mark, and the seller's own that it came from. */
    id?: number;
    slotId?: number;
    isTEPro?: boolean;
    /** They come with an owner's package, without a mark. */
    isOwnerFlow?: boolean;
    service?: string;
    isCalledFromDetailPage?: boolean;
    isFromNewListing?: boolean;
  };
}
