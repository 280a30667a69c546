import { createAction } from '@reduxjs/toolkit';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { SavedHome } from '../places/shortlistActions';

export const UPDATE_IS_PROP_CONTACTED = 'UPDATE_IS_PROP_CONTACTED';
export const branchFLBuyEvent = 'conversion_submitted_crf_FL_buy';
export const branchFLRentEvent = 'conversion_submitted_crf_FL_rent';

/** A seller who was contacted, with the number that the contact brought. */
export interface ContactedSeller {
  name: string;
  phone: string;
}

export interface ContactedHome extends SavedHome {
  sellers?: readonly ContactedSeller[];
  /** When; by default now. */
  timestamp?: number;
}

/** What the contact form sends. */
export interface Lead {
  home: SavedHome;
  name: string;
  phone: string;
  /** Of the number: "in", for one. */
  country_url_name: string;
  /** Those who are asked, by their profiles. Nobody told means everybody. */
  sellerIds: readonly string[];
  /** The sizes or rooms that the person is after. */
  configIds: readonly (string | number)[];
  source: string;
}

/** Sent by `createPromiseDispatch`, it answers with the sellers. */
export const submitLead = createAction<Lead & Answering<readonly ContactedSeller[]>>('CRF_SUBMIT');

/** The end of a contact: whatever follows it listens to this. */
export const updateIsPropContacted = createAction<ContactedHome>(UPDATE_IS_PROP_CONTACTED);

/** The homes that the back end knows a person to have contacted. */
export const storeContactedProperties = createAction<{ homes: readonly ContactedHome[] }>(
  'STORE_CONTACTED_PROPERTIES',
);
