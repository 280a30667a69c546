/*
 * Drives a paged list through a real bundle store, with a Subject in place of each answer of the
 * back end. `start` keeps every request in `asked`, in the order of asking, and a test answers
 * them by index when it likes, so late and failed pages need no timers.
 */
import { Subject } from 'rxjs';
import { createBundleStore } from '../state/createBundleStore';
import { createPagedList, type PagedList } from './pagedList';

interface Home {
  id: number;
}
type State = { homes: PagedList<Home, string> };

const start = () => {
  const asked: {
    filter: string;
    page: number;
    answer: Subject<{ response: { rows: Home[]; total: number } }>;
  }[] = [];
  const homes = createPagedList<Home, string, { rows: Home[]; total: number }, State>({
    name: 'HOMES',
    idOf: ({ id }) => id,
    select: (state) => state.homes,
    request: (filter, page) => {
      const answer = new Subject<{ response: { rows: Home[]; total: number } }>();
      asked.push({ filter, page, answer });
      return answer;
    },
    // Rows with an id of 0 or less are left out but still counted in `received`. Pages 1, 2, -1
    // and 2, 3 make 3 + 2 = 5 rows, which meets the total of 5 although only three items are
    // shown.
    parse: ({ rows, total }) => ({ items: rows.filter(({ id }) => id > 0), received: rows.length, total }),
  });
  const store = createBundleStore({
    slices: { homes: { reducer: homes.reducer, onSignOut: 'clear' } },
    epics: [homes.epic],
  });
  const answer = (index: number, ...ids: number[]) =>
    asked[index]?.answer.next({ response: { rows: ids.map((id) => ({ id })), total: 5 } });
  const list = () => store.getState().homes;
  const ids = () => list().items.map(({ id }) => id);
  return { store, asked, answer, list, ids, ...homes.actions };
};

test('pages join without doubles until all rows have come, one page at a time', () => {
  const { store, asked, answer, list, ids, open, more } = start();
  // `round` is still 0, so no request may come of this.
  store.dispatch(more());
  expect(asked).toHaveLength(0);

  store.dispatch(open('rent'));
  store.dispatch(more());
  expect(asked).toHaveLength(1);
  answer(0, 1, 2, -1);
  store.dispatch(more());
  store.dispatch(more());
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
  answer(1, 2, 3);
  expect(ids()).toEqual([1, 2, 3]);
  expect(list().state).toBe('complete');
  store.dispatch(more());
  expect(asked).toHaveLength(2);
});

test('a failed page is asked for again', () => {
  const { store, asked, answer, list, ids, open, more } = start();
  store.dispatch(open('rent'));
  answer(0, 1, 2);
  store.dispatch(more());
  asked[1]?.answer.error(new Error('lost'));
  expect(list().state).toBe('failed');
  store.dispatch(more());
  // A failure leaves `page` as it was, so the same number is asked for.
  expect(asked[2]?.page).toBe(2);
  answer(2, 3, 4, 5);
  expect(ids()).toEqual([1, 2, 3, 4, 5]);
});

test('a new filter starts anew, and a late page of the old one is dropped', () => {
  const { store, answer, ids, open } = start();
  store.dispatch(open('rent'));
  store.dispatch(open('buy'));
  answer(0, 1, 2);
  answer(1, 7);
  expect(ids()).toEqual([7]);
});

test('a page that was asked for before a sign-out does not reach the next user', () => {
  const { store, answer, ids, open } = start();
  store.dispatch(open('rent'));
  // This empties the list to round 0, but the counter behind `open` goes on: the next opening is
  // round 2, not 1 again.
  store.dispatch({ type: 'RESET_REDUCER' });
  answer(0, 1, 2);
  expect(ids()).toEqual([]);
  store.dispatch(open('rent'));
  answer(1, 7);
  expect(ids()).toEqual([7]);
});
