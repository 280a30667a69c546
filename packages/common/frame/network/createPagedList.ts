import { createAction } from '@reduxjs/toolkit';
import { filter, map, type ObservableInput } from 'rxjs';
import { combineEpics } from 'redux-observable';
import type { HttpError } from '../../platform/httpRequest';
import { createImmutableReducer } from '../state/createImmutableReducer';
import type { AppEpic, EpicDependencies } from '../state/epics';
import { requestEpic, toActions, type RequestOutcome } from './requestEpic';

export interface PagedList<Item, Filter = unknown> {
  /** When the list is opened anew, the old rows stay until its first page has come. */
  items: readonly Item[];
  filter: Filter | undefined;
  /** The next page to ask for, from 1. */
  page: number;
  /** How many rows the back end has sent, doubles and unreadable ones included. */
  received: number;
  total: number | undefined;
  /** How many pages in a row have brought nothing new. */
  barren: number;
  /** Rows have left since the last page came: those behind them have moved up. */
  hasGap?: boolean;
  /** What is being asked for are these rows. */
  isClosingGap?: boolean;
  state: 'closed' | 'idle' | 'loading' | 'failed' | 'complete';
  error: Pick<HttpError, 'status' | 'message' | 'response'> | undefined;
}

/** The state of its slice: the lists that are open, by their keys. */
export type PagedLists<Item, Filter = unknown> = Readonly<Record<string, PagedList<Item, Filter>>>;

export interface Page<Item> {
  items: readonly Item[];
  /** Rows as sent, if any was left out. */
  received?: number;
  /** Rows may be left out on purpose: a page without any says nothing of the next one. */
  isPicked?: boolean;
  total?: number;
  /** If it isn't told, the list ends with an empty page, or with as many rows as the total says. */
  isLast?: boolean;
}

/** What a page was asked for. */
export interface PageRequest<Filter> {
  filter: Filter;
  page: number;
  key: string;
}

type Id = string | number;

interface Options<Item, Filter, Body, State> {
  /** Names the action types: "LEADS" gives "LEADS/OPEN". */
  name: string;
  idOf(item: Item): Id;
  /** Tells rows apart where one thing may stand in a list twice, say for sale and for rent. */
  rowOf?(item: Item): Id;
  select(state: State): PagedLists<Item, Filter>;
  request(
    filter: Filter,
    page: number,
    state: State,
    dependencies: EpicDependencies,
  ): ObservableInput<{ response: Body }>;
  parse(body: Body, asked: PageRequest<Filter>): Page<Item>;
  /** What else happens when a page has come … */
  done?(page: Page<Item>, asked: PageRequest<Filter>, state: State): RequestOutcome;
  /** … or has failed. */
  failed?(error: HttpError, asked: PageRequest<Filter>, state: State): RequestOutcome;
  /** The rows are the same for everybody: see `requestEpic`. */
  public?: boolean;
  /** A row that is removed has left the back end's list, too. Then the last page is asked for again before the next. */
  closesGaps?: boolean;
}

/** Then the back end has no others, or none that can be read. */
const MOST_BARREN = 3;

const CLOSED: PagedList<never, never> = {
  items: [],
  filter: undefined,
  page: 1,
  received: 0,
  total: undefined,
  barren: 0,
  state: 'closed',
  error: undefined,
};

/**
 * Lists that grow as they are scrolled: their actions, their reducer and the epic that asks for their pages. One call
 * keeps as many as are open at a time, told apart by a key: tabs, or pages of results on top of each other.
 */
