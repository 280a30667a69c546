/*
 * Keeps the survey's part of the store: the two question sets with their loading states, the flags
 * that decide whether an owner is asked, and the progress of a submission. A fetch action marks
 * its set as loading, and the save action that follows stores the data and settles the state as
 * success or error. A submission is tracked by two separate flags, one for being under way and one
 * for having succeeded. The slice also holds the token for verifying a listing, which plays no
 * part in the survey.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { SellerState } from '../state/SellerState';
import {
  fetchSellerNpsData,
  fetchSellerNpsFeedbackOptions,
  saveSellerNpsData,
  saveSellerNpsFeedbackOptions,
  saveSellerNpsStatus,
  sellerNpsDetailsSubmitted,
  setNpsDone,
  setSelfVerifyData,
  setSellerNpsShownTime,
  submitSellerNpsDetails,
  type NpsAnswer,
} from './npsActions';

/**
 * The error value does double duty: the epics also put it into an answer to mark it as failed.
 */
export const npsFetchingStates = {
  INITIAL: 'initial',
  LOADING: 'fetching',
  ERROR: 'error',
  SUCCESS: 'success',
} as const;
type FetchingState = (typeof npsFetchingStates)[keyof typeof npsFetchingStates];

interface NpsSellerState {
  /**
   * Empty before the first load and again after a failure. The loading state beside it tells the
   * two apart.
   */
  npsData: AnswerFields;
  feedbackOptionsData: AnswerFields;
  /** The back end wants this owner asked. */
  showSellerNPS: boolean;
  isFetching: FetchingState;
  isOptionFetching: FetchingState;
  submitingNpsDetail: boolean;
  /**
   * Set only by a submission that succeeded. From then on the survey is no longer due, whatever
   * the back end wants.
   */
  isNpsDone: boolean;
  /** In milliseconds. */
  lastNpsShownTime: number | null;
  selfVerifyToken: string;
}

const { INITIAL, LOADING, ERROR, SUCCESS } = npsFetchingStates;

const start: NpsSellerState = {
  npsData: {},
  feedbackOptionsData: {},
  showSellerNPS: false,
  isFetching: INITIAL,
  isOptionFetching: INITIAL,
  submitingNpsDetail: false,
  isNpsDone: false,
  lastNpsShownTime: null,
  selfVerifyToken: '',
};

/**
 * An answer without the marker counts as a success, so the epics have to check its content before
 * they save it.
 */
const statusOf = ({ error }: NpsAnswer): FetchingState => (error === ERROR ? ERROR : SUCCESS);

/** How an owner likes the app, and when they were asked. */
export const npsSeller: Slice<NpsSellerState> = {
  reducer: createImmutableReducer<NpsSellerState>(start, (on) => {
    on(saveSellerNpsStatus, (state, { showSellerNPS }) => ({ ...state, showSellerNPS }));
    // The data already held stays in place while loading.
    on(fetchSellerNpsData, (state) => ({ ...state, isFetching: LOADING }));
    on(fetchSellerNpsFeedbackOptions, (state) => ({ ...state, isOptionFetching: LOADING }));
    // A failed answer has no message, so old data is replaced by an empty object. The sheet
    // requests a set only when it is empty, which makes this the step that allows a retry.
    on(saveSellerNpsData, (state, answer) => ({
      ...state,
      isFetching: statusOf(answer),
      npsData: answer.message ?? {},
    }));
    on(saveSellerNpsFeedbackOptions, (state, answer) => ({
      ...state,
      isOptionFetching: statusOf(answer),
      feedbackOptionsData: answer.message ?? {},
    }));
    on(submitSellerNpsDetails, (state) => ({ ...state, submitingNpsDetail: true }));
    // Says only that the request is over, not that it went well; success is recorded separately
    // below.
    on(sellerNpsDetailsSubmitted, (state) => ({ ...state, submitingNpsDetail: false }));
    on(setNpsDone, (state) => ({ ...state, isNpsDone: true }));
    // The time comes from the action, which reads the clock when it is created, so the reducer
    // stays pure.
    on(setSellerNpsShownTime, (state, lastNpsShownTime) => ({ ...state, lastNpsShownTime }));
    on(setSelfVerifyData, (state, { token }) => ({ ...state, selfVerifyToken: token }));
  }),
  stored: { key: 'npsSeller', only: ['isNpsDone', 'lastNpsShownTime'] },
  onSignOut: 'clear',
};

const getNPSSeller = ({ npsSeller: state }: SellerState): NpsSellerState => state;

export const NPSSellerSelectors = {
  getNPSSeller,
  getIsNpsDone: (state: SellerState): boolean => getNPSSeller(state).isNpsDone,
  getShowSellerNPS: (state: SellerState): boolean => getNPSSeller(state).showSellerNPS,
  // Null means the owner was never asked, and then no waiting time applies.
  getLastNpsShownTime: (state: SellerState): number | null => getNPSSeller(state).lastNpsShownTime,
  getSelfVerifyToken: (state: SellerState): string => getNPSSeller(state).selfVerifyToken,
};
