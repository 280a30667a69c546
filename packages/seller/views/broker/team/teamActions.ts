import { createAction } from '@reduxjs/toolkit';
import type {
  AskedPage,
  SubBrokerRecord,
  SubBrokerPage,
  TypedSubBroker,
  SubBrokerValidity,
} from './SubBrokerRecord';
import type { SlotCaps, SubBrokerSlots } from './SubBrokerSlots';

/** Whether somebody with this number may join the team. If so, they get a code. */
export const isSubBrokerValid = createAction<{ phone: string }>('FETCH_IS_SUB_BROKER_VALID');
export const setIsSubBrokerValid = createAction<{ validity: SubBrokerValidity }>('SET_IS_SUB_BROKER_VALID');

/** What the broker has typed of a new one so far. */
export const setSubBrokerData = createAction<{ data: Partial<TypedSubBroker> }>('SET_SUB_BROKER_DATA');
export const createSubBroker = createAction<{
  body: TypedSubBroker;
  /** Told the next step. */
  callback: (step: number) => void;
  /** A toast has said why. */
  onFailed?: (isCodeRefused: boolean) => void;
}>('CREATE_SUB_BROKER');
export const setCreatedSubBrokerData = createAction<SubBrokerRecord>('SET_CREATED_SUB_BROKER_DATA');
/** Forgets the new one, not the team. */
export const resetSubBrokerData = createAction('RESET_SUB_BROKER_DATA');

export const fetchSubBrokerList = createAction<{ page: number; status?: 'active' | 'inactive' }>(
  'FETCH_SUB_BROKER_LIST',
);
export const setActiveSubBroker = createAction<SubBrokerPage>('SET_ACTIVE_SUB_BROKER');
/** Those who have left. */
export const setInActiveSubBrokerList = createAction<SubBrokerPage>('SET_INACTIVE_SUB_BROKER');
/** How far the request for one of the lists is. */
export const moveSubBrokerRequest = createAction<{ status: 'active' | 'inactive'; asked: AskedPage }>(
  'MOVE_SUB_BROKER_REQUEST',
);
/** For lists that grow. */
export const setConcatenatedActiveSubBrokers = createAction<{
  isLastPage: boolean;
  activeSubBrokers: readonly SubBrokerRecord[];
  pageNumber: number;
  isFirstPage: boolean;
}>('SET_CONCATENATED_ACTIVE_SUB_BROKERS');

export const getSearchedSubBrokers = createAction<{
  query: string;
  /** Who gives listings away: they can't be the one who takes them. */
  childUUID?: string;
  /** The broker can take them, too, and stands first. */
  isReassignFlow?: boolean;
  parentBroker?: SubBrokerRecord;
}>('FETCH_SEARCHED_SUB_BROKERS');
export const setSearchedSubBrokers = createAction<{ searchedSubBrokers: readonly SubBrokerRecord[] }>(
  'SET_SEARCHED_SUB_BROKERS',
);

export const unlinkSubBroker = createAction<{
  body: { child_profile_uuid: string; new_profile_uuid: string };
  onSuccess: (isRemoved: true) => void;
  /** A toast has said why. */
  onFailed?: () => void;
}>('REMOVE_SUB_BROKER');
/** Sends the broker the leads of somebody who has left. Without `onSuccess` a toast says so. */
export const emailSubBrokerLeads = createAction<{ uuid: string; onSuccess?: () => void }>(
  'EMAIL_SUB_BROKER_LEADS',
);

/** Hands one listing over, if that may be. */
export const validateReassignListing = createAction<{
  id: number | string;
  body: { new_profile_uuid: string; service: string; is_commercial: boolean };
  onSuccess: () => void;
  /** A toast has said why. */
  onFailed?: () => void;
}>('VALIDATE_RESSIGN_LISTING');

export const fetchSubBrokerSlots = createAction('FETCH_SUB_BROKER_SLOTS');
export const setSubBrokerSlots = createAction<{ data: SubBrokerSlots }>('SET_SUB_BROKER_SLOTS');
export const subBrokerSlotsFailed = createAction('SUB_BROKER_SLOTS_FAILED');
export const updateSubBrokerSlots = createAction<{
  /** By the ids of all in the team. */
  body: { slot_caps: Readonly<Record<string, SlotCaps>> };
  /** Told the next step, if somebody has just joined. */
  callback: (step?: number) => void;
  isManageListingTrue: boolean;
  /** Nothing is saved. The text is empty when a toast has said why. */
  onRefused?: (message: string) => void;
}>('UPDATE_SUB_BROKER_SLOTS');

/** Whether new projects are pinned for somebody now. */
export const fetchNpSlotsActiveOrNot = createAction<{
  uuid: string;
  onSuccess: (isActive: boolean) => void;
  onFailed: () => void;
}>('FETCH_NP_SLOTS_ACTIVE_OR_NOT');
