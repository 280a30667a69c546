import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

// An opportunity is what the sales team knows of somebody who may buy.

type Id = number | string;

/** Who waits for it hears of every end. */
export const createOpportunityAction = createAction<{
  propertyData?: AnswerFields;
  uuid?: string;
  onOpportunityCreationSuccess?: (id: Id) => void;
  onFailure?: () => void;
}>('CREATE_OPPORTUNITY');
export const setOpportunityID = createAction<{ opportunityId: Id | null }>('SET_OPPORTUNITY_ID');

export const updateOpportunity = createAction<{
  body: object;
  parentHookName?: string;
  infoDataAutoTrigger?: object;
  /** With what the answer adds to the payment, as its JSON text. */
  afterUpdateOpportunity?: (extraData: string | object, parentHookName: string, info: object) => void;
  onFailure?: () => void;
}>('UPDATE_OPPORTUNITY');

/** The package that was put on one of an owner’s listings last. */
export const fetchLatestListingsPackageInfo = createAction('FETCH_LATEST_LISTINGS_PACKAGE_INFO');
export const setLatestListingsPackageInfo = createAction<{ data: AnswerFields }>(
  'SET_LATEST_LISTINGS_PACKAGE_INFO',
);

/** Asks the sales team to call about a package. */
export const createOpportunityPartnerPage = createAction<{
  body: { text?: string; campaign_name?: string };
  /** Says where somebody goes on. */
  source?: string;
  utm_source?: string;
  utm_medium?: string;
  utm_campaign?: string;
  locality?: string;
  onSuccess?: () => void;
  afterCapturingInterest?: () => void;
}>('RENEW_PACKAGE');
export const renewPackageSuccess = createAction('RENEW_PACKAGE_SUCCESS');
