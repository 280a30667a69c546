/*
 * Loads a package's pinnings page by page and keeps them in the store. `createPagedList` supplies
 * the reducer, epic, actions and selector; this code tells it how to ask for a page, how to read
 * the answer and what identifies a record. The raw records are also available through
 * `pinningsIn`, for callers that need fields which `PinningRecord` leaves out.
 */
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { createPagedList, type PagedLists } from '@tavreno/common/frame/network/createPagedList';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import {
  fieldsOf,
  numberIn,
  numberOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { loginCookie } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { ALL_PINNINGS } from './normalizeStatusCounts';
import { pinningUrls } from './pinningUrls';

/** Some days on which a project stands first. */
export interface PinningRecord {
  readonly id: string;
  readonly projectName: string;
  readonly status: string;
  /** In seconds. One that waits for its start may have none. */
  readonly startDate?: number;
  /**
   * Stays undefined if the answer has no number for it, unlike `promotedDays`, which is always a
   * number.
   */
  readonly endDate?: number;
  readonly promotedDays: number;
  readonly managedBy: string;
  readonly canonicalUrl: string;
}

interface AskedPinnings {
  opportunityId: number | string;
  /**
   * Left out, empty or `All`, it becomes undefined in the query, and the service isn't asked to
   * filter. Expired pinnings are asked for in every case.
   */
  status?: string;
}

/** A page of a package’s pinnings: of all, unless a status is named. */
export const pinningsPage = ({
  opportunityId,
  status = '',
  intent = '',
  page = 1,
}: AskedPinnings & { intent?: string; page?: number }): string =>
  pinningUrls.npPinningSlotDetails() +
  queryOf({
    page,
    size: 10,
    opportunity_id: opportunityId,
    include_expired: true,
    status: status === ALL_PINNINGS ? undefined : status || undefined,
    order_by: intent === SELLER_CONSTANTS.NP_LATEST_PINNING ? undefined : 'end_date',
  });

/**
 * Takes any answer: the nested fields are read through helpers, so callers need no checks of their
 * own on its shape.
 */
export const pinningsIn = (answer: unknown): AnswerFields[] =>
  recordsIn(fieldsOf(fieldsOf(answer).data).np_pinning_activations);

const readPinning = (pinning: AnswerFields): PinningRecord => ({
  id: wordOf(pinning.id),
  projectName: textOf(pinning.projectName),
  status: textOf(pinning.status),
  startDate: numberIn(pinning.startDate),
  endDate: numberIn(pinning.endDate),
  promotedDays: numberOf(pinning.promotedDays),
  managedBy: textOf(pinning.managedBy),
  canonicalUrl: textOf(pinning.canonicalUrl),
});

type Lists = PagedLists<PinningRecord, AskedPinnings>;

const lists = createPagedList({
  name: 'NP_PINNINGS',
  // The record's id as text, since `readPinning` has already passed it through `wordOf`.
  idOf: ({ id }: PinningRecord) => id,
  select: (state: SellerState): Lists => state.npPinnings,
  // The page number comes from the paged list and overrides whatever `asked` might carry. No
  // intent is passed, so these lists are ordered by end date.
  request: (asked: AskedPinnings, page, state, { ajax }) =>
    ajax.get<unknown>(pinningsPage({ ...asked, page }), loginCookie(state)),
  // If the answer doesn't say whether this page is the last, `isLast` is undefined, which keeps
  // unknown apart from a definite no.
  parse: (answer: unknown) => {
    const { is_last_page: isLast } = fieldsOf(fieldsOf(answer).data);
    return {
      items: pinningsIn(answer).map(readPinning),
      isLast: typeof isLast === 'boolean' ? isLast : undefined,
    };
  },
});

/** What brokers have pinned: a list for each package and status. */
export const npPinnings: Slice<Lists> = { reducer: lists.reducer, onSignOut: 'clear' };
export const npPinningsEpic = lists.epic;
export const npPinningsActions = lists.actions;
export const getNpPinnings = lists.getList;

/**
 * Package 5 without a status gives `5 All`, the same key as when `All` is named; with `Active` it
 * gives `5 Active`.
 */
export const pinningsKey = ({ opportunityId, status }: AskedPinnings): string =>
  `${opportunityId} ${status ?? ALL_PINNINGS}`;
