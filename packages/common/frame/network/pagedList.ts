import { filter, map, type ObservableInput } from 'rxjs';
import { combineEpics } from 'redux-observable';
import type { FluxAction } from '../state/action';
import { createImmutableReducer } from '../state/createImmutableReducer';
import type { AppEpic, EpicDependencies } from '../state/epics';
import { requestEpic } from './requestEpic';

export interface PagedList<Item, Filter> {
  items: readonly Item[];
  filter: Filter | undefined;
  /** The next page to ask for, from 1. */
  page: number;
  /** How many rows the back end has sent, doubles and unreadable ones included. */
  received: number;
  total: number | undefined;
  state: 'idle' | 'loading' | 'failed' | 'complete';
  /** Which opening of the list this is, so that a late page of an older one is known. 0 before the first. */
  round: number;
}

export interface Page<Item> {
  items: readonly Item[];
  /** Rows as sent, before any was left out. */
  received: number;
  total?: number;
}

interface Options<Item, Filter, Body, State> {
  /** Names the action types: "LEADS" gives "LEADS/OPEN". */
  name: string;
  idOf(item: Item): string | number;
  select(state: State): PagedList<Item, Filter>;
  request(
    filter: Filter,
    page: number,
    state: State,
    dependencies: EpicDependencies,
  ): ObservableInput<{ response: Body }>;
  parse(body: Body): Page<Item>;
  /** When the list is complete. By default: an empty page, or as many rows as the total says. */
  isLast?(page: Page<Item>, received: number): boolean;
}

const endsByCount = (page: Page<unknown>, received: number): boolean =>
  page.received === 0 || (page.total !== undefined && received >= page.total);

/** A list that grows as it is scrolled: its actions, its reducer and the epic that asks for its pages. */
export const createPagedList = <Item, Filter, Body, State>({
  name,
  idOf,
  select,
  request,
  parse,
  isLast = endsByCount,
}: Options<Item, Filter, Body, State>) => {
  type List = PagedList<Item, Filter>;
  const types = {
    OPEN: `${name}/OPEN`,
    MORE: `${name}/MORE`,
    ASK: `${name}/ASK`,
    PAGE: `${name}/PAGE`,
    FAILED: `${name}/FAILED`,
  };

  const empty: List = {
    items: [],
    filter: undefined,
    page: 1,
    received: 0,
    total: undefined,
    state: 'idle',
    round: 0,
  };

  const reducer = createImmutableReducer<List>(empty, {
    [types.OPEN]: (_list, { payload, meta }: FluxAction<Filter>) => ({
      ...empty,
      filter: payload,
      state: 'loading',
      round: meta as number,
    }),
    [types.ASK]: (list) => ({ ...list, state: 'loading' }),
    [types.PAGE]: (list, { payload, meta }: FluxAction<Page<Item>>) => {
      if (!payload || meta !== list.round) return list;
      const known = new Set(list.items.map(idOf));
      const fresh = payload.items.filter((item) => !known.has(idOf(item)) && known.add(idOf(item)));
      const received = list.received + payload.received;
      return {
        ...list,
        items: [...list.items, ...fresh],
        page: list.page + 1,
        received,
        total: payload.total ?? list.total,
        state: isLast(payload, received) ? 'complete' : 'idle',
      };
    },
    [types.FAILED]: (list, { meta }) => (meta === list.round ? { ...list, state: 'failed' } : list),
  });

  // Scrolling asks for more again and again: one page at a time, and none before the list is opened.
  const askForMore: AppEpic<State> = (actions, state) =>
    actions.pipe(
      filter(({ type }) => type === types.MORE),
      map(() => select(state.value)),
      filter((list) => list.round > 0 && (list.state === 'idle' || list.state === 'failed')),
      map(({ round }) => ({ type: types.ASK, meta: round })),
    );

  const fetchPage = requestEpic<unknown, Body, State>({
    on: [types.OPEN, types.ASK],
    overlap: 'latest',
    request: (_action, state, dependencies) => {
      const { filter: wanted, page } = select(state);
      return request(wanted as Filter, page, state, dependencies);
    },
    done: (body, { meta }) => ({ type: types.PAGE, payload: parse(body), meta }),
    failed: (_error, { meta }) => ({ type: types.FAILED, meta }),
  });

  // Counted here, not in the state: a sign-out empties that while a page of the last user is still on its way.
  let rounds = 0;

  return {
    reducer,
    epic: combineEpics(askForMore, fetchPage) as AppEpic<State>,
    actions: {
      /** Starts the list anew, with another filter or the same. */
      open: (wanted: Filter) => {
        rounds += 1;
        return { type: types.OPEN, payload: wanted, meta: rounds };
      },
      /** The next page, or the failed one again. */
      more: () => ({ type: types.MORE }),
    },
  };
};