export const createPagedList = <Item, Filter, Body, State>({
  name,
  idOf,
  rowOf = idOf,
  select,
  request,
  parse,
  done,
  failed,
  public: isPublic,
  closesGaps = false,
}: Options<Item, Filter, Body, State>) => {
  type List = PagedList<Item, Filter>;
  type Lists = PagedLists<Item, Filter>;
  const aboutList = (key = '') => ({ payload: { key } });

  const open = createAction(`${name}/OPEN`, (wanted: Filter, key = '') => ({
    payload: { filter: wanted, key },
  }));
  const more = createAction(`${name}/MORE`, aboutList);
  const tryAgain = createAction(`${name}/TRY_AGAIN`, aboutList);
  const close = createAction(`${name}/CLOSE`, aboutList);
  const change = createAction(`${name}/CHANGE`, (id: Id, fields: Partial<Item>, key?: string) => ({
    payload: { id, fields, key },
  }));
  const remove = createAction(`${name}/REMOVE`, (id: Id, key?: string) => ({ payload: { id, key } }));
  const put = createAction(`${name}/PUT`, (item: Item, key = '', place?: number) => ({
    payload: { item, key, place },
  }));

  const ask = createAction(`${name}/ASK`, aboutList);
  const asking = createAction(`${name}/ASKING`, aboutList);
  const pageCame = createAction<{ key: string; page: Page<Item> }>(`${name}/PAGE`);
  const pageFailed = createAction<{ key: string; error: List['error'] }>(`${name}/FAILED`);

  /** The rows of the last page that weren't on it when it came. */
  const withMovedRows = (list: List, page: Page<Item>): List => {
    const known = new Set(list.items.map(rowOf));
    const fresh = page.items.filter((item) => !known.has(rowOf(item)));
    return { ...list, items: [...list.items, ...fresh], isClosingGap: false, state: 'idle' };
  };

  const withPage = (list: List, page: Page<Item>): List => {
    if (list.isClosingGap) return withMovedRows(list, page);
    const isFirst = list.page === 1;
    const old = isFirst ? [] : list.items;
    const known = new Set(old.map(rowOf));
    const fresh = page.items.filter((item) => !known.has(rowOf(item)) && known.add(rowOf(item)));
    const sent = page.received ?? page.items.length;
    const received = (isFirst ? 0 : list.received) + sent;
    const total = page.total ?? (isFirst ? undefined : list.total);
    // A back end that sends the same rows again has no others; one page without a readable row may be an accident.
    const hasOnlyDoubles = page.items.length > 0 && fresh.length === 0;
    const barren = fresh.length || page.isPicked ? 0 : list.barren + 1;
    const isLast = page.isLast ?? (sent === 0 || (total !== undefined && received >= total));
    const isOver = isLast || hasOnlyDoubles || barren === MOST_BARREN;
    const items = [...old, ...fresh];
    // Rows have come, and no page had one that can be read: that mustn’t look as if there were none.
    if (isOver && received && !items.length && barren === list.page)
      return { ...list, items, page: 1, received: 0, total: undefined, barren: 0, state: 'failed' };
    return {
      ...list,
      items,
      page: list.page + 1,
      received,
      total,
      barren,
      state: isOver ? 'complete' : 'idle',
    };
  };

  /** Changes one list. What comes late for a list that was closed is dropped. */
  const inList = (lists: Lists, key: string, next: (list: List) => List): Lists => {
    const list = lists[key];
    return list ? { ...lists, [key]: next(list) } : lists;
  };

  /** In the list of that key, or in all. */
  const inRows = (
    lists: Lists,
    only: string | undefined,
    next: (items: readonly Item[]) => readonly Item[],
  ): Lists =>
    Object.fromEntries(
      Object.entries(lists).map(([key, list]) =>
        only === undefined || only === key ? [key, { ...list, items: next(list.items) }] : [key, list],
      ),
    );

  const isMeant = (item: Item, id: Id): boolean => idOf(item) === id || rowOf(item) === id;

  const reducer = createImmutableReducer<Lists>({}, (on) => {
    on(open, (lists, { filter: wanted, key }) => ({
      ...lists,
      [key]: {
        ...(lists[key] ?? CLOSED),
        filter: wanted,
        page: 1,
        barren: 0,
        hasGap: false,
        isClosingGap: false,
        state: 'loading',
        error: undefined,
      },
    }));
    on(asking, (lists, { key }) =>
      inList(lists, key, (list) => ({
        ...list,
        hasGap: false,
        isClosingGap: list.page > 1 && Boolean(list.hasGap || list.isClosingGap),
        state: 'loading',
        error: undefined,
      })),
    );
    on(pageCame, (lists, { key, page }) => inList(lists, key, (list) => withPage(list, page)));
    on(pageFailed, (lists, { key, error }) =>
      inList(lists, key, (list) => ({ ...list, state: 'failed', error })),
    );
    on(close, (lists, { key }) =>
      Object.fromEntries(Object.entries(lists).filter(([other]) => other !== key)),
    );
    on(change, (lists, { id, fields, key }) =>
      inRows(lists, key, (items) => items.map((item) => (isMeant(item, id) ? { ...item, ...fields } : item))),
    );
    on(remove, (lists, { id, key }) =>
      Object.fromEntries(
        Object.entries(lists).map(([name, list]) => {
          const items = list.items.filter((item) => !isMeant(item, id));
          const removed = key === undefined || key === name ? list.items.length - items.length : 0;
          if (!removed) return [name, list];
          const total = closesGaps && list.total !== undefined ? list.total - removed : list.total;
          return [name, { ...list, items, total, hasGap: closesGaps && list.state !== 'complete' }];
        }),
      ),
    );
    on(put, (lists, { item, key, place }) =>
      inRows(lists, key, (items) => {
        const others = items.filter((other) => idOf(other) !== idOf(item));
        return others.toSpliced(place ?? others.length, 0, item);
      }),
    );
  });

  const getList = (state: State, key = ''): List => select(state)[key] ?? CLOSED;

  // Scrolling asks for more again and again: one page at a time, and a failed one only when somebody says so.
  const goOn: AppEpic<State> = (actions, state) =>
    actions.pipe(
      filter((action) => more.match(action) || tryAgain.match(action)),
      filter(({ type, payload: { key } }) => {
        const isMore = type === more.type;
        return getList(state.value, key).state === (isMore ? 'idle' : 'failed');
      }),
      map(({ payload: { key } }) => ask(key)),
    );

  /** Nothing, when the list was closed meanwhile: nobody looks at it any more. */
  const pageOf = (state: State, key: string): PageRequest<Filter> | undefined => {
    const { filter: wanted, page: next, hasGap, isClosingGap, state: now } = getList(state, key);
    const page = next > 1 && (hasGap || isClosingGap) ? next - 1 : next;
    return now === 'closed' ? undefined : { filter: wanted as Filter, page, key };
  };

  const fetchPage = requestEpic.withTypes<State>()({
    on: [open, ask],
    overlap: 'latest',
    key: ({ payload }) => payload.key,
    public: isPublic,
    // Some searches are asked by POST.
    once: false,
    begin: ({ payload }) => asking(payload.key),
    request: ({ payload }, state, dependencies) => {
      const asked = pageOf(state, payload.key);
      return asked && request(asked.filter, asked.page, state, dependencies);
    },
    done: (body: Body, { payload: { key } }, state) => {
      const asked = pageOf(state, key);
      if (!asked) return [];
      const page = parse(body, asked);
      return [pageCame({ key, page }), ...toActions(done?.(page, asked, state))];
    },
    failed: (error, { payload: { key } }, state) => {
      const asked = pageOf(state, key);
      if (!asked) return [];
      const { status, message, response } = error;
      return [
        pageFailed({ key, error: { status, message, response } }),
        ...toActions(failed?.(error, asked, state)),
      ];
    },
  });

  return {
    reducer,
    epic: combineEpics(goOn, fetchPage) as AppEpic<State>,
    /** The list of a key as it stands. */
    getList,
    actions: {
      /** Starts a list anew, with another filter or the same. */
      open,
      /** The next page: for scrolling. */
      more,
      /** The failed page once more. */
      tryAgain,
      /** Forgets a list whose page has gone. */
      close,
      /** Changes some fields of a thing, or of one of its rows, wherever it stands, or only in the list of a key. */
      change,
      remove,
      /** Takes in a row, or moves the one with its id: to a place from 0, or to the end. */
      put,
    },
  };
};
