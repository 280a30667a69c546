/*
 * Keeps what is known about the caller card: how often it was offered and whether the phone has
 * granted it. At the home's start a broker's Android phone is asked for its permissions, and the
 * answer goes through the same thunk as an answer from the card. That thunk updates the store and
 * then passes the broker's data, or blanks, to the phone. The selector for the offer reads the
 * result.
 */
import { createAction } from '@reduxjs/toolkit';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { ChorvelrModule } from '@tavreno/common/platform/ChorvelrModule';
import { isAndroid } from '@tavreno/common/platform/platform';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { HomeStartRow } from '../../home/HomeStartRow';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';

interface CallerCardState {
  /** How often this phone has been asked by itself. */
  offered: number;
  /** Nothing, until the phone has told. */
  isGranted: boolean | undefined;
}

/**
 * Dispatched by whoever shows the card unasked; the offer in the settings does not count.
 */
export const incrementChorvelrCount = createAction('INCREMENT_CHORVELR_COUNT');
const callerCardAnswered = createAction<boolean>('CALLER_CARD/ANSWERED');

/** The card that a broker’s phone shows over a call from a lead. */
export const callerCard: Slice<CallerCardState> = {
  reducer: createImmutableReducer<CallerCardState>({ offered: 0, isGranted: undefined }, (on) => {
    on(incrementChorvelrCount, (state) => ({ ...state, offered: state.offered + 1 }));
    on(callerCardAnswered, (state, isGranted) => ({ ...state, isGranted }));
  }),
  stored: { key: 'callerCard', only: ['offered'] },
  // The count belongs to the phone and survives a sign-out, while the grant is forgotten until the
  // next check. As only the count is stored, a restart forgets the grant too.
  onSignOut: (state) => ({ ...state, isGranted: undefined }),
};

/**
 * With offered at 5 a sixth offer is still due; at 6 none is.
 */
const MOST_OFFERS = 6;

export const hasCallerCard = (state: SellerState): boolean =>
  isAndroid() && isBroker(UserSelectors.getUserType(state));

export const isCallerCardGranted = (state: SellerState): boolean | undefined => state.callerCard.isGranted;

/**
 * Compared with false on purpose: undefined means that the phone has not answered yet, and
 * offering then could bother somebody who has long granted it.
 */
export const isCallerCardDue = (state: SellerState): boolean =>
  hasCallerCard(state) && isCallerCardGranted(state) === false && state.callerCard.offered < MOST_OFFERS;

/** Whoever is signed in by now: a permission may take its time. */
export const setUserDataForChorvelr =
  (isGranted: boolean): Dispatchable<SellerState> =>
  (dispatch, getState) => {
    // Read when the answer arrives, not when the question was asked. If the broker has signed out
    // in between, the next line drops the answer, and neither the store nor the phone is touched.
    const state = getState();
    if (!hasCallerCard(state)) return;
    dispatch(callerCardAnswered(isGranted));
    const { getUserData, getProfileUuid, getUserName } = UserSelectors;
    // A refusal overwrites whatever the phone was given before with blanks.
    if (!isGranted) ChorvelrModule.setDataForChorvelCard(false, '', '', '');
    else
      ChorvelrModule.setDataForChorvelCard(
        true,
        textOf(getUserData(state).uuid),
        textOf(getProfileUuid(state)),
        getUserName(state) ?? '',
      );
  };

/** The phone may have been told otherwise since. */
const checkCallerCard: Dispatchable<SellerState> = (dispatch) =>
  ChorvelrModule.checkCallerCardPermissions((isGranted) => dispatch(setUserDataForChorvelr(isGranted)));

/**
 * Yields the check for a broker on Android and undefined for others, which means nothing to
 * dispatch.
 */
export const callerCardHomeStart: readonly HomeStartRow[] = [
  (state) => (hasCallerCard(state) ? checkCallerCard : undefined),
];
