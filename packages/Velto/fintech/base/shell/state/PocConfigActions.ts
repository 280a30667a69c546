/*
 * Defines the action types and creators for remotely held settings: discounts, config groups,
 * testimonials and the referral modal. Creators come from two helpers, carrying for a single
 * optional payload and failing for an error in either of two places. configData reduces the
 * discount and config group actions.
 */
import { createAction } from '@reduxjs/toolkit';

const PREFIX = 'PAY_ON_CREDIT_CONFIG/';

export const POCConfigActionTypes = {
  FETCH_DISCOUNTS_CONFIG: `${PREFIX}FETCH_DISCOUNTS_CONFIG`,
  FETCH_DISCOUNTS_CONFIG_SUCCESS: `${PREFIX}FETCH_DISCOUNTS_CONFIG_SUCCESS`,
  FETCH_DISCOUNTS_CONFIG_FAILURE: `${PREFIX}FETCH_DISCOUNTS_CONFIG_FAILURE`,
  FETCH_CONFIG_GROUPS_REQ: `${PREFIX}FETCH_CONFIG_GROUPS_REQ`,
  FETCH_CONFIG_GROUPS_SUCCESS: `${PREFIX}FETCH_CONFIG_GROUPS_SUCCESS`,
  FETCH_CONFIG_GROUPS_FAILURE: `${PREFIX}FETCH_CONFIG_GROUPS_FAILURE`,
  FETCH_NU_REVAMP_TESTIMONIALS: `${PREFIX}FETCH_NU_REVAMP_TESTIMONIALS`,
  SAVE_NU_REVAMP_TESTIMONIALS: `${PREFIX}SAVE_NU_REVAMP_TESTIMONIALS`,
  SAVE_NU_REVAMP_CONFIG_DATA: `${PREFIX}SAVE_NU_REVAMP_CONFIG_DATA`,
  SAVE_TIMESTAMP_FOR_REFERAL_MODAL: `${PREFIX}SAVE_TIMESTAMP_FOR_REFERAL_MODAL`,
  SAVE_REFERAL_MODAL_COUNT: `${PREFIX}SAVE_REFERAL_MODAL_COUNT`,
} as const;

const Types = POCConfigActionTypes;

/**
 * The payload type is checked at compile time only, and undefined is always allowed, so reducers
 * must cope with a missing payload.
 */
const carrying = <Payload = unknown>(type: string) => createAction<Payload | undefined>(type);

/** A failure. Its senders put what went wrong into the payload, or beside it. */
const failing = (type: string) =>
  createAction(type, (payload?: unknown, error?: unknown) => ({ payload, error }));

/** Groups of settings by their names, and each setting by its own. */
export type ConfigGroups = Readonly<Record<string, Readonly<Record<string, unknown>>>>;

/**
 * Exported alone and again inside PocConfigActions. It is one creator, so a reducer that handles
 * it answers both.
 */
export const fetchConfigGroupsReq = carrying(Types.FETCH_CONFIG_GROUPS_REQ);

/**
 * Some creators are named differently from their types: saveNuLandingRevampConfigData sends
 * SAVE_NU_REVAMP_CONFIG_DATA. For the failures, fetchDiscountsConfigFailure(undefined, e) puts e
 * beside the payload, and fetchDiscountsConfigFailure(e) puts it inside.
 */
export const PocConfigActions = {
  fetchDiscountsConfig: carrying(Types.FETCH_DISCOUNTS_CONFIG),
  fetchDiscountsConfigSuccess: carrying(Types.FETCH_DISCOUNTS_CONFIG_SUCCESS),
  fetchDiscountsConfigFailure: failing(Types.FETCH_DISCOUNTS_CONFIG_FAILURE),
  fetchConfigGroupsReq,
  fetchConfigGroupsSuccess: carrying<ConfigGroups>(Types.FETCH_CONFIG_GROUPS_SUCCESS),
  fetchConfigGroupsFailure: failing(Types.FETCH_CONFIG_GROUPS_FAILURE),
  fetchNURevampTestimonials: carrying(Types.FETCH_NU_REVAMP_TESTIMONIALS),
  saveNuRevampTestimonials: carrying(Types.SAVE_NU_REVAMP_TESTIMONIALS),
  saveNuLandingRevampConfigData: carrying(Types.SAVE_NU_REVAMP_CONFIG_DATA),
  saveReferalModalTimestamp: carrying<number>(Types.SAVE_TIMESTAMP_FOR_REFERAL_MODAL),
  saveReferalModalCount: carrying<number>(Types.SAVE_REFERAL_MODAL_COUNT),
};
