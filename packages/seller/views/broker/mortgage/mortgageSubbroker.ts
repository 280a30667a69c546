/*
 * Holds a broker's team and the sub-brokers assigned to home loans, which arrive through separate
 * actions and are joined only when read. The reducer stores both lists as they come and builds an
 * id map from the team; getAssignedSubbrokers then lets through only assigned people found in that
 * map. Until a team has come, nobody shows as assigned. The loaders tell that a list is being
 * worked on, while the requests tell how each of the three calls ended.
 */
import { createSelector } from '@reduxjs/toolkit';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { getAllSubbrokers, getAssignedSubBrokers, updateAssignedSubBrokers } from './MortgageActions';
import type { AssignedSubBroker, SubBrokerProfile } from './partnerAnswers';

type IdMap = Readonly<Record<string, true>>;

interface MortgageSubbroker {
  /**
   * The assigned loader serves both the fetching of that list and a change to it.
   */
  loaders: { assignedSubBrokers: boolean; allSubBrokers: boolean };
  assignedSubBrokers: readonly AssignedSubBroker[];
  allSubBrokers: readonly SubBrokerProfile[];
  /** Absent until the team has come for the first time. */
  allSubbrokerIdsMap?: IdMap;
  requests: { assignment: Asked; assigned: Asked; team: Asked };
}

/**
 * Makes membership a single lookup by profileUUID. Duplicate ids fall together into one key.
 */
const idsOf = (people: readonly { profileUUID: string }[]): IdMap =>
  Object.fromEntries(people.map(({ profileUUID }) => [profileUUID, true as const]));

const start: MortgageSubbroker = {
  loaders: { assignedSubBrokers: false, allSubBrokers: false },
  assignedSubBrokers: [],
  allSubBrokers: [],
  requests: { assignment: NOT_ASKED, assigned: NOT_ASKED, team: NOT_ASKED },
};

const loading = (
  state: MortgageSubbroker,
  loader: keyof MortgageSubbroker['loaders'],
  isLoading: boolean,
): MortgageSubbroker => ({ ...state, loaders: { ...state.loaders, [loader]: isLoading } });

/** A broker’s team, and who of them adds customers for home loans. */
export const mortgageSubbroker: Slice<MortgageSubbroker> = {
  reducer: keepRequests(
    createImmutableReducer<MortgageSubbroker>(start, (on) => {
      // A successful update has no handler of its own here. The loader it raises falls when
      // getAssignedSubBrokers succeeds or fails, so the list must be fetched again after a change.
      on([getAssignedSubBrokers.pending, updateAssignedSubBrokers.pending], (state) =>
        loading(state, 'assignedSubBrokers', true),
      );
      on(getAssignedSubBrokers.success, (state, { assignedSubBrokers }) => ({
        ...loading(state, 'assignedSubBrokers', false),
        assignedSubBrokers,
      }));
      on.failed(getAssignedSubBrokers.error, (state) => ({
        ...loading(state, 'assignedSubBrokers', false),
        assignedSubBrokers: [],
      }));
      // A refused change leaves the assigned list as it was; only a failed fetch empties it.
      on.failed(updateAssignedSubBrokers.error, (state) => loading(state, 'assignedSubBrokers', false));

      on(getAllSubbrokers.pending, (state) => loading(state, 'allSubBrokers', true));
      on(getAllSubbrokers.success, (state, allSubBrokers) => ({
        ...loading(state, 'allSubBrokers', false),
        allSubBrokers,
        allSubbrokerIdsMap: idsOf(allSubBrokers),
      }));
      // Only the list is emptied. The id map of the last team stays, so assigned people are still
      // filtered by it.
      on.failed(getAllSubbrokers.error, (state) => ({
        ...loading(state, 'allSubBrokers', false),
        allSubBrokers: [],
      }));
    }),
    {
      assignment: {
        asked: updateAssignedSubBrokers.pending,
        came: updateAssignedSubBrokers.success,
        failed: updateAssignedSubBrokers.error,
      },
      assigned: {
        asked: getAssignedSubBrokers.pending,
        came: getAssignedSubBrokers.success,
        failed: getAssignedSubBrokers.error,
      },
      team: {
        asked: getAllSubbrokers.pending,
        came: getAllSubbrokers.success,
        failed: getAllSubbrokers.error,
      },
    },
  ),
  onSignOut: 'clear',
};

/**
 * The fallback is the one array in the start state, not a new one, so the reference stays the same
 * while the slice is absent.
 */
const getAllSubbrokersList = (state: State): readonly SubBrokerProfile[] =>
  state?.mortgageSubbroker?.allSubBrokers ?? start.allSubBrokers;

/** Who has left the team counts no more. */
const getAssignedSubbrokers = createSelector(
  [
    (state: State) => state?.mortgageSubbroker?.assignedSubBrokers ?? start.assignedSubBrokers,
    (state: State) => state?.mortgageSubbroker?.allSubbrokerIdsMap,
  ],
  (assigned, team): readonly AssignedSubBroker[] =>
    assigned.filter(({ profileUUID }) => team?.[profileUUID] === true),
);

export const MortgageSubbrokerSelector = {
  getAllSubbrokers: getAllSubbrokersList,
  getAssignedSubbrokers,
  getAssignedSubbrokersIdMap: createSelector([getAssignedSubbrokers], idsOf),
  /** How the last change of who is assigned stands. Its failure may have a message. */
  getAssignment: (state: State): Asked => state?.mortgageSubbroker?.requests?.assignment ?? NOT_ASKED,
  /** Both lists, as one: who is assigned and who could be. */
  getListsStatus: (state: State): Asked['status'] => {
    const { assigned = NOT_ASKED, team = NOT_ASKED } = state?.mortgageSubbroker?.requests ?? {};
    const all = [assigned.status, team.status];
    // Tested first, so one failure outweighs the other list: error with success gives error, and
    // success with pending gives pending. A status that is neither error nor success also reads as
    // pending.
    if (all.includes('error')) return 'error';
    return all.every((status) => status === 'success') ? 'success' : 'pending';
  },
  isAssignedSubbrokersLoading: (state: State): boolean =>
    state?.mortgageSubbroker?.loaders?.assignedSubBrokers ?? false,
  isAllSubbrokersLoading: (state: State): boolean =>
    state?.mortgageSubbroker?.loaders?.allSubBrokers ?? false,
};
