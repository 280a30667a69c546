/*
 * Ties the title of a change to its words: the status told afterwards and the analytics actions
 * for completing or closing it. The lookup goes by title and not by the status asked for. With a
 * title that has no entry `wordsOf` gives undefined, while `completedEvent` keeps the action the
 * change began with and still adds the reason's name to the label.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { ChangeEvent, StatusReason } from '../listingActions';

const { LISTING_TYPE_DELETE, LISTING_TYPE_REPOST, LISTING_TYPE_REACTIVATED } = SELLER_CONSTANTS;
const { DELETED_TXT, REPOSTED_TXT, REACTIVATED_TXT } = SELLER_CONSTANTS;
const { EVENT_ACTION } = Analytics;

/**
 * The confirmation route takes this type, so a new text for `done` has to be added here too.
 */
export type ChangedStatus = typeof DELETED_TXT | typeof REPOSTED_TXT | typeof REACTIVATED_TXT;

interface StatusWords {
  /** What the listing is afterwards. */
  done: ChangedStatus;
  completed: string;
  closed: string;
}

/** By what the change is called. */
const WORDS: Readonly<Record<string, StatusWords>> = {
  [LISTING_TYPE_DELETE]: {
    done: DELETED_TXT,
    completed: EVENT_ACTION.LISTING_DELETE_COMPLETED,
    closed: EVENT_ACTION.LISTING_DELETE_CLOSED,
  },
  [LISTING_TYPE_REPOST]: {
    done: REPOSTED_TXT,
    completed: EVENT_ACTION.LISTING_REPOST_COMPLETED,
    closed: EVENT_ACTION.LISTING_REPOST_CLOSED,
  },
  [LISTING_TYPE_REACTIVATED]: {
    done: REACTIVATED_TXT,
    completed: EVENT_ACTION.LISTING_REACTIVATE_COMPLETED,
    closed: EVENT_ACTION.LISTING_REACTIVATE_CLOSED,
  },
};

/**
 * The return type admits undefined although the record's own type doesn't, so that callers allow
 * for a title without words.
 */
export const wordsOf = (title: string): StatusWords | undefined => WORDS[title];

/** What analytics hear once the change has gone through. */
export const completedEvent = (
  title: string,
  begun: ChangeEvent,
  { name: reason }: StatusReason,
): ChangeEvent => ({
  action: WORDS[title]?.completed ?? begun.action,
  label: { ...begun.label, reason },
});
