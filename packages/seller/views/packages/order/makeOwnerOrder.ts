import type { Store } from 'redux';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import {
  createPromise,
  createPromiseDispatch,
  type Waiting,
} from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { updateSingleListingStatusOwner, type OwnerStatusChange } from '../../listings/listingActions';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { createOpportunityAction, updateOpportunity } from '../owner/opportunityActions';
import { intitiatePaymentOwner, type MadeOrder } from './orderActions';
import { getOpportunityBody, getPaymentBody, ORDER_STAGES } from './orderBodies';
import type { OwnerOrder } from './OwnerOrder';

type Id = number | string;

export type SellerStore = Pick<Store<SellerState>, 'dispatch' | 'getState'>;

interface OrderOptions {
  /** The billing city. */
  cityUuid?: string;
  /** A change of the listing’s status that has to come before the order. */
  statusChangeRequest?: OwnerStatusChange;
  /** Whether the owner still waits for this order. */
  isAwaited: () => boolean;
}

/** The sales team knows each buyer by an opportunity. */
const getOpportunity = async (
  store: SellerStore,
  { item, service }: OwnerOrder,
  uuid?: string,
): Promise<Id> => {
  const known = HomeSelectors.getOpportunityId(store.getState());
  if (known !== null) return known;
  return createPromise<Id>((onOpportunityCreationSuccess, onFailure) => {
    const propertyData = { id: item?.id ?? '', isBuy: service !== SELLER_CONSTANTS.SERVICE_RENT };
    store.dispatch(
      createOpportunityAction({
        propertyData,
        uuid,
        onOpportunityCreationSuccess,
        onFailure: () => onFailure(new Error('No opportunity was made')),
      }),
    );
  });
};

/** Tells who will pay, and what was put on the order. */
const confirm = (store: SellerStore, body: object, parentHookName = ''): Promise<AnswerFields> =>
  createPromise((resolve, reject) => {
    store.dispatch(
      updateOpportunity({
        body,
        parentHookName,
        afterUpdateOpportunity: (extra) =>
          resolve(fieldsOf(typeof extra === 'string' ? (JSON.parse(extra) as unknown) : extra)),
        onFailure: () => reject(new Error('The order wasn’t confirmed')),
      }),
    );
  });

/** A retry leaves the listing alone: its status was changed for the first try. */
const changes = new WeakSet<object>();

const changeStatus = async (store: SellerStore, request: OwnerStatusChange | undefined): Promise<void> => {
  if (!request || changes.has(request)) return;
  await createPromiseDispatch(
    (waiting: Waiting) => updateSingleListingStatusOwner({ ...request, ...waiting }),
    store.dispatch,
  );
  changes.add(request);
};

/**
 * Makes the order of a package, step by step, up to what the gateway pays. Nothing when the owner has gone meanwhile.
 * Throws when a step fails; its owner has read why.
 */
export const makeOwnerOrder = async (
  store: SellerStore,
  order: OwnerOrder,
  { cityUuid, statusChangeRequest, isAwaited }: OrderOptions,
): Promise<MadeOrder | undefined> => {
  const { dispatch, getState } = store;
  const opportunityId = await getOpportunity(store, order, cityUuid);
  if (!isAwaited()) return undefined;

  const profileUuid = UserSelectors.getProfileUuid(getState()) ?? '';
  const stage = ORDER_STAGES.confirmation;
  const body = getOpportunityBody(order, { opportunityId, stage, profileUuid, cityUuid });
  const extraData = await confirm(store, body, order.hook_name);
  if (!isAwaited()) return undefined;

  await changeStatus(store, statusChangeRequest);
  if (!isAwaited()) return undefined;

  const made = await createPromiseDispatch(intitiatePaymentOwner, dispatch, {
    body: getPaymentBody(order, { opportunityId, extraData }),
  });
  return isAwaited() ? made : undefined;
};
