/*
 * Decides when an owner is led through the tabs, and starts and records that tour. The home asks
 * isTourDue through ownerTourOpening and then runs the thunk, which measures the tabs, puts the
 * steps in order and hands them to the mounted walkthrough. Once a step is on the screen, the
 * walkthrough dispatches setOwnerIntroBoxShow, which makes the tour no longer due. The start rows
 * for an owner's home stand here as well.
 */
import { createRef } from 'react';
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import {
  ConfigSelectors,
  fetchOwnerSupplyConfigData,
  setFomoTimerEligibility,
} from '../../shared/configReducer';
import { HomeSelectors, setOwnerIntroTourCompletionStatus } from '../../shared/home';
import { HIGHLIGHTED_TABS, ownerTabRefs } from '../../shared/ownerTabRefs';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import type { HomeOpening } from '../HomeSection';
import type { HomeStartRow } from '../HomeStartRow';
import { getStepsInOrder } from './getStepsInOrder';
import type { WalkThroughHandle } from './OwnerIntroWalkThrough';

/**
 * Picks the function form out of what can be dispatched, leaving plain actions aside.
 */
type Thunk = Extract<Dispatchable<SellerState>, (...args: never[]) => unknown>;

/** The mounted walkthrough, from anywhere. */
export const introViewRef = createRef<WalkThroughHandle>();

/**
 * All four must hold: the tabs have reported themselves, the user is an owner, the configuration
 * says exactly true, and the tour hasn't been seen.
 */
const isTourDue = (state: SellerState): boolean =>
  HomeSelectors.getOwnerTourCanBeStarted(state) &&
  UserSelectors.getIsOwner(state) &&
  ConfigSelectors.getOwnerWalkThroughConfig(state).walkThroughEnabled === true &&
  !HomeSelectors.getOwnerHomeTabTourStatus(state);

/** Leads a first-time owner through the tabs. */
export const showOwnerIntroTourIfNeeded: Thunk = async (_dispatch, getState) => {
  // Asked again here, since things may have changed between the home's own check and this run.
  if (!isTourDue(getState())) return;
  const nodes = await ownerTabRefs.resolveNodesLayoutMeasure(HIGHLIGHTED_TABS);
  // The state is read anew after the wait, so a configuration that came in while the tabs were
  // measured is used.
  const { homePage } = ConfigSelectors.getOwnerWalkThroughConfig(getState());
  // The walkthrough may have been unmounted during the wait; the tour then doesn't start and isn't
  // marked as seen.
  introViewRef.current?.startWalkThrough(getStepsInOrder(fieldsOf(homePage), nodes));
};

/** Once it has been on the screen it doesn't come again. */
export const setOwnerIntroBoxShow: Thunk = (dispatch, getState) => {
  // Called for each showing, but writes only the first time.
  if (!HomeSelectors.getOwnerHomeTabTourStatus(getState())) dispatch(setOwnerIntroTourCompletionStatus(true));
};

/** An offer whose time has run out isn't made again. */
export const checkDoWeNeedToShowFomoTimer: Thunk = (dispatch, getState) => {
  const state = getState();
  // Dispatches only while the offer is still marked as eligible, so running it again changes
  // nothing.
  if (ConfigSelectors.getFomoTimerFinished(state) && ConfigSelectors.getFomoTimerEligibility(state))
    dispatch(setFomoTimerEligibility(false));
};

export const ownerTourOpening: HomeOpening = {
  key: 'ownerTour',
  isDue: isTourDue,
  // Gives back the thunk itself, to be dispatched by the home.
  open: () => showOwnerIntroTourIfNeeded,
};

/** What an owner's home asks for beside its cards. */
export const ownerHomeStart: readonly HomeStartRow[] = [
  (state) => (UserSelectors.getIsOwner(state) ? checkDoWeNeedToShowFomoTimer : undefined),
  (state) => (UserSelectors.getIsOwner(state) ? fetchOwnerSupplyConfigData() : undefined),
];
