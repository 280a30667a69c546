import { createAction } from '@reduxjs/toolkit';

interface PublicProfilesRequest {
  detail: readonly { profile_uuid?: string }[];
  source?: string;
}

/** Asks for what everybody may see of a broker and their team. */
export const fetchProfileDetailsPublic = createAction<PublicProfilesRequest>('FETCH_PROFILE_DETAILS_PUBLIC');
