/*
 * Creates and updates an owner's opportunity and reads which package was put on a listing last.
 * Creation is shared: the first caller starts the request, and those who come before it ends only
 * join the list of callers. Updates pass a short delay, in which a newer one replaces an older
 * one, and then a queue that sends them one by one. Both put `resolve` and `reject` into the
 * payload they run, and through these the callers' own callbacks are reached.
 */
import { concatMap, EMPTY, filter, finalize, map, mergeMap, switchMap, timer, type Observable } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showErrorMessage } from '../../shared/generalActions';
import { loginCookie } from '../../shared/loginHeader';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { packageUrls } from '../packageUrls';
import { withSource } from '../withSource';
import {
  createOpportunityAction,
  fetchLatestListingsPackageInfo,
  setLatestListingsPackageInfo,
  setOpportunityID,
  updateOpportunity,
} from './opportunityActions';

const { getIsOwner, getLoginAuthToken, getProfileUuid, getUserName } = UserSelectors;

type Id = number | string;

/**
 * The id may be a number or a text. An empty text counts as no id, so `done` treats it like a
 * missing one.
 */
const idIn = (answer: unknown): Id | undefined => {
  const { opportunityId: id } = fieldsOf(answer);
  return numberIn(id) ?? (textOf(id) || undefined);
};

const creation = sellerRequest({
  on: createOpportunityAction,
  request: ({ payload: { propertyData, uuid } }, state, { ajax }) => {
    // Without a request nothing is sent, but `reject` is still called, so callers who aren't
    // owners hear `onFailure`.
    if (!getIsOwner(state)) return undefined;
    const opportunityData = {
      account: {
        tavrenoProfileId: getProfileUuid(state) ?? '',
        name: getUserName(state) ?? '',
        gstin: '',
        pan: '',
      },
      ownerOpportunityStageName: 'DISCOVERY',
      ...(!isEmpty(propertyData) && { propertyData }),
      ...(uuid && { uuid: [uuid] }),
    };
    return ajax.post(
      withSource(packageUrls.createOwnerOpportunity()),
      { opportunityData },
      loginCookie(state),
    );
  },
  done: (answer) => {
    // Throwing turns an answer without an id into a failure, so the callers get `onFailure` and no
    // undefined id reaches the store.
    if (idIn(answer) === undefined) throw new Error('No opportunity was made');
  },
  failed: (err) => showErrorMessage({ err }),
  answer: idIn,
});

type Creation = ReturnType<typeof createOpportunityAction>['payload'];

/** One at a time: whoever asks meanwhile gets the same. */
const createEpic: AppEpic<SellerState> = (actions, state, dependencies) => {
  // Holds callers exactly while a creation runs. Each run therefore has to end in `resolve` or
  // `reject`; if one didn't, later callers would join a list that nobody tells.
  let callers: Creation[] = [];
  const tell = (how: (caller: Creation) => void): void => {
    // The list is emptied before anybody is told, so a callback that asks for an opportunity again
    // starts a new creation.
    const told = callers;
    callers = [];
    told.forEach(how);
  };
  const waiting = {
    resolve: (id: Id): void => {
      // The id goes into the store first, because callbacks may read it from there.
      dependencies.dispatch(setOpportunityID({ opportunityId: id }));
      tell(({ onOpportunityCreationSuccess }) => onOpportunityCreationSuccess?.(id));
    },
    reject: (): void => tell(({ onFailure }) => onFailure?.()),
  };
  return actions.pipe(
    filter(createOpportunityAction.match),
    mergeMap((action) => {
      // The first caller makes the length 1 and sends the request, a second makes it 2 and only
      // waits. What is sent is the first caller's `propertyData` and `uuid`; those of the others
      // aren't used.
      callers.push(action.payload);
      if (callers.length > 1) return EMPTY;
      return creation.run(createOpportunityAction({ ...action.payload, ...waiting }), state, dependencies);
    }),
  );
};

/** What the payment is told of who pays, and of what was put on the order. */
const extraDataIn = (answer: unknown): string | object => {
  // The payment knows the account under another name: `accountLegalEntityId: 7` becomes the text
  // {"payerLegalEntityId":7}. Null and missing values are left out, while 0 is kept.
  const { accountLegalEntityId: payerLegalEntityId, opportunityPackageMappingIds } = fieldsOf(
    fieldsOf(answer).data,
  );
  const extra = {
    ...(payerLegalEntityId != null && { payerLegalEntityId }),
    ...(opportunityPackageMappingIds != null && { opportunityPackageMappingIds }),
  };
  return isEmpty(extra) ? {} : JSON.stringify(extra);
};

const update = sellerRequest({
  on: updateOpportunity,
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post(withSource(packageUrls.updateOwnerOpportunity()), body, loginCookie(state)),
  done: (answer) => {
    // The answer can arrive without an error and still be a refusal, so anything but 'success' is
    // made to fail here.
    if (fieldsOf(answer).update !== 'success') throw new Error('The opportunity wasn’t updated');
  },
  failed: (err) => showErrorMessage({ err }),
  answer: extraDataIn,
});

/** Of several within this time only the last is sent, in milliseconds. */
const BURST = 200;

type Update = ReturnType<typeof updateOpportunity>;

/** Waits until no newer one comes. Whoever waits for one that a newer one replaces is told that it failed. */
const unlessReplaced = (action: Update): Observable<Update> => {
  // `finalize` runs when the timer has ended and also when `switchMap` drops it for a newer
  // update. Only in the second case is this still false, and `onFailure` is called.
  let isDue = false;
  return timer(BURST).pipe(
    map(() => {
      isDue = true;
      return action;
    }),
    finalize(() => (isDue ? undefined : action.payload.onFailure?.())),
  );
};

/** One after the other, each for the person who was there when it came. */
const updateEpic: AppEpic<SellerState> = (actions, state, dependencies) =>
  actions.pipe(
    filter(updateOpportunity.match),
    switchMap((action) => {
      // The login is read when the update comes, not when it is sent, as somebody else may have
      // signed in by then. `switchMap` covers only the delay, so an update that has got past it
      // can't be replaced any more.
      const login = getLoginAuthToken(state.value);
      return unlessReplaced(action).pipe(map(({ payload }) => ({ payload, login })));
    }),
    concatMap(({ payload, login }) => {
      const { afterUpdateOpportunity, parentHookName = '', infoDataAutoTrigger = {}, onFailure } = payload;
      const waiting = {
        resolve: (extraData: string | object): void =>
          afterUpdateOpportunity?.(extraData, parentHookName, infoDataAutoTrigger),
        reject: (): void => onFailure?.(),
      };
      // An update may have waited long behind another. `loginCookie` reads the state at the time
      // of sending, so without this comparison it would go out under the login of the next person.
      if (login === getLoginAuthToken(state.value))
        return update.run(updateOpportunity({ ...payload, ...waiting }), state, dependencies);
      waiting.reject();
      return EMPTY;
    }),
  );

const latestPackageEpic = sellerRequest({
  on: fetchLatestListingsPackageInfo,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(withSource(packageUrls.fetchLatestListingsPackageInfo()), loginCookie(state)),
  done: (answer) => {
    const data = fieldsOf(fieldsOf(answer).data);
    return isEmpty(data) ? [] : setLatestListingsPackageInfo({ data });
  },
});

export const opportunityEpics = [createEpic, updateEpic, latestPackageEpic];
