import { createAction } from '@reduxjs/toolkit';
import type { ListingRecord } from '../ListingRecord';

/** Whose page it is. A home and a commercial listing may have one number: without a sector it is the home's, if any. */
export interface PagePlace {
  id: number | string;
  /** The service of a listing, or the kind of a project. */
  type: string;
  isCommercial?: boolean;
}

/** A photo as its seller sees it. */
export interface OwnPhoto {
  readonly url: string;
  /** Which room it shows. */
  readonly caption: string;
  /** Seekers don't see it. */
  readonly isPrivate: boolean;
}

export const propertyDetailsCame = createAction<PagePlace & { propertyData: ListingRecord }>(
  'PROP_DETAILS/DETAILS',
);
export const propertyDetailsFailed = createAction<PagePlace & { isGone: boolean }>(
  'PROP_DETAILS/DETAILS_FAILED',
);
export const propertyImagesCame = createAction<PagePlace & { images: readonly OwnPhoto[] }>(
  'PROP_DETAILS/IMAGES',
);

/** All about a builder's project. */
export const fetchNewProjectDetails = createAction<PagePlace & { source?: string }>(
  'FETCH_NEW_PROJECT_DETAILS',
);
