/*
 * Keeps the state of a broker's team: a page of active people and one of those who have left, a
 * list that grows page by page, search results, slots, and the details of somebody who is joining.
 * The epics in teamEpics answer requests with actions, and the reducer turns these into state.
 * keepRequests is told which actions begin and end the search and slots requests, while the two
 * people lists get their progress through moveSubBrokerRequest. Reading goes through the selectors
 * at the end, which also work before the slice exists.
 */
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import type {
  AskedPage,
  SubBrokerPage,
  SubBrokerRecord,
  SubBrokerValidity,
  TypedSubBroker,
} from './SubBrokerRecord';
import type { SubBrokerSlots } from './SubBrokerSlots';
import {
  fetchSubBrokerSlots,
  getSearchedSubBrokers,
  moveSubBrokerRequest,
  resetSubBrokerData,
  setActiveSubBroker,
  setConcatenatedActiveSubBrokers,
  setCreatedSubBrokerData,
  setInActiveSubBrokerList,
  setIsSubBrokerValid,
  setSearchedSubBrokers,
  setSubBrokerData,
  setSubBrokerSlots,
  subBrokerSlotsFailed,
} from './teamActions';

interface SubBrokerManagement {
  validity: SubBrokerValidity;
  suberBrokerDetails: { readonly [Field in keyof TypedSubBroker]?: TypedSubBroker[Field] | null };
  createdSubBroker: Partial<SubBrokerRecord>;
  activeSubBrokers: SubBrokerPage | null;
  inactiveSubBrokers: SubBrokerPage | null;
  searchedSubBrokers: readonly SubBrokerRecord[];
  subBrokerSlots: Partial<SubBrokerSlots>;
  concatenatedActiveSubBrokers: {
    isLastPage: boolean;
    subBrokers: readonly SubBrokerRecord[];
    pageNumber: number;
  };
  /**
   * Kept apart from the pages themselves, so a request that fails changes its status here and
   * leaves the people already loaded in place.
   */
  lists: { active: AskedPage; inactive: AskedPage };
  requests: { search: Asked; slots: Asked };
}

const start: SubBrokerManagement = {
  validity: {},
  suberBrokerDetails: { otp: '', phone: null },
  createdSubBroker: {},
  activeSubBrokers: null,
  inactiveSubBrokers: null,
  searchedSubBrokers: [],
  subBrokerSlots: {},
  concatenatedActiveSubBrokers: { isLastPage: false, subBrokers: [], pageNumber: 0 },
  lists: { active: NOT_ASKED, inactive: NOT_ASKED },
  requests: { search: NOT_ASKED, slots: NOT_ASKED },
};

/** A page that comes again adds nobody. */
const withoutDoubles = (
  known: readonly SubBrokerRecord[],
  more: readonly SubBrokerRecord[],
): SubBrokerRecord[] => {
  // With a and b known, a page of b and c gives a, b, c: the known entry stays, and its newer copy
  // is dropped.
  const ids = new Set(known.map(({ uuid }) => uuid));
  return [...known, ...more.filter(({ uuid }) => !ids.has(uuid))];
};

/** A broker's team, and somebody who joins it. */
export const subBrokerManagement: Slice<SubBrokerManagement> = {
  reducer: keepRequests(
    createImmutableReducer<SubBrokerManagement>(start, (on) => {
      on(setIsSubBrokerValid, (state, { validity }) => ({ ...state, validity }));
      // Merged, not replaced, because the data may be partial: a code typed later must not wipe
      // the phone number stored before it.
      on(setSubBrokerData, (state, { data }) => ({
        ...state,
        suberBrokerDetails: { ...state.suberBrokerDetails, ...data },
      }));
      on(setCreatedSubBrokerData, (state, createdSubBroker) => ({ ...state, createdSubBroker }));
      on(setActiveSubBroker, (state, activeSubBrokers) => ({ ...state, activeSubBrokers }));
      on(setInActiveSubBrokerList, (state, inactiveSubBrokers) => ({ ...state, inactiveSubBrokers }));
      on(moveSubBrokerRequest, (state, { status, asked }) => ({
        ...state,
        lists: { ...state.lists, [status]: asked },
      }));
      on(setSearchedSubBrokers, (state, { searchedSubBrokers }) => ({ ...state, searchedSubBrokers }));
      // Emptying the details also leaves no phone number, so the answer to a number check still
      // under way no longer matches and teamEpics drops it. Lists, search results and the growing
      // list stay.
      on(resetSubBrokerData, (state) => ({
        ...state,
        validity: {},
        suberBrokerDetails: {},
        createdSubBroker: {},
        subBrokerSlots: {},
      }));
      on.failed(setSearchedSubBrokers, (state) => ({ ...state, searchedSubBrokers: [] }));
      on(setSubBrokerSlots, (state, { data }) => ({ ...state, subBrokerSlots: data }));
      // The first page starts the list afresh, so people who have left vanish from it after a
      // reload. Later pages are added to what is there.
      on(
        setConcatenatedActiveSubBrokers,
        (state, { isLastPage, pageNumber, isFirstPage, activeSubBrokers }) => ({
          ...state,
          concatenatedActiveSubBrokers: {
            isLastPage,
            pageNumber,
            subBrokers: withoutDoubles(
              isFirstPage ? [] : state.concatenatedActiveSubBrokers.subBrokers,
              activeSubBrokers,
            ),
          },
        }),
      );
    }),
    {
      search: { asked: getSearchedSubBrokers, came: setSearchedSubBrokers },
      slots: {
        asked: fetchSubBrokerSlots,
        came: setSubBrokerSlots,
        failed: subBrokerSlotsFailed,
        dropped: resetSubBrokerData,
      },
    },
  ),
  onSignOut: 'clear',
};

/**
 * Falls back to the start value when the state, the slice or the value is missing. That value is
 * the same object on each call, so a selector doesn't report a change where there is none.
 */
const field =
  <Name extends keyof SubBrokerManagement>(name: Name) =>
  (state: State): SubBrokerManagement[Name] =>
    state?.subBrokerManagement?.[name] ?? start[name];

export const SubBrokerManagementSelectors = {
  getActiveSubBrokerList: field('activeSubBrokers'),
  getSubBrokerDetails: field('suberBrokerDetails'),
  getCreatedSubBroker: field('createdSubBroker'),
  getValidity: field('validity'),
  getInActiveSubBroker: field('inactiveSubBrokers'),
  getSearchedSubBrokersList: field('searchedSubBrokers'),
  getSubBrokerSlots: field('subBrokerSlots'),
  getConcatenatedActiveSubBrokers: field('concatenatedActiveSubBrokers'),
  getListRequests: field('lists'),
  getRequests: field('requests'),
};
