import { createAction } from '@reduxjs/toolkit';
import type { AskedEnquiries } from '../leadActions';
import type { LeadRecord } from '../LeadRecord';
import type { OwnerListingChoice } from '../../listings/chosen/ownerListingChoice';

/** Another listing is in front: its lists are asked for. */
export const setOwnerActiveListingData = createAction<OwnerListingChoice>('SET_OWNER_ACTIVE_LISTING_DATA');

interface Slot {
  slotId: number;
  isTrialPckgLive?: boolean;
}
/** How many buyers’ numbers a listing’s package still brings. */
export const fetchCreditAction = createAction<Slot>('FETCH_CREDITS');
export const setCreditScoreInStore = createAction<{ slotId: number; credits: number }>(
  'SET_CREDIT_SCORE_IN_STORE',
);

/** Whether the back end looks for buyers of a listing … */
export const fetchLeadsCountSpecific = createAction<AskedEnquiries>('FETCH_NEARBY_LEAD_COUNT_SPECIFIC');
/** … and that it has told. */
export const fetchLeadsCountSpecificSuccess = createAction('FETCH_NEARBY_LEAD_COUNT_SPECIFIC_SUCCESS');

/** Takes a credit for a buyer’s number. One that was bought before costs nothing. */
export const onSellerContact = createAction<{
  slotId: number;
  lead: LeadRecord;
  listing: AskedEnquiries;
  /** With the number. */
  onBought?: (lead: LeadRecord) => void;
}>('ON_SELLER_CONTACT');

/** Opens an address that reaches somebody; or there is none, because the owner can’t unblock any more. */
export type OpenContact = (address: string, isLeadCap?: boolean, capDetails?: string) => void;

/** Unblocks somebody who has asked, to call them or write to them. */
export const onBlockedLeadContact = createAction<{
  leadId: number;
  listingId: number | string;
  whatsApp?: boolean;
  call?: boolean;
  /** What the message begins with. */
  whatsAPPPostFixContent?: string;
  onSuccessCallback: OpenContact;
}>('ON_BLOCKED_LEAD_CONTACT');

export const getMoreMatchingBuyers = createAction<{ listing: AskedEnquiries; slotId: number }>(
  'GET_MORE_MATCHING_BUYERS',
);
/** From when on an owner can ask again, by listing. */
export const moreMatchingBuyersCame = createAction<{ key: string; nextAt: number }>(
  'MORE_MATCHING_BUYERS_CAME',
);

interface SampledListing {
  flatId: number;
  serviceType: string;
}
/** A few buyers whom a listing would suit, for the home. */
export const matchingBuyerDashboardLeads = createAction<SampledListing>('MATCHING_BUYER_DASHBOARD_LEADS');
export const storeMatchingBuyerDashboardLeads = createAction<
  SampledListing & { matchingBuyerLeads: readonly LeadRecord[] }
>('STORE_MATCHING_BUYER_DASHBOARD_LEADS');
export const matchingBuyerDashboardLeadsFailed = createAction('MATCHING_BUYER_DASHBOARD_LEADS_FAILED');

/** What a package does for its listing. */
export interface PackageBenefit {
  readonly id: number | string;
  readonly content: string;
}
/** The two packages by their ids, and for which service. */
export const fetchSpecificPackageBenefits = createAction<{
  premiumPlusId?: number | string;
  matchingBuyerId?: number | string;
  serviceKey: string;
}>('FETCH_SPECIFIC_PACKAGE_BENEFITS');
export const storeFetchedPackageBenefits = createAction<readonly PackageBenefit[]>(
  'STORE_FETCHED_PACKAGE_BENEFITS',
);

/** How many have asked about a listing. A home and a commercial listing may have one number. */
export interface CountedListing {
  readonly listing: { readonly id: number | string };
  readonly isCommercial?: boolean;
}
export const fetchListingSpecificLeads = createAction<CountedListing>('FETCH_LISTING_SPECIFIC_LEADS');
export const setListingSpecificLeads = createAction<{
  id: number | string;
  isCommercial?: boolean;
  total: number;
}>('SET_LISTING_SPECIFIC_LEADS');
/** It is no longer on its way, whether it has come or not. */
export const resetLeadsLoader = createAction<CountedListing>('RESET_LEADS_LOADER');

/** In which language an owner wants to be called, and those to choose from. */
export interface OwnerLanguages {
  /** Its name. Empty, until they have chosen. */
  readonly preferred_language: string;
  readonly languages: readonly { readonly id: number | string; readonly name: string }[];
}
export const fetchLanguagesList = createAction('FETCH_LANGUAGES_LIST');
export const setLanguagesData = createAction<OwnerLanguages>('SET_LANGUAGES_DATA');
export const postOwnerLanguage = createAction<{
  body: { preferred_language: string };
  /** Once it is kept. */
  callback?: () => void;
}>('POST_LANGUAFE_DATA_OWNER');
