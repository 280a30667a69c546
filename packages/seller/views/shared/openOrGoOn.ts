import type { PagedList } from '@tavreno/common/frame/network/createPagedList';
import type { FluxAction } from '@tavreno/common/frame/state/action';

interface PageWanted<Filter> {
  key: string;
  page: number;
  list: PagedList<unknown, Filter>;
  /** What the list is opened with, if it is. */
  asked: Filter;
  /** What of it makes another question. */
  questionOf(asked: Filter): unknown;
  actions: {
    open(asked: Filter, key: string): FluxAction;
    more(key: string): FluxAction;
    tryAgain(key: string): FluxAction;
    close(key: string): FluxAction;
  };
}

/**
 * The first page opens a list anew, unless just that is being asked. Any other page goes on with it. Rows that answered
 * another question go at once.
 */
export const openOrGoOn = <Filter>({
  key,
  page,
  list,
  asked,
  questionOf,
  actions: { open, more, tryAgain, close },
}: PageWanted<Filter>): readonly FluxAction[] => {
  if (page !== 1) return [list.state === 'failed' ? tryAgain(key) : more(key)];
  const isSame =
    list.filter !== undefined &&
    JSON.stringify(questionOf(list.filter)) === JSON.stringify(questionOf(asked));
  if (!isSame) return [close(key), open(asked, key)];
  return list.state === 'loading' && list.page === 1 ? [] : [open(asked, key)];
};
